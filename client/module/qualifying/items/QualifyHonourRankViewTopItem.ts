import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { ROLE_ACTION } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { openPlayerCard } from '#client/module/player/openPlayerCard';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { QualifyingUtils } from '#client/module/qualifying/QualifyingUtils';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { Rank_Ranking_S2C } from '#client/proxy/proto/RankingProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

export type Honoured = { rankData?: Rank_Ranking_S2C };

/** One of the first three of an area, on his pedestal. */
@RefClass
export class QualifyHonourRankViewTopItem extends BaseComponent<Honoured> {
  @child(GameSpine) accessor playerModel!: GameSpine;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor playerStageName!: GameLabel;
  @child(Node) accessor touchNode!: Node;
  @child(Node) accessor btn_thumb!: Node;

  override setData(data: Honoured): void {
    super.setData(data);
    const { key = 0, playerBaseInfo } = data.rankData ?? {};
    if (playerBaseInfo) this.playerModel.play(ROLE_ACTION.DJ, true);
    this.playerModel.source = playerBaseInfo ? SummonerUtils.getSummonerSkinPath(playerBaseInfo.dermaCode || 0) : '';
    this.playerName.string = playerBaseInfo?.name ?? i18n('虚位以待');
    this.playerStageName.node.active = playerBaseInfo !== undefined;
    this.playerStageName.string = QualifyingUtils.getLevelName(key || 1);
    this.btn_thumb.active = playerBaseInfo !== undefined && playerBaseInfo.playerId !== PlayerModule.Ins.playerInfo?.playerId;
  }

  protected override onEnable(): void {
    this.needs.add(onTap(this.touchNode, () => this.#openCard()));
    this.needs.add(onTap(this.btn_thumb, () => this.#praise()));
  }

  get #playerId(): number {
    return this._data?.rankData?.playerBaseInfo?.playerId ?? 0;
  }

  #openCard(): void {
    if (this.#playerId) openPlayerCard(this.#playerId);
  }

  #praise(): void {
    QualifyingProxy.Ins.ThumbsUpPlayerRequest({ playerId: this.#playerId });
  }
}
