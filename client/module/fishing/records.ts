import { FishLO } from '#client/config/lo/FishLO';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import type { Fish_Fishing_S2C, FishEquip_Fishing_S2C } from '#client/proxy/proto/FishingProto';
import type { StoredAttributes } from '#client/rules/hero';

/** A fish of the player's, or of somebody whose tank he looks at. */
export type FishVo = { uuid: string; code: number; size: number; attr: Dictionary<number, number> };
export type FishEquipVo = Omit<FishEquip_Fishing_S2C, 'isDelay'>;

export function fishVoOf({ uuid, code, size, attr }: Fish_Fishing_S2C): FishVo {
  const attributes = new Dictionary<number, number>();
  for (const { key, value } of attr) attributes.setValue(key, value);
  return { uuid, code, size, attr: attributes };
}

export function attributesOf({ attr }: FishVo): StoredAttributes {
  const attributes: StoredAttributes = {};
  attr.foreach((type, value) => (attributes[type] = value));
  return attributes;
}

const MILLIMETRES = 10;
const METRE = 100;

/** "3.2cm", "12.50m" */
export function sizeText(size: number): string {
  const centimetres = size / MILLIMETRES;
  return centimetres < METRE ? `${centimetres.toFixed(1)}cm` : `${(centimetres / METRE).toFixed(2)}m`;
}

export const colorOf = (code: number): number => FishLO.get(code)?.color ?? 0;
/** The finest first, and of the same quality the biggest. */
export const byWorth = (a: FishVo, b: FishVo): number => colorOf(b.code) - colorOf(a.code) || b.size - a.size;
