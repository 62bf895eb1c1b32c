/*
 * A night sky in which ten birds form a way for a walker, with a panel of questions and buttons
 * below. The way is one list of points, from which four layers are built: far signs, bodies,
 * carpet and heads. Child number n of each layer belongs to the same place, so the layers must
 * keep the same length and order.
 */
import { INK, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { HelpButton, PlayButton, SideTile } from '#parts/Events';
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const UI = 'activity/new_ui/348';
/** Where the birds fly, and to which side they look. */
const WAY = [
  [84, 796, 1],
  [250, 812, 1],
  [416, 800, 1],
  [578, 764, 1],
  [566, 592, -1],
  [372, 622, -1],
  [196, 606, -1],
  [92, 440, 1],
  [266, 420, 1],
  [430, 396, 1],
].map(([x, y, side]) => ({ x: x! - 360, y: 640 - y!, side: side! }));

/**
 * Only the constellation is mirrored here, by a scaleX of 0.76 or -0.76. The lamp picture stays
 * unmirrored and is merely shifted, to x -14 for side 1 and 14 for side -1.
 */
const far = WAY.map(({ x, y, side }) => (
  <node x={x} y={y} ActView348ItemComp={{}}>
    <node scaleX={side * 0.76} scaleY={0.76}>
      <Picture source={`${UI}/constellation`} width={240} height={160} />
    </node>
    <Picture name="img_lamp" x={side * -14} y={48} width={130} height={130} />
  </node>
));
/**
 * The whole node is mirrored, wing included. The head is drawn apart, in a picture of the same
 * size at the same point, so that body and head meet.
 */
const birds = WAY.map(({ x, y, side }) => (
  <node x={x} y={y} scaleX={side} ActView348ItemComp={{}}>
    <Picture source={`${UI}/body`} width={230} height={150} />
    <Picture name="wing" source={`${UI}/wing`} width={130} height={130} />
  </node>
));
/**
 * These nodes have no position: each carpet picture spans the full 720 width and carries its
 * stretch in the right spot. A new point in the way therefore needs its own `carpet_` picture, and
 * a moved one a redrawn picture.
 */
const road = WAY.map((_, place) => (
  <node ActView348ItemComp={{}}>
    <Picture source={`${UI}/carpet_${place}`} width={720} height={480} y={60} />
  </node>
));
/**
 * Two head pictures take turns, `head_0` at even places and `head_1` at odd ones.
 */
const heads = WAY.map(({ x, y, side }, place) => (
  <node x={x} y={y} scaleX={side} ActView348ItemComp={{}}>
    <Picture name="img_lamp" x={98} y={-16} width={100} height={110} />
    <Picture source={`${UI}/head_${place % 2}`} width={230} height={150} />
  </node>
));

/**
 * The road lies between bodies and heads, so the carpet passes over the backs but under the heads,
 * and the walker comes after them all. In the panel `btn_stall` has exactly the place of
 * `btn_first`, and `btn_go` overlaps both options, so they are meant for different moments.
 */
export default (
  <Page name="ActView348">
    <Picture source={`${UI}/sky`} width={720} height={1600} />
    <Picture source={`${UI}/moon`} x={240} y={378} width={460} height={460} />
    <node x={234} y={316} scaleX={-1.06} scaleY={1.06} RoleSpine={{ source: 'model/hero_31/hero_31', defaultAnimation: 'daiji' }} />
    <node name="gp_far">{far}</node>
    <node name="gp_birds">{birds}</node>
    <node name="gp_road">{road}</node>
    <node name="gp_heads">{heads}</node>
    <node name="walker" scale={1.02} RoleSpine={{ source: 'model/hero_32/hero_32', defaultAnimation: 'daiji' }} />
    {pinned({ top: 70, centerX: 0 }, (
      <node width={720} height={150}>
        <Surface piece="pill_dark" width={112} height={46} x={-290} y={46} />
        <Caption name="lb_layer" size={25} outline={3} x={-290} y={46} width={104} height={36} />
        <Caption name="lb_luck" size={24} outline={4} color="#9BF07A" x={-150} y={46} width={160} height={36} />
        <SideTile name="_btn_rank_guild" icon="wrapped-gift" text="奖励" x={-296} y={-36} />
        <SideTile name="_conver_btn" icon="shopping-bags" text="兑换" x={-192} y={-36} />
      </node>
    ))}
    <node y={-442}>
      <Surface piece="panel" width={676} height={276} y={-12} />
      <Picture source={`${UI}/scroll`} width={330} height={116} y={138} />
      <Caption name="lb_event" size={42} outline={5} outlineColor="#7A1230" color="#FFF3B0" y={138} width={260} height={60} />
      <HelpButton name="_btn_help" x={296} y={96} />
      <Text name="lb_question" size={38} color={INK} y={54} width={600} height={54} />
      <Text name="lb_hint" size={26} color={SOFT_INK} y={12} width={600} height={40} />
      <node name="gp_options" y={-72}>
        <BigButton name="btn_first" x={-156} width={296} height={100} size={42} />
        <BigButton name="btn_second" x={156} width={296} height={100} size={42} />
      </node>
      <BigButton name="btn_stall" text="逛小摊" color="blue" x={-156} y={-72} width={296} height={100} size={36} />
      <PlayButton name="btn_go" text="请喜鹊" width={300} height={100} y={-72} size={38} />
    </node>
  </Page>
);
