/*
 * Shows prizes as stops along a bar and moves the bar's end, with an optional rider, to where the
 * player stands. `setData` dresses the stops, works out the place for the value and rides there.
 * The stops are children named "stop" with a number; they are looked up once and shared by
 * drawing, tapping and placing.
 */
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { tween, type Tween } from '#engine/tween';

export interface Milestone {
  /** What it takes to get there. */
  value: number;
  state: 'got' | 'ready' | 'ahead';
  /** Colour of its parcel, from 1 to 8. */
  quality?: number;
}

export interface Milestones {
  /** How far the player has come. */
  value: number;
  /**
   * Must rise in value, as the first one above the player's value is taken for the next.
   */
  stops: readonly Milestone[];
}

const PARCELS = { got: '-open', ready: '-ready', ahead: '' };
const RIDE_SECONDS = 0.6;

/** Prizes along a way, and somebody who rides towards them. All stops lie at the same distance, whatever they ask for. */
@RefClass
export class MilestoneTrackComponent extends BaseComponent<Milestones> {
  @child(Node) accessor passed!: Node;
  @optionalChild(Node) accessor rider: Node | null = null;
  /** Hears which stop is tapped. */
  onChoose: ((index: number) => void) | null = null;
  #stops: Node[] = [];
  #ride: Tween<Node> | null = null;

  override setData(data: Milestones): void {
    // Asked before the data is stored. The first time the bar jumps to its place, later it rides.
    const isFirst = !this._data;
    super.setData(data);
    this.#findStops().forEach((node, index) => {
      const stop = data.stops[index];
      // Stops of the prefab without a milestone are hidden.
      node.active = stop !== undefined;
      if (!stop) return;
      node.find('parcel')!.getComponent(GameSprite)!.source = `resources/ui/props/parcel-${stop.quality ?? 5}${PARCELS[stop.state]}`;
      node.find('lb_value')!.getComponent(GameLabel)!.string = NumberFormatUtils.formatNumStyle1(stop.value);
      node.find('dot')!.active = stop.state === 'ready';
    });
    this.#rideTo(this.#placeOf(data), isFirst ? 0 : RIDE_SECONDS);
  }

  protected override onLoad(): void {
    // The index is the node's place among the stops, the same that `setData` uses for the data.
    this.#findStops().forEach((node, index) => onTap(node, () => this.onChoose?.(index)));
  }

  #findStops(): Node[] {
    // `setData` and `onLoad` both come here, whichever is first. The order is that of the
    // children, not of the numbers in their names.
    if (!this.#stops.length) this.#stops = this.node.children.filter(({ name }) => /^stop\d+$/.test(name));
    return this.#stops;
  }

  /** Between two stops, as far as the value lies between theirs. */
  #placeOf({ value, stops }: Milestones): number {
    const nodes = this.#findStops();
    const next = stops.findIndex((stop) => stop.value > value);
    // Past every value it stays at the last stop in use.
    if (next < 0) return nodes[Math.min(stops.length, nodes.length) - 1]?.x ?? 0;
    const [from, to] = [stops[next - 1]?.value ?? 0, stops[next]!.value];
    const start = nodes[next - 1]?.x ?? this.passed.x;
    // With stops of 100 and 300 at x 50 and 150, a value of 200 gives 50 + 0.5 * 100 = 100. The
    // next value is above the player's and the former isn't, so the divisor isn't 0. Before the
    // first stop it counts from 0 at the start of the bar.
    return start + ((value - from) / (to - from)) * (nodes[next]!.x - start);
  }

  #rideTo(x: number, seconds: number): void {
    // Two rides at once would both write the width. The new one sets out from where the bar ends
    // now.
    this.#ride?.stop();
    const { passed, rider } = this;
    const from = passed.x + passed.width;
    const show = (part: number): void => {
      const at = from + (x - from) * part;
      // The width never falls below 0, even if the place lies before the bar.
      passed.width = Math.max(0, at - passed.x);
      if (rider) rider.x = at;
    };
    if (seconds) this.#ride = tween(this.node).drive(seconds, show, easing.sineInOut).start();
    else show(1);
  }
}
