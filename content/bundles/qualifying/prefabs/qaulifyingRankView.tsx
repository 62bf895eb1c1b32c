/*
 * Builds a ranking board: a title, a scrolling list of rows and the player's own row fixed beneath
 * it. Both kinds of row go through the same helper, so they carry the same item component and
 * stage badge.
 */
import { themed } from '#content/parts/themed';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { StageBadge } from '#parts/Qualifying';
import { RankRow } from '#parts/Ranks';
import type { PrefabNode } from '#prefab/vocabulary';

/** The usual row, with a badge where others have none. */
function badged(row: PrefabNode): PrefabNode {
  // Returns a copy whose components are replaced, not merged, and whose badge comes after the
  // existing children. The row must already have children.
  return { ...row, components: { QaulifyingRankViewItem: {} }, children: [...row.children!, <StageBadge size={64} x={88} y={8} named={false} />] };
}

export default themed('guild', (
  <node name="qaulifyingRankView" width={700} height={1100}>
    <Title text="个人排行" width={330} y={447} />
    <List name="list" item={badged(<RankRow />)} gap={8} padding={8} width={650} height={790} y={-2} emptyText="这里还没有人上榜，第一名正等着你" />
    {badged(<RankRow name="self" own width={690} y={-456} />)}
  </node>
));
