import type { ItemDataLoader } from '#client/core/entity/loaders/ItemDataLoader';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';
import { piecesPerWhole } from '#client/rules/items';

export const BOXES: readonly number[] = [Kind.EPropTypeRandomBox, Kind.EPropTypeSelectBox, Kind.EPropTypeFixedBox, Kind.EPropTypeFashionGift];

/** Boxes want to be opened, and complete pieces to be put together. */
export function isDue({ config, num }: ItemDataLoader): boolean {
  const pieces = piecesPerWhole(config);
  return pieces ? num >= pieces : BOXES.includes(config?.type ?? 0);
}
