/*
 * Describes the panel for breaking down runes: two tab bars for filtering, a grid of runes, a list
 * of what they yield and the button. `gp_idle` is the picture for having no runes. It lies over
 * `gp_mill` and both start active, so code must show one and hide the other.
 */
import { BigButton } from '#parts/Button';
import { EmptyScene } from '#parts/Empty';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Serves as the tab of both bars. Five tabs need 5 * 84 + 4 * 30 = 540 of the 560 width, so a
 * sixth would not fit.
 */
const choice = (
  <node width={84} height={72} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="background" width={64} height={64} />
    <Picture name="foreground" width={72} height={72} />
    <Caption name="text" size={26} />
    <node name="noticeParent" />
  </node>
);
const rune = <Item size={96} />;

export default (
  <Panel name="runeAllReSolveView" title="符文分解" width={640} height={1000}>
    <TabBar name="filter_Color" width={560} height={72} gap={30} y={400} tab={choice} />
    <TabBar name="screeningTabbar" width={560} height={72} gap={30} y={318} tab={choice} />
    <node name="gp_mill">
      <Surface piece="inset" width={590} height={420} y={56} />
      <List name="runes" type="grid" gap={10} padding={10} width={570} height={400} y={56} item={rune} />
      <Text text="分解得到" size={25} y={-182} />
      <Items name="left" gap={12} scrolls width={560} height={112} y={-256} item={rune} />
      <BigButton name="resolveBtn" text="分 解" size={36} width={300} height={88} y={-396} />
    </node>
    <EmptyScene name="gp_idle" scene="mill" text="没有可以分解的符文" button="去闯关" y={-40} />
  </Panel>
);
