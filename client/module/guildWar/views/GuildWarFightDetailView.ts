import { serverTime } from '#client/core/manager/TimerManager';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { GuildWarModule, type Duel } from '#client/module/guildWar/GuildWarModule';
import { RouteType } from '#client/module/guildWar/GuildWarType';
import type { GuildWarFightDetailInfoItemVo } from '#client/module/guildWar/items/GuildWarFightDetailInfoItem';
import '#client/module/guildWar/items/GuildWarFightDetailInfoItem';
import { GuildWarFightDetailResultItem } from '#client/module/guildWar/items/GuildWarFightDetailResultItem';
import { warTab } from '#client/module/guildWar/views/warTab';
import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import type { GuildWarRouteBattleRecord_GuildWar_S2C as GuildWarRouteBattleRecord } from '#client/proxy/proto/GuildWarProto';
import { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

/** `leftNums_l`, `leftNums_r`: teams that still wait, by route, where `isNeedCal` doesn't have them counted. */
export class GuildWarFightDetailViewVo {
  records = new List<GuildWarRouteBattleRecord>();
  leftGuildId = 0;
  rightGuildId = 0;
  isShowLeftNum = false;
  isNeedCal = false;
  leftNums_l = new List<number>();
  leftNums_r = new List<number>();
  round = 0;
}

const TABS = { [RouteType.Top]: '上路战况', [RouteType.Mid]: '中路战况', [RouteType.Bot]: '下路战况' };
const ROUTES = [RouteType.Top, RouteType.Mid, RouteType.Bot];
const FULL = 346;
/** Where the duels begin: below the beds, or in their place once nobody waits in them. */
const LIST_TOP = { belowBeds: 480, alone: 326 };

/** The duels of an evening, route by route, the newest first. */
@RefClass
export class GuildWarFightDetailView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_fight_detail_view';
  @child(TabBarComponent) accessor route_tab_bar!: TabBarComponent;
  @child(ScrollerListComponent) accessor fight_list!: ScrollerListComponent<GuildWarFightDetailInfoItemVo>;
  @child(GuildWarFightDetailResultItem) accessor result_item!: GuildWarFightDetailResultItem;
  @child(GameLabel) accessor remain_team_lb_l!: GameLabel;
  @child(GameLabel) accessor remain_team_lb_r!: GameLabel;
  @child(Node) accessor remain_team_pro_gp!: Node;
  @child(Node) accessor gp_beds!: Node;
  @child(Node) accessor pro_l!: Node;
  @child(Node) accessor pro_r!: Node;
  _params = new GuildWarFightDetailViewVo();
  _curRouteType: RouteType | null = null;
  readonly _recordsInfo = new Dictionary<number, List<Duel>>();
  readonly #war = GuildWarModule.Ins;
  #seen = 0;

  override initRunData(params: GuildWarFightDetailViewVo): void {
    this._params = params;
    this._recordsInfo.clear();
    for (const { index, records } of params.records) this._recordsInfo.add(index, records);
  }

  override addEvents(): void {
    // What is being fought right now comes in by itself.
    this.needs.every(1, () => this.#past().length !== this.#seen && this.#showRoute());
  }

  override updateView(): void {
    this.route_tab_bar.onItemSelectCallback = (index) => {
      this._curRouteType = index;
      this.#showRoute();
    };
    this.route_tab_bar.setData(ROUTES.map((route) => warTab(route, i18n(TABS[route]))));
    this.route_tab_bar.setIndex(RouteType.Top);
  }

  override onClose(): void {
    this._curRouteType = null;
    this._recordsInfo.clear();
  }

  #past(): Duel[] {
    const now = serverTime();
    return [...this._recordsInfo.getValue(this._curRouteType ?? 0) ?? []].filter(({ battleDt }) => battleDt <= now);
  }

  #showRoute(): void {
    const route = this._curRouteType;
    if (route === null) return;
    const { records, leftGuildId, rightGuildId } = this._params;
    const duels = this.#past();
    this.#seen = duels.length;
    this.fight_list.dataProvider = duels.map((info) => ({
      info,
      challengerBaseInfo: this.#war.getBaseInfo(info.challenger),
      beChallengerBaseInfo: this.#war.getBaseInfo(info.beChallenger),
    })).reverse();
    const recordInfo = records[route - 1];
    const isOver = recordInfo !== undefined && duels.length === recordInfo.records.length;
    this.result_item.data = { recordInfo, leftGuildId, rightGuildId, isOver };
    this.#showTeams(route, duels, isOver ? recordInfo : undefined);
  }

  #showTeams(route: RouteType, duels: readonly Duel[], record: GuildWarRouteBattleRecord | undefined): void {
    const { isShowLeftNum, isNeedCal, leftNums_l, leftNums_r } = this._params;
    this.gp_beds.active = isShowLeftNum;
    Object.assign(this.fight_list.getComponent(Widget)!, { top: isShowLeftNum ? LIST_TOP.belowBeds : LIST_TOP.alone }).align();
    this.remain_team_pro_gp.opacity = isShowLeftNum ? 255 : 0;
    this.remain_team_lb_l.string = this.remain_team_lb_r.string = '';
    if (!isShowLeftNum) return;
    const [left, right] = isNeedCal ? this.#waiting(route, duels) : [leftNums_l[route - 1] ?? 0, leftNums_r[route - 1] ?? 0];
    if (left < 0 || right < 0) {
      PopMgr.Ins.show(i18n('数据缺失，请重新打开界面'));
      return this.close(true);
    }
    this.remain_team_lb_l.string = i18n`待战队伍：${left}人`;
    this.remain_team_lb_r.string = i18n`待战队伍：${right}人`;
    this.#layDown('l', left);
    this.#layDown('r', right);
    const share = balance(left, right, record?.result);
    this.remain_team_pro_gp.opacity = share === null ? 0 : 255;
    this.pro_l.width = FULL * (share ?? 0);
    this.pro_r.width = FULL - FULL * (share ?? 1);
  }

  /** One for each who waits, as far as the bed is wide. */
  #layDown(side: 'l' | 'r', count: number): void {
    for (let place = 0, node; (node = this.gp_beds.find(`sleeper_${side}${place}`)); place++) node.active = place < count;
  }

  /** Those on the route who haven't fought yet. */
  #waiting(route: RouteType, duels: readonly Duel[]): [number, number] {
    const fought = [new Set<number>(), new Set<number>()] as const;
    for (const { challenger, beChallenger } of duels) {
      const [own, other] = this.#war.isOwnFighter(challenger) ? [challenger, beChallenger] : [beChallenger, challenger];
      fought[0].add(own);
      fought[1].add(other);
    }
    const [own, other] = [this.#war.getMyRouteInfoByRouteIndex(route), this.#war.getOpponentRoute(route)];
    return [own ? own.entities.length - fought[0].size : 0, other ? other.entities.length - fought[1].size : 0];
  }
}

/** The left side's part of the bar; null where there is nothing to weigh. */
function balance(left: number, right: number, result: Result | undefined): number | null {
  if (result !== undefined && (!left || !right)) return result === Result.EBattleResultWin ? 1 : result === Result.EBattleResultLose ? 0 : 0.5;
  return left + right > 0 ? left / (left + right) : null;
}
