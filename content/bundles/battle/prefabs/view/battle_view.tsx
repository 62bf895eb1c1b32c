import { BattleFrontage } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';

/** A battle that was fought already, with its record to play. */
export default (
  <BattleStage name="battle_view">
    <HitCount />
    <BattleFrontage />
  </BattleStage>
);
