/*
 * Puts a gift on sale for a day when a deed reaches one of the goals in `config`. `hears` picks
 * the gift and stores it in `giftL` with its rewards and its end. `sells` gives out just what was
 * stored, and `sold` notes the purchase so that the gift can't be had twice.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { chipsInstead } from '#client/rules/heroGrowth';
import type { Triggered } from '#client/rules/offers';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { deedsOf } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { activityKind } from '#host/module/activity/ActivityKind';
import { offer, offered, offerSeen } from '#host/module/activity/offers';
import { heroesOf } from '#host/module/hero/heroes';

const LASTS = DAY_SECONDS;

/** Whose star it was. */
const starOf = (player: Player, stars: number): number => heroesOf(player).all.find(({ code }) => HeroLO.get(code)?.initStar === stars)?.code ?? 0;

/** Something for a hero's new star or a new level. No button leads there: what can't be shown isn't offered. */
export const triggerGifts = activityKind({
  codes: [Activity.TriggerGifts],
  fresh: (): { giftL: Triggered[]; targeted: number[] } => ({ giftL: [], targeted: [] }),
  hears(run, deed, before) {
    const { player, config, data } = run;
    const reached = deedsOf(player)[deed]!;
    // A goal counts if it lies above the old value and not above the new one. With rows for 10 and
    // 15, a jump from 9 to 16 passes both, and the later row wins.
    const passed = config.findLast(([, , , , counts, goal]) => counts === deed && goal > before && goal <= reached);
    // Read before `offer` is called, which puts the new gift forward; afterwards the earlier one
    // could no longer be told.
    const unseen = offered(run);
    if (!passed || !offer(run, passed[0])) return false;
    // For this deed the value reached is the star itself, so it can be used to look for the hero.
    // 0 means that no hero belongs to the gift.
    const hero = deed === Deed.HeroStarOne ? starOf(player, reached) : 0;
    // What belongs to the hero stands first, before the rewards of the row.
    const rewards = [...(hero ? chipsInstead(hero) : []), ...passed[3]];
    // A gift still waiting to be seen gives way to the new one. One he has seen stays in the list
    // and can be bought until its time is up.
    data.giftL = data.giftL.filter(({ code }) => code !== unseen);
    data.giftL.push({ code: passed[0], dt: player.game.clock.now + LASTS, hero, rewards });
    return true;
  },
  sells({ player, data: { giftL, targeted } }, gift) {
    // In here `offered` is the entry of the list and hides the imported function of that name.
    const offered = giftL.find(({ code }) => code === gift);
    demand(!targeted.includes(gift), ErrorCode.AlreadyDone);
    demand(offered && offered.dt > player.game.clock.now, ErrorCode.NotNow);
    return { rewards: offered.rewards };
  },
  sold: ({ data }, gift) => void data.targeted.push(gift),
  operate: offerSeen,
});
