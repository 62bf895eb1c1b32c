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
import type { BaseInfo_GameDef_S2C, DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { Node } from '#engine/Node';

/** Shown like a fight among friends. */
const SHOWN_AS = EBattleType_Battle_Enum.EBattleTypeFriend;

/** A fight between the worlds: the attacker at the left. */
@RefClass
export class ServerArenaRecordPanelItem extends BaseComponent<{ recordInfo: DuelRecord_GameDef_S2C }> {
  @child(Node) accessor itemBg!: Node;
  @child(PlayerHeadDataComponent) accessor leftPlayerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor leftPlayerName!: GameLabel;
  @child(GameRichText) accessor leftPlayerScore!: GameRichText;
  @child(Node) accessor leftCrown!: Node;
  @child(PlayerHeadDataComponent) accessor rightPlayerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor rightPlayerName!: GameLabel;
  @child(GameRichText) accessor rightPlayerScore!: GameRichText;
  @child(Node) accessor rightCrown!: Node;
  @child(CommonButtonComponent) accessor watchBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_statistics!: CommonButtonComponent;
  @child(GameLabel) accessor lb_time!: GameLabel;

  override setData(data: { recordInfo: DuelRecord_GameDef_S2C }): void {
    super.setData(data);
    const { attackBaseInfo, attackKeyStr, defenceBaseInfo, defenceKeyStr } = data.recordInfo;
    this._updatePlayer([this.leftPlayerHead, this.leftPlayerName, this.leftPlayerScore], attackBaseInfo, attackKeyStr);
    this._updatePlayer([this.rightPlayerHead, this.rightPlayerName, this.rightPlayerScore], defenceBaseInfo, defenceKeyStr);
    showOutcome(data.recordInfo, this.itemBg, [this.leftCrown, this.rightCrown], this.lb_time);
  }

  _updatePlayer([head, name, score]: [PlayerHeadDataComponent, GameLabel, GameRichText], baseInfo: BaseInfo_GameDef_S2C, keys: string): void {
    head.data = { baseInfo };
    name.string = baseInfo.name;
    score.string = scoreText(keys);
  }

  _onWatchBtnClick(): void {
    recallBattle(this._data.recordInfo.battleUuid, SHOWN_AS);
  }

  protected override onLoad(): void {
    this.watchBtn.onTap(this._onWatchBtnClick, this);
    this.btn_statistics.onTap(() => recallBattle(this._data.recordInfo.battleUuid, SHOWN_AS, { statistics: true }));
  }
}
