/*
 * Builds the gacha shop screen, from the wall at the back to the buttons at the front. Later
 * siblings are drawn over earlier ones, so the order is shelves and their guests, then the arm and
 * the cat, then the prize, then the bars. The top and bottom bars are nodes of zero height pinned
 * by `Widget`, so their children keep a fixed distance from that edge whatever the height of the
 * screen. Labels, figures and the prize lantern are named for the code that fills them.
 */
import { KIT } from '#content/parts/palette';
import { DrawButton } from '#parts/DrawButton';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { ShopCounter } from '#parts/ShopCounter';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const SHOP = 'gacha/new_ui/shop';
/**
 * Each quality given to `Guest` needs both a `lower_` and an `upper_` picture in this folder; this
 * screen uses 3, 4, 5 and 6.
 */
const LANTERN = 'gacha/new_ui/lantern';

/** Somebody who looks out of a half-open lantern, with its upper half for a hat. */
function Guest({ name, quality, ...place }: NodeProperties & { quality: number }) {
  // The name goes to the figure and not to the outer node, while position and scale go to the
  // outer node, so lantern and figure move and scale together. The mask begins at y -26 and the
  // figure stands another 26 below that, so whatever lies in its lowest 26 units is cut off; the
  // lower half is then drawn in front.
  return (
    <node {...place}>
      <node width={220} height={240} anchorY={0} y={-26} Mask={{}}>
        <node name={name} y={-26} GameSpine={{ defaultAnimation: 'daiji' }} />
      </node>
      <Picture source={`${LANTERN}/lower_${quality}`} y={-43} />
      <Picture source={`${LANTERN}/upper_${quality}`} x={-4} y={100} angle={7} />
    </node>
  );
}

/**
 * Each guest stands 70 above its shelf (256 over 186, 60 over -10), so move the two together. The
 * prize `lantern` starts inactive and has no source, so it needs a picture before it is shown.
 * `lb_free` at y 190 falls within `btn_1`, which spans 158 to 270, and is readable only because it
 * comes after the button.
 */
export default (
  <Screen name="gashaponMainView">
    <Picture source={`${SHOP}/wall`} width={720} height={1680} />
    <node y={4}>
      <Picture source={`${SHOP}/shelf`} x={-310} y={186} />
      <Guest name="sp1" quality={4} x={-300} y={256} scale={0.9} />
      <Picture source={`${SHOP}/shelf`} x={-310} y={-10} />
      <Guest name="sp2" quality={3} x={-300} y={60} scale={0.9} />
      <Picture source={`${SHOP}/shelf`} x={310} y={-10} />
      <Guest name="sp3" quality={5} x={300} y={60} scale={0.9} />
    </node>
    <Picture name="arm" source={`${SHOP}/arm`} anchorY={0} x={236} y={-30} />
    <Picture name="cat" source={`${SHOP}/cat`} anchorY={0} y={-212} />
    <node name="prize" y={-176}>
      <Picture name="light" source={`${SHOP}/burst`} y={8} />
      <node name="guest">
        <Guest name="sp4" quality={6} scale={1.05} />
      </node>
      <Picture name="lantern" anchorY={0.6} scale={1.15} active={false} />
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${SHOP}/awning`} y={-72} />
      <node name="btn_help" width={76} height={76} x={-308} y={-52} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${KIT}/help`} width={76} height={76} />
      </node>
      <ResourceBar x={-20} y={-52} width={420} />
      <CloseButton x={308} y={-52} />
      <node name="btn_present" width={92} height={104} x={-302} y={-190} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="tile" width={84} height={84} y={8} />
        <Picture source="shuzhi/item_wrapped-gift" width={62} height={62} y={12} />
        <Caption name="lb_present" size={22} y={-34} width={110} height={32} />
      </node>
      <node name="btn_preview" width={92} height={104} x={302} y={-190} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="tile" width={84} height={84} y={8} />
        <Picture source={`${SHOP}/preview`} width={60} height={60} y={12} />
        <Caption text="奖励预览" size={22} y={-36} width={116} height={54} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="toggle_skip" width={190} height={50} x={-238} y={358} Toggle={{}}>
        <Picture name="off" source={`${KIT}/toggle_off`} x={-56} />
        <Picture name="on" source={`${KIT}/toggle_on`} x={-56} />
        <Caption text="跳过动画" size={24} align="left" x={-8} />
      </node>
      <Caption name="lb_limit" size={24} align="right" x={326} y={358} />
      <Surface name="gp_height_free" piece="pill_dark" width={290} height={42} x={-186} y={300}>
        <Caption name="lb_height_free_time" size={25} color="#FFE9A8" outline={0} width={270} height={36} />
      </Surface>
      <DrawButton name="btn_1" text="招募1次" color="blue" size={34} cost="ciw_cost_1" width={300} height={112} x={-186} y={214} />
      <Caption name="lb_free" text="免费" size={30} color="#FFF08A" x={-186} y={190} />
      <DrawButton name="btn_10" text="招募10次" color="yellow" size={42} cost="ciw_cost_10" width={352} height={128} x={162} y={214} />
      <Surface piece="btn_small_red" width={316} height={50} x={162} y={302}>
        <Caption name="lb_sure" size={25} y={2} width={296} height={38} />
      </Surface>
      <ShopCounter here="pets" />
    </node>
  </Screen>
);
