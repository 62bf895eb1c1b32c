/*
 * Makes magicals, hands them out and raises those that are worn. A call does one thing: compound
 * chips if there are enough, else give a better magical to the hero with the plainest one, else
 * feed, star or engrave. The list is sorted by colour once and passed on to the helpers, so their
 * searches meet the finest first. Only magicals on a hero are raised.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { Compound_Bag_C2S } from '#client/proxy/proto/BagProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import {
  EngraveMagical_Magical_C2S,
  MagicalType_Magical_Enum as Type,
  PutOnMagical_Magical_C2S,
  UpGradeMagical_Magical_C2S,
  UpStarMagical_Magical_C2S,
} from '#client/proxy/proto/MagicalProto';
import { barAfter, ENGRAVE_COLOR, engravedEntry, GIFT, isEntryShown, passesFor, positionRow, STAR_COLOR, starLevel } from '#client/rules/magical';
import { ITEM } from '#content/tables/items/codes';
import { itemsOf } from '#host/game/booking';
import { isUnlocked } from '#host/game/unlocks';
import { formationHeroes } from '#host/module/hero/heroes';
import { growthOf, isSpare, magicalsOf, type MagicalState } from '#host/module/magical/magicals';
import type { Guest } from '#tools/week/Guest';
import type { Habit } from '#tools/week/Habit';

const CHIPS = 20;
const rowOf = ({ code }: MagicalState): MagicalLO => MagicalLO.get(code)!;

/** Makes magicals of chips, puts the finest on, feeds them with oil and their namesakes, and engraves them. */
export const raiseArtifacts: Habit = {
  name: 'magicals',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Magical)) return false;
    // Chips go first, and nothing else happens in a call that compounds.
    if ((itemsOf(player)[ITEM.magicalChip] ?? 0) >= CHIPS) return guest.ask(new Compound_Bag_C2S({ code: ITEM.magicalChip, num: 1 }));
    const all = magicalsOf(player).all.sort((a, b) => rowOf(b).color - rowOf(a).color);
    const free = all.find((magical) => !magical.heroUuid && rowOf(magical).type === Type.Normal);
    // A hero who wears none counts as 0, so he is served before the others.
    const colorOf = (heroUuid: string): number => Math.max(0, ...all.filter((magical) => magical.heroUuid === heroUuid).map((magical) => rowOf(magical).color));
    const [plainest] = formationHeroes(player).map(({ uuid }) => uuid).sort((a, b) => colorOf(a) - colorOf(b));
    // The colour must be strictly better; an equal one would be swapped back and forth for
    // nothing.
    if (free && plainest && colorOf(plainest) < rowOf(free).color) return guest.ask(new PutOnMagical_Magical_C2S({ uuid: free.uuid, heroUuid: plainest }));
    // Stops at the first request that succeeds, trying oil, then an entry, then an engraving for
    // one magical before the next.
    return all.some((magical) => magical.heroUuid !== '' && (feedOil(guest, magical, all) || raiseEntry(guest, magical, all) || engrave(guest, magical)));
  },
};

function feedOil(guest: Guest, magical: MagicalState, all: MagicalState[]): boolean {
  const oil = all.find((food) => rowOf(food).type === Type.Material && rowOf(food).exp > 0);
  // No oil is used on a magical for which barAfter yields nothing.
  if (!oil || !barAfter(magical, 0)) return false;
  return guest.ask(new UpGradeMagical_Magical_C2S({ uuid: magical.uuid, uuidInfo: [{ uuid: oil.uuid, num: 1 }] }));
}

function raiseEntry(guest: Guest, magical: MagicalState, all: MagicalState[]): boolean {
  const { entries } = growthOf(magical);
  const next = entries.find(({ level }) => level === starLevel(entries));
  // Stays undefined if no entry is found or there is no row for its next level.
  const need = next && positionRow(next.pos, next.level + 1)?.entityCost;
  // One pile must cover the whole need: two piles of 1 do not pay for 2. Without a need the limit
  // is Infinity and no pile matches. The magical itself is never its own food.
  const food = all.find((other) => other !== magical && isSpare(guest.player, other) && passesFor(other.code, magical.code) && other.num >= (need ?? Infinity));
  if (!need || !food || rowOf(magical).color < STAR_COLOR) return false;
  return guest.ask(new UpStarMagical_Magical_C2S({ uuid: magical.uuid, pos: next.pos, uuidInfo: [{ uuid: food.uuid, num: need }] }));
}

function engrave(guest: Guest, magical: MagicalState): boolean {
  if (rowOf(magical).color < ENGRAVE_COLOR) return false;
  // Takes the first engraving he owns, in the order of the table.
  const itemCode = ITEM.engravings.find((code) => itemsOf(guest.player)[code]);
  if (!itemCode) return false;
  const id = engravedEntry(ItemLO.get(itemCode));
  const { entries } = growthOf(magical);
  // The first visible entry apart from GIFT is the one to be engraved.
  const entry = entries.find((one) => one.pos !== GIFT && isEntryShown(magical.code, one));
  // An engraving that the magical already has is not put on again; a later one in the table is not
  // tried instead.
  return entry !== undefined && !entries.some((one) => one.id === id) &&
    guest.ask(new EngraveMagical_Magical_C2S({ uuid: magical.uuid, itemCode, pos: entry.pos }));
}
