import { themed } from '#content/parts/themed';
import { BigButton } from '#parts/Button';
import { GoalRow, LevelAttrRow } from '#parts/Fishing';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Bar, Card } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/** The fisher's card, and what the next stretch of the river asks of him. */
export default themed('water', (
  <Panel name="fishingLevelView" title="渔夫等级" width={640} height={890} y={-40}>
    <node name="fisher" x={-214} y={428} scale={1.2} GameSpine={{ defaultAnimation: 'daiji' }} />
    <Picture source="fishing/new_ui/gear_rod" width={110} height={110} x={-214} y={313} />
    <Caption name="lb_rank" size={32} x={70} y={343} width={380} height={44} />
    <Caption name="lb_level" size={40} color="#FFE27A" x={-60} y={291} width={150} height={52} />
    <Bar name="exp_bar" color="blue" width={250} height={26} x={144} y={287} />
    <Caption name="lb_exp" size={22} x={144} y={288} width={240} height={30} />
    <Card width={580} height={112} y={173} />
    <Items name="list_attr" type="column" gap={6} width={540} height={92} y={173} item={<LevelAttrRow width={540} />} />
    <node name="gp_ground" y={41}>
      <Card width={580} height={132} />
      <Picture name="img_ground" width={186} height={118} x={-186} />
      <Text name="lb_ground" size={28} x={94} width={330} height={72} />
    </node>
    <node name="gp_task" y={-165}>
      <Caption text="出发之前，先露一手" size={26} y={108} width={540} height={36} />
      <Card width={580} height={170} y={-4} />
      <Items name="list_task" type="column" gap={12} width={540} height={140} y={-6} item={<GoalRow width={520} dark />} />
    </node>
    <BigButton name="btn_break" text="突 破" width={320} height={96} y={-352} />
  </Panel>
));
