/*
 * Shows rewards in detail as a two-column table: a heading pill on top, and below it a list whose
 * lines pair a label with a scrolling strip of rewards.
 */
import { themed } from '#content/parts/themed';
import { Items, List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { Caption, Text } from '#parts/Text';

/**
 * The label at -208 and the strip at 102 use the same x values as the two heading captions. Move
 * them together or the columns no longer line up.
 */
const line = (
  <node width={630} height={112}>
    <Surface piece="card" width={630} height={112} />
    <Text name="lb_what" size={27} x={-208} width={190} height={70} />
    <Items name="rewards" item={<RewardEntry size={90} flashes={false} showName={false} />} gap={14} padding={6} scrolls width={406} height={108} x={102} />
  </node>
);

export default themed('guild', (
  <node name="commonRankShowRewardView" width={700} height={1022}>
    <Title text="奖励详情" width={330} y={508} />
    <Surface piece="pill_brown" width={630} height={50} y={420}>
      <Caption name="title_01" size={25} x={-208} width={200} height={38} />
      <Caption name="title_02" size={25} x={102} width={380} height={38} />
    </Surface>
    <List name="list" item={line} gap={10} padding={8} width={650} height={856} y={-42} emptyText="奖励正在路上" />
  </node>
));
