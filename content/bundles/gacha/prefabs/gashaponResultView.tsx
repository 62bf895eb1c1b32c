/*
 * Builds the screen that shows what a draw has brought, with the prizes laid over a fairground
 * wheel. `reward_item` holds one `prize` as the content of its `ListView` and shares the wheel's
 * centre at y 30. A prize carries two displays, `gondola` and `throne`, with the lantern halves
 * drawn over them and the words over those. `flash` comes last and is 3000 square, so it lies over
 * the whole screen, buttons included.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { IconWithNum } from '#parts/IconWithNum';
import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Only the wheel's own pieces come from here. The light behind a prize and the final flash use the
 * shop's `burst`, so changing that picture changes both screens.
 */
const WHEEL = 'gacha/new_ui/wheel';

/** A lantern of the wheel: whoever was in it looks out, and the lower half carries his name. The finest steps out, onto the hub. */
const prize = (
  <node name="item" width={150} height={170}>
    <Picture name="light" source="gacha/new_ui/shop/burst" width={230} height={230} />
    <node name="inside">
      <node name="gondola">
        <Picture source={`${WHEEL}/glass`} y={5} />
        <Picture name="img_who" y={44} />
        <Item name="baseItem" size={92} tappable={false} />
      </node>
      <node name="throne">
        <node name="figure" y={-108} scale={1.6} RoleSpine={{ defaultAnimation: 'cheer' }} />
        <Surface name="plate" width={226} height={70} y={-126} piece="btn_red">
          <Caption name="lb_finest" size={44} outline={6} y={4} width={206} height={60} />
        </Surface>
      </node>
    </node>
    <node name="lantern">
      <Picture name="lower" anchorY={1} y={6} />
      <Picture name="upper" anchorY={0} y={-6} />
    </node>
    <node name="words">
      <Caption name="lb_name" size={26} outline={4} y={-44} width={142} height={36} />
      <Surface name="gp_new" piece="btn_small_red" width={52} height={34} angle={-8}>
        <Caption text="新" size={21} y={2} />
      </Surface>
      <Surface name="gp_chips" piece="pill_dark" width={118} height={34}>
        <Caption name="lb_chips" size={20} width={108} height={28} outline={0} />
      </Surface>
    </node>
  </node>
);

/**
 * `cost` is the node name for the icon with its number, not an amount; the figure itself has to be
 * set from outside.
 */
function Choice({ name, text, color, cost, width = 216, x }: NodeProperties & { text: string; color: string; cost?: string }) {
  // With a cost the text moves up to y 20 to leave room for the icon row at y -24; without one, as
  // for `btn_confirm`, it sits near the middle at y 4 and no row is made. The caption is 20
  // narrower than the button, so a width of 256 leaves 236 for text.
  return (
    <node name={name} width={width} height={108} x={x} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece={`btn_${color}`} width={width} height={108} />
      <Caption text={text} size={36} outline={5} outlineColor={BUTTON_OUTLINE} y={cost ? 20 : 4} width={width - 20} height={50} />
      {cost !== undefined && <IconWithNum name={cost} size={40} y={-24} />}
    </node>
  );
}

/**
 * The choices are placed by hand: they span -341 to -143, -131 to 71 and 84 to 340, leaving gaps
 * of 12 and 13, so a wider button means moving its neighbours. In each prize the lower half
 * reaches up to y 6 and the upper half down to y -6, and this overlap of 12 keeps the closed
 * lantern free of a slit. The dark block under the fair starts at -360 - 270 = -630 and reaches
 * 800 further down.
 */
export default (
  <Screen name="gashaponResultView">
    <Picture name="bg_img" source="hero/new_ui/get/rays" width={720} height={1680} />
    <node width={720} height={0} y={-360}>
      <Picture source={`${WHEEL}/fair`} anchorY={1} y={146} />
      <node width={720} height={800} anchorY={1} y={-270} GameSprite={{ source: 'activity/new_ui/hub/paint', color: '#260B34', sizeMode: 'custom' }} />
    </node>
    <Picture source={`${WHEEL}/legs`} anchorY={1} y={40} />
    <Picture source={`${WHEEL}/wheel`} y={30} />
    <Picture source={`${WHEEL}/hub`} y={30} />
    <Picture source="hero/new_ui/get/confetti" width={720} height={880} y={80} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Surface piece="pill_dark" width={150} height={42} x={-262} y={-46}>
        <IconWithNum name="haveInfo_item" size={38} x={-20} />
      </Surface>
      <Surface piece="pill_dark" width={176} height={42} x={-84} y={-46}>
        <IconWithNum name="haveInfo_money" size={38} x={-20} />
      </Surface>
    </node>
    <Caption name="lb_title" text="恭喜获得" size={96} color="#FFE27A" outline={12} outlineColor="#7A0F34" y={492} width={640} height={130} />
    <node name="reward_item" y={30} ListView={{}}>{prize}</node>
    <node name="gp_otherRewards" y={-398}>
      <Caption text="重复的宠物化作碎片" size={25} color="#FFE9C0" outline={4} width={660} height={36} />
    </node>
    <node name="gp_choices" width={720} height={0} Widget={{ bottom: 150 }}>
      <Choice name="btn_confirm" text="确 认" color="blue" width={198} x={-242} />
      <Choice name="btn_once" text="召 唤" color="green" cost="cost_1" width={202} x={-30} />
      <Choice name="btn_tenfold" text="十连召唤" color="yellow" cost="cost_10" width={256} x={212} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="toggle_skip" width={190} height={50} y={52} Toggle={{}}>
        <Picture name="off" source={`${KIT}/toggle_off`} x={-56} />
        <Picture name="on" source={`${KIT}/toggle_on`} x={-56} />
        <Caption text="跳过动画" size={24} align="left" x={-8} />
      </node>
    </node>
    <Picture name="flash" source="gacha/new_ui/shop/burst" width={3000} height={3000} />
  </Screen>
);
