/*
 * Shows the rewards of a ranking in three parts: the top prize in an inset, the player's own
 * standing on a pill, and a list of reward bands.
 */
import { themed } from '#content/parts/themed';
import { Items, List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { rewardBand } from '#parts/Ranks';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption, Text } from '#parts/Text';

/**
 * The top rewards are centred and do not scroll: five entries of 100 with gaps of 16 take 564 of
 * the 610, six would not fit.
 */
export default themed('guild', (
  <node name="commonRankRewardAndTopRewardView" width={700} height={1022}>
    <Title text="奖励" width={330} y={508} />
    <Surface piece="inset" width={640} height={176} y={366}>
      <Text name="lb_top" size={24} y={64} width={600} height={34} />
      <Items name="top_rewards" item={<RewardEntry size={100} flashes={false} showName={false} />} gap={16} align="center" width={610} height={104} y={-16} />
    </Surface>
    <Surface piece="pill_brown" width={300} height={44} y={246}>
      <Caption name="lb_self" size={24} width={280} height={34} />
    </Surface>
    <List name="list" item={rewardBand} gap={10} padding={10} width={650} height={680} y={-124} emptyText="这个榜单没有奖励" />
  </node>
));
