/*
 * Holds amounts as entities with type, code and num, and converts them between three forms: a List
 * of objects, plain triples and bytes. The content's triples go through write into a table file,
 * and parserData reads them back in the same order. Whether the player can pay is decided by the
 * static check, which has to be assigned from outside before checkEnough is called.
 */
import { List } from '#client/extension/basecore/List';
import type { BinaryReader } from '#client/extension/stream/BinaryReader';
import type { BinaryWriter } from '#client/extension/stream/BinaryWriter';

/** One reward, cost or owned thing. */
export type Entity = { type: number; code: number; num: number };
export type RewardTriple = readonly [type: number, code: number, num: number];

export class RewardList<E extends Entity = Entity> {
  /** The client puts its check here: it knows what the player owns, and tells him what is short. */
  static check: (costs: readonly Entity[], showTip: boolean) => boolean = () => {
    // Until check is replaced, checkEnough ends here and throws instead of answering.
    throw new Error('only the client knows what the player owns');
  };

  constructor(public entites = new List<E>()) {}

  static of(triples: readonly RewardTriple[]): RewardList {
    return new RewardList(List.fromValues(triples.map(([type, code, num]) => ({ type, code, num }))));
  }

  get length(): number {
    return this.entites.length;
  }

  get triples(): RewardTriple[] {
    return Array.from(this.entites, ({ type, code, num }) => [type, code, num] as const);
  }

  clone(): RewardList<E> {
    return new RewardList(List.fromValues(this.entites));
  }

  checkEnough(showTip = false): boolean {
    return RewardList.check(this.entites, showTip);
  }

  static parserData(reader: BinaryReader): RewardList {
    const count = reader.readInt();
    const rewards = new RewardList(new List<Entity>(count));
    for (let i = 0; i < count; i++) {
      // The properties are evaluated from left to right, so their order here is the byte order
      // that write produces.
      rewards.entites[i] = { type: reader.readInt(), code: reader.readInt(), num: reader.readLong() };
    }
    return rewards;
  }

  /**
   * An empty list is written as the count 0 alone. Only num is a long; type and code must fit an
   * int.
   */
  static write(writer: BinaryWriter, triples: readonly RewardTriple[]): void {
    writer.writeInt(triples.length);
    for (const [type, code, num] of triples) {
      writer.writeInt(type);
      writer.writeInt(code);
      writer.writeLong(num);
    }
  }
}
