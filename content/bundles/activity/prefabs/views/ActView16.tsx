/*
 * Lays out a gift stall where the rewards are scoops of ice cream stacked over a cart, with the
 * old price struck out beside the new one. Each scoop carries its label on a flag to its right.
 */
import { Items } from '#parts/List';
import { PriceButton, Stall, StallName, StayBoard, Struck, Thing } from '#parts/Offers';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Text } from '#parts/Text';

const ICE = 'activity/new_ui/16';

/** The scoops drip over each other, so the upper ones are drawn last. */
const scoop = (
  <Thing width={260} height={220} icon={112} iconY={-2} grounds={`${ICE}/scoop`} label={{ x: 208, y: 2 }} labelWidth={176}>
    <node name="flag" x={0}>
      <Picture source="activity/new_ui/offer/flag" width={276} height={74} x={182} />
    </node>
  </Thing>
);
/**
 * Each scoop is 220 high and overlaps the next by 75, so three take 3 * 220 - 2 * 75 = 510, the
 * height of the list.
 */
const scoops = <Items name="_rewardList" type="column" width={260} height={510} gap={-75} align="end" y={83} item={scoop} />;

/**
 * The stack is copied with its Layout reversed, so the first reward lies lowest. The nested
 * spreads keep the other components and the rest of the Layout, such as the gap.
 */
export default (
  <Stall name="ActView16" light={`${ICE}/berry`}>
    <Picture name="_img_bg" width={720} height={1600} />
    <Picture source={`${ICE}/bear`} width={240} height={220} y={402} />
    <Picture source={`${ICE}/cart`} width={720} height={760} y={-260} />
    {{ ...scoops, components: { ...scoops.components, Layout: { ...scoops.components!.Layout, reverse: true } } }}
    <Surface piece="card" width={232} height={94} x={-232} y={64} />
    <Text text="路过看看就好，不买也没关系！" size={23} color="#5A3413" x={-232} y={66} width={196} height={76} />
    <StallName name="_lb_title" y={564} />
    <StayBoard name="_lb_time" x={238} y={-222} />
    <Struck name="_old_lb_price" x={-196} y={-388} />
    <node
      name="_new_price"
      x={66}
      y={-388}
      width={390}
      height={70}
      GameRichText={{ fontSize: 32, color: '#FFFFFF', horizontalAlign: 'center', maxWidth: 390 }}
    />
    <PriceButton name="btn_buy" y={-486} />
    <CloseButton x={310} y={584} />
  </Stall>
);
