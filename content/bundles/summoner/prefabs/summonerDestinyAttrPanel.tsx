import { KIT, SOFT_INK } from '#content/parts/palette';
import { AttrLine } from '#parts/Growth';
import { Title } from '#parts/Panel';
import { Text } from '#parts/Text';

/** As high as there are attributes. */
export default (
  <node
    name="summonerDestinyAttrPanel"
    width={540}
    GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
    Layout={{ type: 'column', fit: true, gapY: 12, paddingTop: 52, paddingBottom: 44 }}
  >
    <node name="touchNode" width={480} height={40}>
      <Title text="总属性" width={300} y={68} />
      <Text text="基础属性" size={24} color={SOFT_INK} />
    </node>
    <node name="basicAttrList" width={450} Layout={{ type: 'column', fit: true, gapY: 6 }} ListView={{}}>
      {{ ...<AttrLine width={450} height={48} />, name: 'item' }}
    </node>
  </node>
);
