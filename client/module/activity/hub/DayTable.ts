import { REWARD_STATUS as Status } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseList, type Item } from '#client/extension/list/BaseList';
import { child } from '#client/extension/prefab/child';
import { ActivityConfig } from '#client/module/activity/ActivityConfig';
import type { ActivityRow } from '#client/module/activity/base/ActivityRow';
import { DayDish } from '#client/module/activity/hub/DayDish';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

/** Half the width and height of the ring on which the dishes stand. */
const [ACROSS, DEEP] = [264, 156];
const SEATS = 7;
/** A dish at the far side, what it gains towards the front, and how large it is there. */
const [FAR, NEARER, FRONT] = [0.56, 0.12, 1];
/** Whoever serves stands behind the dishes that are nearer than this. */
const SERVED = 0.3;
/** Part of the way that is left after a second of turning. */
const HASTE = 0.004;
const CLOSE = 0.004;

/** One thing a day: the table turns until the day that is due stands in front, and the button serves that one. A tap brings another day to the front. */
@RefClass
export class DayTable extends BaseList<ActivityRow> {
  @child(GameSprite) accessor img_host!: GameSprite;
  @child(CommonButtonComponent) accessor btn_day!: CommonButtonComponent;
  @child(Node) accessor gp_state!: Node;
  @child(GameLabel) accessor lb_state!: GameLabel;
  @child(Node) accessor gp_steam!: Node;
  readonly #dishes: Item<ActivityRow>[] = [];
  /** The day in front, and where the table has turned to. */
  #front = -1;
  #turned = 0;
  #order = '';

  override get dataProvider(): readonly ActivityRow[] {
    return super.dataProvider;
  }

  override set dataProvider(rows: readonly ActivityRow[]) {
    super.dataProvider = rows.toSorted((one, other) => one.id - other.id);
  }

  override getItemByIndex(index: number): Node | null {
    return this.#dishes[index]?.node ?? null;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.btn_day.onTap(() => {
      const row = this.elements[this.#front];
      row?.btnFunc?.(row);
    });
  }

  protected override take(): Item<ActivityRow> {
    const item = super.take();
    onTap(item.node, () => this.#serve(item.index));
    return item;
  }

  protected override redraw(): void {
    while (this.#dishes.length > this.elements.length) this.giveBack(this.#dishes.pop()!);
    this.elements.forEach((_, index) => this.draw(this.#dishes[index] ??= this.take(), index));
    const look = ActivityConfig.Ins.getActivityImg(this.elements[0]?.activityCode ?? 0);
    this.img_host.source = look ? ResPathUtils.getShuzhiPath(look.img_item) : '';
    const isNew = this.#front < 0;
    // Whoever has taken one day sees the next one that waits.
    if (isNew || this.elements[this.#front]?.status !== Status.AVAILABLE) this.#front = dueOf(this.elements);
    if (isNew) this.#turned = this.#front - 1;
    this.#serve(this.#front);
  }

  protected override update(seconds: number): void {
    const count = this.#dishes.length;
    if (!count) return;
    const left = nearest(this.#front - this.#turned, count);
    if (!left) return;
    this.#turned = Math.abs(left) < CLOSE ? this.#front : this.#turned + left * (1 - HASTE ** seconds);
    this.#place();
  }

  #serve(index: number): void {
    this.#front = index;
    const row = this.elements[index];
    const canTake = row?.status === Status.AVAILABLE;
    this.btn_day.node.active = canTake;
    this.gp_steam.active = canTake;
    this.btn_day.string = row?.btnLabel ?? i18n('领 取');
    this.btn_day.color = BTN_COLOR.GREEN;
    this.gp_state.active = row !== undefined && !canTake;
    this.lb_state.string = row?.btnLabel ?? i18n(row?.status === Status.RECEIVED ? '已领取' : '未完成');
    this.#place();
  }

  #place(): void {
    const count = this.#dishes.length;
    const seats = Math.min(SEATS, count);
    const depths = this.#dishes.map(({ node, component }, index) => {
      const place = nearest(index - this.#turned, count);
      const angle = Math.PI / 2 - (place * 2 * Math.PI) / Math.max(seats, 3);
      const near = (Math.sin(angle) + 1) / 2;
      node.active = Math.abs(place) <= seats / 2;
      node.setPosition(Math.cos(angle) * ACROSS, -Math.sin(angle) * DEEP);
      const ahead = Math.max(0, 1 - Math.abs(place));
      node.scale = (FAR + near * NEARER) * (1 - ahead) + FRONT * ahead;
      (component as DayDish).stand(node.scale, ahead);
      return { node, near };
    });
    const order = [...depths, { node: this.img_host.node, near: SERVED }].sort((one, other) => one.near - other.near);
    const names = order.map(({ near }) => depths.findIndex((each) => each.near === near)).join();
    if (names === this.#order) return;
    this.#order = names;
    for (const { node } of order) this.content.addChild(node);
  }
}

/** Round the table, the shorter way. */
function nearest(distance: number, count: number): number {
  const rest = ((distance % count) + count) % count;
  return rest > count / 2 ? rest - count : rest;
}

function dueOf(rows: readonly ActivityRow[]): number {
  const first = (fits: (row: ActivityRow) => boolean | undefined): number => rows.findIndex(fits);
  return [first(({ status }) => status === Status.AVAILABLE), first(({ isToday }) => isToday), first(({ status }) => status !== Status.RECEIVED),
    rows.length - 1].find((index) => index >= 0) ?? -1;
}
