/*
 * Lists the weekly jobs that earn batteries, with reward, progress and a button in each row, and a
 * line that tells when new jobs arrive.
 */
import { SOFT_INK } from '#content/parts/palette';
import { SmallButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * The bar starts empty and its label shares the same centre, drawn after it so the numbers stay
 * readable on top. Move both together. okBtn has no text here.
 */
const task = (
  <node width={604} height={132}>
    <Surface piece="card" width={604} height={130} />
    <Picture source="heroTransform/new_ui/battery_full" width={72} height={92} x={-246} y={6} />
    <Caption name="taskRewardLabel" size={27} x={-222} y={-36} width={80} height={36} />
    <Text name="taskLabel" size={26} align="left" x={-190} y={34} width={300} height={36} />
    <Text name="taskContentLabel" size={22} color={SOFT_INK} align="left" x={-190} y={2} width={300} height={30} />
    <Bar name="taskBar" color="green" width={290} height={24} x={-45} y={-36} part={0} />
    <Caption name="taskProgressLabel" size={22} x={-45} y={-36} width={270} height={30} />
    <SmallButton name="okBtn" width={142} x={214} />
  </node>
);

/**
 * Five rows take 5 * 132 + 4 * 10 + 2 * 6 = 712 of the 780, so a sixth does not fit whole.
 */
export default (
  <Panel name="heroTransformTaskPanel" title="赚 电 池" width={660} height={940}>
    <Text text="每周一换一批新活儿" size={24} color={SOFT_INK} y={394} width={560} height={34} />
    <List name="tasks" gap={10} padding={6} width={616} height={780} y={-26} item={task} emptyText="活儿都干完了，下周一再来" />
  </Panel>
);
