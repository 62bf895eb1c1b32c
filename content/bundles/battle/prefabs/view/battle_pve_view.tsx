import { SumLife } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';

/** A battle that the client fights itself. */
export default (
  <BattleStage name="battle_pve_view" driver={{ BattleAI: {} }}>
    <node name="touch" width={720} height={1000} BattleTouchInput={{}} />
    <HitCount />
    <SumLife />
  </BattleStage>
);
