/*
 * Arranges a single gift offer as a fortune cookie, from the title down through rewards, old
 * price, buy button and time left. Drawing order carries the picture: the paper strip covers y
 * -596 to 104 and the cookie -37 to 493, so the cookie must come after the strip to hide its top
 * end.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { PriceButton, Stall, StallName, StayPill, Struck } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Text } from '#parts/Text';

const LUCK = 'activity/new_ui/32';

export default (
  <Stall name="ActView32" light={`${LUCK}/light`}>
    <node name="spine_light" y={260} scale={1.5} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <StallName text="幸运礼包" y={556} />
    <Picture source={`${LUCK}/strip`} width={600} height={700} y={-246} />
    <Picture source={`${LUCK}/cookie`} width={700} height={530} y={228} />
    <Text text="今日宜收礼，忌犹豫" size={36} color="#B32420" y={12} width={400} height={50} />
    <Items name="rewardList" width={500} height={130} gap={24} align="center" y={-94} item={<Item size={126} />} />
    <Struck name="lb_oldPrice" y={-226} size={32} color="#8A5A3A" outline={0} />
    <PriceButton name="buyBtn" y={-322} />
    <StayPill text="好运还剩" name="lb_time" y={-424} />
    <CloseButton name="closeBtn" x={310} y={584} />
  </Stall>
);
