/*
 * Lays out the night-themed panel that tells what lies under a slab. It runs from the find's icon,
 * name and text, through a row of prospects for the heroes, to a cost line and the two ways to
 * act: throw a bomb or take up the challenge.
 */
import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { BigButton, SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * One cell of the row below: a hero with two bars, life_bar over after_bar, and a label under
 * them. img_out has the same y as heroItem and comes later, so it lies across the hero. It starts
 * out visible and has to be hidden for a hero who isn't down.
 */
const prospect = (
  <node width={112} height={176} MineProspectItem={{}}>
    <Item name="heroItem" size={98} y={30} tappable={false} showNum={false} />
    <Bar name="life_bar" color="green" width={96} height={14} y={-34} />
    <Bar name="after_bar" color="red" width={96} height={14} y={-54} />
    <Caption name="lb_after" size={22} y={-76} color="#FF9A8A" />
    <node name="img_chosen" />
    <Surface name="img_out" piece="pill_red" width={84} height={34} y={30}>
      <Caption text="倒下了" size={20} />
    </Surface>
  </node>
);

/**
 * The row has room for five prospects, as 5 × 112 + 4 × 4 = 576 of its 584. The card and the row
 * share gp_prospect, so one switch shows or hides both.
 */
export default themed('night', (
  <StackedPanel name="tipsView" title="石板底下" width={640}>
    <node width={580} height={170}>
      <Picture name="icon" width={150} height={160} x={-206} />
      <Text name="lb_name" size={32} align="left" x={-110} y={44} width={360} height={44} />
      <Text name="lb_desc" size={24} color={SOFT_INK} align="left" x={-110} y={-24} width={380} height={84} />
    </node>
    <node name="gp_prospect" width={600} height={190}>
      <Surface piece="card" width={600} height={190} />
      <Items name="prospects" type="row" item={prospect} gap={4} width={584} height={180} align="center" />
    </node>
    <Text name="lb_cost" size={25} color={SOFT_INK} width={540} height={38} />
    <node width={600} height={100}>
      <SmallButton name="btn_bomb" text="扔炸弹" color="blue" width={210} height={84} x={-170} />
      <BigButton name="btn_ok" text="挑 战" size={38} width={300} height={96} x={110} />
    </node>
  </StackedPanel>
));
