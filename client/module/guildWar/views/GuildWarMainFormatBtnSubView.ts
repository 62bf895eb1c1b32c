/*
 * Keeps one button below each tower of the player's own guild, showing the head count of that
 * route and marking the one where the player stands. The buttons are created once by an
 * asynchronous load and kept by route number, so later runs only recount. A tap opens the route's
 * info view, and each SelfGuildInfoUpdate triggers a new count.
 */
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarTowerPos } from '#client/module/guildWar/GuildWarType';
import '#client/module/guildWar/views/GuildWarRouteInfoView';
import { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ROUTES } from '#client/rules/guildWar';
import type { Node } from '#engine/Node';

/** Below each own tower: how many stand there, and the way to them. */
export class GuildWarMainFormatBtnSubView extends GuildWarSubView {
  readonly #buttons = new Map<number, Node>();

  override initRunData(): void {
    // A filled map means the prefab has been loaded before; loading again would put a second set
    // of buttons over the first.
    if (this.#buttons.size) return this.#count();
    this.load('format_btn', (make) => {
      for (const route of ROUTES) {
        const node = make();
        const [x, y] = GuildWarTowerPos[route]![0];
        this.root.find('format_btn_gp')!.addChild(node);
        node.setPosition(x, y - 50);
        this.#buttons.set(route, node);
        this.#listen(route, node);
      }
      this.#count();
    });
  }

  override addEvents(): void {
    this.needs.listen(this.war, Event.SelfGuildInfoUpdate, this.#count);
    // Covers buttons that exist already; those still loading get their tap in the load callback,
    // as the map is empty until then.
    for (const [route, node] of this.#buttons) this.#listen(route, node);
  }

  #listen(route: number, node: Node): void {
    this.needs.tap(node.getComponent(GameButton)!, () => openView('GuildWarRouteInfoView', UILayerType.View, { routeIndex: route }));
  }

  #count(): void {
    let isFound = false;
    for (const [route, node] of this.#buttons) {
      const members = this.war.getMyRouteInfoByRouteIndex(route)?.entities ?? [];
      node.find('num_lb')!.getComponent(GameLabel)!.string = i18n`${members.length}人`;
      // Once a route has matched, isFound keeps later ones unmarked: with the player listed on
      // routes 1 and 3, the icon of 1 gets opacity 255 and that of 3 gets 0.
      const isMine: boolean = !isFound && members.some(({ baseInfo }) => baseInfo.playerId === PlayerModule.Ins.playerInfo!.playerId);
      isFound ||= isMine;
      node.find('my_icon')!.opacity = isMine ? 255 : 0;
    }
  }
}
