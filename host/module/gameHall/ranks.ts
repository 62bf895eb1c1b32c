import { MinigameLO } from '#client/config/lo/MinigameLO';
import { seeded } from '#client/rules/random';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import type { GameRecord } from '#host/module/gameHall/records';
import { infoOf } from '#host/module/player/cards';
import type { Board } from '#host/store/Board';

const SHOWN = 50;
/** More levels go before less time: the time takes the lower digits of the score. In tenths of a second. */
const LONGEST = 10_000_000;
/** The hall opens in the campaign, and so many sections later a robot has passed all levels. */
const [FIRST_SECTION, SECTIONS] = [60, 300];
/** What a level takes at least. */
const SWIFT = 120;

const boardOf = (realm: Realm, type: number): Board => realm.board(`mini game ${type}`);

export function rank(player: Player, type: number, { times }: GameRecord): void {
  const time = times.reduce((sum, each) => sum + each, 0);
  boardOf(player.realm, type).set(player.id, times.length * LONGEST - Math.min(time, LONGEST - 1));
}

/** As far as his way through the campaign would have him; some like one game better than the other. */
export function rankRobot(robot: Player, type: number): void {
  const random = seeded(robot.id * 31 + type);
  const levels = MinigameLO.levelsOf(type).length;
  const passed = Math.min(levels, Math.floor(((robot.state.riskLayer - FIRST_SECTION) / SECTIONS) * levels * (0.4 + random() * 1.6)));
  if (passed <= 0) return;
  const times = Array.from({ length: passed }, (_, index) => Math.round(SWIFT * (1 + index * 0.08) * (1 + random() * 2)));
  rank(robot, type, { times, items: 0 });
}

/** The best ones, and the player himself. */
export function listOf(player: Player, type: number) {
  const board = boardOf(player.realm, type);
  const row = (who: Player, place: number, score: number) => {
    const level = Math.ceil(score / LONGEST);
    return { rank: place, level, time: level * LONGEST - score, player: { info: infoOf(who) } };
  };
  return {
    list: board.top(SHOWN).map(({ member, score }, index) => row(player.game.player(member)!, index + 1, score)),
    own: row(player, board.placeOf(player.id) ?? 0, board.scoreOf(player.id) ?? 0),
  };
}
