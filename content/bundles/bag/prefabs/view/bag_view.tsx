/*
 * Lays out the bag screen from three pieces that hang on different edges. The upper part, with the
 * keeper, the bubble about an item, the tabs and the filters, is measured from the top; the foot
 * strip from the bottom; the grid of pockets stretches between them and takes up the difference in
 * screen height. The constants above the templates keep grid and strip in step, and the templates
 * are handed to the tab bars and lists that repeat them.
 */
import { KIT, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton, SmallButton } from '#parts/Button';
import { LeadingButton } from '#parts/Empty';
import { Items, List } from '#parts/List';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Stars } from '#parts/Stars';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const UI = 'bag/new_ui';
/**
 * Space left free at the bottom edge; the foot strip stands on it.
 */
const MENU = 112;
/**
 * Height of the foot strip. The grid ends at MENU + FOOT = 182 from the bottom, exactly where the
 * strip begins, so both must use the same two values.
 */
const FOOT = 70;

/**
 * The two grounds are given to TabBarItemComponent, while the background picture starts with the
 * unselected one. The red dot sits in noticeParent, which is inactive at first, so showing the dot
 * means activating the parent.
 */
const tab = (
  <node
    width={116}
    height={128}
    GameButton={{ ClickSound: 'UI_Click1' }}
    TabBarItemComponent={{ groundNormal: `${UI}/tab_off`, groundSelected: `${UI}/tab_on` }}
  >
    <Picture name="background" source={`${UI}/tab_off`} />
    <Picture name="icon" width={50} height={50} y={22} />
    <Caption name="text" size={24} y={-24} width={100} height={34} />
    <node name="noticeParent" x={44} y={52} active={false}>
      <RedDot name="notice_img_obj" />
    </node>
  </node>
);

/**
 * Pictures without a source and a component without grounds: what they show is set elsewhere.
 * Despite the names, foreground comes first and lies behind background, reaching beyond it by 11
 * on each side (80 against 58).
 */
const sewn = (
  <node width={68} height={80} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="foreground" width={80} height={80} />
    <Picture name="background" width={58} height={58} />
  </node>
);

/** It sticks out of its pocket, as much as there is room. */
const pocketed = (
  <node width={142} height={146} BagItem={{}}>
    <Picture name="chooseSpine" source={`${UI}/chosen`} y={26} active={false} />
    <node name="thing" y={14}>
      <Picture name="frame" width={112} height={112} />
      <Picture name="icon" width={82} height={82} y={4} />
      <Caption name="itemLevel" size={20} align="left" x={-46} y={42} outline={3} />
    </node>
    <Picture source={`${UI}/pocket`} y={-46} />
    <Stars name="starComp" size={20} x={-14} y={-54} />
    <Caption name="runeLevel" size={26} x={-40} y={-54} />
    <Caption name="num" size={25} align="right" x={58} y={-55} width={112} height={34} outline={4} />
    <Surface name="toyWear" piece="btn_small_green" width={66} height={32} x={34} y={58} active={false}>
      <Caption text="穿戴" size={19} y={2} width={60} height={26} />
    </Surface>
    <RedDot name="redPoint" x={52} y={64} active={false} />
  </node>
);

/** Two of them side by side. */
const attribute = (
  <node width={174} height={36} HeroAttrItemComponent={{}}>
    <Surface name="backgroung" piece="card" width={174} height={36} />
    <Picture name="iconSprite" width={26} height={26} x={-68} />
    <Text name="attrName" size={20} color={SOFT_INK} align="left" x={-52} width={78} height={30} />
    <Text name="attrValue" size={20} align="right" x={80} width={54} height={30} />
  </node>
);

/**
 * The description scrolls in a window 144 high. Its content is anchored at the top and placed at y
 * 72, half of that height, so it starts at the upper rim and grows downwards as the text and the
 * attributes fill it. In the button row, the three buttons and two gaps use up the width: 72 + 104
 * + 156 + 20 = 352. The inactive lb_worn therefore has room only if a button is hidden.
 */
const bubble = (
  <Surface name="bubble" piece="bubble" width={392} height={308} x={152} y={-104}>
    <Picture source={`${KIT}/bubble_tail`} x={-204} y={24} angle={-90} />
    <Text name="itemName" size={30} align="left" x={-172} y={120} width={220} height={60} color="#FFFFFF" />
    <Text name="itemNum" size={23} color={SOFT_INK} align="right" x={172} y={118} width={124} height={32} />
    <node name="desc" width={356} height={144} y={22} Mask={{}} ScrollView={{}}>
      <node name="content" width={356} anchorY={1} y={72} Layout={{ type: 'column', fit: true, gapY: 4 }}>
        <Text name="itemDesc" size={24} align="left" anchorX={0.5} width={344} />
        <Items name="upLevelAttrList" type="grid" width={352} gap={4} fit item={attribute} />
      </node>
    </node>
    <node width={352} height={84} y={-92} Layout={{ type: 'row', gapX: 10, align: 'end' }}>
      <Text name="lb_worn" text="已穿戴" size={24} color="#2F7D24" align="left" active={false} />
      <node name="sp_icon_name" width={72} height={80} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="btn_blue" width={72} height={80} />
        <Caption text="%" size={40} y={4} outlineColor="#174878" />
      </node>
      <SmallButton name="btn_detail" text="详 情" color="blue" width={104} height={80} />
      <BigButton name="btnUse" text="使 用" size={34} width={156} height={80} />
    </node>
  </Surface>
);

/**
 * The first node has height 0 and sticks to the top, so a negative y in it is a distance from the
 * upper edge. The filters end at 626 + 40 = 666, and the grid starts at 676; moving the bars means
 * moving the grid's top too. The order of siblings counts: the held thing lies between keeper and
 * paws, so that the paws cover it.
 */
export default (
  <Screen name="bag_view">
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${UI}/lining`} y={-150} />
      <node name="gp_detail" y={-160}>
        <Picture source={`${UI}/keeper`} x={-196} y={-152} />
        <node name="btn_held" width={170} height={170} x={-196} y={10} GameButton={{ ClickSound: 'UI_Click1' }}>
          <Picture name="held" width={148} height={148} />
        </node>
        <Picture source={`${UI}/paws`} x={-196} y={-18} />
        {bubble}
      </node>
      <Picture source={`${UI}/front`} y={-396 - 560} />
      <TabBar name="tabBar" width={716} height={128} y={-528} gap={3} tab={tab} />
      <TabBar name="filters" width={500} height={80} x={-96} y={-626} gap={2} tab={sewn} />
      <SmallButton name="btn_sort" text="品质" color="orange" width={130} height={62} x={276} y={-626} />
      <Title text="背 包" width={200} y={-46} />
    </node>
    {pinned({ top: 676, bottom: MENU + FOOT, left: 0, right: 0 }, (
      <List
        name="grid"
        type="grid"
        gap={0}
        padding={24}
        item={pocketed}
        empty={
          <node name="emptyTip">
            <Picture source="shuzhi/item_paw-prints" width={100} height={100} y={60} opacity={150} />
            <Caption name="lb_empty" size={25} y={-30} width={560} height={70} />
            <LeadingButton name="btn_empty" y={-104} />
          </node>
        }
      />
    ))}
    <node width={720} height={FOOT} Widget={{ bottom: MENU, left: 0, right: 0 }}>
      <Caption name="capacity_lb" size={24} align="left" x={-330} width={200} height={34} />
      <SmallButton name="btn_resolve" text="批量分解" color="blue" width={220} height={64} x={230} />
    </node>
  </Screen>
);
