/*
 * Dresses the shop as a dealer's open coat, with goods hanging in the lining. Three templates
 * nest: the list is filled with pages, a page holds a title and a grid, and the grid is filled
 * with goods. Header and footer hang on nodes of zero height pinned to the screen's edges, so
 * their children's y is simply the distance from that edge. Tabs along the bottom complete the
 * screen.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/**
 * Folder prefix for the coat, the dealer and the signs around him.
 */
const SHOP = 'shop/new_ui';
/** Of a place in the lining. */
const [WIDTH, HEIGHT] = [200, 226];
/** Where the coat begins, below the upper rim. */
const COLLAR = 254;
/**
 * Height of the tab bar. Its node is centred at half this value above the bottom edge, so it
 * covers 0 to 108. The highlight is 12 taller and raised by 6, which keeps its lower edge level
 * with the bar while its top stands 12 above.
 */
const TABS = 108;
/**
 * Width of one tab. Three of them take 660 of the 720 available; a fourth would not fit side by
 * side.
 */
const TAB = 220;

/** Hangs on a pin, with its light, and a price tag below. */
const goods = (
  <node width={WIDTH} height={HEIGHT} ShopUIItem={{}}>
    <node name="gp_goods">
      <Picture name="frame" width={196} height={196} y={30} />
      <Picture source={`${SHOP}/pin`} y={92} />
      <node name="baseItemNode" width={112} height={112} y={24} BaseItem={{ touchEnable: true }}>
        <Picture name="icon" width={112} height={112} />
        <Caption name="num" size={26} outline={4} align="right" x={74} y={-40} width={120} height={34} />
      </node>
      <node name="node_purchase" width={164} height={64} y={-82} ColorCostBtnComponent={{ notEnoughColor: '#FF5663', offsetX: 24 }}>
        <Picture name="spriteBg" source={`${SHOP}/tag`} />
        <node name="costNode">
          <Picture name="costIcon" width={34} height={34} />
          <Caption name="costNum" size={25} outline={3} />
        </node>
      </node>
      <Caption name="lb_limit" size={22} color="#FFE9A0" align="right" x={94} y={98} width={124} height={30} />
      <node name="gp_lock" width={184} height={64} y={-82}>
        <Surface piece="pill_dark" width={184} height={44} />
        <Caption name="lb_lock" size={22} width={170} height={34} outline={0} />
      </node>
      <node name="gp_discount" x={-58} y={70} angle={10}>
        <node
          name="gp_effect"
          GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing', defaultAnimation: 'ui_shengxing_xunhuan' }}
          scale={0.3}
        />
        <Picture source={`${SHOP}/sticker`} />
        <Caption name="blb_discount" size={24} color="#FFF3A0" outlineColor="#7A0E22" width={72} height={34} />
      </node>
    </node>
    <node name="gp_sold">
      <Picture source={`${SHOP}/third_hand`} y={26} />
      <Text text="已售罄" size={30} color="#C4202E" angle={6} y={70} width={134} height={44} />
      <node name="gp_time" y={-88}>
        <Caption name="lb_time" size={24} color="#9FF0FF" width={160} height={32} />
      </node>
    </node>
    <Caption name="lab_name" size={24} y={-40} width={WIDTH - 8} height={34} />
  </node>
);

/**
 * One titled section of goods, three places wide with no gap, so the grid is exactly 600 across.
 * The page fits its height to its content: five goods need two rows, giving 44 + 2 * 226 = 496.
 * Within a place, gp_goods and gp_sold lie over each other as two states, while lab_name belongs
 * to neither and stays independent of both. The lock pill shares the price tag's position and is
 * wider, 184 against 164, so it covers the tag when shown.
 */
const page = (
  <node width={WIDTH * 3} ShopPageItem={{}} Layout={{ type: 'column', fit: true }}>
    <node name="gp_title" width={WIDTH * 3} height={44}>
      <Caption name="lb_title" size={24} color="#FFD9F4" outlineColor="#3A1A5E" />
    </node>
    <Items name="goods_list" type="grid" width={WIDTH * 3} gap={0} fit item={goods} />
  </node>
);

/**
 * The notice dot hangs from the tab's right edge, at 220 / 2 - 20 = 90, and follows if TAB
 * changes. Its parent starts inactive, so no dot shows until something activates it. The caption
 * keeps 10 free on either side.
 */
const tab = (
  <node width={TAB} height={TABS} GameButton={{ ClickSound: 'UI_Click1' }} TabBarItemComponent={{}}>
    <Picture name="icon" width={52} height={52} y={18} />
    <Caption name="text" size={26} y={-26} width={TAB - 20} height={36} />
    <node name="noticeParent" x={TAB / 2 - 20} y={42} active={false}>
      <RedDot name="notice_img_obj" />
    </node>
  </node>
);

/**
 * Sibling order is drawing order here: lining, sleeves and pocket come first, then the goods, then
 * the flaps, so that the flaps can close over the goods. At rest a flap centred at 560 spans 380
 * to 740, which is outside the mask's half width of 360 and so unseen. At 180 and -180 the two
 * would meet in the middle and cover the full width. The dealer comes after the coat, and his
 * lower edge at 366 below the top reaches 112 past the collar, in front of the lining.
 */
export default (
  <Screen name="ShopRefreshRoot">
    <Picture source={`${SHOP}/alley`} width={720} height={1680} />
    <node name="gp_sub" width={720} Widget={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      {pinned({ top: COLLAR, centerX: 0 }, <Picture source={`${SHOP}/lining`} width={720} height={1420} />)}
      {pinned({ top: COLLAR - 26, left: 0 }, <Picture source={`${SHOP}/sleeve`} width={360} height={1420} />)}
      {pinned({ top: COLLAR - 26, right: 0 }, <Picture source={`${SHOP}/sleeve`} width={360} height={1420} scaleX={-1} />)}
      {pinned({ top: COLLAR + 340, centerX: 0 }, (
        <node name="gp_pocket" width={320} height={400}>
          <Picture name="img_pocket" width={230} height={230} y={62} angle={-6} />
          <Picture source={`${SHOP}/pocket`} y={-72} />
        </node>
      ))}
      {pinned({ top: COLLAR + 62, bottom: 0, centerX: 0 },
        <Items name="list_items" scrolls width={WIDTH * 3} height={700} type="column" gap={10} padding={20} item={page} />)}
      <node width={720} height={1420} Widget={{ top: COLLAR, centerX: 0 }} Mask={{}}>
        <Picture name="flap_left" source={`${SHOP}/flap`} x={-560} width={360} height={1420} />
        <Picture name="flap_right" source={`${SHOP}/flap`} x={560} width={360} height={1420} scaleX={-1} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture name="dealer" source={`${SHOP}/dealer_wink`} anchorY={0} y={-366} />
      <node x={-236} y={-150}>
        <Picture source={`${SHOP}/neon`} />
        <Caption text="黑市商店" size={38} color="#FFE6F8" outlineColor="#C42E96" outline={4} y={-15} angle={4} width={190} height={56} />
      </node>
      <node name="speech" x={240} y={-156}>
        <Picture source={`${SHOP}/speech`} />
        <Text name="tip_lb" size={23} color="#5A3413" x={6} y={10} width={188} height={84} />
      </node>
      <node name="btn_help" width={76} height={76} x={-308} y={-52} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${KIT}/help`} width={76} height={76} />
      </node>
      <ResourceBar x={0} y={-52} width={440} />
      <CloseButton name="img_back" x={308} y={-52} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="gp_foot">
        <Picture source={`${SHOP}/foot`} y={22} />
        <node name="gp_btn">
          <node name="gp_autoBuy" x={-230} y={88}>
            <node name="check_autoBuy" width={200} height={56} x={-16} Toggle={{}}>
              <Picture name="off" source={`${KIT}/toggle_off`} x={-58} />
              <Picture name="on" source={`${KIT}/toggle_on`} x={-58} />
              <Caption text="自动购买" size={24} align="left" x={-8} width={108} height={34} />
            </node>
            <node name="btn_autoBuy" width={80} height={80} x={132} GameButton={{ ClickSound: 'UI_Click1' }}>
              <Surface piece="btn_purple" width={76} height={76} />
              <Picture source="shuzhi/item_clipboard" width={50} height={50} y={3} />
            </node>
          </node>
          <node anchorX={0} width={330} height={34} x={-336} y={30} Layout={{ type: 'row', gapX: 10 }}>
            <Text name="lb_refresh_left" text="刷新时间" size={25} color="#FFE9A0" />
            <Text name="lb_countTime" text="00:00:00" size={25} color="#FFE9A0" />
          </node>
          <node name="btn_refresh" width={340} height={100} x={176} y={70} ColorCostBtnComponent={{ notEnoughColor: '#FF9A8A', offsetX: 30 }}>
            <Surface name="spriteBg" piece="btn_yellow" width={340} height={100} />
            <Caption name="lb_refresh" text="刷新" size={38} outline={5} outlineColor={BUTTON_OUTLINE} x={-70} y={4} width={170} height={60} />
            <node name="costNode" x={62} y={4}>
              <Picture name="costIcon" width={52} height={52} />
              <Caption name="costNum" size={34} outline={4} outlineColor={BUTTON_OUTLINE} />
            </node>
            <Caption name="lb_free" size={22} x={90} y={62} width={170} height={30} />
          </node>
        </node>
      </node>
      <node name="gp_tabs" width={720} height={TABS} y={TABS / 2}>
        <Surface piece="menu_bar" width={720} height={TABS} />
        <Surface name="sp_1" piece="menu_on" height={TABS + 12} y={6} />
        <TabBar name="tabbar" width={720} height={TABS} tab={tab} />
      </node>
    </node>
  </Screen>
);
