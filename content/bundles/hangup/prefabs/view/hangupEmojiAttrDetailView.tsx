/*
 * Lays out a panel with the click damage and a list of basic attributes. The panel and the list
 * both fit their content, so more lines make the panel taller.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { AttrLine } from '#parts/Growth';
import { Title } from '#parts/Panel';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * The list's one child is an AttrLine copied and renamed to item. The title sits in the first row
 * but is raised by 76; that row's centre is 52 + 28 = 80 below the panel's top, so the title ends
 * up 4 below the edge.
 */
export default (
  <Screen name="hangupEmojiAttrDetailView">
    <node name="touchNode" Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} />
    <node
      width={540}
      GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 12, paddingTop: 52, paddingBottom: 44 }}
    >
      <node width={480} height={56}>
        <Title text="总属性" width={300} y={76} />
        <Text text="点击伤害" size={26} color={SOFT_INK} align="left" x={-220} />
        <Text name="lb_click_value" size={30} align="right" x={220} />
      </node>
      <node name="basicAttrGroup" width={480} Layout={{ type: 'column', fit: true, gapY: 8 }}>
        <Text text="基础属性" size={24} color={SOFT_INK} width={450} height={32} />
        <node name="basicAttrList" width={450} Layout={{ type: 'column', fit: true, gapY: 6 }} ListView={{}}>
          {{ ...<AttrLine width={450} height={48} />, name: 'item' }}
        </node>
      </node>
    </node>
  </Screen>
);
