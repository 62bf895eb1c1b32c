/*
 * Builds the screen of the daily fortress: a row of gates on top, the stages of a chapter as a
 * list below it, and a footer with the team choice and the tries left. Gate, reward and stage are
 * templates handed to Items or List as the item to repeat, and a stage holds a reward list of its
 * own. The vertical bands are computed from shared constants, so the list fits exactly between
 * gates and footer.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TeamChoice } from '#parts/TeamChoice';
import { Caption } from '#parts/Text';

const UI = 'daily_fortress/new_ui';
/** Up to the menu of the home screen. */
const MENU = 118;
/**
 * Distances that bound the stage list. GATES is the top pin of the gates plus their height, 104 +
 * 306 = 410; change either and this number must follow. FOOT is the part of the footer kept free
 * above the menu.
 */
const [GATES, FOOT] = [410, 100];

/**
 * Three gates fill the row exactly: 3 × 232 + 2 × 6 = 708, the width of tab_list. choose_img has
 * the size of the gate picture and comes after the guard, so it frames him as well. The guard is
 * anchored at his feet, so scaling him leaves him standing at y -92.
 */
const gate = (
  <node width={232} height={306} DailyFortressTabComp={{}} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture name="chapter_img" source={`${UI}/gate_shut`} width={236} height={306} />
    <node name="guard" width={130} height={150} anchorY={0} y={-92} scale={0.86} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <Picture name="choose_img" source={`${UI}/gate_chosen`} width={236} height={306} />
    <Surface piece="pill_dark" width={204} height={70} y={-116} />
    <Caption name="name_lb" size={28} y={-102} width={190} height={38} />
    <Caption name="time_lb" size={21} y={-133} width={190} height={30} />
  </node>
);

/**
 * At 72 wide with a gap of 2, four of these take 294 of the 296 units in reward_list; a fifth
 * would run over.
 */
const find = (
  <node width={72} height={84} DailyFortressRewardComp={{}}>
    <Surface piece="pill_dark" width={70} height={80} opacity={150} />
    <Picture name="icon" width={56} height={56} y={4} />
    <Caption name="lb_num" size={21} y={-29} width={72} height={30} />
  </node>
);

/**
 * go_btn and lock lie on nearly the same spot, as they stand for the open and the closed state.
 * Neither is hidden here, so the choice between them has to be made at run time. The stamp and the
 * flag are likewise visible from the start.
 */
const layer = (
  <node width={720} height={230} DailyFortressStageComp={{}}>
    <Picture name="bg" source={`${UI}/earth_0`} width={720} height={230} />
    <node name="stage_icon" width={130} height={140} anchorY={0} x={-232} y={-76} scale={0.98} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="first_pass_img" x={-142} y={68} angle={10}>
      <Picture source={`${UI}/stamp`} />
      <Caption text="首通" size={25} />
    </node>
    <Caption name="stage_name_lb" size={27} align="left" x={-98} y={74} width={250} height={40} />
    <node name="stage_help_btn" width={60} height={60} x={184} y={74} CommonButtonComponent={{}}>
      <Picture source={`${KIT}/help`} width={42} height={42} />
    </node>
    <Items name="reward_list" item={find} gap={2} width={296} height={90} x={50} y={-18} />
    <node name="recommend_img" x={272} y={62}>
      <Picture source={`${UI}/flag`} />
      <Caption text="推荐" size={24} x={-4} y={1} />
    </node>
    <node name="go_btn" width={144} height={84} x={272} y={-18} CommonButtonComponent={{ ClickSound: 'UI_Click1' }}>
      <Surface name="spriteBg" piece="btn_yellow" width={144} height={84} />
      <Caption name="label" text="挑战" size={30} outline={4} outlineColor={BUTTON_OUTLINE} y={3} width={134} height={50} />
    </node>
    <Surface name="lock" piece="pill_dark" width={160} height={78} x={268} y={-18}>
      <Caption name="cond_tip_lb" size={21} width={150} height={66} color="#FFE27A" />
    </Surface>
  </node>
);

/**
 * The list ends 118 + 100 = 218 above the bottom edge. The footer starts at 98 and is 120 high, so
 * its top is also at 218 and the two meet without a gap. Its dark plate is 6 higher than the node
 * and laps 3 units over that seam, which works because the footer is drawn after the list.
 */
export default (
  <Screen name="dailyFortressMainView">
    {pinned({ top: 0 }, <Picture source={`${UI}/jungle`} width={720} height={480} />)}
    {pinned({ top: 104 }, <Items name="tab_list" item={gate} gap={6} width={708} height={306} />)}
    {pinned({ top: GATES, bottom: MENU + FOOT }, <List name="stage_list" item={layer} gap={0} width={720} height={640} />)}
    {pinned({ top: 10 }, <Title text="远古遗迹" width={270} />)}
    {pinned({ top: 10, left: 14 }, <node name="btn_help" width={78} height={78} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={76} height={76} />
    </node>)}
    {pinned({ top: 10, right: 14 }, <CloseButton />)}
    {pinned({ bottom: MENU - 20 }, (
      <node width={720} height={FOOT + 20}>
        <Surface piece="pill_dark" width={730} height={FOOT + 26} />
        <TeamChoice x={-300} y={18} scale={0.84} />
        <Caption name="lb_home" size={20} align="left" x={-244} y={14} width={268} height={60} color="#FFE27A" />
        <Caption text="可挑战次数" size={24} x={104} y={14} width={150} height={36} />
        <Caption name="lb_times" size={40} x={218} y={14} width={70} height={54} color="#FFE27A" />
        <node name="btn_add" width={80} height={80} x={304} y={12} GameButton={{}}>
          <Picture source={`${KIT}/icon_add`} width={70} height={70} />
        </node>
      </node>
    ))}
  </Screen>
);
