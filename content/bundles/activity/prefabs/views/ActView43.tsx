/*
 * Sets up the shared market with its keeper and helper and a gapless list of shelves.
 */
import { List } from '#parts/List';
import { Market, shelf } from '#parts/Market';

export default (
  <Market
    name="ActView43"
    stall="43"
    keeper="hero_28"
    helper="hero_13"
    close="img_back"
    list={<List name="list_items" width={720} height={676} gap={0} item={shelf} />}
  />
);
