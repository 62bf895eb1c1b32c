import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named } from '#client/extension/basecore/RefDecorator';

/** Pages that speak the game's languages have `{language}` in their address, in place of which the player's own one goes. */
export function inLanguage(address: string): string {
  const module = named('SettingModule');
  return address.replace('{language}', (module && ZoneUtils.Ins.getLanguageConfig(module.language)?.abbr) ?? '');
}
