/*
 * Sells cards that pay once when bought and then once a day while they run. A purchase stamps the
 * run, and whether a card runs or today's gift is taken is worked out from these stamps and the
 * clock. Owners of the lifelong card are also listed by realm, and a daily event sends each of
 * them a letter.
 */
import { VipUpgradeLO } from '#client/config/lo/VipUpgradeLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EMailType_Mail_Enum } from '#client/proxy/proto/MailProto';
import { cardRuns, CARDS, termsOf, type Card, type CardCode, type CardData, type CardTerms } from '#client/rules/cards';
import { ErrorCode } from '#client/rules/ErrorCode';
import { DAY_SECONDS, serverDayStart } from '#client/rules/serverDate';
import { entriesOf, owe } from '#host/game/booking';
import { recurring } from '#host/game/events';
import type { Player } from '#host/game/Player';
import type { Realm } from '#host/game/Realm';
import { demand } from '#host/game/Refusal';
import { activityKind, type Run } from '#host/module/activity/ActivityKind';
import { vipOf } from '#host/module/player/vip';

type Data = Required<Pick<CardData, 'isBuy' | 'buyDt' | 'giftDt'>>;
type Owned = Run<Data, Card>;

/** Who gets a letter every day for the rest of his life. */
const ownersOf = (realm: Realm): number[] => realm.part('LifelongCards', () => ({ owners: [] as number[] })).owners;

function sendDaily(player: Player): void {
  // Level 0 gets the letter of level 1. The level is read on the day of sending, so a rise shows
  // in the next letter.
  const row = VipUpgradeLO.get(Math.max(1, vipOf(player).level))!;
  owe(player, EMailType_Mail_Enum.EMailTypeMonthCardReward, entriesOf(row.wholeLifeCardEmailRewards));
}

// From any moment of a day this gives the start of the next one.
recurring('lifelong cards pay', (after) => serverDayStart(after) + DAY_SECONDS, (game) => {
  for (const realm of game.realms) for (const id of ownersOf(realm)) sendDaily(game.player(id)!);
});

const terms = ({ code, config }: Owned): CardTerms => termsOf(code as CardCode, config);
const runs = (run: Owned): boolean => cardRuns(terms(run), run.data, run.player.game.clock.now);
/**
 * Compares days, not 24 hours: a gift taken late yesterday doesn't block today's.
 */
const isTaken = ({ data, player }: Owned): boolean => serverDayStart(data.giftDt) === serverDayStart(player.game.clock.now);

/** Cards bring something at once, something every day, and make idling better as long as they run. */
export const cards = activityKind({
  codes: CARDS,
  // This one card counts as bought without a purchase.
  fresh: ({ code }): Data => ({ isBuy: code === Activity.WholeLifeCard1092, buyDt: 0, giftDt: 0 }),
  // A gift of an earlier day is told as 0, as if none had been taken.
  told: (run) => ({ ...run.data, giftDt: isTaken(run) ? run.data.giftDt : 0, isGift: isTaken(run) }),
  sells(run) {
    demand(!runs(run), ErrorCode.AlreadyDone);
    return { rewards: terms(run).atOnce };
  },
  sold({ code, data, player }) {
    // Clearing `giftDt` lets the new card pay today, even if an earlier one already has.
    Object.assign(data, { isBuy: true, buyDt: player.game.clock.now, giftDt: 0 });
    if (code === Activity.WholeLifeCard) ownersOf(player.realm).push(player.id);
  },
  claim(run) {
    demand(runs(run), ErrorCode.NotNow);
    demand(!isTaken(run), ErrorCode.AlreadyDone);
    run.data.giftDt = run.player.game.clock.now;
    return { rewards: terms(run).daily };
  },
});
