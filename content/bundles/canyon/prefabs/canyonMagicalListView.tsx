import { Title } from '#parts/Panel';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const prize = (
  <node width={150} height={160} CanyonMagicalListItem={{}}>
    <node name="cxEff" scale={0.8} GameSpine={{ source: 'resources/spine/new_ui/ui_hdxsb_cx/ui_hdxsb_cx' }} />
    <node name="xhEff" scale={0.8} GameSpine={{ source: 'resources/spine/new_ui/ui_hdxsb2_xh/ui_hdxsb2_xh' }} />
    <node name="jsEff" scale={0.8} GameSpine={{ source: 'resources/spine/new_ui/ui_hdxsb3_xs/ui_hdxsb3_xs' }} />
    <Item name="baseItemNode" size={120} />
  </node>
);

export default (
  <Screen name="canyonMagicalListView">
    <Surface piece="panel_dark" width={1000} height={1700} opacity={220} />
    <Title text="一路赢来的" width={300} y={260} />
    <Items name="list" type="grid" item={prize} gap={8} width={640} height={420} align="center" />
    <Caption text="点任意处继续" size={24} y={-280} />
  </Screen>
);
