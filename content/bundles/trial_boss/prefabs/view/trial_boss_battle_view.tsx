import { BattleFrontage } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';

/** A boss has the right side for himself; what the team has done stands on the strength tester beside him. */
export default (
  <BattleStage name="trial_boss_battle_view">
    <HitCount x={-200} y={380} />
    <node name="hurt" BossHurtWidget={{}} />
    <BattleFrontage teams={false} />
  </BattleStage>
);
