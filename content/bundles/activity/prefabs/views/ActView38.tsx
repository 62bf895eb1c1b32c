/*
 * Lays out a painted page with the basket case stretched between the top and bottom bars of space.
 * The tabs, cost pill and clock hang from a zero-height node held at the top edge, so their
 * negative y values are distances below that edge on whatever screen height.
 */
import { pinned } from '#content/parts/pinned';
import { TimeLeft } from '#parts/Activity';
import { GiftCase } from '#parts/hub/GiftCase';
import { PaintedPage, Paws } from '#parts/hub/ListPage';
import { Picture, Surface } from '#parts/Picture';
import { Tab, TabBar } from '#parts/TabBar';
import { Caption } from '#parts/Text';

export default (
  <PaintedPage name="ActView38" colors={['#1F5A4A', '#12343E']}>
    <Paws />
    {pinned({ top: 86, bottom: 14, centerX: 0 }, <GiftCase kind="basket" />)}
    <node width={720} height={0} Widget={{ top: 0 }}>
      <TabBar name="tabBar" width={290} height={64} x={-200} y={-38} gap={10} align="start" tab={<Tab width={134} height={60} size={26} />} />
      <Surface piece="pill_dark" width={160} height={46} x={34} y={-38} />
      <Picture name="img_cost" width={38} height={38} x={-22} y={-38} />
      <Caption name="lb_cost" size={26} x={52} y={-38} width={108} height={38} />
      <TimeLeft x={252} y={-36} />
    </node>
  </PaintedPage>
);
