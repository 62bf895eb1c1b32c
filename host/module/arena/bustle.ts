import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { scoreChanges, START_SCORE } from '#client/rules/arena';
import { scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import type { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import { contend } from '#host/module/arena/contend';
import type { Contest } from '#host/module/arena/Contest';
import { duelsOf } from '#host/module/arena/records';
import { powerFor } from '#host/module/battleFormation/BattleFormation';
import type { Board, Placed } from '#host/store/Board';

const HOUR = 3600;
const HOURS_OF_DAY = 24;
/** What somebody whom nobody plays does on a day, and how often somebody comes for a player's place. */
const [FIGHTS, VISITS] = [5, 4];
/** So many visits at a time: whoever asks for something meanwhile doesn't wait. */
const PORTION = 3;
/** Nobody tells of visits that are longer ago. */
const LONGEST = 2 * HOURS_OF_DAY * HOUR;
/** How often a visitor is somebody who was beaten and wants his place back. */
const REVENGE = 0.6;
/** How far from his own place in the order of power he looks for rivals. */
const REACH = 12;

/** Where those compete whom nobody plays: with their fight powers, the strongest first. */
export type Field = { contest: Contest; keeper: Keeper; name: string; board: Board; robots: readonly Placed[] };

type Visit = [member: number, at: number];
type Visits = { place: number; visits: Visit[] };

/**
 * Life in the arenas of one kind; `fieldOf` finds one of them by its number, such as that of its server. The result catches up
 * on all that has happened in one since somebody last looked: nothing happens while nobody does. Whom `viewer` names finds
 * his visitors at once, all others are visited in small steps, and before anything that is planned for that moment.
 */
export function bustle(name: string, fieldOf: (game: Game, place: number) => Field) {
  const visits = scheduled(`visits ${name}`, (game, { place, visits: some }: Visits) => {
    const field = fieldOf(game, place);
    for (const visit of some) receive(field, visit);
  });
  return (game: Game, place: number, until = game.clock.now, viewer?: Player): void => {
    const field = fieldOf(game, place);
    const life = field.keeper.part(`${field.name} life`, () => ({ until: until - HOURS_OF_DAY * HOUR }));
    const hours = Math.floor((until - life.until) / HOUR);
    if (hours <= 0) return;
    const since = life.until;
    life.until += hours * HOUR;
    skirmish(field.board, field.robots, Math.round((field.robots.length * FIGHTS * hours) / HOURS_OF_DAY), game.random);
    const all = visitsBetween(field, Math.max(since, game.clock.now - LONGEST), life.until);
    for (const visit of all.filter(([member]) => member === viewer?.id)) receive(field, visit);
    const others = all.filter(([member]) => member !== viewer?.id);
    while (others.length) visits.at(game, until - 1, { place, visits: others.splice(0, PORTION) });
  };
}

function visitsBetween({ board, keeper: { game: { random } } }: Field, from: number, to: number): Visit[] {
  const players = board.all().filter(({ member }) => !isRobot(member));
  return players.flatMap(({ member }) => {
    const visits: Visit[] = [];
    for (let hour = from; hour < to; hour += HOUR) if (random() * HOURS_OF_DAY < VISITS) visits.push([member, hour + Math.floor(random() * HOUR)]);
    return visits;
  });
}

function receive({ contest, keeper, board, robots }: Field, [member, at]: Visit): void {
  const player = board.scoreOf(member) === null ? null : keeper.game.player(member);
  const visitor = player && visitorOf(contest, player, robots);
  if (visitor) contend(contest, visitor, player, at);
}

/** Among themselves power and luck decide. */
function skirmish(board: Board, robots: readonly Placed[], fights: number, random: () => number): void {
  const before = new Map(board.all().map(({ member, score }) => [member, score]));
  const scores = new Map(robots.map(({ member }) => [member, before.get(member) ?? START_SCORE]));
  for (let fight = 0; fight < fights && robots.length > 1; fight++) {
    const place = Math.floor(random() * robots.length);
    const near = Math.min(robots.length - 1, Math.max(0, place + Math.ceil(random() * REACH) * (random() < 0.5 ? 1 : -1)));
    const [own, other] = [robots[place]!, robots[near]!];
    if (own === other) continue;
    const chance = own.score ** 2 / (own.score ** 2 + other.score ** 2);
    const changes = scoreChanges(random() < chance ? Result.EBattleResultWin : Result.EBattleResultLose, 20);
    [own, other].forEach(({ member }, side) => scores.set(member, Math.max(0, scores.get(member)! + changes[side]!)));
  }
  for (const [member, score] of scores) if (before.get(member) !== score) board.set(member, score);
}

/** Somebody whom the player has beaten, or an equal. */
function visitorOf({ module }: Contest, player: Player, robots: readonly Placed[]): Player | null {
  const { game, id } = player;
  const power = powerFor(player, module);
  const beaten = duelsOf(player, module).findLast(({ attackBaseInfo, defenceBaseInfo, result }) =>
    attackBaseInfo?.playerId === id && result === Result.EBattleResultWin && isRobot(defenceBaseInfo!.playerId!)
  );
  if (beaten && game.random() < REVENGE) return game.player(beaten.defenceBaseInfo!.playerId!);
  const weaker = robots.findIndex(({ score }) => score < power);
  const place = (weaker < 0 ? robots.length : weaker) + Math.floor((game.random() - 0.5) * REACH);
  const visitor = robots[Math.min(robots.length - 1, Math.max(0, place))];
  return visitor ? game.player(visitor.member) : null;
}
