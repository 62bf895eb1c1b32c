import { rankMapToImg } from '#client/core/constant/reward';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { recallBattle } from '#client/module/battle/pastBattles';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { ChampionPass_Champion_S2C } from '#client/proxy/proto/ChampionProto';

const BATTLE = EBattleType_Battle_Enum.EBattleTypeChampion;

/** Somebody who has got past a floor, with how little power, and his fight. */
@RefClass
export class ChampionPassInfoItemComp extends BaseComponent<ChampionPass_Champion_S2C & { rank: number }> {
  @child(GameLabel) accessor nameLb!: GameLabel;
  @child(GameLabel) accessor fightCapLb!: GameLabel;
  @child(GameLabel) accessor rank_lb!: GameLabel;
  @child(GameSprite) accessor rank_img!: GameSprite;
  @child(PlayerHeadDataComponent) accessor playerHead_node!: PlayerHeadDataComponent;
  @child(CommonButtonComponent) accessor statistics_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_watch!: CommonButtonComponent;
  #isDirty = false;

  override setData(pass: ChampionPass_Champion_S2C & { rank: number }): void {
    super.setData(pass);
    this.#isDirty = true;
  }

  protected override onLoad(): void {
    this.btn_watch.onTap(() => recallBattle(this._data.battleUuid, BATTLE));
    this.statistics_btn.onTap(() => recallBattle(this._data.battleUuid, BATTLE, { statistics: true }));
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { rank, baseInfo } = this._data;
    const medal = rankMapToImg[rank];
    this.rank_img.node.active = medal !== undefined;
    if (medal) this.rank_img.source = medal;
    this.rank_lb.string = medal ? '' : String(rank);
    this.playerHead_node.data = { baseInfo };
    this.nameLb.string = baseInfo.name;
    this.fightCapLb.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(baseInfo.fightCap)}`;
  }
}
