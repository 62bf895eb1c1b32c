import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import type { Item } from '#client/extension/list/BaseList';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { RailwayStop } from '#client/module/activity/hub/RailwayStop';
import { travelOf } from '#client/module/activity/hub/travel';
import { Node } from '#engine/Node';

/** Of a stop: where its rails lie, and where they turn. */
const [RAILS, TURN] = [-54, 225];
/** Beside the first platform, and below the banner beside the last one. */
const EDGE = 290;
/** The wagon shows in the lower part of the list, so that what comes next is in sight. */
const SHARE_BELOW = 0.7;

/** Rising targets: the first one stands at the foot, and a wagon shows how far the player has come. */
@RefClass
export class Railway extends ScrollerListComponent<ActivityRow> {
  /** Pieces of the way beyond the last stop. */
  @child(Node) accessor gp_ahead!: Node;
  @child(Node) accessor gp_wagon!: Node;
  @child(GameSprite) accessor img_driver!: GameSprite;
  @child(GameSprite) accessor img_cargo!: GameSprite;
  @child(GameLabel) accessor lb_travelled!: GameLabel;
  #reached = 0;
  /** How far it is through the bend behind the last stop that was reached. */
  #part = 0;
  #leadsOn = false;

  override get dataProvider(): readonly ActivityRow[] {
    return super.dataProvider;
  }

  override set dataProvider(rows: readonly ActivityRow[]) {
    const { stops, reached, part, text } = travelOf(rows);
    this.#reached = reached;
    this.#part = part;
    this.lb_travelled.string = text;
    const look = ActivityConfig.Ins.getActivityImg(rows[0]?.activityCode ?? 0);
    this.img_driver.source = look ? ResPathUtils.getShuzhiPath(look.img_item) : '';
    this.img_cargo.source = look ? ResPathUtils.getShuzhiPath(`item_${look.img_icon}`) : '';
    super.dataProvider = stops;
  }

  /** Few stops stand at the foot of the mountain, and the way leads on above them. */
  override updateLayout(): void {
    const { layout, node, elements, item } = this;
    const free = Math.max(0, node.height - elements.length * item.height - (layout?.paddingBottom ?? 0));
    if (layout) layout.paddingTop = free;
    super.updateLayout();
    this.#leadOn(free);
    this.#placeWagon();
  }

  protected override redraw(): void {
    const isNew = !this.hasPlayAnimation;
    super.redraw();
    if (!isNew || !this.elements.length) return;
    const next = Math.max(0, this.elements.length - this.#reached - 1);
    this.scrollerView.scrollTo(0, (next + 1) * this.item.height + (this.layout?.paddingTop ?? 0) - this.node.height * SHARE_BELOW);
  }

  /** The wagon stays before all stops. */
  protected override take(): Item<ActivityRow> {
    const item = super.take();
    this.content.addChild(this.gp_wagon);
    return item;
  }

  #leadOn(free: number): void {
    const { gp_ahead: ahead, item, elements, content } = this;
    const pieces = elements.length ? Math.min(ahead.children.length, Math.floor(free / item.height)) : 0;
    ahead.y = content.top - free + item.height / 2;
    ahead.children.forEach((piece, place) => {
      piece.active = place < pieces;
      piece.scaleX = (elements.length + place) % 2 ? -1 : 1;
      piece.getChildByName('gp_bend')!.active = place < pieces - 1;
      piece.getChildByName('gp_end')!.active = place === pieces - 1;
    });
    const last = this.getItemByIndex(0)?.getComponent(RailwayStop);
    this.#leadsOn = pieces > 0;
    if (last) last.leadsOn = this.#leadsOn;
  }

  #placeWagon(): void {
    const { elements, item, content, layout } = this;
    const count = elements.length;
    this.gp_wagon.active = count > 0;
    if (!count) return;
    const last = Math.max(0, this.#reached - 1);
    const side = last % 2 ? -1 : 1;
    const radius = item.height / 2;
    const foot = content.top - (layout?.paddingTop ?? 0) - (count - last - 0.5) * item.height + RAILS;
    if (!this.#reached) return this.#stand(-EDGE, foot, 1);
    if (this.#reached === count && !this.#leadsOn) return this.#stand(side * EDGE, foot, side);
    const angle = (0.5 - this.#part) * Math.PI;
    this.#stand(side * (TURN + Math.cos(angle) * radius), foot + radius - Math.sin(angle) * radius, side);
  }

  #stand(x: number, y: number, side: number): void {
    this.gp_wagon.setPosition(x, y);
    this.img_driver.node.scaleX = side * Math.abs(this.img_driver.node.scaleY);
    this.img_cargo.node.x = side * Math.abs(this.img_cargo.node.x);
  }
}
