/*
 * Turns the ordinary battle stage into a bench with a log, two input fields and a speed control.
 */
import { BattleStage } from '#parts/battle/BattleStage';
import { Field, Notes, Speed } from '#parts/battle/Bench';

const stage = (
  <BattleStage name="battle_ai_debug" driver={{ BattleAI: {} }}>
    <Notes names={['log_label']} />
    <Field name="playerCodes" text="队伍：赤尾 竹圆@80" y={-440} action="playerCodesBtn" />
    <Field name="passID" text="关卡id" y={-510} action="passIDBtn" />
    <Speed y={-580} />
  </BattleStage>
);
/**
 * BattleMain is taken out and its settings go on under the key BattleAIDebug, so the copy has one
 * driver and not both.
 */
const { BattleMain, ...components } = stage.components!;

/** The stage of a battle with another driver. */
export default { ...stage, components: { ...components, BattleAIDebug: BattleMain } };
