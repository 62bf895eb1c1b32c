/*
 * Sets up the season battle report as a shared duel panel, feeding it a row template and an empty
 * scene.
 */
import { themed } from '#content/parts/themed';
import { DuelPanel, DuelRow, type DuelNames } from '#parts/Arena';
import { EmptyScene } from '#parts/Empty';

const names: DuelNames = {
  head: ['playerHead_node_l', 'playerHead_node_r'],
  name: ['name_lb_l', 'name_lb_r'],
  score: ['integral_lb_l', 'integral_lb_r'],
  crown: ['succ_flag_icon_l', 'succ_flag_icon_r'],
  ground: 'bg',
  watch: 'detail_Btn',
};

/**
 * The spread copies the element before the item component is attached; a components field already
 * on it would be replaced.
 */
const row = { ...<DuelRow names={names} />, components: { SeasonArenaBattleRecordItem: {} } };

export default themed('night', (
  <DuelPanel
    name="seasonArenaRecordPanel"
    title="战 报"
    guest="hero_43"
    item={row}
    empty={<EmptyScene scene="ring" text="还没有人打过你的主意" button="去挑战" />}
  />
));
