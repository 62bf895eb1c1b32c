/*
 * Lays out a daily offer with a row of steamers for choosing the day and, below it, the rewards,
 * price and buy button for one gift. Several captions are stacked on the same spot and depend on
 * their visibility being switched.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { PriceButton, Stall, StallName, StayPill, Struck } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const KITCHEN = 'activity/new_ui/341';
/**
 * Seven of these fit the day list: 7 * 96 + 6 * 3 = 690 of its 700.
 */
const steamer = (
  <node width={96} height={134} ActView341Component={{}}>
    <Picture name="img_steamer" width={96} height={92} y={14} />
    <Caption name="lb_day" size={22} outline={3} y={-42} width={94} height={30} />
    <Picture name="img_chosen" source={`${KITCHEN}/chosen`} width={52} height={14} y={-64} />
  </node>
);

/**
 * The old price, the unlock tip and the unopened tip all sit at y -220. They are meant as
 * alternatives by position: showing two at once prints one across the other.
 */
export default (
  <Stall name="ActView341" light={`${KITCHEN}/light`}>
    <StallName text="每日特惠" y={546} />
    <Items name="list_days" width={700} height={134} gap={3} align="center" y={420} item={steamer} />
    <Picture source={`${KITCHEN}/cook`} width={720} height={940} y={-140} />
    <Items name="_rewardList" width={520} height={120} gap={20} align="center" y={-54} item={<Item size={116} />} />
    <Text name="_curGiftTips" size={38} color="#8A2A1E" y={-164} width={420} height={54} />
    <Struck name="_originPrice" line="_priceLine" y={-220} size={28} color="#FFF3D9" />
    <Caption name="_unlockTips" text="明天一早开笼" size={28} y={-220} width={420} height={42} />
    <Caption name="_unopenTips" text="还没上锅，过几天再来" size={28} y={-220} width={420} height={42} />
    <PriceButton name="_buyBtn" y={-380} />
    <StayPill text="特惠还剩" name="lb_time" y={-466} />
    <CloseButton x={310} y={584} />
  </Stall>
);
