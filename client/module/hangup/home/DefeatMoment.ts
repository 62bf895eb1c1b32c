import { JumpMgr } from '#client/core/manager/JumpMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { getStrongWay, type BattleStrongWayItemVo } from '#client/module/battle/views/strongWays';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { lookOf } from '#client/rules/battle/look';
import { leaderOf } from '#client/rules/campaign';
import { easing } from '#engine/easing';
import { stopTweens, tween } from '#engine/tween';

/** In seconds. */
const [COMES, STAYS, GOES] = [0.16, 2, 0.14];
/** In hundredths of the enemies' life: less would have been luck. */
const NEAR = 20;

/** The team has fallen: how near it was, and what would help most. The next fight waits meanwhile. */
export class DefeatMoment extends SubView {
  @child(GameLabel) accessor lb_near!: GameLabel;
  @child(GameLabel) accessor lb_left!: GameLabel;
  @child(GameSprite) accessor img_foe!: GameSprite;
  @child(commonProgressBar) accessor bar_left!: commonProgressBar;
  @child(CommonButtonComponent) accessor btn_way!: CommonButtonComponent;
  @child(GameSprite) accessor img_way!: GameSprite;
  #way: BattleStrongWayItemVo | null = null;

  override addEvents(): void {
    this.needs.listen(HangUpModule.Ins, Event.Lost, (_type, [left]) => this.#show(left));
    this.needs.tap(this.btn_way, () => {
      if (this.#way) JumpMgr.Ins.jumpTo(this.#way.module);
      this.#end();
    });
  }

  override removeEvents(): void {
    this.#end();
  }

  #show(left: number): void {
    const { root, btn_way } = this;
    const way = this.#way = getStrongWay()[0] ?? null;
    this.lb_near.string = left <= NEAR ? i18n('就差一点！') : i18n('还打不过');
    this.lb_left.string = `${left}%`;
    this.bar_left.curValue = left / 100;
    const foe = lookOf(leaderOf(HangUpModule.Ins.challengeInfo!));
    this.img_foe.source = foe?.avatar3 ? ResPathUtils.getShuzhiPath(foe.avatar3) : '';
    btn_way.node.active = way !== null;
    if (way) {
      btn_way.string = way.name;
      this.img_way.source = way.icon;
      NoticeMgr.Ins.order.urge(way.notice);
    }
    HomeMoments.Ins.hold(this);
    stopTweens(root);
    Object.assign(root, { active: true, scale: 0.6, opacity: 0 });
    UIMgr.Ins.stirs(root);
    tween(root)
      .to(COMES, { scale: 1, opacity: 255 }, easing.backOut)
      .delay(STAYS)
      .to(GOES, { opacity: 0 })
      .call(() => this.#end())
      .start();
  }

  #end(): void {
    const { root } = this;
    if (root.active) UIMgr.Ins.stirs(root);
    stopTweens(root);
    root.active = false;
    this.#way = null;
    HomeMoments.Ins.goOn(this);
  }
}
