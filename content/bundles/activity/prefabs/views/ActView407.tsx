/*
 * Draws a week-long parade with a dragon, a score bar with prizes, and a list of tasks and gifts
 * under a row of tabs. The templates day, prize and row are plain elements or functions returning
 * them; day is laid out here once per carrier, while prize and row are handed to lists as their
 * item. All but the crowd and the list hang from the top edge at fixed distances, and the list
 * takes the height below them.
 */
import { pinned } from '#content/parts/pinned';
import { Crowd, PaleStamp } from '#parts/Activity';
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Root folder of the page's own art; the poles come from the hub folder instead.
 */
const UI = 'activity/new_ui/407';
/** Who carries which day; the last one will arrive in time. */
const CARRIERS = ['hero_13', 'hero_42', 'hero_31', 'hero_43', 'hero_12', 'hero_21', 'hero_56'];
/** The parade goes over a hill. */
const RISE = [-10, 16, 30, 4, -16, -6, 12];

/**
 * Called through map, so index picks the matching entry of RISE; the two arrays must stay equally
 * long, or y becomes NaN. Days stand 98 apart, from x -296 to 292. The pole and item ground follow
 * the hill, but both figures subtract RISE again and keep one level: for index 2 the node is at
 * -420 and img_dances at -64 inside it, which gives -484, the same as for index 0 with -460 and
 * -24.
 */
const day = (who: string, index: number) => (
  <node name={`day${index + 1}`} width={98} height={250} x={index * 98 - 296} y={-450 + RISE[index]!} ActView407DayItem={{}}>
    <Picture source={`activity/new_ui/hub/pole`} width={12} height={110} y={6} />
    <Picture name="img_dances" source={`shuzhi/rider_${who}`} width={118} height={138} y={-34 - RISE[index]!} />
    <Picture name="img_waits" source={`shuzhi/bust_${who}`} width={104} height={121} y={-46 - RISE[index]!} />
    <Picture name="itemBg" width={132} height={150} y={76} />
    <Caption name="dayTxt" size={30} outline={5} y={66} width={92} height={42} />
    <Picture name="redImg" source="resources/ui/kit/red_dot" width={30} height={30} x={30} y={106} />
  </node>
);

/**
 * One prize above the score bar. At 100 wide with a gap of 11, prizes stand 111 apart, and five of
 * these steps make the 555 of the bar; changing the width or the gap breaks that match.
 */
const prize = (
  <node width={100} height={140} ActView407ProgressRewardItem={{}}>
    <Picture name="img_shell" width={100} height={106} y={18} />
    <node name="baseItemNode" width={58} height={58} y={22} BaseItem={{}}>
      <Picture name="icon" width={50} height={50} />
      <Caption name="num" size={23} outline={4} align="right" x={42} y={-20} width={76} height={32} />
    </node>
    <Caption name="pbScoreNum" size={24} outline={4} color="#FFE27A" y={-52} width={90} height={32} />
    <Picture name="receiveImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={62} height={62} y={22} />
    <node name="redGp" x={34} y={58}>
      <Picture source="resources/ui/kit/red_dot" width={28} height={28} />
    </node>
  </node>
);

/**
 * One cell serves two kinds of entry: taskGp and giftGp have the same size and place, so showing
 * both at once would pile them up. The plus sign is fixed text beside taskScoreTxt, which
 * therefore needs the bare number. In the gift half, operateCost comes after buyBtn so that the
 * price lies on the button, and the received stamp comes last, over both.
 */
const row = (
  <node width={704} height={140} ActView407TaskItem={{}}>
    <node name="taskGp" width={704} height={140}>
      <Picture name="taskBg" width={704} height={140} />
      <Picture source={`${UI}/badge`} x={-270} />
      <Text text="+" size={26} color="#A8183E" align="right" x={-277} />
      <Text name="taskScoreTxt" size={26} color="#A8183E" align="left" x={-277} width={50} height={40} />
      <Text name="taskTitleTxt" size={26} color="#5A3413" align="left" x={-216} y={38} width={270} height={36} />
      <Text name="taskProgressTxt" size={25} color="#B0461A" align="right" anchorX={1} x={156} y={38} width={110} height={36} />
      <Items name="taskRewardList" width={360} height={72} x={-36} y={-20} gap={10} item={<Item size={72} />} />
      <CardButton name="taskOperateBtn" width={152} height={82} size={32} x={246} />
      <PaleStamp name="taskReceiveImg" x={246} />
    </node>
    <node name="giftGp" width={704} height={140}>
      <node name="giftBg" width={684} height={126} GameSprite={{ type: 'sliced' }} />
      <Text name="giftTitleTxt" size={26} color="#5A3413" align="left" x={-316} y={38} width={290} height={36} />
      <Caption name="buyLimitTxt" size={23} outline={4} x={246} y={44} width={160} height={32} />
      <Items name="giftRewardList" width={420} height={72} x={-106} y={-18} gap={10} item={<Item size={72} />} />
      <CardButton name="buyBtn" width={158} height={72} size={29} x={246} y={-14} />
      <node name="operateCost" x={246} y={-12}>
        <Picture name="costIcon" width={40} height={40} x={-34} />
        <Caption name="costNum" size={27} outline={4} x={20} width={80} height={40} />
      </node>
      <PaleStamp name="giftReceiveImg" x={246} y={-8} />
    </node>
  </node>
);

/**
 * Three tabs fill the bar: 3 * 220 + 2 * 10 = 680 of 690.
 */
const tab = <Tab width={220} height={88} size={30} />;
/**
 * Copies the tab element and its components before adding the pennant grounds, so tab itself stays
 * as it was. The spread is shallow: settings already held under TabBarItemComponent would be
 * replaced whole, not merged.
 */
const pennant = { ...tab, components: { ...tab.components, TabBarItemComponent: { groundNormal: `${UI}/pennant`, groundSelected: `${UI}/pennant_on` } } };

/**
 * The bones and img_body share one place, and the body is a horizontally filled sprite drawn on
 * top, so the bones show wherever the fill has not reached. The prize row sits 61 to the right of
 * the bar, 96 against 35; filled from its left edge, it puts the first prize's centre 111 along
 * the bar and the fifth at its end. The tabs end at -758 - 44 = -802, and the list starts at 808,
 * just clear of them.
 */
export default (
  <Screen name="ActView407">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${UI}/street`} anchorY={1} />
      <Picture source={`${UI}/bones`} anchorY={1} y={-210} />
      <node name="img_body" width={720} height={250} anchorY={1} y={-210} GameSprite={{ source: `${UI}/body`, type: 'filled', fillType: 'horizontal' }} />
      {CARRIERS.map(day)}
      <Picture source={`${UI}/dragon`} x={-232} y={-180} />
      <Caption name="tipsTxt1" size={44} outline={7} color="#D8F4FF" outlineColor="#2A2F9A" x={96} y={-64} width={260} height={60} />
      <Caption name="tipsTxt2" size={58} outline={8} color="#FFB43A" outlineColor="#8A1434" x={64} y={-136} width={400} height={80} />
      <Surface piece="pill_dark" width={220} height={44} x={64} y={-202} />
      <Caption name="timeTxt" size={23} outline={0} color="#8CF07A" x={64} y={-201} width={204} height={34} />
      <CloseButton x={308} y={-52} />
      <node name="progressBar" width={555} height={20} x={35} y={-666} UnequalProgressBar={{}}>
        <Bar name="progress" width={555} height={20} dark />
        <Picture name="img_spark" source={`${UI}/spark`} />
      </node>
      <Picture source={`${UI}/drum`} x={-298} y={-652} />
      <Text text="积分" size={22} color="#5A3413" x={-298} y={-621} width={84} height={32} />
      <Caption name="curScoreTxt" size={31} outline={5} color="#FFF0A0" x={-298} y={-668} width={96} height={42} />
      <Items name="pbRewardList" width={555} height={140} x={96} y={-638} gap={11} item={prize} />
      <TabBar name="tabBar" width={690} height={88} gap={10} y={-758} tab={pennant} />
    </node>
    <Crowd />
    {pinned({ top: 808, bottom: 6, centerX: 0 }, <List name="taskList" width={720} height={470} gap={1} item={row} />)}
  </Screen>
);
