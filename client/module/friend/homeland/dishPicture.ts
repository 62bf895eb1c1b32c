import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import type { GameSpine } from '#client/extension/display/GameSpine';

const EFFECTS = 'friend/new_spine';

/** Empty where there is no dish. */
export function dishPicture(level: number): string {
  const dish = FriendCansLO.get(level);
  return dish ? ResPathUtils.getShuzhiPath(dish.icon) : '';
}

export const isJapan = (): boolean => ZoneUtils.Ins.area === ZoneType.JA;

/** What sparkles over a dish. */
export function sparkle(spine: GameSpine, action = isJapan() ? 'ui_shousi_xingxing' : 'ui_jiayuan_xq'): void {
  spine.source = `${EFFECTS}/${action}/${action}`;
  spine.play(action, true);
}
