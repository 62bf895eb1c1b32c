import { List } from '#client/extension/basecore/List';
import type { BinaryReader } from '#client/extension/stream/BinaryReader';
import type { BinaryWriter } from '#client/extension/stream/BinaryWriter';

/** One reward, cost or owned thing. */
export type Entity = { type: number; code: number; num: number };
export type RewardTriple = readonly [type: number, code: number, num: number];

export class RewardList {
  /** The client puts a richer record here, one that knows its name and icon. */
  static createEntity: (entity: Entity) => Entity = (entity) => entity;

  entites = new List<Entity>();

  static parserData(reader: BinaryReader): RewardList {
    const rewards = new RewardList();
    for (let left = reader.readInt(); left > 0; left--) {
      const entity = { type: reader.readInt(), code: reader.readInt(), num: reader.readLong() };
      rewards.entites.push(RewardList.createEntity(entity));
    }
    return rewards;
  }

  static write(writer: BinaryWriter, triples: readonly RewardTriple[]): void {
    writer.writeInt(triples.length);
    for (const [type, code, num] of triples) {
      writer.writeInt(type);
      writer.writeInt(code);
      writer.writeLong(num);
    }
  }
}
