/*
 * Shows the heroes as a list of rooms, one above the other, between a header and a row of three
 * buttons that lead on to the heroes, the formation and the handbook. A single room serves as the
 * list's template, with the hero, his level, power and stars, and a button to raise him. The level
 * bar is turned by 90 degrees and its fill is anchored at the left end, so it grows upward.
 */
import { OUTLINE } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { Caption } from '#parts/Text';

const UI = 'hero/new_ui';
/**
 * Height kept free at the foot of the screen. The button row starts 10 above it and ends at 112 +
 * 10 + 100 = 222; the list stops at 112 + 116 = 228, which leaves 6 between them.
 */
const MENU = 112;

/**
 * The button that raises a hero, with its price above it: the pill's lower edge is at 62 - 19 =
 * 43, just over the button's upper edge at 38. Tapping and holding are handled by the two
 * components on the outer node, so the parts inside need no button of their own.
 */
function Growth() {
  return (
    <node
      name="upLevelBtn"
      width={150}
      height={76}
      x={262}
      y={-20}
      ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 16 }}
      LongTouchButtonComponent={{}}
    >
      <Surface name="spriteBg" piece="btn_yellow" width={150} height={70} />
      <Caption name="label" size={30} y={4} width={134} height={54} />
      <node name="costNode" y={62}>
        <Surface name="costBg" piece="pill_dark" width={130} height={38} />
        <Picture name="costIcon" width={34} height={34} />
        <Caption name="costNum" size={23} />
      </node>
      <RedDot name="upLevelRed" x={70} y={32} />
    </node>
  );
}

/** He is a little taller than his room. The ruler on the door post stands upright. */
const room = (
  <node width={704} height={152}>
    <Picture name="itemBg" width={690} height={136} />
    <Picture name="room" />
    <Picture name="some_bg" />
    <node name="hero_icon" x={-254} y={-60} width={180} height={170} anchorY={0} scale={0.9} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="levelBar" width={104} height={18} x={-138} y={2} angle={90} commonProgressBar={{}}>
      <Picture source={`${UI}/ruler`} />
      <node name="bar" anchorX={0} x={-52} height={20} GameSprite={{ source: `${UI}/grown`, type: 'sliced' }} />
    </node>
    <Surface name="plate" piece="btn_small_orange" width={158} height={50} x={-32} y={41} />
    <Caption name="heroName" size={29} outline={5} x={-32} y={43} width={146} height={40} />
    <Picture name="power" source="shuzhi/item_crossed-swords" width={34} height={34} x={-94} y={-3} />
    <node name="fightNum" anchorX={0} x={-72} y={-3} MathLabel={{ fontSize: 27, align: 'left', color: '#FFE98A', outlineWidth: 4, outlineColor: OUTLINE }} />
    <node name="record" x={-108} y={-38} anchorX={0} height={30} Layout={{ type: 'row', fit: true, gapX: 14 }}>
      <node height={30} Layout={{ type: 'row', fit: true }}>
        <node name="levelNum" anchorX={0} MathLabel={{ prefix: 'Lv.', fontSize: 25, align: 'left', outlineWidth: 4, outlineColor: OUTLINE }} />
        <Caption name="levelNum2" size={22} color="#FFE3C0" align="left" />
      </node>
      <Caption name="self_lb" size={23} align="left" />
    </node>
    <Stars name="heroStart" x={122} y={-44} size={28} />
    <Growth />
    <RedDot name="upStarRed" x={-334} y={58} />
    <node name="upSectionEffect" x={-248} y={-20} GameSpine={{ source: 'resources/spine/new_ui/ui_sjcg/ui_sjcg' }} />
  </node>
);

/**
 * Turns a finished button into a signpost with a picture on its left. It works on the node that
 * BigButton has already built, so the button's own properties, such as name and size, stay as they
 * were.
 */
const way = (button: ReturnType<typeof BigButton>, sign: string) => {
  // The order counts here: the ground must be the first child and the label the second. Any
  // further child would be dropped from the result.
  const [ground, label] = button.children!;
  // The copies leave the original nodes untouched. The picture reaches from -94 to -34 and the
  // label from -31 to 99, so they stay 3 apart within a button 218 wide.
  return { ...button, children: [ground!, { ...label!, x: 34, width: 130 }, <Picture source={sign} width={60} height={60} x={-64} y={4} />] };
};

/**
 * Three buttons and two gaps take 3 × 218 + 2 × 18 = 690 of the 720, so a fourth needs narrower
 * ones.
 */
export default (
  <Screen name="heroMainView">
    <node width={720} height={1600} Widget={{ top: 0 }} GameSprite={{ source: `${UI}/house` }} />
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Picture source={`${UI}/roof`} y={-42} />
      <Title caption="title" text="宠 物" width={220} />
      <ResourceBar x={200} width={300} />
    </node>
    {pinned({ top: 102, bottom: MENU + 116, left: 0, right: 0 }, <List name="cards" width={720} gap={0} padding={6} item={room} />)}
    <node width={720} height={100} Widget={{ bottom: MENU + 10, left: 0, right: 0 }} Layout={{ type: 'row', gapX: 18, align: 'center' }}>
      {way(<BigButton name="heroBtn" text="宠物" color="orange" width={218} height={84} size={33} />, `${UI}/way_hero`)}
      {way(<BigButton name="formationBtn" text="布阵" color="blue" width={218} height={84} size={33} />, 'shuzhi/item_triangular-flag')}
      {way(<BigButton name="handBookBtn" text="图鉴" color="purple" width={218} height={84} size={33} />, 'shuzhi/item_open-book')}
    </node>
  </Screen>
);
