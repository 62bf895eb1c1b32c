/*
 * Lays out a guild ranking as an omnibus: each row of the list is a window with a passenger, and
 * the rank stands on the bus below the list.
 */
import { List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const RACE = 'activity/new_ui/race';

/**
 * The mask is the window. Its lower edge lies 75 below its centre and the figure's feet 128 below,
 * so the legs are cut off and only the upper body shows. The sill sits at that edge, 31 - 75 = -44
 * in the row, and is drawn afterwards to cover the cut.
 */
const rider = (
  <node width={560} height={112} ActView23GuildRankItem={{}}>
    <Picture name="img_bg" width={560} height={112} />
    <node width={190} height={150} x={-180} y={31} Mask={{}}>
      <node name="rider" width={120} height={150} anchorY={0} y={-128} scale={0.98} RoleSpine={{ defaultAnimation: 'daiji' }} />
    </node>
    <Picture source={`${RACE}/sill`} width={560} height={24} y={-44} />
    <Text name="lb_name" size={29} color="#5A3413" align="left" x={-78} y={6} width={216} height={44} />
    <Text name="lb_score" size={32} color="#A8341E" align="right" anchorX={1} x={250} y={6} width={130} height={46} />
  </node>
);

export default (
  <node name="ActView23GuildRankView" width={720} height={1140}>
    <Picture name="img_bus" source={`${RACE}/omnibus`} />
    <Caption name="lb_title" size={46} outline={4} color="#FFD76A" outlineColor="#5A2A0A" y={465} width={390} height={70} />
    <Caption name="lb_name" size={28} outline={4} x={-48} y={376} width={200} height={42} />
    <Caption name="lb_value" size={28} outline={4} x={196} y={376} width={170} height={42} />
    <List name="list" width={580} height={694} gap={0} padding={4} y={6} item={rider} emptyText="先找个联盟一起坐车" emptyColor="#FFF1C9" />
    <Text name="lb_rank" size={32} color="#3B2236" y={-431} width={180} height={46} />
    <CloseButton x={300} y={516} />
  </node>
);
