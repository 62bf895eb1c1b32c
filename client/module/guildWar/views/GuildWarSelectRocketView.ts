import { GuildWarBreakBloodLO } from '#client/config/lo/GuildWarBreakBloodLO';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { ACTIVITY_OF_BOLT, ROUTES } from '#client/rules/guildWar';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

/** `towerPos`: the route that is aimed at. */
export class GuildWarSelectRocketViewVo {
  towerPos: number | null = null;
}

/** Which of the other guild's towers lightning strikes. */
@RefClass
export class GuildWarSelectRocketView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_select_rocket_view';
  @child(CommonButtonComponent) accessor strike_btn!: CommonButtonComponent;
  @child(GameLabel) accessor bolts_lb!: GameLabel;
  @child(GameLabel) accessor effect_lb!: GameLabel;
  @child(GameLabel) accessor earn_lb!: GameLabel;
  readonly #war = GuildWarModule.Ins;
  @child(Node) accessor cloud!: Node;
  @child(Node) accessor flash!: Node;
  #chosen = 1;

  override initRunData({ towerPos }: GuildWarSelectRocketViewVo): void {
    // The fullest tower loses most.
    this.#chosen = towerPos ?? [...ROUTES].sort((a, b) => this.#teams(b) - this.#teams(a))[0]!;
  }

  override addEvents(): void {
    this.needs.tap(this.strike_btn, () => GuildWarProxy.Ins.UseLightningRequest({ route: this.#chosen }, [() => this.#struck()]));
    this.needs.listen(this.#war, Event.ZmInfoUpdate, this.#refresh);
    for (const route of ROUTES)
      this.needs.add(onTap(this.root.find(`tower_${route}`)!, () => {
        this.#chosen = route;
        this.#refresh();
        this.#drift();
      }));
  }

  override updateView(): void {
    this.cloud.x = this.#above;
    this.#refresh();
  }

  override onClose(): void {
    stopTweens(this.cloud);
    stopTweens(this.flash);
  }

  get #above(): number {
    // It stays in the picture.
    return this.root.find(`tower_${this.#chosen}`)!.x * 0.66;
  }

  #drift(): void {
    stopTweens(this.cloud);
    tween(this.cloud).to(0.4, { x: this.#above }, easing.sineInOut).start();
  }

  #teams(route: number): number {
    return this.#war.getOpponentRoute(route)?.entities.length ?? 0;
  }

  #refresh(): void {
    const bolts = this.#war.self?.bolts ?? 0;
    for (const route of ROUTES) {
      const tower = this.root.find(`tower_${route}`)!;
      tower.find('chosen_img')!.active = route === this.#chosen;
      tower.find('num_lb')!.getComponent(GameLabel)!.string = i18n`${this.#teams(route)}人`;
      tower.find('struck_lb')!.getComponent(GameLabel)!.string = `×${this.#strikes(route)}`;
      tower.find('struck_img')!.active = this.#strikes(route) > 0;
    }
    const blood = GuildWarBreakBloodLO.get(this.#strikes(this.#chosen) + 1)?.blood ?? 0;
    this.bolts_lb.string = `×${bolts}`;
    this.effect_lb.string = blood ? i18n`塔里每支队伍开战时少${blood}%生命` : i18n('这座塔已经劈得不能再劈了');
    this.earn_lb.string = i18n`联盟每${ACTIVITY_OF_BOLT}点活跃度攒一道闪电`;
    this.strike_btn.grayEffect.enabled = bolts <= 0 || blood <= 0;
  }

  #strikes(route: number): number {
    return this.#war.getOpponentRoute(route)?.strikes ?? 0;
  }

  /** The whole cloud jerks, and lets go. */
  #struck(): void {
    if (!this.visible) return;
    const { cloud, flash } = this;
    const { y } = cloud;
    AudioMgr.Ins.playSound('Skill_Spark');
    tween(flash).to(0.05, { opacity: 255 }).delay(0.12).to(0.05, { opacity: 60 }).to(0.05, { opacity: 255 }).delay(0.2).to(0.2, { opacity: 0 }).start();
    tween(cloud).to(0.06, { y: y - 22 }).to(0.3, { y }, easing.backOut).start();
  }
}
