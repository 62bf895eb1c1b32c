/*
 * Lays out a preview of the attributes and skills that may be rolled at random. The panel is a
 * column fitted to its content, so it grows with the attribute list, and a node covering the whole
 * screen lies beneath it.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Text } from '#parts/Text';

/**
 * Shared by rows, headings and lists so their edges line up; in the panel of 580 it leaves 30 on
 * each side.
 */
const WIDTH = 520;

/**
 * Template for basicAttrList. The three texts are found by name in each copy, so the names must
 * stay.
 */
const row = (
  <node width={WIDTH} height={44}>
    <Surface piece="card" width={WIDTH} height={44} />
    <Text name="attrName" size={22} color={SOFT_INK} align="left" x={-240} width={170} height={30} />
    <Text name="attrValue" size={22} align="right" x={60} width={120} height={30} />
    <Text name="attrMax" size={22} color="#C8501E" align="right" x={244} width={170} height={30} />
  </node>
);

/** A touch anywhere closes it. */
export default (
  <Screen name="handBookMagicAttrDetailView">
    <node name="heroAttrDetailView" width={720} height={1280} Widget={{ top: 0, bottom: 0, left: 0, right: 0 }} />
    <node
      width={580}
      GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: 14, paddingTop: 36, paddingBottom: 40 }}
    >
      <Text text="随机属性词条预览" size={28} width={WIDTH} height={40} />
      <Items name="basicAttrList" type="column" gap={6} fit width={WIDTH} item={row} />
      <node name="skillSomeNode" width={WIDTH} height={164}>
        <Text text="随机技能词条预览" size={28} y={62} width={WIDTH} height={40} />
        <Items name="heroSkills" gap={16} align="center" width={WIDTH} height={100} y={-26} item={<SkillIcon />} />
      </node>
    </node>
  </Screen>
);
