/*
 * Compares both sides of a battle, each with its head or picture, its outcome and a list of its
 * fighters' totals. initRunData has to store the battle before updateView, which reads it from
 * there. Everything on screen goes by left and right, so updateInfo first sorts out which team
 * stands where and uses that one order for teams, outcomes and lists alike. A click on a row comes
 * back as an event of CommonModule and opens the details of the hero.
 */
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import type { IconRect } from '#client/core/entity/BaseEntityDataLoader';
import { EntityActionType } from '#client/core/entity/EntityActionType';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleUtils } from '#client/module/battle/BattleUtils';
import '#client/module/battle/items/BattleStatisticsItem';
import { statisticsOf, type BattleStatisticsItemVo } from '#client/module/battle/views/battleStatistics';
import { CommonModule } from '#client/module/common/CommonModule';
import { PlayerHeadDataComponent } from '#client/module/player/items/PlayerHeadDataComponent';
import { EBattleResult_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { BattleCampPosType } from '#client/rules/battle/BattleClientDef';
import type { BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';

/** Of the side that won, and of the one that lost. */
const OUTCOMES = [
  { ground: 'season_arena/new_ui/ui/jingjichang_img_zhenyingdi04', text: '胜利', color: '#FBDF9F' },
  { ground: 'season_arena/new_ui/ui/jingjichang_img_zhenyingdi05', text: '失败', color: '#AADCF8' },
];

/** Who did how much in a battle. */
@RefClass
export class BattleStatisticsView extends BasePanel {
  override skinName = 'battle/prefabs/view/battle_statistics_view';
  @child(PlayerHeadDataComponent) accessor player_head_1!: PlayerHeadDataComponent;
  @child(PlayerHeadDataComponent) accessor player_head_2!: PlayerHeadDataComponent;
  @child(GameSprite) accessor img_avatar_1!: GameSprite;
  @child(GameSprite) accessor img_avatar_2!: GameSprite;
  @child(GameSprite) accessor bg_result1!: GameSprite;
  @child(GameSprite) accessor bg_result2!: GameSprite;
  @child(GameLabel) accessor name_lb_1!: GameLabel;
  @child(GameLabel) accessor name_lb_2!: GameLabel;
  @child(GameLabel) accessor result_lb_1!: GameLabel;
  @child(GameLabel) accessor result_lb_2!: GameLabel;
  @child(ScrollerListComponent) accessor ScrollView1!: ScrollerListComponent<BattleStatisticsItemVo>;
  @child(ScrollerListComponent) accessor ScrollView2!: ScrollerListComponent<BattleStatisticsItemVo>;
  params!: { battleVo: BattleVo };
  /**
   * The rows of the left side at 0, those of the right at 1.
   */
  data: BattleStatisticsItemVo[][] = [];
  /** For each side its place in the table of outcomes. */
  isWin: [left: number, right: number] = [0, 1];

  override initRunData(params: { battleVo: BattleVo }): void {
    this.params = params;
  }

  override addEvents(): void {
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.OnClickBattleStatisticItem, this._onOnClickBattleStatisticItemHandler);
  }

  override updateView(): void {
    this.updateInfo();
  }

  updateInfo(): void {
    const { battleVo } = this.params;
    // Holds the team index for left and right: [1, 0] puts teams[1] on the left when the camps are
    // swapped.
    const order = BattleUtils.isBattleCampPosChanged(battleVo) ? [1, 0] as const : [0, 1] as const;
    const [left, right] = order.map((index) => battleVo.teams[index]);
    this.#showTeam(left, BattleCampPosType.Left);
    this.#showTeam(right, BattleCampPosType.Right);
    this.isWin = outcomeOf(battleVo.result, order);
    [[this.bg_result1, this.result_lb_1], [this.bg_result2, this.result_lb_2]].forEach(([ground, label], side) => {
      // The number in isWin is an index into OUTCOMES, 0 for won and 1 for lost, not a truth
      // value.
      const outcome = OUTCOMES[this.isWin[side]!]!;
      (ground as GameSprite).source = outcome.ground;
      (label as GameLabel).string = i18n(outcome.text);
      (label as GameLabel).color = outcome.color;
    });
    // A side without a team gets an empty list, which also clears rows from an earlier update.
    this.data = [left, right].map((team) => (team ? statisticsOf(team, battleVo.entityResults) : []));
    this.ScrollView1.dataProvider = List.fromValues(this.data[0]!);
    this.ScrollView2.dataProvider = List.fromValues(this.data[1]!);
  }

  /** Who fought there; the summoner needs no introduction. */
  _onOnClickBattleStatisticItemHandler(_type: unknown, [{ heroCode, dermaCode }, place]: [BattleStatisticsItemVo, IconRect]): void {
    // The summoner's row carries heroCode 0, for which no hero could be loaded.
    if (!heroCode) return;
    const hero = HeroDataLoader.of({ code: heroCode });
    // Shows the hero in the look worn in this battle; it has to be set before the details open.
    hero.showAvatar = dermaCode;
    hero.showDetails(EntityActionType.Detial, place);
  }

  #showTeam(team: BattleTeamVo | undefined, side: BattleCampPosType): void {
    const isLeft = side === BattleCampPosType.Left;
    const [head, picture, name] = isLeft
      ? [this.player_head_1, this.img_avatar_1, this.name_lb_1]
      : [this.player_head_2, this.img_avatar_2, this.name_lb_2];
    // Only a team with baseInfo gets a head. Any other shows a picture instead, with image and
    // name from getTeamInfo.
    const baseInfo = team?.baseInfo;
    head.node.active = baseInfo != null;
    picture.node.active = !baseInfo;
    if (baseInfo) {
      head.data = { baseInfo };
      name.string = baseInfo.name;
    } else if (team) {
      const info = BattleUtils.getTeamInfo(team, side);
      // avatar wins if it is filled; otherwise the path is built from avatar2.
      picture.source = info.avatar || ResPathUtils.getShuzhiPath(info.avatar2);
      name.string = info.name;
    }
  }
}

/** A draw counts as won by both. */
function outcomeOf(result: BattleVo['result'], [left, right]: readonly [number, number]): [left: number, right: number] {
  const { EBattleResultWin, EBattleResultDraw } = EBattleResult_Battle_Enum;
  if (result === EBattleResultDraw) return [0, 0];
  // The result speaks for teams[0], and the order already holds the answer to its victory:
  // unswapped [0, 1] means left won, swapped [1, 0] means left lost. Any result but win and draw
  // turns the pair round.
  return result === EBattleResultWin ? [left, right] : [right, left];
}
