import { themed } from '#content/parts/themed';
import { DuelRow, type DuelNames } from '#parts/Arena';
import { EmptyScene } from '#parts/Empty';
import { List } from '#parts/List';
import { Panel } from '#parts/Panel';

const names: DuelNames = {
  head: ['leftPlayerHead', 'rightPlayerHead'],
  name: ['leftPlayerName', 'rightPlayerName'],
  score: ['leftPlayerScore', 'rightPlayerScore'],
  crown: ['leftCrown', 'rightCrown'],
  ground: 'itemBg',
  watch: 'watchBtn',
};
const row = { ...<DuelRow names={names} />, components: { ServerArenaRecordPanelItem: {} } };

export default themed('night', (
  <Panel name="serverArenaRecordPanel" title="跨服战报" width={690} height={1000} guest="hero_10">
    <List
      name="list"
      item={row}
      gap={10}
      padding={8}
      width={656}
      height={880}
      y={-22}
      empty={<EmptyScene scene="ring" text="另一个世界还不认识你" button="去挑战" />}
    />
  </Panel>
));
