/*
 * Builds the main screen of the fish tank: the tank with its owner behind the glass, tabs, a row
 * of fish bags and the panel for upgrading. The tank is layered by sibling order, from the owner
 * through water and swimming fish to the glass and the paws on its rim. Bags and upgrade lines are
 * templates that their lists repeat, and the components named on them are the hooks for code.
 */
import { KIT } from '#content/parts/palette';
import { CostButton, SmallButton } from '#parts/Button';
import { FishFigure, RoundSign } from '#parts/Fishing';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { TabBar, Tab } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

const UI = 'fish_tank/new_ui';
/**
 * The tank's size around its own centre: its edges are at ±330 and ±190.
 */
const [WIDE, HIGH] = [660, 380];
/**
 * Depth of the water line below the rim, so it lies at 190 - 38 = 152. The upper mask covers 152
 * to 372 and the lower one -190 to 152. Both are computed from this number, so the two drawings of
 * the owner meet at the water line without gap or overlap.
 */
const LEVEL = 38;

/** Above the water the owner has his size, below it the glass enlarges him. */
const tank = (
  <node name="tank" y={240}>
    <node width={WIDE} height={220} y={HIGH / 2 - LEVEL + 110} Mask={{}}>
      <node name="owner_above" y={-262} scale={2.1} GameSpine={{ defaultAnimation: 'daiji' }} />
    </node>
    <node width={WIDE} height={HIGH - LEVEL} y={-LEVEL / 2} Mask={{ radius: 18 }}>
      <node name="owner_below" y={-330} scale={4.2} GameSpine={{ defaultAnimation: 'daiji' }} />
    </node>
    <Picture source={`${UI}/water`} />
    <node name="swim" width={WIDE} height={HIGH} FishTankFishSwimCmp={{}}>
      <node name="fish_tank_gp" width={540} height={220} anchorX={0} anchorY={0} x={-270} y={-130} />
    </node>
    <Picture source={`${UI}/glass`} />
    <Picture source={`${UI}/paw`} x={-160} y={HIGH / 2 - 8} angle={8} />
    <Picture source={`${UI}/paw`} x={160} y={HIGH / 2 - 8} angle={-8} />
  </node>
);

/**
 * One bag serves the filled, empty and locked states, so attr_list, click_lb and unlock_tip_gp
 * crowd the same strip near y -82, and img_add and lock_img the same middle. None is hidden here;
 * unless code picks among them they show through each other. Four bags fit the row: 4 × 168 + 3 ×
 * 2 = 678 of 684.
 */
const bag = (
  <node width={168} height={356} FishTankFishItem={{}}>
    <Picture name="img_bag" y={66} />
    <FishFigure name="base_item_node" scale={0.82} y={42} />
    <Picture source={`${UI}/shine`} y={54} />
    <Picture name="img_add" source={`${KIT}/icon_add`} width={54} height={54} y={42} />
    <Picture name="lock_img" source={`${UI}/lock`} y={46} />
    <Caption name="fish_name_lb" size={25} y={-50} width={166} height={34} />
    <Items
      name="attr_list"
      type="column"
      gap={-4}
      width={166}
      height={70}
      y={-90}
      align="start"
      item={
        <node width={166} height={28}>
          <Caption name="lb_tank_attr" size={22} color="#9CF58A" width={166} height={28} />
        </node>
      }
    />
    <Caption name="click_lb" text="点击放入" size={22} color="#FFE9A8" y={-82} width={160} />
    <node name="unlock_tip_gp" y={-82}>
      <Caption name="unlock_tip_lb" size={22} color="#FFE9A8" width={160} height={30} />
    </node>
    <SmallButton name="change_btn" width={144} height={66} y={-143} />
  </node>
);

/**
 * Uses the same component and the same child names as the row of the upgrade result view, so a
 * renamed child must be renamed in both. Three lines fill list_level exactly: 3 × 52 + 2 × 2 =
 * 160.
 */
const grows = (
  <node width={400} height={52} FishTankUpInfoItem={{}}>
    <Surface name="item_bg" piece="pill_dark" width={400} height={50} />
    <Text name="label1" size={22} align="left" x={-188} width={120} height={34} color="#FFFFFF" />
    <Text name="label2" size={22} x={-4} width={124} height={34} color="#FFFFFF" />
    <node name="jiantou_img" x={70}>
      <Picture name="upArrow" source={`${KIT}/arrow_right`} width={22} height={22} />
    </node>
    <Text name="label3" size={22} x={138} width={118} height={34} color="#FFFFFF" />
  </node>
);

/**
 * The heights are tuned by hand: the tank ends at 50, the tabs take 44 to -40, the bags -35 to
 * -397, and the upgrade panel starts at -410. The rail comes before the list so that the bags hang
 * in front of it. Only the top bar is tied to a screen edge.
 */
export default (
  <Screen name="fish_tank_main_view">
    <Picture source={`${UI}/wall`} width={720} height={1600} />
    {tank}
    <TabBar name="fish_tab_bar" width={700} height={84} gap={8} y={2} tab={<Tab width={166} height={80} size={26} />} />
    <Picture source={`${UI}/rail`} y={-218} />
    <List name="fish_list" type="row" gap={2} width={684} height={362} y={-216} item={bag} />
    <node name="gp_upgrade" y={-518}>
      <Surface piece="panel" width={696} height={216} />
      <Surface piece="card_dark" width={424} height={184} x={-124} y={2} />
      <Text name="lb_tank_level" size={26} x={210} y={68} width={200} height={36} />
      <Items name="list_level" type="column" gap={2} width={400} height={160} x={-124} y={2} item={grows} />
      <CostButton name="btn_upgrade" text="升 级" size={38} width={240} height={96} x={210} y={-36} />
    </node>
    <node name="top" width={720} height={100} Widget={{ top: 0 }}>
      <Title text="鱼缸" width={240} />
      <CloseButton name="backBtn" x={308} />
      <ResourceBar x={-262} y={0} width={180} />
    </node>
    <RoundSign name="btn_attr" icon="shuzhi/item_bar-chart" text="属性" x={300} y={474} />
  </Screen>
);
