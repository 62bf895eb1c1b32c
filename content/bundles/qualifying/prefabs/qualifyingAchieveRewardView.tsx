import { SOFT_INK } from '#content/parts/palette';
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Items, List } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { StageBadge } from '#parts/Qualifying';
import { RewardEntry } from '#parts/RewardEntry';
import { Text } from '#parts/Text';

const stage = (
  <node width={620} height={172}>
    <Surface piece="card" width={620} height={172} />
    <StageBadge size={92} x={-236} y={20} />
    <Items name="rewards" item={<RewardEntry size={96} flashes={false} showName={false} />} gap={14} padding={6} scrolls width={300} height={116} x={0} />
    <SmallButton name="btn_claim" color="green" width={128} height={72} x={228} />
    <Text name="lb_state" size={24} color={SOFT_INK} x={228} width={130} height={36} />
  </node>
);

export default themed('night', (
  <Panel name="qualifyingAchieveRewardView" title="段位奖励" width={680} height={960} guest="hero_24">
    <List name="list" item={stage} gap={10} padding={8} width={640} height={840} y={-24} />
  </Panel>
));
