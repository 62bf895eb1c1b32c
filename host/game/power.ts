import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import type { StoredAttributes } from '#client/rules/hero';
import { achieved } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { ranked } from '#host/game/rankings';
import type { Outfit } from '#host/module/battleFormation/Outfit';

/** Call it after whatever changed heroes, what they wear, or who stands in the formation. The client hears of it by itself. */
export function updatePower(player: Player): void {
  player.state.fightCap = player.game.modules.reduce((sum, module) => sum + (module.power?.(player) ?? 0), 0);
  achieved(player, Deed.FightCap, player.state.fightCap);
  ranked(player);
}

/** What all features together teach a hero. */
export function learnedSkills(player: Player, uuid: string, outfit?: Outfit): number[] {
  return player.game.modules.flatMap((module) => module.heroSkills?.(player, uuid, outfit) ?? []);
}

/** What all features together add to a hero's own attributes. */
export function heroBonuses(player: Player, uuid: string, outfit?: Outfit): StoredAttributes {
  const sums: StoredAttributes = {};
  for (const module of player.game.modules) {
    for (const [type, value] of Object.entries(module.heroBonus?.(player, uuid, outfit) ?? {})) {
      sums[Number(type)] = (sums[Number(type)] ?? 0) + value;
    }
  }
  return sums;
}
