/*
 * Lays out the star-raising tab. Four bulbs hang in the layer above, the middle compares the
 * current skill with the next one, and the stove with its cost and button stands below. The
 * explanation goes into the front layer and starts hidden. Several states are present in the tree
 * at once, such as lit and dark arms or the stove and the final text, so whatever drives the view
 * must switch them.
 */
import { KIT } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { SkillIcon } from '#parts/Growth';
import { Items } from '#parts/List';
import { AtticTab, ChangeLine, EntryRow, LAMP_ART } from '#parts/Magical';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/** From left to right: where the bulbs hang, and the arm of each; the right ones are the mirror images of the left. */
const BULBS = [
  { x: -268, y: -192, arm: 'outer', armX: 127 },
  { x: -90, y: -224, arm: 'inner', armX: 38 },
  { x: 90, y: -224, arm: 'inner', armX: -38 },
  { x: 268, y: -192, arm: 'outer', armX: -127 },
];

/**
 * Builds one bulb from an entry of BULBS. The index gives the name, so the order of the table
 * matters: the leftmost entry becomes attrItem1 and the rightmost attrItem4. The arm value is part
 * of a picture path and needs both a plain and a lit picture.
 */
const bulb = ({ x, y, arm, armX }: (typeof BULBS)[number], index: number) => {
  // The sign of armX mirrors the arm: 127 gives scaleX 1, -127 gives -1. It must not be 0, since
  // the arm would then be scaled to nothing. The dark and lit arm share this placement, so the lit
  // one covers the other exactly.
  const at = { x: armX, y: 90, scaleX: Math.sign(armX) };
  // The order of the children is the order of painting: arms at the back, then the bulb, its icon
  // and name, with the halo and the lock in front.
  return (
    <node name={`attrItem${index + 1}`} width={124} height={140} x={x} y={y} MagicalUpStarSubViewAttrItem={{}}>
      <Picture source={`${LAMP_ART}/arm_${arm}`} {...at} />
      <Picture name="activedLine" source={`${LAMP_ART}/arm_${arm}_lit`} {...at} />
      <Picture name="attrBg" source={`${LAMP_ART}/bulb_dark`} />
      <Picture name="attrIcon" width={64} height={64} />
      <Caption name="attrName" size={30} width={90} height={44} />
      <node name="canUpEffect" GameSpine={{ source: 'resources/spine/new_ui/ui_sx_xz/ui_sx_xz' }}>
        <Picture source={`${LAMP_ART}/halo`} />
      </node>
      <Picture name="selectImg" source={`${LAMP_ART}/halo`} />
      <Picture name="lockImg" source={`${KIT}/icon_locked`} width={40} height={40} />
    </node>
  );
};

/** A skill needs more room than an attribute, and hangs lower. */
const side = (prefix: 'left' | 'right', x: number) => (
  <node x={x}>
    <node y={-126} width={288} height={100} GameSprite={{ source: `${LAMP_ART}/patch${prefix === 'right' ? '_next' : ''}`, type: 'sliced' }} />
    <Picture name={`${prefix}Bg`} source={`${LAMP_ART}/skill_light`} x={-88} y={-126} />
    <SkillIcon name={`${prefix}Skill`} size={72} badge={false} x={-88} y={-126} />
    <Text name={`${prefix}SkillLevel`} size={32} color={prefix === 'right' ? '#FCF914' : '#FFFFFF'} x={40} y={-126} width={150} height={44} />
    <Text name={`${prefix}AttrName`} size={23} color={prefix === 'right' ? '#FFFFFF' : '#DCC8EE'} y={-103} width={250} height={32} />
  </node>
);

/**
 * The line animation follows the bulbs so that it plays over them.
 */
const above = (
  <node>
    {BULBS.map(bulb)}
    <node name="line_spine" y={-60} scale={1.3} GameSpine={{ source: 'resources/spine/new_ui/ui_sx_01/ui_sx_01' }} />
  </node>
);

/**
 * A full-size layer that starts inactive. The dark panel inside takes its height from the list,
 * which is itself set to fit, so more entries make it taller without a change here.
 */
const explanation = (
  <node name="closeTipsNode" width={720} height={1600} active={false}>
    <node
      name="infoTips"
      width={560}
      y={60}
      GameSprite={{ source: `${KIT}/panel_dark`, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, paddingTop: 30, paddingBottom: 36, align: 'center' }}
    >
      <Items name="randomAttrList" type="column" gap={10} width={490} fit item={<EntryRow width={490} />} />
    </node>
  </node>
);

/**
 * The cards of side are 288 wide around -192 and 192, which leaves 96 between them for the arrow;
 * the full badge ends at 336, level with the right card. The two values stand outside side because
 * they differ in kind: plain text on the left, a MathLabel with a plus sign on the right. maxTips
 * starts inactive and shares its area with notMaxStarGroup, so the two must take turns.
 * selectMaigcalItem is spelled this way, and lookups by name have to match it.
 */
export default (
  <AtticTab name="magicalUpStarSubView" above={above} front={explanation}>
    <node name="randomAttrGroup" y={344} EntryComparison={{}}>
      {side('left', -192)}
      {side('right', 192)}
      <Text name="leftAttrValue" size={33} x={-192} y={-140} width={260} height={44} color="#FFFFFF" />
      <node name="rightAttrValue" x={192} y={-140} width={260} height={44} MathLabel={{ prefix: '+', fontSize: 33, color: '#FCF914', bold: true }} />
      <Picture name="arrowImg" source={`${LAMP_ART}/arrow`} />
      <Surface name="rightMaxStarImg" piece="btn_small_orange" width={92} height={40} x={290} y={-76}>
        <Caption text="已满" size={22} y={2} />
      </Surface>
    </node>
    <Items name="upStarAttrList" type="column" gap={7} width={672} height={97} y={117} item={<ChangeLine MagicalUpStarAttrItem={{}} />} />
    <node name="notMaxStarGroup" LampStove={{}}>
      <node name="selectMaigcalItem" width={200} height={180} x={-230} y={-42} GameButton={{}}>
        <Picture source={`${LAMP_ART}/stove`} />
        <node y={4}>
          <Picture name="itemBg" width={104} height={104} />
          <Picture name="itemIcon" width={84} height={84} />
        </node>
        <Picture source={`${LAMP_ART}/flames`} y={-20} />
        <Picture name="addImg" source={`${KIT}/icon_add`} width={60} height={60} x={62} y={54} />
        <node name="item_spine" GameSpine={{ source: 'resources/spine/new_ui/ui_sx_01/ui_sx_01' }} />
      </node>
      <Bar name="expBar" width={164} height={26} x={-230} y={-148} dark />
      <Caption name="costNum" size={24} x={-230} y={-148} />
      <Text name="iconName" size={26} align="left" x={-90} y={24} width={420} height={36} color="#FFFFFF" />
      <Text name="infoLine" size={24} color="#FFE9B0" align="left" x={-90} y={-12} width={420} height={34} />
      <BigButton name="upStarBtn" text="升 星" size={44} width={430} height={104} x={119} y={-104} />
    </node>
    <Text name="maxTips" text="这盏灯已经亮到头了，换一盏试试" size={26} color="#FFE9B0" y={-60} width={560} height={40} active={false} />
  </AtticTab>
);
