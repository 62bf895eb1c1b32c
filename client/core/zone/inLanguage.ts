import { settingModule } from '#client/core/byName';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';

/** Pages that speak the game's languages have `{language}` in their address, in place of which the player's own one goes. */
export function inLanguage(address: string): string {
  const module = settingModule();
  return address.replace('{language}', (module && ZoneUtils.Ins.getLanguageConfig(module.language)?.abbr) ?? '');
}
