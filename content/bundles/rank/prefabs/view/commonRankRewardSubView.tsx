/*
 * Shows the reward bands of a ranking under a title, in a list 900 high that fills nearly the
 * whole view.
 */
import { themed } from '#content/parts/themed';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { rewardBand } from '#parts/Ranks';

export default themed('guild', (
  <node name="commonRankRewardSubView" width={700} height={1022}>
    <Title text="排名奖励" width={330} y={508} />
    <List name="list" item={rewardBand} gap={10} padding={10} width={650} height={900} y={-14} emptyText="这个榜单没有奖励" />
  </node>
));
