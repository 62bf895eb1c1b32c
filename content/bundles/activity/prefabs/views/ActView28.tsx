/*
 * Fills the shared market page with a grid of cards whose rows are driven by ActView2122ItemCom.
 */
import { List } from '#parts/List';
import { Market, MarketCard } from '#parts/Market';

export default (
  <Market
    name="ActView28"
    stall="28"
    keeper="hero_37"
    helper="hero_43"
    list={<List name="_list" type="grid" width={684} height={676} gap={0} item={<MarketCard component="ActView2122ItemCom" />} />}
  />
);
