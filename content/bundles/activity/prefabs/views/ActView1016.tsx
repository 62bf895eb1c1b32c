/*
 * Lays out a gift stall where the rewards of the chosen tab hang as a row of balloons above a
 * rail. Tabs and two arrows stand over the row, and the price, the count and the time left stand
 * below it. Later children are drawn over earlier ones, so the rail hides the foot of the balloon
 * row, and the hero stands in front of the rail.
 */
import { Items } from '#parts/List';
import { PriceButton, Stall, StallName, StayBoard, Thing } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

const SHOP = 'activity/new_ui/1016';
const tab = (
  <node width={150} height={130} GameButton={{}} TabBarItemComponent={{ groundNormal: `${SHOP}/tab_off`, groundSelected: `${SHOP}/tab_on` }}>
    <Picture name="background" width={150} height={130} />
    <Caption name="text" size={26} outline={4} y={8} width={124} height={40} />
  </node>
);
/**
 * The side gives both the place and the picture: -1 puts the button at x -300 with the left arrow,
 * 1 at 300 with the right one.
 */
const turn = (name: string, side: -1 | 1) => (
  <node name={name} width={84} height={84} x={side * 300} y={372} GameButton={{}}>
    <Picture source={`resources/ui/kit/arrow_${side < 0 ? 'left' : 'right'}`} width={54} height={54} />
  </node>
);

/**
 * The negative gap lets neighbouring balloons overlap by 14, so four of them take 4 * 180 - 3 * 14
 * = 678 of the 700.
 */
export default (
  <Stall name="ActView1016" light={`${SHOP}/light`}>
    <StallName name="lb_title" text="气球礼包" y={534} outlineColor="#1E3A8A" />
    <TabBar name="tabbar" tab={tab} width={510} height={130} gap={16} y={380} />
    {turn('btn_left', -1)}
    {turn('btn_right', 1)}
    <Items
      name="list_reward"
      width={700}
      height={420}
      gap={-14}
      align="center"
      y={64}
      item={<Thing width={180} height={420} icon={92} iconY={116} grounds={`${SHOP}/balloon`} label={{ y: -34 }} labelWidth={170} plain />}
    />
    <Picture source={`${SHOP}/rail`} width={720} height={490} y={-352} />
    <node name="heroDynamicModel" width={240} height={300} anchorY={0} x={-214} y={-560} scale={1.75} HeroDynamicModel={{}} />
    <Picture source={`${SHOP}/burst`} width={210} height={210} x={40} y={-296} angle={8} />
    <Caption name="lb_times" size={58} outline={7} color="#FFF3A0" x={40} y={-294} width={170} height={84} />
    <StayBoard name="lb_time" x={240} y={-232} />
    <PriceButton name="btn_buy" x={120} y={-486} />
    <CloseButton x={310} y={584} />
  </Stall>
);
