import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { AttrPair } from '#client/config/lo/shapes';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { i18n } from '#client/extension/i18n/i18n';
import { Json } from '#client/extension/stream/Json';

/** An attribute, or an effect that has none, as players read it. */
export type ToyRow = { name: string; value: string; icon?: string; color?: string; tint?: string };

export function attrRow([type, value]: AttrPair): ToyRow {
  return {
    name: GeneralConfig.getAttrName(type) || i18n('无配置'),
    value: GeneralConfig.getAttrValueStr(type, value, 0),
    icon: GeneralConfig.getAttrIcon(type),
    tint: GeneralConfig.getAttrColor(type),
  };
}

const rowsOf = (attributes: string): ToyRow[] => (Json.parse<AttrPair[]>(attributes) ?? []).map(attrRow);

/** What a toy always gives, and what only those get whom it suits. */
export function toyRows({ baseAttr, exAttr, exType, exSkillDesc }: HeroArtifactLO): { common: ToyRow[]; special: ToyRow[] } {
  const described = (Json.parse<[name: string, value: string][]>(exSkillDesc) ?? []).map(([name, value]) => ({ name, value }));
  const special = rowsOf(exAttr);
  return {
    common: [...rowsOf(baseAttr), ...(exType ? [] : described)],
    special: special.length && exType ? [...special, ...described] : special,
  };
}

/** How a hero family looks, and what it is called. */
export const familyLook = (subType: number): AvatarLO | null => AvatarLO.get(HeroLO.store.find((row) => row.subType === subType)?.avatarCode ?? 0);
export const familyName = (subType: number): string => familyLook(subType)?.name ?? '';
