import { themed } from '#content/parts/themed';
import { MarketCard } from '#parts/Market';
import { StackedPanel } from '#parts/Panel';

export default themed('festival', (
  <StackedPanel name="ActView348ShopView" title="鹊桥小摊" width={708} guest="hero_37" gap={20}>
    <node name="gp_goods" width={680} height={224}>
      {[-226, 0, 226].map((x) => <MarketCard component="ActView348ShopItemComp" x={x} />)}
    </node>
  </StackedPanel>
));
