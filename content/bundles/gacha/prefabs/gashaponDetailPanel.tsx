/*
 * Lays out a scrolling preview of gacha prizes, with one coloured group per tier. The outer node
 * masks and scrolls, and the inner column stacks the groups. Column, groups and prize grids are
 * all set to fit, so a longer prize list makes its group taller, and with it the content.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const prize = (
  <node width={112} height={142}>
    <Item name="baseItem" size={104} y={16} showNum={false} />
    <Text name="lb_name" size={19} y={-55} width={112} height={40} />
  </node>
);

/**
 * One `name` makes three node names: `gp_1` gives `gp_1`, `gp_1_chance` and `gp_1_list`, so
 * renaming a group renames its chance label and its grid too.
 */
function Group({ name, text, color }: { name: string; text: string; color: string }) {
  return (
    <node name={name} width={590} Layout={{ type: 'column', fit: true, gapY: 12 }}>
      <Surface piece={`btn_small_${color}`} width={580} height={50}>
        <Caption text={text} size={27} align="left" x={-268} y={2} />
        <Caption name={`${name}_chance`} size={25} align="right" x={268} y={2} />
      </Surface>
      <Items name={`${name}_list`} type="grid" width={590} gap={6} align="center" fit item={prize} />
    </node>
  );
}

/**
 * The content hangs from its top edge at y 465, half of the 930 viewport, so it starts flush with
 * the top and grows downwards.
 */
export default (
  <Panel name="gashaponDetailPanel" title="奖励预览" width={660} height={1040}>
    <node width={600} height={930} y={-14} Mask={{}} ScrollView={{}}>
      <node name="content" width={600} height={930} anchorY={1} y={465} Layout={{ type: 'column', fit: true, gapY: 20, paddingTop: 10, paddingBottom: 20 }}>
        <Group name="gp_next" text="即 将 到 来" color="yellow" />
        <Group name="gp_1" text="传 说 英 雄" color="red" />
        <Group name="gp_2" text="精 英 英 雄" color="orange" />
        <Group name="gp_3" text="稀 有 英 雄" color="purple" />
        <Group name="gp_4" text="普 通 英 雄" color="blue" />
        <Group name="gp_things" text="道 具" color="green" />
      </node>
    </node>
  </Panel>
);
