import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { GuildModuleEventType } from '#client/module/guild/GuildModuleEventType';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarModule } from '#client/module/guildWar/GuildWarModule';
import { ROUTE_NAMES, RouteType } from '#client/module/guildWar/GuildWarType';
import type { GuildWarRouteInfoItem, GuildWarRouteInfoItemVo } from '#client/module/guildWar/items/GuildWarRouteInfoItem';
import '#client/module/guildWar/items/GuildWarRouteInfoItem';
import { GuildWarProxy } from '#client/module/guildWar/GuildWarProxy';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { isOfficer } from '#client/rules/guild';
import { MOST_ON_ROUTE } from '#client/rules/guildWar';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { clone } from '#prefab/instantiate';

export type GuildWarRouteInfoViewVo = { routeIndex: RouteType };

const TITLES = { [RouteType.Top]: '上路战况', [RouteType.Mid]: '中路战况', [RouteType.Bot]: '下路战况' };
const OperationName = { [RouteType.Top]: '调往上路', [RouteType.Mid]: '调往中路', [RouteType.Bot]: '调往下路' };
const ROUTES = [RouteType.Top, RouteType.Mid, RouteType.Bot];

/** So many can be seen at once. */
const BUNKS = 6;

/** Who stands on a route. Until line-ups are fixed officers send them to another one. */
@RefClass
export class GuildWarRouteInfoView extends GuildBasePanel {
  override skinName = 'guild_war/prefabs/view/guild_war_route_info_view';
  @child(GameLabel) accessor title_lb!: GameLabel;
  @child(GameLabel) accessor team_num_lb_01!: GameLabel;
  @child(GameLabel) accessor team_num_lb_02!: GameLabel;
  @child(ListView) accessor team_list!: ListView<GuildWarRouteInfoItemVo>;
  @child(Node, 'operate_gp') accessor _operateGp!: Node;
  @child(Node, 'mask_panel') accessor _maskPanel!: Node;
  @child(Node, 'operation_btn') accessor _operationBtn!: Node;
  _curSelectMemberItem: GuildWarRouteInfoItem | null = null;
  _operationTypeList: readonly RouteType[] = [];
  #route = RouteType.Top;
  readonly #war = GuildWarModule.Ins;

  override init(): void {
    this._operationBtn.removeFromParent();
    this._operationBtn.active = false;
    this.switchOperationGp(false);
  }

  override initRunData({ routeIndex }: GuildWarRouteInfoViewVo): void {
    this.#route = routeIndex;
  }

  override addEvents(): void {
    this.needs.add(onTap(this._maskPanel, () => this.switchOperationGp(false)));
    this.needs.listen(this.#war, Event.SelfGuildInfoUpdate, this.#refresh);
    this.needs.listen(this.#war, Event.GuildWarStatusUpdate, this.#refresh);
    this.needs.listen(this.guild, GuildModuleEventType.GuildPlayerGuildUpdate, this.#refresh);
    this.needs.listen(this.#war, Event.SelectChangeRouteOperateBtn, (_type, [row]) => this.#operate(row));
  }

  override updateView(): void {
    this.title_lb.string = i18n(TITLES[this.#route]);
    this.#refresh();
  }

  override onClose(): void {
    this.switchOperationGp(false);
    if (this._operationBtn.isValid) this._operationBtn.destroy();
  }

  /** With what lies below it covered while it is open. */
  switchOperationGp(isOpen: boolean): void {
    this._operateGp.active = this._maskPanel.active = isOpen;
  }

  #refresh(): void {
    const members = [...this.#war.getMyRouteInfoByRouteIndex(this.#route)?.entities ?? []];
    const canMove = isOfficer(this.guild.playerGuild.position) && this.#war.getCurPhaseInfo().status === Status.Adjust;
    members.sort((a, b) => b.baseInfo.fightCap - a.baseInfo.fightCap);
    this.team_list.dataProvider = Array.from({ length: Math.max(BUNKS, members.length) },
      (_, index) => ({ routeIndex: this.#route, baseInfo: members[index]?.baseInfo ?? null, place: index + 1, canMove }));
    this.team_num_lb_01.string = i18n`${i18n(ROUTE_NAMES[this.#route]!)}队伍：${members.length}/${MOST_ON_ROUTE}`;
    const strikes = this.#war.getMyRouteInfoByRouteIndex(this.#route)?.strikes ?? 0;
    this.team_num_lb_02.string = strikes ? i18n`被闪电击中${strikes}次` : '';
    if (!canMove) this.switchOperationGp(false);
  }

  #operate(row: GuildWarRouteInfoItem): void {
    this._curSelectMemberItem = row;
    if (this._operateGp.active) return this.switchOperationGp(false);
    this._operationTypeList = ROUTES.filter((route) => route !== row.data.routeIndex);
    this._operateGp.destroyAllChildren();
    this._operationTypeList.forEach((route, index) => {
      const node = clone(this._operationBtn);
      this._operateGp.addChild(node);
      node.active = true;
      const button = node.getComponent(GameButton)!;
      node.find('label')!.getComponent(GameLabel)!.string = i18n(OperationName[route]);
      node.find('arrow_img')!.active = index === this._operationTypeList.length - 1;
      button.onTap(() => this.#move(route));
    });
    const { x, y } = this._operateGp.parent!.toLocal(row.operate_btn.node.toWorld({ x: 0, y: 0 }));
    // The last one stands above the button, with its arrow.
    this._operateGp.setPosition(x + this._operationBtn.width / 2 - this._operateGp.width / 2, y + 84);
    this.switchOperationGp(true);
  }

  #move(route: RouteType): void {
    this.switchOperationGp(false);
    const { playerId } = this._curSelectMemberItem!.data.baseInfo!;
    GuildWarProxy.Ins.ChangeRouteRequest({ playerId, route });
  }
}
