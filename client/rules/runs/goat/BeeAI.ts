import type { PathFindingManager, Point } from '#client/rules/runs/goat/PathFindingManager';
import Matter, { type Body } from 'matter-js';

export const BEE = 15;
const SPEED = 3.6;
/** How soon a bee is as fast as it wants to be. */
const EAGER = 0.07;
/** What is left of its speed after a blow, and how hard that blow is. */
const [BOUNCE, BLOW] = [0.75, 0.0042];

/** No thing of the physics: those would push each other alike, however light a bee is. */
export class BeeAI implements Point {
  speedX = 0;
  speedY = 0;
  /** Steps for which it sees stars. */
  dizzy = 0;

  constructor(public x: number, public y: number, private readonly phase: number) {}

  /** Round what is in the way, or straight against it where no way leads round. Gives what it has struck. */
  fly(ways: PathFindingManager, dogs: readonly Point[], solids: readonly Body[], step: number): Body | null {
    const goal = ways.next(this) ?? this.#nearest(dogs);
    const dx = goal.x - this.x;
    const dy = goal.y - this.y;
    const distance = Math.sqrt(dx * dx + dy * dy) || 1;
    const sway = Math.sin(step * 0.13 + this.phase * 2.1) * 0.8;
    const eager = this.dizzy > 0 ? 0 : EAGER;
    this.dizzy = Math.max(0, this.dizzy - 1);
    this.speedX += ((dx / distance) * SPEED - (dy / distance) * sway - this.speedX) * eager;
    this.speedY += ((dy / distance) * SPEED + (dx / distance) * sway - this.speedY) * eager;
    const speed = Math.sqrt(this.speedX * this.speedX + this.speedY * this.speedY) || 1;
    const nose = { x: this.x + this.speedX + (this.speedX / speed) * BEE, y: this.y + this.speedY + (this.speedY / speed) * BEE };
    const struck = solids.find(({ bounds, vertices }) => Matter.Bounds.contains(bounds, nose) && Matter.Vertices.contains(vertices, nose));
    if (!struck) {
      this.x += this.speedX;
      this.y += this.speedY;
      return null;
    }
    const { parent } = struck;
    if (!parent.isStatic) Matter.Body.applyForce(parent, nose, { x: this.speedX * BLOW, y: this.speedY * BLOW });
    this.speedX *= -BOUNCE;
    this.speedY *= -BOUNCE;
    this.dizzy = 14;
    // Something has come down on it: it gives way, and never to the dog's side.
    if (Matter.Vertices.contains(struck.vertices, this)) {
      const dog = this.#nearest(dogs);
      const away = Math.sqrt((this.x - dog.x) * (this.x - dog.x) + (this.y - dog.y) * (this.y - dog.y)) || 1;
      this.x += ((this.x - dog.x) / away) * 5;
      this.y += ((this.y - dog.y) / away) * 5;
    }
    return struck;
  }

  #nearest(places: readonly Point[]): Point {
    const far = ({ x, y }: Point): number => (x - this.x) * (x - this.x) + (y - this.y) * (y - this.y);
    return places.reduce((near, place) => (far(place) < far(near) ? place : near));
  }
}
