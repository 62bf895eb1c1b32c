import type { AttrPair } from '#client/config/lo/shapes';
import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { Json } from '#client/extension/stream/Json';

/** What the activated emoji packs add. A pack opens with the section after its `unlockLevel`. */
export class EmojiBonus {
  readonly #packs: readonly SummonerEmojiLO[];
  /** A pack is open, and nobody has activated it. */
  readonly hasIdlePack: boolean;

  constructor(sectionId: number, activated: Iterable<number>) {
    const codes = new Set(activated);
    const open = SummonerEmojiLO.store.getValues().filter(({ unlockLevel }) => sectionId > unlockLevel);
    this.#packs = open.filter(({ code }) => codes.has(code));
    this.hasIdlePack = this.#packs.length < open.length;
  }

  /** Damage of a tap. */
  get damage(): number {
    return this.#packs.reduce((sum, pack) => sum + pack.Click_damage, 0);
  }

  /** By `EAttrType_Battle_Enum`. */
  get attributes(): Dictionary<number, number> {
    const sums = new Dictionary<number, number>();
    for (const [type, value] of this.#packs.flatMap(({ buff }) => Json.parse<AttrPair[]>(buff) ?? [])) {
      sums.setValue(type, (sums.getValue(type) ?? 0) + value);
    }
    return sums;
  }
}
