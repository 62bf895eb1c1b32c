import { ConstLO } from '#client/config/ConstLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { PlayerLevelUpgradeLO } from '#client/config/lo/PlayerLevelUpgradeLO';
import { FIRST_PLAYER } from '#client/rules/player';
import { seeded } from '#client/rules/random';
import { serverDate, serverDaysBetween } from '#client/rules/serverDate';
import { drawName } from '#client/rules/town/names';
import type { Game } from '#host/game/Game';
import { newPlayer } from '#host/game/newPlayer';
import type { Player, PlayerState } from '#host/game/Player';
import { updatePower } from '#host/game/power';

/** Each server has so many ids for players whom nobody plays; those who joined first come first. */
const PER_SERVER = 10_000;
/** When a server opens, and on each day after: a newcomer always has equals. */
const [AT_THE_OPENING, EACH_DAY] = [60, 8];
/** In days; then somebody leaves the game. Those of the opening never tire of it. */
const PLAYS_FOR = 60;
/** The level of players of `npm run week` in a section: each one brings so much of a level, and more from the late ones on. */
const [LEVELS_OF_SECTION, LATE, LEVELS_OF_LATE] = [0.38, 190, 0.25];
const HOUR = 3600;
/** Nobody stays away for longer. */
const LONGEST_ABSENCE = 72;

export const isRobot = (playerId: number): boolean => playerId < FIRST_PLAYER;

/** Who has joined the server and still plays. */
export function robotIds(game: Game, serverId: number): number[] {
  const days = openDays(game, serverId);
  if (days < 0) return [];
  const first = Math.max(days - PLAYS_FOR, 0) * EACH_DAY;
  const newcomers = Array.from({ length: days * EACH_DAY - first }, (_, index) => AT_THE_OPENING + first + index);
  const founders = Array.from({ length: AT_THE_OPENING }, (_, place) => place);
  return [...founders, ...newcomers].filter((place) => place < PER_SERVER).map((place) => serverId * PER_SERVER + place);
}

/** What a robot begins with; null when the id is nobody's, or when he hasn't joined yet. */
export function newRobot(game: Game, playerId: number): PlayerState | null {
  const serverId = Math.floor(playerId / PER_SERVER);
  if (!Number.isInteger(playerId) || !isRobot(playerId) || !game.parts.servers.find(serverId)) return null;
  const days = openDays(game, serverId);
  if (joiningDay(playerId) > days) return null;
  const { names } = game.realm(serverId);
  const random = seeded(playerId * 31);
  let name = drawName(random);
  while (!names.isFree(name)) name = drawName(random);
  const createDt = game.clock.day - (days - joiningDay(playerId)) * 24 * HOUR;
  names.take(playerId, name);
  return { ...newPlayer(playerId, createDt), account: '', serverId, name, isCreated: true };
}

/** He gets as far, day by day, as the players in `ROBOT_PACES`, and has what others have there. What he has lost stays lost. */
export function growRobot(robot: Player): void {
  const { state, game } = robot;
  const { day } = game.clock;
  if (state.day === day) return;
  state.day = day;
  state.riskLayer = Math.max(state.riskLayer, sectionAfter(robot.id, serverDaysBetween(state.createDt, day)));
  state.level = Math.max(state.level, levelAt(state.riskLayer));
  for (const grow of game.hooks('grow')) grow(robot);
  updatePower(robot);
}

function levelAt(section: number): number {
  const level = 1 + Math.floor(section * LEVELS_OF_SECTION + Math.max(0, section - LATE) * LEVELS_OF_LATE);
  return Math.min(level, PlayerLevelUpgradeLO.store.length);
}

/** Since when a robot is away; 0 while he is there. He looks in at hours of his own, seldom at night. */
export function robotAway(playerId: number, now: number): number {
  const hour = Math.floor(now / HOUR);
  const isThere = (at: number): boolean => {
    const clock = serverDate(at * HOUR).getHours();
    return seeded(playerId * 7919 + at)() < (clock < 7 ? 0.03 : clock < 18 ? 0.2 : 0.4);
  };
  if (isThere(hour)) return 0;
  for (let before = 1; before < LONGEST_ABSENCE; before++) {
    // He left in the middle of that hour.
    if (isThere(hour - before)) return (hour - before) * HOUR + Math.floor(seeded(playerId + hour - before)() * HOUR);
  }
  return (hour - LONGEST_ABSENCE) * HOUR;
}

const openDays = ({ parts, clock }: Game, serverId: number): number => serverDaysBetween(parts.servers.find(serverId)!.openTime, clock.now);

function joiningDay(playerId: number): number {
  const place = playerId % PER_SERVER;
  return place < AT_THE_OPENING ? 0 : 1 + Math.floor((place - AT_THE_OPENING) / EACH_DAY);
}

/** Between two of the paces, from the laziest to the keenest. On his first day somebody is still in the middle of it. */
function sectionAfter(playerId: number, days: number): number {
  const paces = ConstLO.json<number[][]>('RobotPaces');
  if (!paces?.length) return 1;
  const random = seeded(playerId);
  const place = random() * (paces.length - 1);
  const [lower, upper] = [paces[Math.floor(place)]!, paces[Math.ceil(place)]!].map((evenings) => sectionOn(evenings, days, random())) as [number, number];
  return Math.max(1, Math.floor(lower + (upper - lower) * (place % 1)));
}

/** Beyond the last evening of the table he goes on as in its last week. */
function sectionOn(evenings: readonly number[], days: number, partOfDay: number): number {
  if (days === 0) return 1 + (evenings[0]! - 1) * partOfDay;
  const last = evenings.length - 1;
  const weekly = evenings[last]! - evenings[Math.max(last - 7, 0)]!;
  return evenings[days - 1] ?? Math.min(evenings[last]! + ((days - 1 - last) * weekly) / 7, HangUpLO.store.length);
}
