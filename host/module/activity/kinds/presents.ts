/*
 * Runs three events around heroes: presents that raise a hero's intimacy, daily red packets, and
 * flowers that the players of a realm give together. Intimacy, taken families and a player's own
 * flowers live in his run data, while the flower totals sit on a realm board that all share.
 * Thanks are due when a count crosses a threshold, so the count from before the gift is read
 * first.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { sumOf, townFlowers, type Intimacy, type PopularConfig, type PopularData } from '#client/rules/presents';
import type { Entry } from '#host/game/booking';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { tellTown } from '#host/module/activity/tell';
import { numberIn } from '#host/module/activity/tools';
import { heroesOf } from '#host/module/hero/heroes';

/** With each present a hero moves nearer; what lies on the way is his thanks. */
export const intimacyGifts = activityKind({
  codes: [Activity.IWD_IntimacyGift],
  fresh: (): { heroes: Intimacy[] } => ({ heroes: [] }),
  told: ({ data }) => data.heroes,
  operate({ config, data: { heroes } }, asked) {
    const [id, itemId] = [numberIn(asked, 'id'), numberIn(asked, 'itemId')];
    const row = config.find(([hero]) => hero === id);
    const present = row?.[1].find(([[, code]]) => code === itemId);
    demand(row && present, ErrorCode.BadValue);
    const [thing, gain] = present;
    let record = heroes.find((each) => each.id === id);
    if (!record) heroes.push(record = { id, intimacy: 0 });
    const before = record.intimacy;
    record.intimacy += gain;
    const after = record.intimacy;
    // Several steps can be passed at once: from 8 to 13, steps at 10 and 13 both pay. The strict
    // lower bound keeps a step reached earlier from paying again.
    return { costs: [thing], rewards: row[2].flatMap(([, need, rewards]) => (need > before && need <= after ? rewards : [])) };
  },
});

/** Every hero lets one down from his window each day. */
export const redPackets = activityKind({
  codes: [Activity.SpringFestivalRedpacket],
  fresh: (): { taken: number[] } => ({ taken: [] }),
  newDay: ({ data }) => void (data.taken = []),
  /** `id`: the family of one hero; without it all that still hang. */
  operate({ player, config, data }, asked) {
    // Heroes of one family count once, however many of them he has.
    const families = [...new Set(heroesOf(player).all.map(({ code }) => HeroLO.get(code)!.subType))];
    const wanted = asked.id === undefined ? families : families.filter((family) => family === numberIn(asked, 'id'));
    demand(wanted.length, ErrorCode.BadValue);
    const due = wanted.filter((family) => !data.taken.includes(family));
    // Refused only when nothing is left: with three families and one already taken, the other two
    // still pay.
    demand(due.length, ErrorCode.AlreadyDone);
    data.taken.push(...due);
    return { rewards: addedUp(due.flatMap(() => config[0] as Entry[])) };
  },
});

type Given = Pick<PopularData, 'given'>;
/** What players have given in this event. */
const flowersIn = ({ player: { realm }, startDt }: Omit<Run, 'data'>) => realm.board(`flowers of ${startDt}`);

function standings(run: Run<Given, PopularConfig>): PopularData['heroes'] {
  const { player: { game }, config, startDt, endDt } = run;
  // After the end the time stays at endDt, so townFlowers is asked for the same moment however
  // late the standings are read. An endDt of 0 means no end.
  const now = endDt ? Math.min(endDt, game.clock.now) : game.clock.now;
  return config[0].map((hero) => ({ hero, count: townFlowers(hero, startDt, now) + (flowersIn(run).scoreOf(hero) ?? 0) }))
    .sort((one, other) => other.count - one.count);
}

/** The flowers of the whole town carry a hero up the vine. */
export const popularHeroes = activityKind({
  codes: [Activity.ValentineSendFlowers],
  mail: Mail.EMailTypeValentineSendFlowers,
  fresh: (): Given => ({ given: {} }),
  town: (run): Omit<PopularData, 'given'> => ({ heroes: standings(run) }),
  operate(run, asked) {
    const { config, data: { given } } = run;
    const [hero, num] = [numberIn(asked, 'id'), numberIn(asked, 'num')];
    const [heroes, flower, thanks] = config;
    demand(num && heroes.includes(hero), ErrorCode.BadValue);
    // Sums his flowers for all heroes, and must be read before given changes: from 2 with 3 more,
    // thanks at 3 and 5 both fall due.
    const before = sumOf(given);
    given[hero] = (given[hero] ?? 0) + num;
    const board = flowersIn(run);
    // given holds only this player's share and the board adds up everybody's, so both must grow by
    // the same num.
    board.set(hero, (board.scoreOf(hero) ?? 0) + num);
    tellTown(run);
    return {
      costs: [[Entity.EEntityTypeItem, flower, num]],
      rewards: thanks.flatMap(([count, rewards]) => (count > before && count <= before + num ? rewards : [])),
    };
  },
  /** Whoever has stood by the winner gets a bouquet. */
  ended(run) {
    const [winner] = standings(run);
    // Pays the last entry of the thanks list, and only to a player who gave the winner flowers
    // himself.
    return winner && run.data.given[winner.hero] ? run.config[2].at(-1)?.[1] ?? [] : [];
  },
});
