/*
 * The stall's shop in festival colours: one stacked panel 708 wide, holding a centred list of
 * market cards that leaves 11 free on either side.
 */
import { themed } from '#content/parts/themed';
import { Items } from '#parts/List';
import { MarketCard } from '#parts/Market';
import { StackedPanel } from '#parts/Panel';

export default themed('festival', (
  <StackedPanel name="ActView348ShopView" title="鹊桥小摊" width={708} guest="hero_37" gap={20}>
    <Items name="list_goods" width={686} height={224} align="center" item={<MarketCard component="ActView348ShopItemComp" />} />
  </StackedPanel>
));
