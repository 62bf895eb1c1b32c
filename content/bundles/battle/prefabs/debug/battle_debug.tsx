/*
 * A bench for single trials, built on the bare BattleScene: the battle components sit on the root
 * beside BattleDebug, and fields take unit, number of enemies, skill and effect.
 */
import { BattleScene } from '#parts/battle/BattleStage';
import { Field, Notes, Speed } from '#parts/battle/Bench';

export default (
  <node name="battle_debug" Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} BattleBlackboard={{}} BehaviorTree={{}} EffectManager={{}} BattleDebug={{}}>
    <BattleScene />
    <Notes names={['log_label', 'log_label_2']} />
    <Field name="playerCode" text="单位id" y={-330} />
    <Field name="enemyNum" text="敌人数量" y={-396} />
    <Field name="skillID" text="技能id（空：全部）" y={-462} />
    <Field name="effectID" text="效果id" y={-528} />
    <Speed y={-592} />
  </node>
);
