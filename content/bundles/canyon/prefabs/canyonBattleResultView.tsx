/*
 * Shows how a canyon trip ended: an animation on top, the camp in a window, a line about the
 * stage, and the rewards with a button to confirm.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Camp } from '#parts/Camp';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Text } from '#parts/Text';

/**
 * Upper edge shared by card and list. The card is anchored at its top; the list is centred, so it
 * sits half its height lower, at -84 - 120 = -204.
 */
const TOP = -84;

/**
 * The mask cuts a strip 350 high out of the 1378 of the background.
 */
export default (
  <Panel name="canyonBattleResultView" title="回 营" width={680} height={860} closable={false}>
    <node name="_winNode" y={330}>{['img3', 'img2', 'img1'].map((name) => <node name={name} scale={0.8} GameSpine={{}} />)}</node>
    <node y={176} width={620} height={350} Mask={{}}>
      <Picture source="shuzhi/bg_canyon" width={620} height={1378} y={-110} />
      <Camp y={-44} scale={0.84} showsLife={false} />
    </node>
    <Text name="pass_stage_tip_lb" size={34} color={SOFT_INK} y={-44} width={600} height={50} />
    <node name="gp_reward">
      <Surface name="reward_bg" piece="card" width={620} height={140} anchorY={1} y={TOP} />
      <List name="ScrollView_reward" type="grid" item={<RewardEntry size={92} flashes={false} />} gap={8} padding={14} width={600} height={240} y={TOP - 120} />
    </node>
    <BigButton name="btn_ok" text="确 定" size={36} width={300} height={90} y={-366} />
  </Panel>
);
