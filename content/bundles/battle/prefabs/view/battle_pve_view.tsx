import { SumLife } from '#parts/battle/BattleFrontage';
import { BattleStage, HitCount } from '#parts/battle/BattleStage';

/** A battle that the client fights itself. */
export default (
  <BattleStage name="battle_pve_view" driver={{ BattleAI: {} }}>
    <node name="touch" width={720} height={1000} BattleTouchInput={{}} />
    <node name="drops" BattleRewardAnimationWidget={{}}>
      <node name="layer" />
      <node name="item" width={40} height={40} active={false} GameSprite={{}} />
    </node>
    <HitCount />
    <SumLife />
  </BattleStage>
);
