/*
 * Runs a race in which an item is spent for points, with one board for players and one for guilds.
 * Telling and driving both call `joined` before they read or change the race. The player sees a
 * few chosen places rather than the whole board, and his guild's standing beside them. The item
 * itself comes from the configuration of another event, which `HOLDERS` names for each race.
 */
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { HOLDERS, type RaceCode, type RaceData, type Racer } from '#client/rules/races';
import { rankingOf } from '#host/game/rankings';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { gain, guildShares, joined, scoreIn } from '#host/module/activity/races/course';
import { raceOf } from '#host/module/activity/races/races';
import { runOf } from '#host/module/activity/runs';
import { numberIn } from '#host/module/activity/tools';
import { ownGuildCode } from '#host/module/guild/guilds';
import { infoOf } from '#host/module/player/cards';

const LEADERS = 3;
const raceIn = ({ code }: Pick<Run, 'code'>) => raceOf(code, Ranking.RankingTypeActivity23Player);
const guildBoard = ({ code, player: { realm } }: Run) => rankingOf(realm, Ranking.RankingTypeActivity23Guild, code);

/** The leaders, the player, and who drives before and behind him. */
function field(run: Run): Pick<RaceData, 'own' | 'racers'> {
  const { player, code } = run;
  const board = rankingOf(player.realm, Ranking.RankingTypeActivity23Player, code);
  // Places count from 1, so 0 stands for a player who isn't on the board.
  const rank = board.placeOf(player.id) ?? 0;
  // Whoever hasn't set off yet passes the last one first.
  const all = rank ? board.top(rank + 1) : board.all();
  // With no place of his own, he sees the last one on the board as his neighbour.
  const near = rank ? [rank - 1, rank + 1] : [all.length];
  // Rank 5 gives 1, 2, 3, 4 and 6; the set drops doubles, as for rank 4, where 3 comes up twice.
  // His own place is left out because `own` tells it, and places that nobody holds fall away.
  const places = [...new Set([1, 2, LEADERS, ...near])].filter((place) => place !== rank && all[place - 1]).sort((a, b) => a - b);
  const racer = (place: number): Racer => {
    const { member, score } = all[place - 1]!;
    return { rank: place, score, info: infoOf(player.game.player(member)!) };
  };
  return { own: { rank, score: scoreIn(player, raceIn(run)), info: infoOf(player) }, racers: places.map(racer) };
}

/** Carts race round the town on what their drivers eat; what each eats counts for his guild, too. */
export const cartRace = activityKind({
  codes: [Activity.ResourceRanking, Activity.ThanksgivingFeast],
  fresh: () => ({}),
  told(run): RaceData {
    joined(run, raceIn(run));
    const guild = ownGuildCode(run.player);
    const board = guildBoard(run);
    // Without a guild, or with one not on the board, both are 0.
    return { ...field(run), honour: (guild && board.scoreOf(guild)) || 0, guildRank: (guild && board.placeOf(guild)) || 0 };
  },
  operate(run, asked) {
    const { player, code, config } = run;
    const num = numberIn(asked, 'num');
    demand(num, ErrorCode.BadValue);
    // The other event must have a run for this player, as its first entry names the item to pay
    // with.
    const [energy] = runOf(player, HOLDERS[code as RaceCode])!.config;
    joined(run, raceIn(run));
    // With 10 points for each, 3 items bring 30.
    gain(player, raceIn(run), num * config[0]);
    return { costs: [[Entity.EEntityTypeItem, energy, num]] };
  },
  detail: (run) => guildShares(run, raceIn(run)),
});

/** Those that only tell: what the carts run on, what comes next. */
export const notes = activityKind({
  codes: [Activity.NationalExchange, 1025, Activity.ActivityPreview],
  fresh: () => ({}),
});
