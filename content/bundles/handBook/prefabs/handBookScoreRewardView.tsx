/*
 * Lays out the score rewards: own score and target, a progress bar, a row of steps, the rewards of
 * one step and a confirm button, stacked in that order. Steps and rewards are templates copied by
 * their lists.
 */
import { SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Bar, RedDot } from '#parts/Pieces';
import { STAMPS } from '#parts/StampBook';
import { Text } from '#parts/Text';

/**
 * The selection frame is as large as the step and comes first, so letter, text and dot stay
 * visible above it. Four steps take 4 * 124 + 3 * 6 + 2 * 6 = 526 of the list's 572, so a fifth is
 * cut off.
 */
const step = (
  <node width={124} height={124}>
    <Picture name="img_selected" source={`${STAMPS}/chosen`} width={124} height={124} />
    <Picture name="img_letter" width={104} height={84} y={14} />
    <Text name="lb_step" size={22} y={-44} width={112} height={30} />
    <RedDot name="red_dot" x={48} y={48} />
  </node>
);

export default (
  <StackedPanel name="handBookScoreRewardView" title="积分奖励" width={640} gap={18}>
    <node width={560} height={48} Layout={{ type: 'row', align: 'center' }}>
      <Text text="我的积分" size={26} color={SOFT_INK} />
      <node width={12} />
      <Text name="myScoreTxt" size={38} color="#C8501E" />
      <Text name="targetScore" size={26} color={SOFT_INK} />
    </node>
    <Bar name="scoreBar" width={520} height={26} />
    <List name="scoreList" type="row" gap={6} padding={6} width={572} height={130} item={step} />
    <node width={560} height={176} GameSprite={{ source: 'resources/ui/kit/card', type: 'sliced' }}>
      <Items name="rewardList" width={520} height={100} y={22} gap={18} align="center" item={<Item size={100} />} />
      <Text name="rewardTips" size={24} color={SOFT_INK} y={-60} width={500} height={34} />
    </node>
    <BigButton name="btn_sure" text="确 定" width={260} height={84} />
  </StackedPanel>
);
