/*
 * Shows a ranking with a podium for the leaders, a scrolling list below it and the player's own
 * row fixed at the bottom.
 */
import { themed } from '#content/parts/themed';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Podium } from '#parts/Podium';
import { RankRow, WinnersSteps } from '#parts/Ranks';

/**
 * Takes the list's place while nobody is ranked.
 */
const nobody = <Empty text="这里还没有人上榜，第一名正等着你" picture="shuzhi/item_trophy" />;

/**
 * Road, podium and steps are drawn in that order, each over the one before.
 */
export default themed('guild', (
  <node name="commonRankSubView" width={700} height={1100}>
    <Picture source="rank/new_ui/road" width={660} height={384} y={256} />
    <Podium make="milestones" y={70} scale={0.92} />
    <WinnersSteps y={198} />
    <Title text="排行榜" width={330} y={447} />
    <List name="list" item={<RankRow />} gap={7} padding={6} width={650} height={453} y={-170} empty={nobody} />
    <RankRow name="self" own width={690} y={-456} />
  </node>
));
