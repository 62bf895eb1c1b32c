/*
 * Combines a group gift header, with player heads, a progress bar and a shared purchase, with a
 * scrolling list of ordinary gifts under it. The header is a fixed block pinned to the top, and
 * the list starts 8 below its 470 height and runs down to the bottom edge. Small row templates
 * feed the lists, and the components named on them fill in their pictures and text.
 */
import { pinned } from '#content/parts/pinned';
import { Page, TimeLeft } from '#parts/Activity';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Caption, Text } from '#parts/Text';

const POT = 'activity/new_ui/342';
/**
 * Shared by the progress bar, its fill and the discount marks above it. All three need the same
 * width, or the marks no longer line up with the bar.
 */
const BAR = 520;

const discount = (
  <node width={90} height={34} ActView342PlayerPbDiscountComponent={{}}>
    <Caption name="lb_discount" size={24} outline={4} width={88} height={34} />
  </node>
);
/**
 * The lid spans x 44 to 156 and the reward list ends at 80, so the lid overlaps the list's last 36
 * and, being drawn later, lies on top. The button starts at 157, right beside the lid, so neither
 * can grow without touching the other. The button's ground, cost icon and label are separate named
 * nodes under the button component.
 */
const dish = (
  <node width={684} height={118} ActView342Component={{}}>
    <Surface piece="card" width={684} height={118} />
    <Text name="giftTitle" size={26} color="#6B4423" align="left" x={-322} y={36} width={250} height={36} />
    <Text name="limitTxt" size={22} align="left" x={-66} y={36} width={180} height={32} outline={3} color="#FFFFFF" />
    <Items name="rewardList" width={400} height={66} gap={8} x={-120} y={-18} item={<Item size={66} />} />
    <Picture name="img_lid" source={`${POT}/cover`} width={112} height={65} x={100} y={-14} />
    <node name="buyBtn" width={170} height={76} x={242} y={-4} CommonButtonComponent={{}}>
      <Surface name="spriteBg" piece="btn_yellow" width={170} height={76} />
      <Picture name="costIcon" width={42} height={42} x={-40} y={3} />
      <Caption name="label" size={27} y={3} width={110} height={50} />
    </node>
  </node>
);

/**
 * The pot is drawn after the player heads and overlaps their lower part, from y 114 to 167, so the
 * heads appear to rise out of it. The discount marks reach down to -97 and the bar's top is at
 * -98, which places them just above it. _groupGiftRewardList2 is the left list and
 * _groupGiftRewardList1 the right one: the left has room for three items, 3 * 80 + 2 * 8 = 256 of
 * 270, the right for two, 168 of 170.
 */
export default (
  <Page name="ActView342">
    {pinned({ top: 0, centerX: 0 }, (
      <node width={720} height={470}>
        <Items name="_playerHeadList" width={330} height={88} gap={26} align="center" y={158} item={<PlayerHead />} />
        <Picture source={`${POT}/pot`} width={600} height={250} y={42} />
        <Caption name="_groupGiftBuyTips" size={25} outline={4} y={-46} width={420} height={38} />
        <node name="_discountBg" x={286} y={120}>
          <Picture source={`${POT}/ribbon`} width={128} height={94} />
          <Caption name="_discountNum" size={32} outline={4} color="#FFF3A0" y={8} width={110} height={46} />
        </node>
        <TimeLeft name="gp_time" label="_lb_time" x={-254} y={176} />
        <node name="btn_help" width={80} height={80} x={-310} y={96} GameButton={{}}>
          <Picture source="resources/ui/kit/help" width={56} height={56} />
        </node>
        <node name="_progressBar" width={BAR} height={20} y={-108} UnequalProgressBar={{}}>
          <Bar name="progress" width={BAR} height={20} />
        </node>
        <Items name="_pbDiscountList" width={BAR} height={34} y={-80} item={discount} />
        <Surface piece="card_active" width={684} height={104} y={-178} />
        <Items name="_groupGiftRewardList2" width={270} height={80} gap={8} x={-194} y={-178} item={<Item size={80} />} />
        <Items name="_groupGiftRewardList1" width={170} height={80} gap={8} x={40} y={-178} item={<Item size={80} />} />
        <Text name="_giftLimit" size={22} color="#7B532D" x={212} y={-144} width={230} height={28} />
        <node x={138} y={-190}>
          <Picture name="_groupGiftCostIcon" width={40} height={40} x={-34} />
          <Text name="_groupGiftPrice" size={28} color="#B32420" x={20} width={74} height={38} />
        </node>
        <SmallButton name="_groupGiftBuyBtn" width={122} height={58} x={268} y={-194} />
      </node>
    ))}
    {pinned({ top: 478, bottom: 8, centerX: 0 }, <List name="_list" width={700} height={264} gap={8} padding={2} item={dish} />)}
  </Page>
);
