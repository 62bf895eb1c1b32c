import { CreepLO } from '#client/config/lo/CreepLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { ActivityModuleEventType as Event, ActivityReply, ActivityRequest } from '#client/module/activity/ActivityModuleEventType';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { StageModule } from '#client/module/activity/stages/StageModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { CodesOf } from '#client/rules/activityContents';
import type { Stage, StageConfig } from '#client/rules/stages';
import { Node } from '#engine/Node';

/** Bosses on each other's shoulders: the lowest is next, and each boasts of his trick. */
export abstract class StageLadderView extends ActivityBaseView<CodesOf<StageConfig>> {
  override skinName = 'activity/prefabs/views/stages/ActViewPVEBarrier';
  protected override booksReplies = true;
  @child(Node) accessor gp_tower!: Node;
  /** The lowest first. */
  @child(Node) accessor gp_bosses!: Node;
  /** Whom the player has beaten last. */
  @child(RoleSpine) accessor beaten!: RoleSpine;
  @child(Node) accessor gp_boasts!: Node;
  @child(ListView) accessor list_rewards!: ListView;
  /** All have fallen: they sit round the player. */
  @child(Node) accessor gp_done!: Node;
  @child(Node) accessor gp_crowd!: Node;
  @child(RoleSpine) accessor winner!: RoleSpine;
  @child(GameLabel) accessor lb_timer!: GameLabel;
  @child(GameButton) accessor btn_rewards!: GameButton;
  @child(GameButton) accessor btn_team!: GameButton;
  @child(GameButton) accessor btn_fight!: GameButton;

  /** Opens what all stages pay. */
  abstract _onRewardDetailBtnHandler(): void;

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_rewards, () => this._onRewardDetailBtnHandler());
    this.needs.tap(this.btn_team, () => void openView('HeroFormationView', UILayerType.View, { moduleId: ActivityModule.Ins.getActivityModuleId(this.code) }));
    this.needs.tap(this.btn_fight, () => {
      StageModule.Ins.nameFight(this.title);
      this.operate({});
    });
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return;
    const { t_stage: all } = this.info.config;
    const { passed = 0 } = this.data;
    const left = all.slice(passed);
    this.decorateTimer(this.lb_timer);
    this.gp_done.active = left.length === 0;
    this.btn_fight.node.active = this.btn_team.node.active = left.length > 0;
    this.gp_tower.active = left.length > 0;
    this.#showBosses(this.gp_bosses, left);
    this.#showBosses(this.gp_crowd, left.length ? [] : all);
    this.beaten.node.active = left.length > 0 && passed > 0;
    if (this.beaten.node.active) show(this.beaten, all[passed - 1]!);
    this.winner.source = left.length ? '' : SummonerUtils.getSummonerSkinPath();
    this.gp_boasts.children.forEach((node, place) => {
      const stage = left[place];
      node.active = stage !== undefined;
      if (!stage) return;
      const write = (name: string, text: string): void => void (node.find(name)!.getComponent(GameLabel)!.string = text);
      write('lb_stage', i18n`第${passed + place + 1}关`);
      write('lb_name', i18n(stage.name));
      write('lb_boast', i18n(stage.boast));
    });
    this.list_rewards.dataProvider = GeneralConfig.convertRewardList(left[0]?.rewards ?? []);
  }

  override commonOperationHandle(_type: Event, [[request], reply]: [[ActivityRequest], ActivityReply]): void {
    if (request.code === this.code && ActivityModule.Ins.takeReply(reply)) StageModule.Ins.keep(reply);
  }
  #showBosses(places: Node, stages: readonly Stage[]): void {
    places.children.forEach((node, place) => {
      const spine = node.getComponent(RoleSpine)!;
      node.active = place < stages.length;
      if (node.active) show(spine, stages[place]!);
    });
  }
}

/** As high as his place: some are born three times as tall as others. */
function show(boss: RoleSpine, { creep }: Stage): void {
  const { heroId } = CreepLO.get(creep)!;
  boss.setLoadCompletedHandle(() => (boss.scale = boss.node.height / boss.getTopPosition().y));
  boss.source = `model/creep_${heroId}/creep_${heroId}`;
}
