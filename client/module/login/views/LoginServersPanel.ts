import { AgentEventType } from '#client/core/agent/AgentEventType';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { LoginStageType } from '#client/core/agent/LoginStageType';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListEvent } from '#client/extension/list/ListEvent';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import type { TabRecord } from '#client/extension/list/TabRecord';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { LoginServerItem, type LoginServerItemData } from '#client/module/login/items/LoginServerItem';
import { LoginMgr } from '#client/module/login/LoginMgr';
import type { ServerRecord } from '#client/proxy/proto/HttpProto';
import { Node } from '#engine/Node';

/** In these a new list makes the road connect at once. Here the player chooses himself. */
const ACTING_STAGES = [LoginStageType.CollectLoginServerFaild, LoginStageType.WaitServerOpen];

/** So many servers leave room below them. */
const FEW = 2;

type Area = TabRecord & { vo: ServerRecord[] };

/** All servers: the recommended ones, those where the player has a role, then group by group. */
@RefClass
export class LoginServersPanel extends BasePanel {
  override skinName = 'player/prefabs/ServersSkin';
  @child(TabBarComponent) accessor list_area!: TabBarComponent<Area>;
  @child(ScrollerListComponent) accessor scr_serverList!: ScrollerListComponent<LoginServerItemData>;
  /** Beneath a short list. */
  @child(Node) accessor gp_crowd!: Node;
  /** Until the player chooses an area himself, a fresh list may lead to a better one. */
  #hasChosenArea = false;

  override init(): void {
    this.scr_serverList.setItemComponent(LoginServerItem);
  }

  override initRunData(): void {
    this.#hasChosenArea = false;
    this._getServerListSuccessHandler();
    if (!ACTING_STAGES.includes(LoginMgr.Ins.loginStageType)) AgentMgr.Ins.getServerList();
  }

  override addEvents(): void {
    this.needs.listen(AgentMgr.Ins, AgentEventType.GetAllServerListSuccess, this._getServerListSuccessHandler);
    this.needs.listen(AgentMgr.Ins, AgentEventType.SelectServerChanged, this.#drawServers);
    this.list_area.node.on(ListEvent.ListItemTouched, this.onAreaItemTap, this);
  }

  override removeEvents(): void {
    this.list_area.node.off(ListEvent.ListItemTouched, this.onAreaItemTap, this);
  }

  _getServerListSuccessHandler(): void {
    const { allServerData, recommendServer } = AgentMgr.Ins;
    const groups = allServerData.map(({ list }) => list).filter((list) => list.length);
    const own = groups.flat().filter((server) => server.playerList);
    const areas = [
      { text: i18n('推荐'), vo: recommendServer },
      { text: i18n('我的区服'), vo: own },
      ...groups.map((servers) => ({ text: i18n`${servers[0]!.area}-${servers.at(-1)!.area}服`, vo: servers })),
    ];
    const { currentIndex } = this.list_area;
    const firstFilled = own.length ? 1 : areas.findIndex(({ vo }) => vo.length);
    this.list_area.setData(areas.map((area, index) => ({ index, ...area })));
    this.list_area.setIndex(this.#hasChosenArea && areas[currentIndex] ? currentIndex : Math.max(0, firstFilled), false);
    this.#drawServers();
  }

  onAreaItemTap(index: number, _selected: boolean): void {
    this.#hasChosenArea = true;
    this.list_area.setIndex(index, false);
    this.scr_serverList.hasPlayAnimation = false;
    this.#drawServers();
  }

  #drawServers(): void {
    const selected = AgentMgr.Ins.selectServer?.s_id;
    const servers = this.list_area.data[this.list_area.currentIndex]?.vo ?? [];
    this.gp_crowd.active = servers.length > 0 && servers.length <= FEW;
    this.scr_serverList.dataProvider = servers.map((info) => ({ info, showServer: true, isSelect: info.s_id === selected }));
  }
}
