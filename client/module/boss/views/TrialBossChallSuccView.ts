import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { countUp } from '#client/extension/moments/countUp';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { bossModuleOf } from '#client/module/boss/bossModuleOf';
import type { TrialBossChallSuccViewVo } from '#client/module/boss/vos';
import { closeSoon } from '#client/module/common/closeSoon';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { addedUp } from '#client/rules/entries';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** The best lives in the middle, the others beside him from there to the rims. */
const HOUSES = [2, 3, 1, 4, 0];
/** How high the house of the best grows, and how high everybody's is at least. */
const [HIGHEST, LOWEST] = [250, 40];
/** Seconds for the result. */
const READING = 5;

/** After a fight for damage: the more somebody has done, the taller the house on whose roof he stands. */
@RefClass
export class TrialBossChallSuccView extends BaseView {
  override skinName = 'trial_boss/prefabs/view/trial_boss_chall_succ_view';
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(GameLabel) accessor lb_hurt!: GameLabel;
  @child(GameLabel) accessor lb_parcels!: GameLabel;
  @child(Node) accessor houses!: Node;
  @child(ListView) accessor reward_list!: ListView<RewardEntry>;
  @child(GameButton) accessor btn_statistics!: GameButton;
  @child(GameButton) accessor btn_replay!: GameButton;
  @child(GameButton) accessor btn_ok!: GameButton;
  @child(GameLabel) accessor lb_close!: GameLabel;
  #battle: BattleVo | null = null;

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this.close);
    this.needs.tap(this.btn_statistics, () => openView('BattleStatisticsView', UILayerType.View, { battleVo: this.#battle! }));
    this.needs.tap(this.btn_replay, this.#replay);
  }

  override updateView({ module }: TrialBossChallSuccViewVo): void {
    const { battleUuid, hurt, achieveNum, reward } = bossModuleOf(module || Module.TrialBoss);
    this.#battle = BattleModule.Ins.getBattleByUUID(battleUuid);
    for (const { node } of [this.btn_statistics, this.btn_replay]) node.active = this.#battle !== null;
    countUp(this.lb_hurt, 0, hurt, (value) => NumberFormatUtils.formatNumStyle1(value));
    this.lb_parcels.string = achieveNum ? i18n`掉下${achieveNum}个包裹` : i18n('再使点劲，还有包裹挂在上面');
    const things = addedUp([...(reward?.items ?? [])].map(({ type, code, num }) => [type, code, num]));
    const { entites } = EntityDataLoader.Ins.getRewardList(things.map(([type, code, num]) => ({ type, code, num })));
    this.reward_list.dataProvider = entites.map((entityLoader) => ({ entityLoader }));
    this.#build();
    closeSoon(this, this.lb_close, READING);
  }

  /** The screen of the battle closes with it. */
  override onClose(): void {
    const battle = this.#battle;
    this.#battle = null;
    if (battle) BattleMgr.Ins.endBattle(battle);
  }

  #replay(): void {
    const { uuid } = this.#battle!;
    this.#battle = null;
    this.close();
    BattleMgr.Ins.replayBattle(uuid);
  }

  #build(): void {
    const { teams = [], entityResults = [] } = this.#battle ?? {};
    const damageOf = (id: number): number => [...entityResults].find(({ entityId }) => entityId === id)?.totalHurt ?? 0;
    const team = [...(teams[0]?.entities ?? [])].filter(({ lifeMax, life }) => lifeMax > 0 && life > 0)
      .map((entity) => ({ entity, damage: damageOf(entity.entityId) })).sort((a, b) => b.damage - a.damage);
    const most = Math.max(1, team[0]?.damage ?? 0);
    HOUSES.forEach((place, rank) => {
      const house = this.houses.children[place]!;
      const fighter = team[rank];
      house.active = fighter !== undefined;
      if (!fighter) return;
      const look = lookOf(fighter.entity.code, fighter.entity.dermaCode);
      const model = house.find('fighter')!.getComponent(RoleSpine)!;
      model.source = look ? modelPath(look.model) : '';
      model.playAction(rank ? ROLE_ACTION.DJ : 'cheer', true);
      house.find('lb_damage')!.getComponent(GameLabel)!.string = NumberFormatUtils.formatNumStyle1(fighter.damage);
      stopTweens(house);
      house.y = -HIGHEST;
      tween(house).delay(0.15 + rank * 0.08).to(0.45, { y: LOWEST + (fighter.damage / most) * (HIGHEST - LOWEST) - HIGHEST }, easing.backOut).start();
    });
  }
}
