import { ConstLO } from '#client/config/ConstLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { isWebAddress } from '#client/extension/utils/outsideText';

const LAST_RESORT = 'head_summoner_1';

/** What players wear who have chosen nothing. */
export function defaultAvatar(): string {
  return ConstLO.json<string[]>('DefaultAvatar')?.[0] ?? LAST_RESORT;
}

/** An uploaded picture goes by its address, everything else by its name. */
export function isCustomAvatar(avatar: string): boolean {
  return avatar.includes('http');
}

/** The picture of an avatar. Others may claim to wear anything: what is no address isn't loaded as one. */
export function avatarPicture(avatar: string): string {
  if (!isCustomAvatar(avatar)) return ResPathUtils.getShuzhiPath(avatar || defaultAvatar());
  return isWebAddress(avatar) ? avatar : ResPathUtils.getShuzhiPath(defaultAvatar());
}
