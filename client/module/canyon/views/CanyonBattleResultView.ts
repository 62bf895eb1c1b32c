import type { Entity } from '#client/config/RewardList';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { CampTeamComponent } from '#client/module/canyon/items/CampTeamComponent';
import { standingOf } from '#client/module/canyon/travellers';
import type { RewardEntry } from '#client/module/common/entites/CommonRewardBaseItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { Node } from '#engine/Node';

export interface CanyonBattleResultViewVo {
  stageId: number;
  reward?: readonly Entity[];
}

const VICTORY = 'battle/new_spine/ui_shengli/';
const LIGHTS = [['img1', 'ui_shengli', 'ui_shengli_03'], ['img2', 'ui_shengli', 'ui_shengli_02'], ['img3', 'ui_guangxiao', 'ui_guangxiao']] as const;
const [ROW_OF_REWARDS, ONE_ROW, TWO_ROWS] = [6, 140, 246];

/** How far the team has got this time. */
@RefClass
export class CanyonBattleResultView extends BasePanel {
  override skinName = 'canyon/prefabs/canyonBattleResultView';
  @child(Node) accessor gp_reward!: Node;
  @child(Node) accessor reward_bg!: Node;
  @child(ScrollerListComponent) accessor ScrollView_reward!: ScrollerListComponent<RewardEntry>;
  @child(GameLabel) accessor pass_stage_tip_lb!: GameLabel;
  @child(Node) accessor _winNode!: Node;
  @child(CampTeamComponent) accessor team!: CampTeamComponent;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;

  override addEvents(): void {
    this.needs.tap(this.btn_ok, this._onComfirmBtnTouchEndHandler);
  }

  override updateView(data: CanyonBattleResultViewVo | null): void {
    if (data) this.updateInfo(data);
  }

  updateInfo({ stageId, reward = [] }: CanyonBattleResultViewVo): void {
    for (const [name, file, action] of LIGHTS) {
      const light = this._winNode.find(name)!.getComponent(GameSpine)!;
      light.source = VICTORY + file;
      light.play(action, false, true);
    }
    this.ScrollView_reward.dataProvider = EntityDataLoader.Ins.getRewardList(reward).entites.map((entityLoader) => ({ entityLoader }));
    const travellers = CanyonModule.Ins.challenge?.heros ?? [];
    this.team.data = standingOf(travellers, [...travellers].slice(0, FORMATION_PLACES).map(({ uuid }) => uuid));
    this.gp_reward.active = reward.length > 0;
    this.reward_bg.height = reward.length > ROW_OF_REWARDS ? TWO_ROWS : ONE_ROW;
    this.pass_stage_tip_lb.string = i18n`恭喜你本轮通关${stageId}关`;
    AudioMgr.Ins.playSound(AudioConfig.Battle_Win);
  }

  _onComfirmBtnTouchEndHandler(): void {
    this.close();
  }
}
