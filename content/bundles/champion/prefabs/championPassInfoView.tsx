/*
 * Lists the players who have passed a floor, each row with a button for statistics and one for a
 * replay, or a line of text when nobody has. The row is built once as a template, then given its
 * component where the list takes it.
 */
import { themed } from '#content/parts/themed';
import { SmallButton } from '#parts/Button';
import { Empty } from '#parts/Empty';
import { List } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { PlayerRow } from '#parts/PlayerRow';
import { Caption } from '#parts/Text';

const passed = (
  <PlayerRow names={{ place: 'rank_lb', medal: 'rank_img', head: 'playerHead_node', name: 'nameLb' }} values={[{ name: 'fightCapLb' }]} room={230}>
    <SmallButton name="statistics_btn" text="数据" color="quiet" width={96} height={68} x={124} />
    <SmallButton name="btn_watch" text="回放" width={96} height={68} x={228} />
  </PlayerRow>
);

/**
 * The spread makes a new element, so the row above stays as it was; components replaces whatever
 * was held under that key.
 */
export default themed('night', (
  <StackedPanel name="championPassInfoView" title="过关心得" width={650} guest="hero_53">
    <Caption name="lb_floor" size={30} width={400} height={44} />
    <List
      name="list"
      item={{ ...passed, components: { ChampionPassInfoItemComp: {} } }}
      gap={8}
      padding={4}
      width={600}
      height={280}
      empty={<Empty text="还没有人上过这一层" who="hero_53" />}
    />
  </StackedPanel>
));
