/*
 * Answers the requests of the game hall. A client sends only its inputs: the host replays them,
 * and from that replay come the win, the time and the items used. Nothing is written to the record
 * until all demands are met; then the best time is kept, the ranking renewed and the reward paid
 * for a first pass. Robots get their places in the same rankings through `grow`.
 */
import { MinigameLO } from '#client/config/lo/MinigameLO';
import { MiniGameDefine } from '#client/proxy/define/MiniGameDefine';
import { EMiniGameType_Common_Enum as Game, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { levelGame } from '#client/rules/runs/hall';
import { watchAd } from '#host/game/advertisements';
import { grant } from '#host/game/booking';
import { playAgain } from '#host/game/playAgain';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { listOf, rank, rankRobot } from '#host/module/gameHall/ranks';
import { MOST_ITEMS, recordOf, type GameRecord } from '#host/module/gameHall/records';
import { SWITCHES } from '#host/switches';

const TYPES = [Game.SaveGoat, Game.Match3, Game.Snake];

/** The hall of games: the host plays each level again before it opens the next one. */
export const MiniGame = serverModule(MiniGameDefine, {
  GetMiniGameRecord(player, { itemFor }) {
    // Given first, so that the records in the reply already count the new item.
    if (itemFor !== undefined) giveItem(player, itemFor);
    return { records: TYPES.map((type) => told(type, recordOf(player, type))) };
  },

  PassMiniGame(player, { type = 0, level = 0, inputs }) {
    demandUnlocked(player, Module.MiniGameMgr);
    const game = levelGame(type, level);
    demand(game, ErrorCode.BadValue);
    const record = recordOf(player, type);
    // Times are stored without gaps, one for each passed level: with three of them, levels 1 to 4
    // may be played.
    demand(level <= record.times.length + 1, ErrorCode.Locked);
    // The replay moves `game` itself on, so `hasWon` and `itemsUsed` mean something only after
    // this line. Times are in tenths: 12.34 seconds become 123.
    const time = Math.round(playAgain(player, game, inputs) * 10);
    demand(game.hasWon, ErrorCode.BadValue);
    const { itemsUsed = 0 } = game;
    // Checked before the subtraction, which keeps the stock from falling below zero. A lost run
    // has been refused by now and costs no items.
    demand(itemsUsed <= record.items, ErrorCode.NotEnough);
    record.items -= itemsUsed;

    // Has to be asked before the next line, which lengthens `times` on a first pass.
    const isFirst = level > record.times.length;
    record.times[level - 1] = Math.min(time, record.times[level - 1] ?? Infinity);
    rank(player, type, record);
    const clientReward = grant(player, isFirst ? MinigameLO.find(type, level)!.rewards : []);
    return { clientReward, record: told(type, record), time, isFirst };
  },

  GetRankList(player, { type = 0 }) {
    demand(TYPES.includes(type), ErrorCode.BadValue);
    return { type, ...listOf(player, type) };
  },
}, {
  grow: (robot) => TYPES.forEach((type) => rankRobot(robot, type)),
});

function giveItem(player: Player, type: number): void {
  demandUnlocked(player, Module.MiniGameMgr);
  demand(type === Game.Match3, ErrorCode.BadValue);
  const record = recordOf(player, type);
  // Comes before the advertisement, so that nobody watches one for an item he can't keep.
  demand(record.items < MOST_ITEMS, ErrorCode.LimitReached);
  if (!SWITCHES.IsGameHallAdvPass) watchAd(player, 'match3UseItem');
  record.items++;
}

const told = (type: number, { times, items }: GameRecord) => ({ type, items, levels: times.map((time, index) => ({ level: index + 1, time })) });
