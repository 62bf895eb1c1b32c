/*
 * Lays out a board of town orders as a panel with a countdown, a resource bar and a list that
 * repeats one row template. The template is a single constant shared by the rows, so it holds no
 * order data: labels such as lb_desc and lb_progress start empty and can be told apart only by
 * their node names. Renaming a node changes what other code has to look up.
 */
import { KIT } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton, Panel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Card } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Caption, Text } from '#parts/Text';

/** A wish of the town; the more stars, the more it asks and pays. */
const order = (
  <node width={590} height={168}>
    <Card width={590} height={162} />
    <Caption name="node_star" size={28} color="#FFC23A" align="left" x={-278} y={54} width={180} height={38} />
    <Text name="lb_desc" size={26} align="left" x={-278} y={16} width={350} height={36} />
    <Text name="lb_progress" size={28} align="left" x={-278} y={-40} width={120} height={38} color="#FFFFFF" />
    <Items name="rewardList" itemComponent="BaseItem" gap={8} width={260} height={76} x={-30} y={-38} item={<Item size={70} />} />
    <SmallButton name="btn_getReward" width={146} height={76} x={206} y={-34} />
    <node name="btn_refresh" width={80} height={80} x={246} y={48} GameButton={{}}>
      <Picture source="resources/ui/kit/icon_again" width={44} height={44} />
    </node>
    <Picture name="img_done" source={`${KIT}/check_on`} width={70} height={70} x={206} y={-10} />
  </node>
);

/**
 * closable={false} goes together with the separate CloseButton named backBtn near the top right
 * corner. Five rows of 168 with four gaps of 8 come to 872, so five orders fit the list height of
 * 900 and a sixth has to scroll. In a row, img_done comes after btn_getReward and overlaps it, so
 * showing both puts the tick over the button.
 */
export default themed('water', (
  <Panel name="fishingDailyView" title="镇上的订单" closable={false} guest="hero_41" width={660} height={1110}>
    <CloseButton name="backBtn" x={308} y={539} />
    <node name="lb_countDown" x={-40} y={438} TimerComponent={{}}>
      <Caption text="换单" size={24} x={-70} width={80} />
      <Caption name="lb_time" size={26} color="#FFE27A" x={40} width={140} />
    </node>
    <ResourceBar x={150} y={438} width={220} />
    <List name="list_order" item={order} gap={8} width={600} height={900} y={-50} emptyText="今天没有订单" />
  </Panel>
));
