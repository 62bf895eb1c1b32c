/*
 * Keeps the runes of a player in two places: a count of those in the bag, and one row of slots for
 * each hero. Putting on and taking off both go through `exchange`, which moves a rune between the
 * two, while combining and rewards touch only the bag, through `change`. Attributes and skills are
 * worked out from the worn codes whenever they are asked for, so no stored bonus has to be kept in
 * step.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import { RuneDefine } from '#client/proxy/define/RuneDefine';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { RuneInfoP_Rune_S2C } from '#client/proxy/proto/RuneProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { withPairs } from '#client/rules/hero';
import { isRuneSlotOpen, LAST_RUNE_LEVEL, RUNE_SLOTS, runeAttributes, RUNES_FOR_THE_NEXT, runeSuitSkills, runeTypeOfSlot } from '#client/rules/rune';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { ownedHero } from '#host/module/hero/heroes';
import { tellWearers } from '#host/module/hero/wearers';

const KIND = EEntityType_Common_Enum.EEntityTypeRune;

/** `stock`: how many of each nobody wears. `worn`: the code in every slot of a hero, or 0. */
export const runesOf = (player: Player) => player.part('Rune', () => ({ stock: {} as Record<number, number>, worn: {} as Record<string, number[]> }));

/** Sky lanterns that the heroes light for themselves: attributes, and skills where enough of them match. */
export const Rune = serverModule(RuneDefine, {
  GetRuneInfo: (player) => ({
    runes: Object.keys(runesOf(player).stock).map((code) => stack(player, Number(code))),
    heroRunes: Object.keys(runesOf(player).worn).map((uuid) => wornBy(player, uuid)),
  }),

  PutOnRune(player, { heroUuid = '', pos = 0, code = 0 }) {
    demandUnlocked(player, Module.Rune);
    demand(isRuneSlotOpen(pos, player.state.riskLayer), ErrorCode.Locked);
    demand(RuneLO.get(code)?.type === runeTypeOfSlot(pos), ErrorCode.BadValue);
    // `change` doesn't stop at zero, so the rune has to be in the bag before `exchange` takes it
    // out.
    demand(runesOf(player).stock[code], ErrorCode.NotEnough);
    return exchange(player, heroUuid, pos, code);
  },
  PutDownRune(player, { heroUuid = '', pos = 0 }) {
    // Positions count from 1, the array from 0. An empty slot, a position outside the row and a
    // hero who never wore a rune are all refused alike.
    demand(runesOf(player).worn[heroUuid]?.[pos - 1], ErrorCode.BadValue);
    return exchange(player, heroUuid, pos, 0);
  },

  CombineRune(player, { code = 0 }) {
    // Without a code everything is combined, lowest level first, so that what one level yields can
    // go into the next. The rows are copied because `sort` would reorder the array it is given.
    const rows = code ? [RuneLO.get(code)] : [...RuneLO.store.getValues()].sort((a, b) => a.level - b.level);
    // A copy, since the stock itself changes in the loop and the gains are the difference between
    // the two.
    const before = { ...runesOf(player).stock };
    for (const rune of rows) {
      demand(rune, ErrorCode.BadValue);
      const possible = rune.level < LAST_RUNE_LEVEL ? Math.floor((runesOf(player).stock[rune.code] ?? 0) / RUNES_FOR_THE_NEXT) : 0;
      // A named rune is combined once at most, otherwise as often as the stock allows.
      const times = code ? Math.min(1, possible) : possible;
      if (!times) continue;
      change(player, rune.code, -times * RUNES_FOR_THE_NEXT);
      // The tables must give the rune of the next level the code that follows.
      change(player, rune.code + 1, times);
    }
    // Only the net result counts. If three made one, nine of the lowest level would become three
    // and then one: -9, 0 and +1, and the three in between are never mentioned.
    const gains = RuneLO.store.getValues().map(({ code: each }) => ({ code: each, num: (runesOf(player).stock[each] ?? 0) - (before[each] ?? 0) }));
    demand(gains.some(({ num }) => num), ErrorCode.NotEnough);
    // Used up runes are told too, with the number that is left, even 0. The reward below names
    // only those that became more.
    player.push(RuneInfoP_Rune_S2C, { runes: gains.filter(({ num }) => num).map((rune) => stack(player, rune.code)) });
    return { clientReward: { items: gains.filter(({ num }) => num > 0).map((rune) => ({ type: KIND, code: rune.code, num: rune.num })) } };
  },
}, {
  owns: {
    [KIND]: {
      owned: (player, code) => runesOf(player).stock[code] ?? 0,
      add(player, code, num) {
        demand(RuneLO.get(code), ErrorCode.BadValue);
        change(player, code, num);
        player.push(RuneInfoP_Rune_S2C, { runes: [stack(player, code)] });
      },
    },
  },
  gear: (player, heroUuids) => ({
    // Empty slots, too: what others see has no other order.
    runeList: heroUuids.flatMap((heroUuid) => (runesOf(player).worn[heroUuid] ?? []).map((code, index) => inSlot(heroUuid, index + 1, code))),
  }),
  // With an `outfit` its runes are counted instead of the worn ones, so the bonus can be worked
  // out for runes the hero isn't wearing.
  heroBonus: (player, uuid, outfit) => withPairs({}, codesOf(player, uuid, outfit).flatMap(runeAttributes)),
  heroSkills: (player, uuid, outfit) => runeSuitSkills(codesOf(player, uuid, outfit)),
});

/** In the order of the slots, 0 for an empty one. */
export function wornRunes(player: Player, uuid: string): readonly number[] {
  const { worn } = runesOf(player);
  // A plain object also answers to inherited names such as `toString`; asking for its own keys
  // keeps those from passing as a hero.
  return Object.hasOwn(worn, uuid) ? worn[uuid]! : [];
}

const codesOf = (player: Player, uuid: string, { runes } = { runes: wornRunes(player, uuid) }): number[] => runes.filter((code) => code > 0);

/** In the bag and on heroes. */
export function ownedRunes(player: Player, code: number): number {
  const { stock, worn } = runesOf(player);
  return (stock[code] ?? 0) + Object.values(worn).flat().filter((other) => other === code).length;
}

/** What a hero wears from now on, whatever he had. */
export const setRunes = (player: Player, uuid: string, codes: readonly number[]): void => void (runesOf(player).worn[uuid] = [...codes]);

function change(player: Player, code: number, num: number): void {
  const { stock } = runesOf(player);
  stock[code] = (stock[code] ?? 0) + num;
  // An entry of 0 is removed, so the keys of the stock are just the runes in the bag.
  // `GetRuneInfo` and `codeOfStack` go by those keys.
  if (!stock[code]) delete stock[code];
}

/** Puts a rune into the slot, or nothing, and what was there back into the bag. */
function exchange(player: Player, heroUuid: string, pos: number, code: number) {
  const { uuid } = ownedHero(player, heroUuid);
  const slots = (runesOf(player).worn[uuid] ??= Array.from({ length: RUNE_SLOTS }, () => 0));
  // Read before the slot is overwritten, or the old rune would be lost. Putting in the same code
  // again takes one from the bag and returns one.
  const former = slots[pos - 1]!;
  slots[pos - 1] = code;
  if (code) change(player, code, -1);
  if (former) change(player, former, 1);
  // The deed counts the levels of all heroes together, not only of the one who changed.
  const lit = Object.keys(runesOf(player).worn).flatMap((uuid) => codesOf(player, uuid));
  achieved(player, Deed.RuneLevelNums, lit.reduce((sum, each) => sum + RuneLO.get(each)!.level, 0));
  tellWearers(player, [uuid]);
  // The set keeps a rune that replaced its equal from being told twice, and 0 stands for no rune.
  const changed = [...new Set([code, former])].filter((each) => each > 0);
  return { runes: changed.map((each) => stack(player, each)), heroRunes: wornBy(player, uuid) };
}

const uuidOfStack = ({ id }: Player, code: number): string => `${id}-rune-${code}`;
/** 0 for no stack of his, also for a rune that is worn. */
export const codeOfStack = (player: Player, uuid: string): number =>
  Object.keys(runesOf(player).stock).map(Number).find((code) => uuidOfStack(player, code) === uuid) ?? 0;

function stack(player: Player, code: number) {
  return { uuid: uuidOfStack(player, code), code, heroUuid: '', num: runesOf(player).stock[code] ?? 0 };
}

function wornBy(player: Player, heroUuid: string) {
  // The hero must already have a row of slots. Empty ones are left out but still count for the
  // position: of [0, 7] only the 7 is told, with `pos` 2.
  const runes = runesOf(player).worn[heroUuid]!.flatMap((code, index) => (code ? [{ pos: index + 1, rune: inSlot(heroUuid, index + 1, code) }] : []));
  return { heroUuid, runes };
}

/**
 * The id names the slot, not the rune, so it stays the same when another rune is put there.
 */
const inSlot = (heroUuid: string, slot: number, code: number) => ({ uuid: `${heroUuid}-rune-${slot}`, code, heroUuid, num: 1 });
