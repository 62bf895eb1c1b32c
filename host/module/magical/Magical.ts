/*
 * Answers the client's requests about magicals and tells the rest of the server what a worn one
 * adds to its hero. A request first passes owned, which checks the unlock and the ownership, then
 * its own demands, and changes the state that lives in the player's collection. Requests that
 * raise a magical take units through feed, which notes them on the eater, so that a rollback can
 * give them back. Changes that touch a wearer end in tellWearers, and the answer carries fresh
 * records of what changed. The second argument links the module to grants and costs, new players,
 * battle gear, attributes and skills.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { MagicalDefine } from '#client/proxy/define/MagicalDefine';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MagicalInfoP_Magical_S2C } from '#client/proxy/proto/MagicalProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import {
  barAfter,
  engravedEntry,
  entryRow,
  ENGRAVE_COLOR,
  GIFT,
  isEntryShown,
  isRaised,
  levelOf,
  magicalAttributes,
  magicalSkills,
  passesFor,
  positionRow,
  STAR_COLOR,
  starLevel,
} from '#client/rules/magical';
import { pay } from '#host/game/booking';
import type { Player } from '#host/game/Player';
import { demand, Refusal } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { claimsOf, met } from '#host/module/handBook/book';
import { ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';
import {
  bring,
  feed,
  growthOf,
  isSpare,
  magicalRecord,
  magicalsOf,
  ownedMagical,
  refundOf,
  take,
  type MagicalState,
  wornMagical,
} from '#host/module/magical/magicals';

const KIND = Entity.EEntityTypeMagical;
/** What a test begins with that asks for a late game. */
const LATE_GAME: [code: number, num: number][] = [
  [54000012, 1],
  [54000009, 3],
  [54000007, 4],
  [54000003, 6],
  [54000101, 40],
  [54000103, 20],
  [54000104, 5],
  [54000105, 8],
  [54000106, 3],
];

/** Magicals: each hero wears one, which grows with others that it is fed. */
export const Magical = serverModule(MagicalDefine, {
  GetMagicalInfo: (player) => ({ magicals: magicalsOf(player).all.map(magicalRecord) }),

  PutOnMagical(player, { uuid, heroUuid }) {
    const magical = owned(player, uuid);
    const hero = ownedHero(player, heroUuid);
    demand(magical.heroUuid !== hero.uuid, ErrorCode.AlreadyDone);
    // Both are read before anything changes. If A wears the lamp and B the key, giving B the lamp
    // frees the key, and both A and B have to be told.
    const [former, wearer] = [wornMagical(player, hero.uuid), magical.heroUuid];
    // Keeps the rule of one magical per hero, on which wornMagical relies, as it stops at the
    // first match.
    if (former) former.heroUuid = '';
    magical.heroUuid = hero.uuid;
    tellWearers(player, [hero.uuid, wearer]);
    return { magicals: [...(former ? [former] : []), magical].map(magicalRecord) };
  },
  PutDownMagical(player, { uuid }) {
    const magical = owned(player, uuid);
    const wearer = magical.heroUuid;
    // An empty heroUuid means that nobody wears it.
    demand(wearer, ErrorCode.AlreadyDone);
    magical.heroUuid = '';
    tellWearers(player, [wearer]);
    return { magicals: [magicalRecord(magical)] };
  },

  UpGradeMagical(player, { uuid, uuidInfo = [] }) {
    const magical = owned(player, uuid);
    // Material without experience is no food here. The units are taken at once, so a refusal
    // further down has to undo that as well.
    const { food, left, gone } = feed(player, magical, uuidInfo, (code) => MagicalLO.get(code)!.exp > 0);
    // Each unit adds the experience of its code: three units worth 50 add 150. No bar means that
    // there is no room for that much, and the whole request is refused.
    const bar = barAfter(magical, food.reduce((sum, { code, num }) => sum + MagicalLO.get(code)!.exp * num, 0));
    demand(bar, ErrorCode.LimitReached);
    Object.assign(magical, levelOf(bar));
    return grown(player, magical, left, gone);
  },

  UpStarMagical(player, { uuid, pos = 0, uuidInfo = [] }) {
    const magical = owned(player, uuid);
    // Positions count from 1, so the default 0 finds no entry and ends as a bad value.
    const entry = magical.entries[pos - 1];
    demand(entry && MagicalLO.get(magical.code)!.color >= STAR_COLOR, ErrorCode.BadValue);
    // Only an entry that stands at the star level may rise, which keeps the levels within one of
    // each other. With 1, 0, 0, 1 and star level 0, just the two in the middle may go on.
    demand(entry.level === starLevel(growthOf(magical).entries), ErrorCode.NotNow);
    // No row for the next level means that the entry is at its end.
    const next = positionRow(pos, entry.level + 1);
    demand(next, ErrorCode.LimitReached);
    const { food, left, gone } = feed(player, magical, uuidInfo, (code) => passesFor(code, magical.code));
    // The number of units must match the cost exactly; a surplus is refused, not kept.
    demand(food.reduce((sum, { num }) => sum + num, 0) === next.entityCost, ErrorCode.BadValue);
    entry.level++;
    // Comes after the rise, so that the handbook hears of the star level that this step may have
    // completed.
    met(player, KIND, magical.code, starLevel(growthOf(magical).entries));
    return grown(player, magical, left, gone);
  },

  EngraveMagical(player, { uuid, itemCode = 0, pos = 0 }) {
    const magical = owned(player, uuid);
    const entry = magical.entries[pos - 1];
    const id = engravedEntry(ItemLO.get(itemCode));
    // The gift belongs to the magical and can't be engraved over; the item must lead to an entry
    // that exists.
    demand(entry && pos !== GIFT && entryRow(id, 0) && MagicalLO.get(magical.code)!.color >= ENGRAVE_COLOR, ErrorCode.BadValue);
    demand(isEntryShown(magical.code, { pos, ...entry }), ErrorCode.NotNow);
    demand(entry.id !== id, ErrorCode.AlreadyDone);
    // Paid after the checks, so that an entry which is already there or still hidden costs no
    // item.
    const clientCost = pay(player, [[Entity.EEntityTypeItem, itemCode, 1]]);
    // Only the id changes: the new entry takes over the level of the old one.
    entry.id = id;
    return { ...grown(player, magical), clientCost };
  },

  // Goes through the same raised and refund as the rollback itself, so the two can't drift apart.
  RollbackMagicalPreview: (player, { uuid }) => ({ clientRewardPreview: { rewards: refund(raised(player, uuid)) } }),
  RollbackMagical(player, { uuid }) {
    const magical = raised(player, uuid);
    // The refund and the returned magicals are both worked out from fed, so they must come before
    // it is emptied.
    const items = refund(magical);
    // Each fed lot brings its ids along, so a magical returns with its old entries instead of
    // drawing new ones.
    const back = magical.fed.flatMap((fed) => bring(player, fed));
    // Entry ids and the wearer stay: an engraved magical keeps its engraving, and its hero goes on
    // wearing it.
    Object.assign(magical, { level: 0, exp: 0, fed: [] });
    for (const entry of magical.entries) entry.level = 0;
    return { ...grown(player, magical, back), clientReward: { items } };
  },

  ActivateMagicalHandbook: claimsOf(KIND),

  UpGradeReformMagical: noReform,
  UpSectionReformMagical: noReform,
  RollbackMagicalReform: noReform,
  RollbackMagicalReformPreview: noReform,
  UpstarReformMagical: noReform,
}, {
  owns: {
    [KIND]: {
      // Counts only what may be given away, so a worn or raised magical can't serve as payment.
      owned: (player, code) => spareOnes(player, code).reduce((sum, { num }) => sum + num, 0),
      add(player, code, num) {
        if (num > 0) return tell(player, bring(player, { code, num }));
        let missing = -num;
        // Takes from one after the other and keeps those it touched: 5 missing from heaps of 3 and
        // 4 take 3 and then 2, and a third heap would be left out.
        const taken = spareOnes(player, code).filter((magical) => {
          const here = Math.min(missing, magical.num);
          take(player, magical, here);
          missing -= here;
          return here > 0;
        });
        tell(player, taken);
      },
    },
  },
  create(player, preset) {
    if (preset === 'late game') { for (const [code, num] of LATE_GAME) bring(player, { code, num }); }
  },
  // Heroes who wear nothing simply drop out of the list.
  gear: (player, heroUuids) => ({ magicalList: heroUuids.flatMap((uuid) => wornMagical(player, uuid) ?? []).map(magicalRecord) }),
  heroBonus(player, uuid, outfit) {
    // A given outfit decides alone: if its magical isn't found, the hero gets no bonus, even if he
    // wears one at the moment.
    const magical = outfit ? magicalsOf(player).get(outfit.magical) : wornMagical(player, uuid);
    return magical ? magicalAttributes(growthOf(magical)) : {};
  },
  heroSkills(player, uuid, outfit) {
    const magical = outfit ? magicalsOf(player).get(outfit.magical) : wornMagical(player, uuid);
    return magical ? magicalSkills(growthOf(magical)) : [];
  },
});

function owned(player: Player, uuid = ''): MagicalState {
  demandUnlocked(player, Module.Magical);
  return ownedMagical(player, uuid);
}

/** Only what has been raised has something to give back. */
function raised(player: Player, uuid = ''): MagicalState {
  const magical = owned(player, uuid);
  demand(isRaised(growthOf(magical)), ErrorCode.NotNow);
  return magical;
}

const refund = (magical: MagicalState) => refundOf(magical).map(([type, code, num]) => ({ type, code, num }));
const spareOnes = (player: Player, code: number) => magicalsOf(player).all.filter((magical) => magical.code === code && isSpare(player, magical));

/** Nothing can be reformed on this server yet. */
function noReform(): never {
  throw new Refusal(ErrorCode.Locked);
}

/**
 * Ends each request that raises, engraves or resets: the wearer, if there is one, is told, and the
 * magical itself comes first among the records.
 */
function grown(player: Player, magical: MagicalState, others: readonly MagicalState[] = [], gone: readonly string[] = []) {
  tellWearers(player, [magical.heroUuid]);
  return { magicals: [magical, ...others].map(magicalRecord), gone };
}

/**
 * Sorts by what is left: with num at 0 only the uuid goes out, as gone. This works because take
 * lowers num on the same object that it removes from the collection.
 */
function tell(player: Player, changed: readonly MagicalState[]): void {
  player.push(MagicalInfoP_Magical_S2C, {
    magicals: changed.filter(({ num }) => num > 0).map(magicalRecord),
    gone: changed.filter(({ num }) => !num).map(({ uuid }) => uuid),
  });
}
