import { HeroInfoP_Hero_S2C } from '#client/proxy/proto/HeroProto';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { heroesOf, heroRecord } from '#host/module/hero/heroes';

/** Call it after whatever has changed what these heroes wear; those who are no more don't matter. */
export function tellWearers(player: Player, uuids: readonly string[]): void {
  const heros = uuids.flatMap((uuid) => heroesOf(player).get(uuid) ?? []).map((hero) => heroRecord(player, hero));
  if (!heros.length) return;
  updatePower(player);
  player.push(HeroInfoP_Hero_S2C, { heros });
}
