import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import type { Honoured } from '#client/module/qualifying/items/QualifyHonourRankViewTopItem';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { placeText } from '#client/module/ranking/items/RnakSubViewItem';

@RefClass
export class QualifyHonourRankViewRankItem extends BaseComponent<Honoured> {
  @child(PlayerHeadDataComponent) accessor playerHeadNode!: PlayerHeadDataComponent;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor playerStageName!: GameLabel;
  @child(GameLabel) accessor playerRank!: GameLabel;

  override setData(data: Honoured): void {
    super.setData(data);
    const { rank = 0, key = 0, playerBaseInfo } = data.rankData ?? {};
    this.playerRank.string = placeText(rank || 0);
    if (playerBaseInfo) {
      this.playerHeadNode.data = { baseInfo: playerBaseInfo };
      this.playerName.string = playerBaseInfo.name;
    }
    this.playerStageName.string = QualifyingUtils.getLevelName(key || 1);
  }
}
