import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { scoreText } from '#client/module/arena/scoreText';
import { recallBattle } from '#client/module/battle/pastBattles';
import { showOutcome } from '#client/module/battle/showOutcome';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { DuelRecord_GameDef_S2C as SeasonArenaBattleRecordItemVo } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeSeasonArena;

/** A fight that is remembered: the attacker at the left, and what it has done to both scores. */
@RefClass
export class SeasonArenaBattleRecordItem extends BaseComponent<SeasonArenaBattleRecordItemVo> {
  @child(Node) accessor bg!: Node;
  @child(PlayerHeadDataComponent, 'playerHead_node_l') accessor playerHead_l!: PlayerHeadDataComponent;
  @child(PlayerHeadDataComponent, 'playerHead_node_r') accessor playerHead_r!: PlayerHeadDataComponent;
  @child(GameLabel) accessor name_lb_l!: GameLabel;
  @child(GameLabel) accessor name_lb_r!: GameLabel;
  @child(GameRichText) accessor integral_lb_l!: GameRichText;
  @child(GameRichText) accessor integral_lb_r!: GameRichText;
  /** The crown of who won. */
  @child(Node) accessor succ_flag_icon_l!: Node;
  @child(Node) accessor succ_flag_icon_r!: Node;
  @child(CommonButtonComponent) accessor detail_Btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_statistics!: CommonButtonComponent;
  @child(GameLabel) accessor lb_time!: GameLabel;
  #isDirty = false;

  override setData(record: SeasonArenaBattleRecordItemVo): void {
    super.setData(record);
    this.#isDirty = true;
  }

  onClick(): void {
    recallBattle(this._data.battleUuid, BATTLE);
  }

  protected override onLoad(): void {
    this.detail_Btn.onTap(this.onClick, this);
    this.btn_statistics.onTap(() => recallBattle(this._data.battleUuid, BATTLE, { statistics: true }));
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { attackBaseInfo, attackKeyStr, defenceBaseInfo, defenceKeyStr } = this._data;
    this.playerHead_l.data = { baseInfo: attackBaseInfo };
    this.name_lb_l.string = attackBaseInfo.name;
    this.integral_lb_l.string = scoreText(attackKeyStr);
    this.playerHead_r.data = { baseInfo: defenceBaseInfo };
    this.name_lb_r.string = defenceBaseInfo.name;
    this.integral_lb_r.string = scoreText(defenceKeyStr);
    showOutcome(this._data, this.bg, [this.succ_flag_icon_l, this.succ_flag_icon_r], this.lb_time);
  }
}
