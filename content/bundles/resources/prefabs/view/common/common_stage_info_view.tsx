/*
 * Describes the panel shown for a stage: the enemy team, its fighting strength beside a team
 * choice, the rewards for clearing it, and buttons for the records and the challenge.
 * `StackedPanel` holds these blocks in the order written, while the children of the strength and
 * reward blocks are placed by hand.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton, CostButton } from '#parts/Button';
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RewardEntry } from '#parts/RewardEntry';
import { TeamChoice } from '#parts/TeamChoice';
import { TeamPhoto } from '#parts/TeamPhoto';
import { Text } from '#parts/Text';

/**
 * The reward list is 128 high, which is one 104 entry plus 12 of padding above and below. At y -18
 * it reaches up to 46, just under the caption, whose lower edge is at 53. A larger entry size
 * needs both of these checked again.
 */
export default (
  <StackedPanel name="common_stage_info_view" title="关卡信息" width={660}>
    <TeamPhoto name="posGroup" />
    <node width={608} height={112}>
      <Surface piece="inset" width={440} height={76} x={-84} />
      <Picture source="shuzhi/item_crossed-swords" width={44} height={44} x={-270} />
      <Text text="敌方战力" size={24} color={SOFT_INK} align="left" x={-238} width={130} height={36} />
      <Text name="fightNum" size={34} align="left" x={-104} width={220} height={50} />
      <TeamChoice x={236} />
    </node>
    <Surface name="gp_rewards" piece="card" width={608} height={190}>
      <Text text="通关奖励" size={24} color={SOFT_INK} y={70} width={400} height={34} />
      <Items
        name="rewardList"
        item={<RewardEntry size={104} flashes={false} showName={false} />}
        gap={16}
        padding={12}
        scrolls
        width={588}
        height={128}
        y={-18}
      />
    </Surface>
    <node name="gp_deeds" width={608} height={96} Layout={{ type: 'row', gapX: 20, align: 'center' }}>
      <BigButton name="openChalListViewBtn" text="通关记录" color="quiet" width={230} />
      <CostButton name="challengeBtn" text="挑 战" width={320} />
    </node>
  </StackedPanel>
);
