/*
 * Builds a five by five board of linked cells with a flying dog above it and two play buttons
 * below. Cell positions and the lines between cells are derived from the same column and row
 * spacing, so board and links move together. Effects start inactive, and their place in the page
 * order decides what they cover when they are switched on.
 */
import { pinned } from '#content/parts/pinned';
import { Page } from '#parts/Activity';
import { HelpButton, PlayButton, SideTile } from '#parts/Events';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const SIDE = 5;
/**
 * Column and row spacing. The diagonal lines below do not follow these by themselves: their 147 is
 * the rounded length of a 110 by 98 diagonal, and 41.7 degrees is its slope, so both must be
 * worked out again if the spacing changes.
 */
const [STEP, ROW] = [110, 98];
/**
 * Name, x, y, width and angle of the links, centred halfway to the neighbour. A cell carries links
 * to the right and downwards, so no link between two cells is made twice. Cells on the right and
 * bottom edges get the same nodes even though no neighbour is there.
 */
const LINES = [['itemBottomLine', 0, -ROW / 2, ROW, 90], ['itemRightLine', STEP / 2, 0, STEP, 0], ['itemLeftBottomLine', -STEP / 2, -ROW / 2, 147, 41.7], [
  'itemRightBottomLine',
  STEP / 2,
  -ROW / 2,
  147,
  -41.7,
]] as const;

/**
 * Turns a running number into column and row: place 7 gives column 2 and row 1, hence x 0 and y
 * 180, and place 24 gives x 220 and y -114. The lines come first, so the cell's own pictures cover
 * their inner ends, and neighbours drawn later cover the outer ends.
 */
const cell = (_: unknown, place: number) => (
  <node x={(place % SIDE - 2) * STEP} y={278 - Math.floor(place / SIDE) * ROW} width={STEP} height={ROW} ActView356Item={{}}>
    <node name="lineGp">
      {LINES.map(([name, x, y, width, angle]) => <node name={name} x={x} y={y} width={width} height={14} angle={angle} GameSprite={{ type: 'sliced' }} />)}
    </node>
    <Picture name="itemLightDecorate" source="activity/new_ui/356/dew" width={112} height={112} />
    <Picture name="itemBg" width={116} height={116} />
    <Picture name="itemIcon" width={52} height={52} />
    <node name="itemSpine" GameSpine={{}} />
    <Caption name="itemRewardNum" size={24} outline={4} x={24} y={-34} width={90} height={34} />
    <Caption name="itemRewardReceivedTips" text="已收" size={24} outline={4} y={-26} width={90} height={34} />
    <node name="itemEffect" active={false} GameSpine={{}} />
  </node>
);

/**
 * Array.from hands the cell function an undefined value and the index, which is why it ignores its
 * first argument. The flying group follows the cells so that the dog passes over them, and
 * _resetEffect comes last to cover the pinned buttons as well.
 */
export default (
  <Page name="ActView356">
    <Picture name="_bgImg" width={720} height={1600} />
    <node name="_topDogImg" y={448} scale={1.95} GameSpine={{ defaultAnimation: 'default' }} />
    <Picture source="activity/new_ui/356/bouquet" width={720} height={1100} y={90} />
    <node name="gp_cells">{Array.from({ length: SIDE * SIDE }, cell)}</node>
    <node name="gp_flying">
      <node name="dog" scale={0.62} GameSpine={{}} />
    </node>
    <node name="_flyEndEffect" y={80} scale={2} active={false} GameSpine={{}} />
    <Surface piece="ribbon" width={340} height={64} y={-312} />
    <Surface piece="title" width={250} height={72} y={-302} />
    <Caption name="lb_title" size={38} outline={5} y={-298} width={236} height={54} />
    <Surface piece="pill_dark" width={220} height={46} y={-372} />
    <Caption name="_timeTxt" size={26} outline={3} y={-372} width={210} height={38} />
    <Caption name="lb_open" size={26} outline={4} color="#FFE27A" y={-414} width={160} height={36} />
    {pinned({ bottom: 0, centerX: 0 }, (
      <node width={720} height={320}>
        <SideTile name="btn_rewards" icon="wrapped-gift" text="奖励" x={-296} y={100} />
        <HelpButton x={300} y={100} />
        <PlayButton name="btn_once" text="栽培一次" color="blue" width={300} height={118} size={34} x={-186} y={-66} />
        <PlayButton name="btn_ten" text="栽培十次" width={356} height={128} size={40} x={157} y={-64} />
      </node>
    ))}
    <node name="_resetEffect" scale={3} active={false} GameSpine={{}} />
  </Page>
);
