/*
 * Turns a type and code into a readable name, from the item table or, for whatever is no item,
 * from the property table.
 */
import { ItemLO } from '#client/config/lo/ItemLO';
import { ItemTypeLO } from '#client/config/lo/ItemTypeLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum as Kind } from '#client/proxy/proto/PropProto';

/** As the player calls it; the chips of all heroes are one thing. */
export function nameOf(type: number, code: number): string {
  if (type !== EEntityType_Common_Enum.EEntityTypeItem) {
    // Without a row the bare numbers must do: type 3 and code 7 become "3/7".
    return PropertyColorLO.store.find((row) => row.type === type && row.code === code)?.name ?? `${type}/${code}`;
  }
  const item = ItemLO.get(code)!;
  return item.type === Kind.EPropTypeChip ? ItemTypeLO.get(item.type)!.name : item.name;
}
