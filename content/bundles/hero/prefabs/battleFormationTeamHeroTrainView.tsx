/*
 * Reuses the shared hero stage and lays a row of lenders over it.
 */
import { SOFT_INK } from '#content/parts/palette';
import { HeroPhoto } from '#parts/HeroPhoto';
import { HeroStage } from '#parts/HeroStage';
import { List } from '#parts/List';
import { Text } from '#parts/Text';

/**
 * The photo is spread into a new node so that a scale of 0.8 can be added to it.
 */
const lenders = (
  <node name="gp_lenders" y={-346}>
    <Text text="在这支队伍里，他可以借用别人的等级，每位只借出一次" size={22} color={SOFT_INK} y={70} width={640} height={30} />
    <List name="lenders" type="row" gap={8} width={640} height={118} y={-8} item={{ ...<HeroPhoto mark="使用中" />, scale: 0.8 }} />
  </node>
);

export default <HeroStage name="battleFormationTeamHeroTrainView" over={lenders} />;
