/*
 * Lists the stages with the three skills drawn in each, their state and a button.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

/**
 * The choices sit at x -136, -42 and 52, and the index also ends the names chosen0 to chosen2 and
 * skill0 to skill2. The frame starts inactive behind its icon. The skill's name is set by copying
 * the finished SkillIcon element and must come after the spread to win.
 */
const stage = (
  <node width={612} height={124} TransformStageItem={{}}>
    <node width={612} height={122} GameSprite={{ source: 'heroTransform/new_ui/label', type: 'sliced' }} />
    <Picture name="stageSign" width={60} height={60} x={-240} y={18} />
    <Text name="stageName" size={22} x={-240} y={-27} width={96} height={30} />
    {[0, 1, 2].map((choice) => (
      <node x={choice * 94 - 136}>
        <Surface name={`chosen${choice}`} piece="frame_5" width={92} height={92} active={false} />
        {{ ...<SkillIcon size={76} badge={false} />, name: `skill${choice}` }}
      </node>
    ))}
    <Text name="stageState" size={22} color={SOFT_INK} x={214} width={150} height={60} />
    <SmallButton name="btnStage" width={132} x={216} />
  </node>
);

/**
 * Five stages fill the list exactly: 5 * 124 + 4 * 8 = 652.
 */
export default (
  <StackedPanel name="heroTransformSkillPanel" title="洗 出 的 本 领" width={660}>
    <Items name="listStage" type="column" gap={8} width={612} height={652} item={stage} />
  </StackedPanel>
);
