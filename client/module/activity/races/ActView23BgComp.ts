import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ActView23ItemComp } from '#client/module/activity/races/ActView23ItemComp';
import type { RaceData, Racer } from '#client/rules/races';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** Places on the road, in degrees. */
const [OWN, AHEAD, BEHIND, LEADERS] = [116, 38, 157, [-58, -109, -141]] as const;
/** So far away somebody comes into sight. */
const ARRIVAL = 40;
const PEPPERS = 3;

/** The road round the town: the player in front, between the one whom he is after and the one who is after him; the leaders are far ahead. */
@RefClass
export class ActView23BgComp extends BaseComponent<RaceData> {
  @child(Node) accessor gp_carts!: Node;
  @child(Node) accessor gp_peppers!: Node;
  /** Seconds in which the carts change places. */
  floatTime = 0.9;

  override setData(data: RaceData): void {
    super.setData(data);
    const before = new Map(this.carts.map((cart) => [cart.data.racer.info.playerId, cart]));
    const free = this.#all.filter((cart) => !this.#placed(data).some(({ racer }) => racer.info.playerId === cart.data?.racer.info.playerId));
    for (const { racer, at } of this.#placed(data)) {
      const known = before.get(racer.info.playerId);
      const cart = known ?? free.pop()!;
      cart.node.active = true;
      cart.data = { racer, isOwn: at === OWN };
      this.#drive(cart, known ? cart.at : at - ARRIVAL, at);
    }
    for (const { node } of free) node.active = false;
  }

  /** They are there at once. */
  stopTweens(): void {
    for (const cart of this.#all) stopTweens(cart);
  }

  /** How much lies on the road up to the one ahead. */
  showWay(energies: number): void {
    this.gp_peppers.children.forEach((pepper, index) => (pepper.active = index < Math.min(energies, PEPPERS)));
  }

  get carts(): ActView23ItemComp[] {
    return this.#all.filter(({ node, data }) => node.active && data);
  }

  get #all(): ActView23ItemComp[] {
    return this.gp_carts.children.map((node) => node.getComponent(ActView23ItemComp)!);
  }

  #placed({ own, racers }: RaceData): { racer: Racer; at: number }[] {
    const ahead = own.rank ? racers.find(({ rank }) => rank === own.rank - 1) : racers.at(-1);
    const behind = racers.find(({ rank }) => own.rank && rank === own.rank + 1);
    const leaders = racers.filter((racer) => racer !== ahead && racer !== behind).slice(0, LEADERS.length);
    return [
      { racer: own, at: OWN },
      ...(ahead ? [{ racer: ahead, at: AHEAD }] : []),
      ...(behind ? [{ racer: behind, at: BEHIND }] : []),
      ...leaders.map((racer, place) => ({ racer, at: LEADERS[place]! })),
    ];
  }

  #drive(cart: ActView23ItemComp, from: number, to: number): void {
    stopTweens(cart);
    cart.at = from;
    const arrive = (): void => {
      const carts = this.gp_carts.children.toSorted((one, other) => other.y - one.y);
      carts.forEach((node, index) => (node.siblingIndex = index));
    };
    if (from === to) return arrive();
    tween(cart).to(this.floatTime, { at: to }, easing.sineInOut).call(arrive).start();
  }
}
