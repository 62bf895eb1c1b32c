import { RuneLO } from '#client/config/lo/RuneLO';
import type { BattleFormationHeroInfo_BattleFormation_S2C as HeroEntry } from '#client/proxy/proto/BattleFormationProto';
import { ErrorCode } from '#client/rules/ErrorCode';
import { isRuneSlotOpen, RUNE_SLOTS, runeTypeOfSlot } from '#client/rules/rune';
import type { Player } from '#host/game/Player';
import { demand } from '#host/game/Refusal';
import type { Outfit } from '#host/module/battleFormation/Outfit';
import { findToy, wornToy } from '#host/module/heroArtifact/toys';
import { magicalRecord, magicalsOf, wornMagical } from '#host/module/magical/magicals';
import { ownedRunes, wornRunes } from '#host/module/rune/Rune';

/** Whoever has no outfit of his own comes as he is. */
export type Dresser = { readonly uuid: string; readonly outfit?: Outfit };

const everyday = (player: Player, uuid: string): Outfit => ({
  toy: wornToy(player, uuid)?.uuid ?? '',
  magical: wornMagical(player, uuid)?.uuid ?? '',
  runes: wornRunes(player, uuid),
});

/** What each of a team wears. Nothing is worn twice: who has chosen for this team goes before those who come as they are. */
export function outfitsOf(player: Player, team: readonly Dresser[]): ReadonlyMap<string, Outfit> {
  const taken = new Map<string, number>();
  const take = (name: string, supply = 0): boolean => {
    const before = taken.get(name) ?? 0;
    if (before < supply) taken.set(name, before + 1);
    return before < supply;
  };
  const chosenFirst = [...team].sort((a, b) => Number(!a.outfit) - Number(!b.outfit));
  return new Map(chosenFirst.map(({ uuid, outfit = everyday(player, uuid) }) => {
    const toy = outfit.toy ? findToy(player, outfit.toy) : null;
    const magical = magicalsOf(player).get(outfit.magical);
    return [uuid, {
      toy: toy && take(toy.uuid, toy.num) ? toy.uuid : '',
      magical: magical && take(magical.uuid, magical.num) ? magical.uuid : '',
      runes: outfit.runes.map((code) => (code && take(String(code), ownedRunes(player, code)) ? code : 0)),
    }];
  }));
}

/**
 * As a request wishes it; nothing for a hero who comes as he is. A request names the things of all heroes: where it only
 * repeats what the player has been told, `before` stays, whatever the hero has put on since.
 */
export function outfitOf(
  player: Player,
  { heroUuid = '', heroArtifactUuids, magicalUuids, runeUuidInfos }: Partial<HeroEntry>,
  told?: Outfit,
  before?: Outfit,
): Outfit | undefined {
  if (!heroArtifactUuids && !magicalUuids && !runeUuidInfos) return undefined;
  const toy = heroArtifactUuids?.[0] ?? '';
  const outfit = {
    toy: findToy(player, toy)?.uuid ?? toy,
    magical: magicalUuids?.[0] ?? '',
    runes: (runeUuidInfos ?? []).map(({ uuids }) => codeOf(player, uuids?.[0])),
  };
  demand(outfit.runes.length <= RUNE_SLOTS && outfit.runes.every((code, index) => !code || fits(player, code, index + 1)), ErrorCode.BadValue);
  // A toy that has gained a star goes by another name.
  const renamed = (known: Outfit): Outfit => ({ ...known, toy: findToy(player, known.toy)?.uuid ?? '' });
  if (told && isSame(outfit, renamed(told))) return before && renamed(before);
  return isSame(outfit, everyday(player, heroUuid)) ? undefined : outfit;
}

/** Nobody wishes for what isn't there, or for what another one of the team has chosen. */
export function demandOutfits(player: Player, team: readonly Dresser[]): void {
  const worn = outfitsOf(player, team);
  for (const { uuid, outfit } of team) demand(!outfit || isSame(outfit, worn.get(uuid)!), ErrorCode.BadValue);
}

const isSame = (a: Outfit, b: Outfit): boolean =>
  a.toy === b.toy && a.magical === b.magical && String(a.runes.filter(Boolean)) === String(b.runes.filter(Boolean));

function fits(player: Player, code: number, slot: number): boolean {
  return isRuneSlotOpen(slot, player.state.riskLayer) && RuneLO.get(code)?.type === runeTypeOfSlot(slot);
}

// --- the copies that a saved team shows

/** Runes that nobody wears go by their code, others by their slot. */
const runeId = (player: Player, code: number): string => (code ? `${player.id}-rune-${code}` : '');
function codeOf(player: Player, runeUuid = ''): number {
  const [owner, number = 0] = runeUuid.split('-rune-');
  return owner === String(player.id) ? Number(number) : (wornRunes(player, owner!)[Number(number) - 1] ?? 0);
}

export function copiesOf(player: Player, heroUuid: string, { toy, magical, runes }: Outfit) {
  const [owned, kept] = [findToy(player, toy), magicalsOf(player).get(magical)];
  return {
    heroArtifactList: toy && owned ? [{ ...owned, num: 1, heroUuid }] : [],
    magicalList: kept ? [{ ...magicalRecord(kept), heroUuid }] : [],
    // Empty slots, too: the list has no other order.
    runeList: runes.some(Boolean) ? runes.map((code) => ({ uuid: runeId(player, code), code, heroUuid, num: Number(code > 0) })) : [],
  };
}
