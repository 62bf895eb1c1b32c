import { PriceButton, Stall, StallName, Struck } from '#parts/Offers';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';

const LUCK = 'activity/new_ui/32';

export default (
  <Stall name="ActView32" light={`${LUCK}/light`}>
    <node name="spine_light" y={190} scale={1.5} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <StallName text="幸运礼包" y={500} />
    <Picture source={`${LUCK}/cookie`} width={700} height={530} y={146} />
    <Picture source={`${LUCK}/strip`} width={668} height={230} y={-140} />
    <Text text="今日宜收礼，忌犹豫" size={26} color="#B32420" y={-74} angle={1} width={520} height={38} />
    <Items name="rewardList" width={600} height={110} gap={26} align="center" y={-152} item={<Item size={104} />} />
    <Struck name="lb_oldPrice" y={-296} size={32} />
    <PriceButton name="buyBtn" y={-380} />
    <node y={-474}>
      <Caption text="好运还剩" size={24} color="#FFE9C8" x={-92} width={130} height={36} />
      <Caption name="lb_time" size={27} color="#FFE27A" x={74} width={190} height={38} />
    </node>
    <CloseButton name="closeBtn" x={306} y={540} />
  </Stall>
);
