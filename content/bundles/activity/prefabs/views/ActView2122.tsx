/*
 * Sets up a market page and hands it a grid of cards run by their own component.
 */
import { List } from '#parts/List';
import { Market, MarketCard } from '#parts/Market';

export default (
  <Market
    name="ActView2122"
    stall="2122"
    keeper="hero_27"
    helper="hero_52"
    list={<List name="_list" type="grid" width={684} height={676} gap={0} item={<MarketCard component="ActView2122ItemCom" />} />}
  />
);
