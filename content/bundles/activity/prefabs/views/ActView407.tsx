import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/** Who carries which day; the last one will arrive in time. */
const CARRIERS = ['hero_13', 'hero_42', 'hero_31', 'hero_43', 'hero_12', 'hero_21', 'hero_32'];

const day = (who: string, index: number) => (
  <node name={`day${index + 1}`} width={98} height={230} x={index * 99 - 297} y={-350 + [10, -8, -20, 0, 14, 2, -10][index]!} ActView407DayItem={{}}>
    <Picture source={`shuzhi/bust_${who}`} width={110} height={128} y={-62} />
    <Picture name="itemBg" width={98} height={132} y={34} />
    <Caption name="dayTxt" size={26} outline={4} y={46} width={90} height={38} />
    <Picture name="redImg" source="resources/ui/kit/red_dot" width={30} height={30} x={38} y={88} />
  </node>
);

const prize = (
  <node width={96} height={130} ActView407ProgressRewardItem={{}}>
    <Surface piece="tile" width={88} height={88} y={14} />
    <Item name="baseItemNode" size={76} tappable={false} y={14} />
    <Caption name="pbScoreNum" size={23} outline={4} color="#FFE9C8" y={-50} width={90} height={32} />
    <Picture name="receiveImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={62} height={62} y={14} />
    <node name="redGp" x={40} y={54}><Picture source="resources/ui/kit/red_dot" width={28} height={28} /></node>
  </node>
);

const row = (
  <node width={690} height={128} ActView407TaskItem={{}}>
    <node name="taskGp" width={690} height={128}>
      <Picture name="taskBg" width={690} height={128} />
      <Surface piece="btn_red" width={76} height={76} x={-276} />
      <Caption name="taskScoreTxt" size={24} outline={4} x={-276} y={2} width={72} height={36} />
      <Text name="taskTitleTxt" size={25} color="#5A3413" align="left" x={-224} y={36} width={290} height={34} />
      <Text name="taskProgressTxt" size={23} color="#B3421A" align="right" anchorX={1} x={160} y={36} width={120} height={34} />
      <Items name="taskRewardList" width={330} height={68} x={-58} y={-18} gap={8} item={<Item size={68} />} />
      <CardButton name="taskOperateBtn" width={148} height={70} size={27} x={248} />
      <Picture name="taskReceiveImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={74} height={74} x={248} />
    </node>
    <node name="giftGp" width={690} height={128}>
      <node name="giftBg" width={680} height={122} GameSprite={{ type: 'sliced' }} />
      <Text name="giftTitleTxt" size={25} color="#5A3413" align="left" x={-310} y={36} width={290} height={34} />
      <Caption name="buyLimitTxt" size={22} outline={3} x={248} y={42} width={160} height={32} />
      <Items name="giftRewardList" width={420} height={68} x={-104} y={-18} gap={8} item={<Item size={68} />} />
      <CardButton name="buyBtn" width={158} height={68} size={27} x={248} y={-14} />
      <node name="operateCost" x={248} y={-12}>
        <Picture name="costIcon" width={40} height={40} x={-34} />
        <Caption name="costNum" size={27} outline={4} x={20} width={80} height={40} />
      </node>
      <Picture name="giftReceiveImg" source="resources/new_ui/common/common_frame/cjrw_img_gou" width={74} height={74} x={248} y={-8} />
    </node>
  </node>
);

export default (
  <Screen name="ActView407">
    <Backdrop place="rooftops" />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Caption name="tipsTxt1" size={44} outline={6} color="#A9DDFF" x={-60} y={-62} width={200} height={60} />
      <Caption name="tipsTxt2" size={58} outline={7} color="#FFB43A" x={0} y={-126} width={520} height={80} />
      <Surface piece="pill_dark" width={240} height={44} y={-190} />
      <Caption name="timeTxt" size={24} outline={3} color="#8CF07A" y={-189} width={230} height={36} />
      <CloseButton x={308} y={-54} />
      {CARRIERS.map(day)}
      <node x={-296} y={-520}>
        <Surface piece="btn_red" width={110} height={84} />
        <Caption text="积分" size={21} outline={3} y={24} />
        <Caption name="curScoreTxt" size={32} outline={4} color="#FFE27A" y={-8} width={100} height={42} />
      </node>
      <node name="progressBar" width={560} height={20} x={66} y={-526} UnequalProgressBar={{}}><Bar name="progress" width={560} height={18} /></node>
      <Items name="pbRewardList" width={560} height={130} x={114} y={-520} gap={16} item={prize} />
      <TabBar name="tabBar" width={690} height={76} gap={10} y={-634} tab={<Tab width={222} height={74} size={28} />} />
    </node>
    {pinned({ top: 684, bottom: 10, centerX: 0 }, <List name="taskList" width={704} height={580} gap={8} padding={4} item={row} />)}
  </Screen>
);
