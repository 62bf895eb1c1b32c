import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Text } from '#parts/Text';

export default (
  <Panel name="canyonBattleResultView" title="回 营" width={660} height={620} closable={false} guest="hero_43">
    <node name="_winNode" y={250}>{['img3', 'img2', 'img1'].map((name) => <node name={name} scale={0.8} GameSpine={{}} />)}</node>
    <Text name="pass_stage_tip_lb" size={34} color={SOFT_INK} y={170} width={560} height={50} />
    <node name="gp_reward" y={-10}>
      <Surface name="reward_bg" piece="card" width={610} height={140} />
      <List name="ScrollView_reward" type="grid" item={<RewardEntry size={90} flashes={false} />} gap={8} padding={8} width={600} height={240} y={0} />
    </node>
    <BigButton name="btn_ok" text="确 定" size={36} width={300} height={90} y={-226} />
  </Panel>
);
