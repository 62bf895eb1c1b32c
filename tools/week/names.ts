import { ItemLO } from '#client/config/lo/ItemLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** Of a thing that is written as "type/code". */
export function nameOf(key: string): string {
  const [type, code] = key.split('/').map(Number) as [number, number];
  if (type === EEntityType_Common_Enum.EEntityTypeItem) return ItemLO.get(code)?.name ?? key;
  return PropertyColorLO.store.find((row) => row.type === type && row.code === code)?.name ?? key;
}
