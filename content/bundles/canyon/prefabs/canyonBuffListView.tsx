/*
 * A framed, scrolling-height column of canyon gifts that shows a line of text instead of rows when
 * there are none.
 */
import { CanyonGift } from '#parts/CanyonGift';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';

export default (
  <Panel name="canyonBuffListView" title="锅里的东西" width={650} height={900} guest="hero_43">
    <List name="list" item={<CanyonGift />} gap={6} padding={6} width={596} height={790} y={-24} empty={<Empty text="锅还是空的" who="hero_43" />} />
  </Panel>
);
