/*
 * Presents the prizes of a run as a centred grid over a dimmed canyon. Sibling order makes the
 * depth: the glow lies behind the prizes and the pot in front of them.
 */
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const EFFECTS = 'resources/spine/new_ui';

/**
 * The three effects come before the item, so they play behind it. Cells of 150 by 160 with gaps of
 * 8 fit four across (624 of 640) and three down (496 of 500); a larger cell loses a column or a
 * row.
 */
const prize = (
  <node width={150} height={160} CanyonMagicalListItem={{}}>
    <node name="cxEff" scale={0.8} GameSpine={{ source: `${EFFECTS}/ui_hdxsb_cx/ui_hdxsb_cx` }} />
    <node name="xhEff" scale={0.8} GameSpine={{ source: `${EFFECTS}/ui_hdxsb2_xh/ui_hdxsb2_xh` }} />
    <node name="jsEff" scale={0.8} GameSpine={{ source: `${EFFECTS}/ui_hdxsb3_xs/ui_hdxsb3_xs` }} />
    <Item name="baseItemNode" size={120} />
  </node>
);

/** All that was won rises out of the pot. */
export default (
  <Screen name="canyonMagicalListView">
    <Picture source="shuzhi/bg_canyon" width={720} height={1600} />
    <Surface piece="panel_dark" width={1000} height={1700} opacity={150} />
    <Picture source="canyon/new_ui/pour" width={640} height={640} y={60} opacity={170} />
    <Title text="一路赢来的" width={320} y={400} />
    <Items name="list" type="grid" item={prize} gap={8} width={640} height={500} y={80} align="center" />
    <Picture source="canyon/new_ui/pot" y={-350} scale={1.5} />
    <Caption text="点任意处继续" size={24} y={-530} />
  </Screen>
);
