import { ConstLO } from '#client/config/ConstLO';
import { EBattleResult_Battle_Enum as Result, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { fight } from '#client/rules/battle/fight';
import type { Player } from '#host/game/Player';
import { isUnlocked } from '#host/game/unlocks';
import { pairing } from '#host/module/battle/battles';
import { powerFor } from '#host/module/battleFormation/BattleFormation';
import { everybody } from '#host/module/qualifying/ladder';

/** How far somebody's power may lie from the player's own. */
const TENTH = 0.1;
const FIGHTS = 40;

/** How many of the ranked matches he would win that he might get now, in hundredths. Nobody hears of them. */
export function shareWon(player: Player): number {
  const { game } = player;
  if (!isUnlocked(player, Module.Qualifying)) return 0;
  return game.change(() => {
    const power = powerFor(player, Module.Qualifying);
    const equals = everybody(game).filter(({ member, score }) => member !== player.id && Math.abs(score - power) <= power * TENTH);
    if (!equals.length) return 0;
    let wins = 0;
    for (let time = 0; time < FIGHTS; time++) {
      const rival = game.player(equals[time % equals.length]!.member)!;
      const battle = pairing(player, rival, Module.Qualifying, EBattleType_Battle_Enum.EBattleTypeQualifying);
      fight(Object.assign(battle, { seed: time + 1, maxRound: ConstLO.number('BattleRound') }));
      if (battle.result === Result.EBattleResultWin) wins++;
    }
    return (100 * wins) / FIGHTS;
  });
}
