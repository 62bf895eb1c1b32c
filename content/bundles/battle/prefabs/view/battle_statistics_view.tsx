/*
 * Compares two teams side by side: each Side has a result, a player and a scrolling list of
 * Fighter rows, and a row shows three bars. The bars carry no words of their own, so the legend
 * between heads and lists explains their colours.
 */
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';

/**
 * The position counts, not just the colour: the first entry becomes progress1 and text1, the
 * second progress2 and text2. Reordering changes which numbered bar stands for what, and the
 * legend moves along.
 */
const TOTALS = [['red', '伤害'], ['green', '治疗'], ['blue', '承伤']] as const;

/**
 * The bars stand at y 40, 2 and -36, beside the item.
 */
const Fighter = () => (
  <node width={306} height={128} BattleStatisticsItem={{}}>
    <Surface name="bg" piece="card" width={306} height={126} />
    <Item name="baseItemNode" size={84} x={-98} y={8} tappable={false} />
    <Stars x={-98} y={-46} size={20} />
    {TOTALS.map(([color], index) => (
      <node x={50} y={40 - index * 38}>
        <Bar name={`progress${index + 1}`} color={color} width={176} height={20} />
        <Caption name={`text${index + 1}`} size={20} y={0} outline={3} />
      </node>
    ))}
  </node>
);

/**
 * The number ends up in the node names, such as ScrollView1 and name_lb_2, which keeps the sides
 * apart.
 */
const Side = ({ number, x }: { number: 1 | 2; x: number }) => (
  <node x={x}>
    <Picture name={`bg_result${number}`} y={352} width={312} height={120} />
    <PlayerHead name={`player_head_${number}`} x={-104} y={352} />
    <Picture name={`img_avatar_${number}`} x={-104} y={352} width={88} height={88} />
    <Caption name={`result_lb_${number}`} size={34} x={44} y={372} />
    <Caption name={`name_lb_${number}`} size={24} x={44} y={332} width={180} height={32} />
    <List name={`ScrollView${number}`} y={-92} width={312} height={680} gap={6} item={<Fighter />} />
  </node>
);

/**
 * The legend sits at y 268, just above the lists, whose upper edge is at -92 + 340 = 248.
 */
export default (
  <Panel title="战斗记录" width={690} height={980} closable={false}>
    <Side number={1} x={-162} />
    <Side number={2} x={162} />
    {TOTALS.map(([color, text], index) => (
      <node x={index * 150 - 150} y={268}>
        <Surface piece={`bar_${color}`} x={-34} width={26} height={20} />
        <Text text={text} size={22} color="#6B4423" align="left" x={-14} width={116} height={30} />
      </node>
    ))}
    <CloseButton x={308} y={474} />
    <Caption text="点击空白区域关闭" size={24} y={-530} />
  </Panel>
);
