/*
 * Builds the popup shown after a tank upgrade: a heading, the tank in front of its effects, and a
 * list of what has changed.
 */
import { KIT } from '#content/parts/palette';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

/**
 * A wider form of the upgrade line in the main view, with the same child names for the same
 * component. Six rows fit the mask: 6 × 58 + 5 × 2 = 358 of 372; the rest of a longer list is
 * clipped.
 */
const row = (
  <node width={560} height={58} FishTankUpInfoItem={{}}>
    <Surface name="item_bg" piece="pill_dark" width={560} height={54} />
    <Caption name="label1" size={27} x={-180} width={190} height={40} />
    <Caption name="label2" size={27} x={0} width={180} height={40} />
    <node name="jiantou_img" x={110}>
      <Picture name="upArrow" source={`${KIT}/arrow_right`} width={36} height={36} />
    </node>
    <Caption name="label3" size={28} x={200} width={170} height={40} />
  </node>
);

/**
 * The three effects share one source and differ in depth: two are drawn behind the tank,
 * heroBgEffect01 in front of it. The glass is 16 larger than the water each way, leaving a rim of
 * 8. The Layout stacks the list and the full-level sign, so their y values are not set by hand.
 */
export default (
  <node name="fish_tank_upgrade_result_view" width={640} height={960}>
    <node name="heroBgEffect" y={210} scale={1.6} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <node name="heroBgEffect02" y={210} scale={1.6} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <Caption name="biaoti_zi" size={56} outline={7} color="#FFF3A0" y={430} />
    <node name="modelScaleNode" y={200}>
      <Picture source="fish_tank/new_ui/water" width={400} height={230} />
      <Picture source="fish_tank/new_ui/glass" width={416} height={246} />
    </node>
    <node name="heroBgEffect01" y={210} scale={1.6} GameSpine={{ source: 'resources/spine/new_ui/ui_shengxing/ui_shengxing' }} />
    <node name="layoutGroup" width={600} height={420} y={-170} Layout={{ type: 'column', gapY: 14 }}>
      <node name="maskNode" width={580} height={372} Mask={{}}>
        <Items name="fish_up_info_list" type="column" gap={2} width={560} height={372} item={row} />
      </node>
      <Surface name="fullLevel_img" piece="btn_red" width={180} height={60}>
        <Caption text="已满级" size={28} y={3} />
      </Surface>
    </node>
    <Caption name="closeTips" text="点击空白处关闭" size={24} y={-446} />
  </node>
);
