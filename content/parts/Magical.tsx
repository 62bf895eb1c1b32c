import { SmallButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Caption, Text } from '#parts/Text';
import type { Children, ComponentProperties, NodeProperties } from '#prefab/vocabulary';

export const LAMP_ART = 'magical/new_ui';
/** The workbench, from its upper rim to the lower edge of the screen. */
const BENCH = 640;

/** The magical on its bowl: it flies a little, and wears its name on the rim of the bench. */
function BigMagical() {
  return (
    <node name="magicalBigItem" width={720} height={640} MagicalBigItem={{}}>
      <node name="flying" width={260} height={240} y={-4}>
        <Picture name="wingLeft" source={`${LAMP_ART}/wing`} anchorX={0} anchorY={0.2} x={-64} y={-10} scaleX={-1} />
        <Picture name="wingRight" source={`${LAMP_ART}/wing`} anchorX={0} anchorY={0.2} x={64} y={-10} />
        <Picture name="body" width={286} height={286} y={14} />
      </node>
      <Picture source={`${LAMP_ART}/bowl`} y={-134} />
      <Stars y={206} size={44} />
      <NameBoard x={122} y={-326} />
    </node>
  );
}

/** Level and name, on a board in the colour of the quality. */
export const NameBoard = (place: NodeProperties) => (
  <node {...place}>
    <Picture name="board" width={440} height={64} />
    <Caption name="magicalLevel" size={24} color="#FFF3A0" align="left" x={-186} width={76} height={34} />
    <Caption name="magicalName" size={29} x={40} width={300} height={42} />
  </node>
);

/** A tab of the attic: `above` hangs in the light of the window, the children lie on the workbench, `front` covers all. */
export function AtticTab({ name, above, front, children }: { name: string; above?: Children; front?: Children; children: Children }) {
  return (
    <Screen name={name}>
      <node name="bench" width={720} height={BENCH} Widget={{ bottom: 0 }}>
        <node width={720} height={BENCH} GameSprite={{ source: `${LAMP_ART}/bench`, type: 'sliced' }} />
        {children}
      </node>
      <node name="window" width={720} height={640} Widget={{ bottom: BENCH }}>
        {above}
        <BigMagical />
      </node>
      {front}
    </Screen>
  );
}

/** What a step changes, on dark ground; the caller names its component. */
export function ChangeLine({ width = 672, ...place }: NodeProperties & ComponentProperties) {
  const isNarrow = width < 500;
  return (
    <node width={width} height={45} {...place}>
      <node name="background" width={width} height={45} GameSprite={{ source: `${LAMP_ART}/line`, type: 'sliced' }} />
      <Picture name="iconSprite" width={38} height={38} x={28 - width / 2} />
      <Text name="valueName" size={24} color="#E6D2F6" align="left" x={54 - width / 2} width={isNarrow ? 84 : 180} height={32} />
      <Text name="leftAttr" size={25} align="right" x={isNarrow ? 50 : 16} width={isNarrow ? 76 : 150} height={34} color="#FFFFFF" />
      <Picture name="upArrow" source={`${LAMP_ART}/grows`} x={isNarrow ? 68 : 106} scale={isNarrow ? 0.7 : 1} />
      <Text name="rightAttr" size={25} align="right" x={width / 2 - (isNarrow ? 8 : 20)} width={isNarrow ? 78 : 160} height={34} color="#FFFFFF" />
    </node>
  );
}

/** A magical in a list to choose from, in the light of the attic. */
export function MagicalRow({ children }: { children?: Children }) {
  return (
    <node width={590} height={174}>
      <node name="itemBg" width={590} height={170} GameSprite={{ source: `${LAMP_ART}/leaflet`, type: 'sliced' }} />
      <Picture source={`${LAMP_ART}/skill_light`} x={-224} scale={1.7} opacity={130} />
      <Item name="baseItemNode" size={112} x={-224} />
      <Text name="itemName" size={26} outline={3} align="left" x={-154} y={60} width={292} height={36} color="#FFFFFF" />
      <node name="gift" x={-138} y={24}>
        <Picture name="giftIcon" width={34} height={34} />
        <Text name="giftName" size={22} color="#E0A8FF" align="left" x={24} width={250} height={32} />
      </node>
      <Items name="attrList" type="column" gap={-3} width={286} height={74} x={-11} y={-36} item={<EntryRow width={286} color="#F3E6FF" />} />
      <Text name="descTxt" size={22} color="#D6C4F0" align="left" x={-154} y={-32} width={290} height={64} />
      <SmallButton name="selectBtn" width={132} height={68} x={214} />
      {children}
    </node>
  );
}

/** One entry of a magical: an attribute in one line, or a skill with all that it does. As high as its text. */
export function EntryRow({ width = 480, color = '#FFFFFF', ...place }: NodeProperties & { color?: string }) {
  const left = -width / 2;
  return (
    <node width={width} height={40} {...place} MagicalDetailPanelRandomAttrItem={{}}>
      <Picture name="iconSprite" width={36} height={36} x={left + 20} />
      <Text name="attrName" size={22} color={color} align="left" x={left + 42} width={width - 196} height={30} />
      <Text name="attrValue" size={22} color={color} align="right" x={width / 2 - 2} width={152} height={30} />
      <Picture name="skillIcon" width={64} height={64} x={left + 34} />
      <node name="skillDesc" x={left + 80} anchorX={0} width={width - 84} GameRichText={{ fontSize: 22, maxWidth: width - 84 }} />
    </node>
  );
}
