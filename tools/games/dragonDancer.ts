import type { Run } from '#client/rules/runs/Run';
import { DIRECTIONS, TURNING, type Point, type Snake } from '#client/rules/runs/snake/Snake';

const WAYS = Array.from({ length: DIRECTIONS / 2 }, (_, i) => i * 2);
const distance = (one: Point, other: Point): number => Math.hypot(one.x - other.x, one.y - other.y);
/** Steps between two looks, and how many of them the dancer looks ahead. */
const LOOK = 5;

/** Plays the snake to its end: heads for a bun on whatever way is free. `foresight`: how many steps ahead it sees. */
export function dance(run: Run<Snake>, foresight = 75): void {
  const { game } = run;
  let last = -1;
  for (let step = 0; !game.isOver; step++) {
    if (step % LOOK === 0) {
      const direction = choose(game, foresight);
      if (direction !== last) run.act(last = direction);
    }
    run.pass(1 / 60);
  }
}

/** Where he steers now. */
export function choose(game: Snake, foresight = 75): number {
  let [best, most] = [0, -Infinity];
  for (const direction of WAYS) {
    const worth = follow(game, direction, foresight);
    if (worth > most) [best, most] = [direction, worth];
  }
  return best;
}

/** What comes of steering there: the sooner a crash the worse, the nearer to a bun the better. */
function follow(game: Snake, direction: number, foresight: number): number {
  const aim = (direction / DIRECTIONS) * 2 * Math.PI;
  let angle = Math.atan2(game.heading.y, game.heading.x);
  const place = { ...game.head };
  let nearest = Infinity;
  for (let step = 0; step < foresight; step += LOOK) {
    const rest = Math.atan2(Math.sin(aim - angle), Math.cos(aim - angle));
    angle += Math.max(-TURNING * LOOK, Math.min(TURNING * LOOK, rest));
    place.x += Math.cos(angle) * game.speed * LOOK;
    place.y += Math.sin(angle) * game.speed * LOOK;
    if (isBlocked(game, place, step)) return step - 10_000;
    for (const bun of game.buns) nearest = Math.min(nearest, distance(bun, place) + step);
  }
  return -nearest;
}

function isBlocked({ setting, obstacles, cannons, barrels, segments }: Snake, place: Point, step: number): boolean {
  if (Math.abs(place.x) > setting.width / 2 - 40 || Math.abs(place.y) > setting.height / 2 - 40) return true;
  if ([...obstacles, ...cannons].some((thing) => distance(thing, place) < 92)) return true;
  if (barrels.some(({ x, y, speedX, speedY }) => distance({ x: x + speedX * step, y: y + speedY * step }, place) < 90)) return true;
  if (cannons.some(({ aim, stepsLeft }) => aim && Math.abs(stepsLeft - step) < LOOK * 2 && distance(aim, place) < 100)) return true;
  return setting.isSolid && segments.some((segment, index) => index > 5 + step / 10 && distance(segment, place) < 66);
}
