import { EBattleResult_Battle_Enum as Result } from '#client/proxy/proto/BattleProto';
import { scoreChanges, START_SCORE } from '#client/rules/arena';
import type { Keeper } from '#host/game/Keeper';
import type { Player } from '#host/game/Player';
import { isRobot } from '#host/game/robots';
import type { Contest } from '#host/module/arena/Contest';
import { contend } from '#host/module/arena/contend';
import { duelsOf } from '#host/module/arena/records';
import type { Board, Placed } from '#host/store/Board';

const HOUR = 3600;
const HOURS_OF_DAY = 24;
/** What somebody whom nobody plays does on a day, and how often somebody comes for a player's place. */
const [FIGHTS, VISITS] = [5, 4];
/** How often a visitor is somebody who was beaten and wants his place back. */
const REVENGE = 0.6;
/** How far from his own place in the order of power he looks for rivals. */
const REACH = 12;

/** Where those compete whom nobody plays: with their fight powers, the strongest first. */
export type Field = { contest: Contest; keeper: Keeper; name: string; board: Board; robots: readonly Placed[] };

/** All that has happened in an arena since somebody last looked. Nothing happens while nobody does. */
export function catchUp({ contest, keeper, name, board, robots }: Field, until = keeper.game.clock.now): void {
  const life = keeper.part(`${name} life`, () => ({ until: until - HOURS_OF_DAY * HOUR }));
  const hours = Math.floor((until - life.until) / HOUR);
  if (hours <= 0) return;
  const since = life.until;
  life.until += hours * HOUR;
  const { random } = keeper.game;
  skirmish(board, robots, Math.round((robots.length * FIGHTS * hours) / HOURS_OF_DAY), random);
  for (const { member } of board.all().filter(({ member: id }) => !isRobot(id))) {
    const player = keeper.game.player(member)!;
    for (let hour = 0; hour < hours; hour++) {
      if (random() * HOURS_OF_DAY >= VISITS) continue;
      const visitor = visitorOf(contest, player, robots);
      if (visitor) contend(contest, visitor, player, since + Math.floor((hour + random()) * HOUR));
    }
  }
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
  const { game, state, id } = player;
  const beaten = duelsOf(player, module).findLast(({ attackBaseInfo, defenceBaseInfo, result }) =>
    attackBaseInfo?.playerId === id && result === Result.EBattleResultWin && isRobot(defenceBaseInfo!.playerId!));
  if (beaten && game.random() < REVENGE) return game.player(beaten.defenceBaseInfo!.playerId!);
  const weaker = robots.findIndex(({ score }) => score < state.fightCap);
  const place = (weaker < 0 ? robots.length : weaker) + Math.floor((game.random() - 0.5) * REACH);
  const visitor = robots[Math.min(robots.length - 1, Math.max(0, place))];
  return visitor ? game.player(visitor.member) : null;
}
