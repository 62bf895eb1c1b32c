/*
 * Lays out the language panel as a radio with a column of stations that grows with their number.
 * cur_bg has no picture here, so the row's background shows once code sets one.
 */
import { Items } from '#parts/List';
import { StackedPanel } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';

/** A station of the radio. */
const station = (
  <node width={440} height={92}>
    <node name="cur_bg" width={440} height={88} GameSprite={{ type: 'sliced' }} />
    <Picture source="shuzhi/item_speech-balloon" width={48} height={48} x={-170} y={3} />
    <Caption name="lan_name" size={30} y={3} x={14} width={300} height={44} />
  </node>
);

export default (
  <StackedPanel name="lansettingPanel" title="选 择 语 言" width={560} ground="player/new_ui/radio/case">
    <Items name="content" type="column" fit gap={10} width={440} item={station} />
  </StackedPanel>
);
