import { FishColorLO } from '#client/config/lo/FishColorLO';
import { i18n } from '#client/extension/i18n/i18n';
import { FISH_COLOR_CONFIG } from '#client/module/fishing/FishingEnum';
import type { Choice } from '#client/module/fishing/items/FishingHostListItem';
import { tankTypes } from '#client/module/fishTank/FishTankModule';

/** "蓝色以上" */
export function rarityChoices(chosen: number): Choice[] {
  return FishColorLO.store.getValues().map(({ color, name }) => ({
    value: color,
    text: color > 1 ? i18n`${name}色以上` : i18n('所有品质'),
    color: FISH_COLOR_CONFIG[color]?.color,
    isChosen: color === chosen,
  }));
}

export function kindChoices(chosen: number): Choice[] {
  const kinds = tankTypes().map(({ type, name }) => ({ value: type, text: name, isChosen: type === chosen }));
  return [{ value: 0, text: i18n('所有种类'), isChosen: chosen === 0 }, ...kinds];
}
