import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Json } from '#client/extension/stream/Json';
import { recallBattle } from '#client/module/battle/pastBattles';
import { showOutcome } from '#client/module/battle/showOutcome';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BaseInfo_GameDef_S2C, DuelRecord_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeQualifying;
type Side = [head: PlayerHeadDataComponent, name: GameLabel, rank: GameLabel, stage: GameLabel];

/** A ranked match of the past. */
@RefClass
export class QualifyingRcordViewItem extends BaseComponent<{ record: DuelRecord_GameDef_S2C }> {
  @child(PlayerHeadDataComponent) accessor leftPlayerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor leftPlayerName!: GameLabel;
  @child(GameLabel) accessor leftPlayerRank!: GameLabel;
  @child(GameLabel) accessor leftPlayerStage!: GameLabel;
  @child(PlayerHeadDataComponent) accessor rightPlayerHead!: PlayerHeadDataComponent;
  @child(GameLabel) accessor rightPlayerName!: GameLabel;
  @child(GameLabel) accessor rightPlayerRank!: GameLabel;
  @child(GameLabel) accessor rightPlayerStage!: GameLabel;
  @child(GameLabel) accessor battleDate!: GameLabel;
  @child(CommonButtonComponent) accessor watchBtn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_statistics!: CommonButtonComponent;
  @child(GameSprite) accessor leftResultImg!: GameSprite;
  @child(GameSprite) accessor rightResultImg!: GameSprite;
  @child(GameSprite) accessor itemBg!: GameSprite;

  override setData(data: { record: DuelRecord_GameDef_S2C }): void {
    super.setData(data);
    this._updateLeftPlayer();
    this._updateRightPlayer();
    showOutcome(data.record, this.itemBg.node, [this.leftResultImg.node, this.rightResultImg.node], this.battleDate);
  }

  _updateLeftPlayer(): void {
    const { attackBaseInfo, attackKeyStr } = this._data.record;
    this._updatePlayer([this.leftPlayerHead, this.leftPlayerName, this.leftPlayerRank, this.leftPlayerStage], attackBaseInfo, attackKeyStr);
  }

  _updateRightPlayer(): void {
    const { defenceBaseInfo, defenceKeyStr } = this._data.record;
    this._updatePlayer([this.rightPlayerHead, this.rightPlayerName, this.rightPlayerRank, this.rightPlayerStage], defenceBaseInfo, defenceKeyStr);
  }

  _updatePlayer([head, name, rank, stage]: Side, baseInfo: BaseInfo_GameDef_S2C, keys: string): void {
    head.blockArrest = true;
    head.data = { baseInfo };
    name.string = baseInfo.name;
    rank.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
    stage.string = QualifyingUtils.getLevelName(Json.parse<{ oldLevel: number }>(keys)?.oldLevel ?? 1);
  }

  _onWatchBtnClick(): void {
    recallBattle(this._data.record.battleUuid, BATTLE);
  }

  protected override onLoad(): void {
    this.watchBtn.onTap(this._onWatchBtnClick, this);
    this.btn_statistics.onTap(() => recallBattle(this._data.record.battleUuid, BATTLE, { statistics: true }));
  }
}
