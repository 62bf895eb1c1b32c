/*
 * Shows the guild's log as one scrolling list, with `note` as the template for its rows and a line
 * of text for when it is empty.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { Backdrop } from '#parts/Backdrop';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * The columns nearly touch: the name ends at -36 and the content starts at -30; the content ends
 * at 150 and the time starts at 154. Widening one means moving its neighbour.
 */
const note = (
  <node width={586} height={76} GuildLogItem={{}}>
    <Surface piece="card" width={586} height={76} />
    <Picture name="img_kind" width={46} height={46} x={-258} y={2} />
    <Text name="lb_name" size={25} align="left" x={-224} width={188} height={52} />
    <Text name="lb_content" size={24} color={SOFT_INK} align="left" x={-30} width={180} height={34} />
    <Text name="lb_time" size={21} color={SOFT_INK} align="right" x={280} width={126} height={32} />
  </node>
);

export default themed('guild', (
  <Screen name="guildLogView">
    <Backdrop place="rooftops" />
    <Panel title="联盟日志" guest="hero_54" width={660} height={1000}>
      <List name="list" y={-24} height={880} gap={8} item={note} emptyText="公告板上还没有贴东西" />
    </Panel>
  </Screen>
));
