/*
 * Builds a task screen in two zones: a street with five reward lamps on a cable above, and a panel
 * with the list of tickets below. The two heights, `SKYLINE` and `TABS`, divide the screen, and
 * the panel, the list and the button for taking everything are all placed from them. The order of
 * siblings matters: the panel covers the foot of the street, the list lies on the panel, and the
 * button comes last, over the end of the list.
 */
import { BUTTON_OUTLINE, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

const STREET = 'task/new_ui/street';
const TICKET = 'task/new_ui/ui';
/** From the upper edge of the screen to the panel with the tickets. */
const SKYLINE = 430;
/** The tabs of the screen around it. */
const TABS = 112;

/** What a task pays where it isn't shown as an item. */
export const grade = (
  <node>
    <Picture name="grade_img" source={`${TICKET}/grade`} width={60} height={60} y={14} />
    <Text name="grade_lb" size={20} y={-30} width={110} height={44} />
  </node>
);

/**
 * The outer node is 8 higher than its content; as the list has no gap, this is the space between
 * two tickets. Its width of 668 plus the padding of 6 on either side gives the 680 of the list.
 * The item and the grade share the stub, just as the stamp and the button share the right end, so
 * one of each pair has to be hidden when a ticket is filled.
 */
const ticket = (
  <node width={668} height={118} TaskItem={{}}>
    <node name="root_noode" width={668} height={110}>
      <Picture name="item_bg" x={60} width={548} height={110} />
      <node name="stub" x={-271} width={126} height={110} GameSprite={{}}>
        <Item name="base_item_node" size={84} y={2} x={-2} />
        {grade}
      </node>
      <Text name="lb_info" size={26} align="left" x={-184} y={23} width={350} height={36} />
      <Bar name="progress_bar" width={216} height={22} x={-75} y={-18} />
      <Caption name="lb_progress" size={20} x={-75} y={-17} width={200} height={28} />
      <Text name="exp_lb" size={22} color={SOFT_INK} align="left" x={46} y={-18} width={118} height={30} />
      <Picture name="gone_img" source={`${TICKET}/stamp`} width={92} height={92} x={250} />
      <SmallButton name="go_btn" width={142} height={72} size={28} x={249} y={1} />
    </node>
  </node>
);

/**
 * `index` counts from 0 but the names from 1: index 0 becomes `reward_box_01` at x -164, index 4
 * `reward_box_05` at x 300.
 */
function Lamp({ index }: { index: number }) {
  return (
    <node name={`reward_box_0${index + 1}`} width={112} height={210} x={index * 116 - 164} y={-25} DailyTaskRewardBoxComp={{}}>
      <Picture name="lamp" width={210} height={210} y={36} />
      <Picture name="present" source="shuzhi/item_wrapped-gift" width={76} height={76} y={44} />
      <Surface name="plate" piece="btn_small_dark" width={70} height={44} y={-41} />
      <Caption name="lb_points" size={25} outlineColor={BUTTON_OUTLINE} y={-39} />
    </node>
  );
}

/** Stands over the end of a list, which vanishes below it. */
export function TakeAll() {
  // The fade is a child of the button, so it disappears together with it, and it comes first, so
  // it lies behind the plate. It reaches 50 above the button and thereby dims the tickets that
  // pass below.
  return (
    <node width={720} height={120} Widget={{ bottom: TABS }}>
      <node name="btn_all" width={340} height={84} y={-2} CommonButtonComponent={{}}>
        <Picture source={`${STREET}/fade`} width={706} height={150} y={17} />
        <Surface name="spriteBg" piece="btn_yellow" width={340} height={84} />
        <Caption name="label" text="一键领取" size={34} outlineColor={BUTTON_OUTLINE} y={3} width={308} height={64} />
      </node>
    </node>
  );
}

/** Tasks below a street that they light. */
export function TaskStreet({ name, sky, points, runner }: { name: string; sky: string; points: string; runner: string }) {
  // Mapped twice with the same formula for x, once for the posts and once for the lamps, because
  // the cable has to be drawn between them. A change of the 116 or the 164 belongs in both places.
  const lamps = [0, 1, 2, 3, 4];
  // The mask starts at the wheel, x -284, and is 584 wide, so it ends at the last lamp, x 300. Its
  // picture is anchored left too, so a smaller width cuts the lit cable from the right without
  // moving it: 120 reaches the first lamp, and every further lamp takes 116 more.
  return (
    <Screen name={name}>
      <node width={720} height={SKYLINE} Widget={{ top: 0 }}>
        <Picture source={`${STREET}/${sky}`} width={720} height={620} y={69} />
        {lamps.map((index) => <Picture source={`${STREET}/post`} x={index * 116 - 164} y={-121} />)}
        <Picture source={`${STREET}/cable`} x={10} y={-115} />
        <node name="cable" anchorX={0} x={-284} y={-115} width={584} height={60} Mask={{}}>
          <Picture source={`${STREET}/cable_lit`} anchorX={0} />
        </node>
        {lamps.map((index) => <Lamp index={index} />)}
        <Picture name="wheel" source={`${STREET}/wheel`} x={-284} y={-126} />
        <Picture source={`${STREET}/shadow`} x={-284} y={-198} />
        <node name="runner" x={-286} y={-196} scale={1.05} GameSpine={{ source: `model/${runner}/${runner}`, defaultAnimation: 'paobu' }} />
        <Caption text={points} size={25} color="#FFE9B8" x={-288} y={92} />
        <Caption name="lb_points" size={56} outline={6} color="#FFE27A" x={-288} y={44} width={140} height={70} />
      </node>
      {pinned({ top: SKYLINE, bottom: -20 }, <Surface piece="panel" width={740} height={870} />)}
      {pinned({ top: SKYLINE + 22, bottom: TABS },
        <List name="list_task" width={680} height={716} gap={0} padding={6} item={ticket} emptyText="今天没有活儿，晒晒太阳吧" />)}
      <TakeAll />
    </Screen>
  );
}
