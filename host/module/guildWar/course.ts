import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ROUNDS, ROUTES, seasonPhases, type GuildWarPhaseInfo } from '#client/rules/guildWar';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { scheduled } from '#host/game/events';
import type { Game } from '#host/game/Game';
import { codeOf, guildByCode, guildsOf, isWatched, rate } from '#host/module/guild/guilds';
import { settle } from '#host/module/guild/life';
import { drawRound, enrollInfoOf, noteActivity } from '#host/module/guildWar/draw';
import { fightOn } from '#host/module/guildWar/duels';
import { enrolRobots, lockLineup } from '#host/module/guildWar/lineups';
import { tellMatch, tellPlayer } from '#host/module/guildWar/tell';
import { judge, payZone, settleMatch } from '#host/module/guildWar/verdict';
import { courseOf, matchesIn, matchesOf, roundOf, teamsOf, type Course, type Duties, type Duty, type Match } from '#host/module/guildWar/war';
import { fighterScores, guildScores, moveZones, settleZones, ZONES } from '#host/module/guildWar/zones';

// The war goes on by its calendar, in steps so small that nobody waits for them. What has begun is finished first,
// also when the host has slept through some evenings.

/** Of a match's line-ups, duels and old records so much at a time. */
const [DUELS, RECORDS] = [4, 40];

const goOn = scheduled('the guild war goes on', (game: Game) => {
  const course = courseOf(game);
  // The clock was ahead. A season that begins tomorrow has paid the last one already.
  if (course.begins > game.clock.now + DAY_SECONDS) begin(game);
  else if (course.duties.length) takeStep(game, course);
  else if (nextDate(game) <= game.clock.now) beginPhase(game);
  goOn.at(game, nextDate(game), null);
});

/** Called when the host opens. A world that is new to the war comes in with the next evening that can still be drawn. */
export function followCalendar(game: Game): void {
  if (!courseOf(game).begins) begin(game);
  goOn.at(game, nextDate(game), null);
}

function begin(game: Game): void {
  const { clock } = game;
  const phases = seasonPhases({ begins: clock.week, isShort: false });
  const now = phases.findLastIndex(({ startDt }) => startDt <= clock.now);
  const evening = phases.findIndex(({ status, roundNum }) => status === Status.GuildMatch && roundNum === phases[now]!.roundNum);
  Object.assign(courseOf(game), { begins: clock.week, isShort: false, begun: phases[now]!.status < Status.Battle ? evening : now + 1, duties: [['clear']] });
}

/** For tests: a season that lasts some minutes begins at once, or the calendar holds again. */
export function hasten(game: Game, isShort: boolean): void {
  if (isShort) Object.assign(courseOf(game), { begins: game.clock.now, isShort, begun: 0, duties: [] });
  else begin(game);
  goOn.at(game, nextDate(game), null);
  for (const { player } of game.sessions) tellPlayer(game, player.id);
}

function nextDate(game: Game): number {
  const course = courseOf(game);
  if (course.duties.length) return game.clock.now;
  const phases = seasonPhases(course);
  return phases[course.begun]?.startDt ?? phases.at(-1)!.endDt;
}

/** The last one that the host has begun; none before a season's first. */
export const begunPhase = (game: Game): GuildWarPhaseInfo | undefined => seasonPhases(courseOf(game))[courseOf(game).begun - 1];

function beginPhase(game: Game): void {
  const course = courseOf(game);
  const phase = seasonPhases(course)[course.begun];
  if (phase) {
    course.begun++;
    course.duties = DUTIES[phase.status](game, phase);
  } else {
    // A host that has slept for longer leaves out the seasons in between.
    const end = seasonPhases(course).at(-1)!.endDt;
    const length = end - course.begins;
    Object.assign(course, { begins: end + Math.floor((game.clock.now - end) / length) * length, begun: 0 });
  }
}

/** Nobody watches a war in which nobody plays: it doesn't take place. */
const hasPlayers = (game: Game): boolean => game.realms.some((realm) => guildsOf(realm).some(isWatched));

const matchesOfRound = (game: Game, { roundNum }: GuildWarPhaseInfo): string[] => {
  // Those come first for whom somebody waits.
  const matches = matchesIn(game, roundNum).sort((a, b) => Number(isPlayed(game, b)) - Number(isPlayed(game, a)));
  return matches.map(({ id }) => id);
};
const isPlayed = (game: Game, { sides }: Match): boolean => sides.some(({ guild: code }) => {
  const guild = guildByCode(game, code);
  return guild !== null && isWatched(guild);
});
const allGuilds = (game: Game): number[] => game.realms.flatMap((realm) => guildsOf(realm).map(codeOf));

const DUTIES: Record<Status, (game: Game, phase: GuildWarPhaseInfo) => Duty[]> = {
  [Status.Close]: () => [['clear']],
  [Status.ZoneMatch]: (game) => (hasPlayers(game) ? [...game.realms.map(({ serverId }): Duty => ['found', serverId]), ['zones']] : []),
  [Status.GuildMatch](game, { roundNum }) {
    Object.assign(roundOf(game), { round: roundNum, matches: {}, entered: [] });
    return hasPlayers(game) ? [...allGuilds(game).map((code): Duty => ['enter', code]), ...ZONES.map((zone): Duty => ['draw', zone])] : [];
  },
  [Status.Adjust]: (game, phase) => matchesOfRound(game, phase).map((id) => ['enrol', id]),
  [Status.LockTeam]: (game, phase) => matchesOfRound(game, phase).flatMap((id): Duty[] => [['lock', id, 0], ['lock', id, 1]]),
  [Status.Battle]: (game, phase) => matchesOfRound(game, phase).map((id) => ['fight', id]),
  [Status.Account]: (game, phase) => matchesOfRound(game, phase).map((id) => ['settle', id]),
  [Status.Relax]: (
    game,
    { roundNum },
  ) => [...allGuilds(game).map((code): Duty => ['note', code]),
    ...(roundNum === ROUNDS ? [...ZONES.map((zone): Duty => ['pay', zone]), ['move'] as Duty] : [])],
};

/** A duty that fails is left out: one guild never holds up the evening of all others. */
function takeStep(game: Game, course: Course): void {
  const duty = course.duties[0]!;
  let isUnfinished: boolean | void = false;
  const done = game.isolated(`the guild war: ${duty.join(' ')}`, () => (isUnfinished = carryOut(game, duty)));
  if (!done || !isUnfinished) course.duties.shift();
}

function carryOut<Name extends keyof Duties>(game: Game, [name, ...values]: Duty<Name>): boolean | void {
  return STEPS[name](game, ...values);
}

/** How each duty is done; true for one that isn't done yet. */
const STEPS: { readonly [Name in keyof Duties]: (game: Game, ...values: Duties[Name]) => boolean | void } = {
  clear(game) {
    const old = [matchesOf(game), teamsOf(game)].map((records) => records.ids.slice(0, RECORDS).map((id) => records.delete(id)).length);
    if (old.includes(RECORDS)) return true;
    for (const zone of ZONES) for (const scores of [guildScores(game, zone), fighterScores(game, zone)]) scores.clear();
  },
  found: (game, serverId) => settle(game.realm(serverId)),
  zones: settleZones,
  enter(game, code) {
    const guild = guildByCode(game, code);
    if (!guild || !enrollInfoOf(guild).isAchieve) return;
    rate(guild);
    roundOf(game).entered.push(code);
  },
  draw(game, zone) {
    drawRound(game, roundOf(game).round, zone);
    for (const match of matchesIn(game, roundOf(game).round)) if (match.zone === zone) tellMatch(game, match);
  },
  enrol: atMatch((game, match) => match.sides.forEach((side) => enrolRobots(game, match, side))),
  lock: atMatch((game, match, side: number) => match.sides[side] && lockLineup(game, match, match.sides[side])),
  fight: atMatch((game, match) => {
    for (let duel = 0; duel < DUELS && match.route <= ROUTES.length; duel++) if (match.sides.length < 2 || !fightOn(game, match, match.route)) match.route++;
    if (match.route <= ROUTES.length) return true;
    judge(match);
  }),
  settle: atMatch(settleMatch),
  note(game, code) {
    const guild = guildByCode(game, code);
    if (guild) noteActivity(guild, begunPhase(game)!.startDt);
  },
  pay: payZone,
  move: moveZones,
};

function atMatch<Rest extends number[]>(step: (game: Game, match: Match, ...side: Rest) => unknown) {
  return (game: Game, id: string, ...side: Rest): boolean => {
    const match = matchesOf(game).get(id)!;
    const isUnfinished = step(game, match, ...side) === true;
    if (!isUnfinished) tellMatch(game, match);
    return isUnfinished;
  };
}
