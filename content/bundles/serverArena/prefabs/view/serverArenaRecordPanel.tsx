/*
 * Sets up the cross-server battle report from the shared duel panel, with its own node names and
 * row component.
 */
import { themed } from '#content/parts/themed';
import { DuelPanel, DuelRow, type DuelNames } from '#parts/Arena';
import { EmptyScene } from '#parts/Empty';

/**
 * In the paired entries the left player comes first and the right player second; swapping one pair
 * would mix the two sides.
 */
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
  <DuelPanel
    name="serverArenaRecordPanel"
    title="跨服战报"
    guest="hero_10"
    item={row}
    empty={<EmptyScene scene="ring" text="另一个世界还不认识你" button="去挑战" />}
  />
));
