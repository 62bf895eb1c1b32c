import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { IconWithNum } from '#parts/IconWithNum';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const SHOP = 'gacha/new_ui/shop';

/** Lanterns and what comes out of them stand on a board with the name. */
const prize = (
  <node width={158} height={196}>
    <Picture name="light" source={`${SHOP}/burst`} width={230} height={230} y={18} />
    <Picture source={`${SHOP}/shelf`} width={162} height={60} y={-72} />
    <node name="inside" y={18}>
      <Item name="baseItem" size={124} tappable={false} />
      <Caption name="lb_name" size={23} y={-79} width={146} height={32} />
      <Surface name="gp_new" piece="btn_small_red" width={56} height={34} x={52} y={66}>
        <Caption text="新" size={21} y={2} />
      </Surface>
      <Surface name="gp_chips" piece="pill_dark" width={118} height={32} y={-43}>
        <Caption name="lb_chips" size={20} width={108} height={28} outline={0} />
      </Surface>
    </node>
    <node name="lantern" y={14}>
      <Picture name="lower" anchorY={1} y={6} />
      <Picture name="upper" anchorY={0} y={-6} />
    </node>
  </node>
);

function Choice({ name, text, color, cost, x }: NodeProperties & { text: string; color: string; cost?: string }) {
  return (
    <node name={name} width={216} height={100} x={x} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Surface piece={`btn_${color}`} width={216} height={100} />
      <Caption text={text} size={32} outline={5} outlineColor={BUTTON_OUTLINE} y={cost ? 18 : 4} width={196} height={48} />
      {cost !== undefined && <IconWithNum name={cost} size={38} y={-22} />}
    </node>
  );
}

export default (
  <Screen name="gashaponResultView">
    <Picture name="bg_img" source="hero/new_ui/get/rays" width={720} height={1680} />
    <Picture source="hero/new_ui/get/halo" width={740} height={740} y={50} />
    <Picture source="hero/new_ui/get/confetti" width={720} height={880} y={120} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${SHOP}/awning`} y={-72} />
      <Surface piece="pill_dark" width={150} height={42} x={-250} y={-46}>
        <IconWithNum name="haveInfo_item" size={38} x={-20} />
      </Surface>
      <Surface piece="pill_dark" width={176} height={42} x={-76} y={-46}>
        <IconWithNum name="haveInfo_money" size={38} x={-20} />
      </Surface>
    </node>
    <Caption name="lb_title" text="恭 喜 获 得" size={64} color="#FFE27A" outline={8} outlineColor="#7A0F34" y={440} />
    <Items name="reward_item" type="grid" gapX={8} gapY={14} align="center" width={680} height={640} y={70} item={prize} />
    <node name="gp_otherRewards" y={-300}>
      <Caption text="重复的宠物化作碎片" size={24} />
    </node>
    <node name="gp_choices" width={720} height={0} Widget={{ bottom: 156 }}>
      <Choice name="btn_confirm" text="确 认" color="blue" x={-236} />
      <Choice name="btn_once" text="召 唤" color="green" cost="cost_1" x={0} />
      <Choice name="btn_tenfold" text="十连召唤" color="yellow" cost="cost_10" x={236} />
    </node>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <node name="toggle_skip" width={190} height={50} y={56} Toggle={{}}>
        <Picture name="off" source={`${KIT}/toggle_off`} x={-56} />
        <Picture name="on" source={`${KIT}/toggle_on`} x={-56} />
        <Caption text="跳过动画" size={24} align="left" x={-8} />
      </node>
    </node>
    <Picture name="flash" source={`${SHOP}/burst`} width={3000} height={3000} />
  </Screen>
);
