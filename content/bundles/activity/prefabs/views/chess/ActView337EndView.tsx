/*
 * Shows how a round ended: three stars, the score, the best score, the rewards and a button to
 * play again with the tries left under it. The panel stacks these in order with a gap of 16, so a
 * block's height decides where the next one stands.
 */
import { INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

/**
 * An empty star with a lit one exactly over it, hidden at first; switching on `lit` covers the
 * empty one. All three bear the same child name, so a star is told by its place in `gp_stars`,
 * from left to right.
 */
const star = (x: number, y: number, scale: number) => (
  <node x={x} y={y} scale={scale}>
    <Picture source="gameHall/ui/star_out" />
    <Picture name="lit" source="gameHall/ui/star" active={false} />
  </node>
);

/**
 * Surface, heading and items share `gp_rewards`, so hiding that one node removes them all. Four
 * items fit the row: 4 * 96 + 3 * 14 = 426 of 500.
 */
export default (
  <StackedPanel title="本局得分" width={600} gap={16}>
    <node name="gp_stars" width={500} height={150}>{star(-150, -6, 0.9)}{star(0, 12, 1.15)}{star(150, -6, 0.9)}</node>
    <Caption name="lb_score" size={84} color="#FFE27A" width={520} height={104} />
    <Text name="lb_best" size={28} color={INK} width={500} height={40} />
    <node name="gp_rewards" width={540} height={170}>
      <Surface piece="inset" width={540} height={168} />
      <Text text="获得奖励" size={24} color={INK} y={62} width={300} height={34} />
      <Items name="list_rewards" width={500} height={100} y={-18} gap={14} align="center" item={<Item size={96} />} />
    </node>
    <BigButton name="btn_again" text="再来一局" width={340} height={92} size={36} />
    <Text name="lb_left" size={24} color={INK} width={500} height={34} />
  </StackedPanel>
);
