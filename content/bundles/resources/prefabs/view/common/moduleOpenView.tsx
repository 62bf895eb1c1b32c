/*
 * Describes the screen that announces newly opened features. A large button area lies at the back,
 * with an effect, a headline and a row holder over it. One lantern, `gp_fly`, is drawn last and so
 * stands in front of the rest.
 */
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';

const LIGHT = 'resources/new_ui/moduleOpen/spine/ui_xingongnengkaiqi';

/** The lantern of one feature. The screen knows picture and name by their places. */
function NewFeature() {
  // Child order matters, since lookup goes by place: counted from zero, `picture` is 3 and `name`
  // is 5. Adding a node before them shifts both.
  return (
    <node name="gp_fly" width={230} height={360}>
      <Picture name="light" source="hangup/new_ui/light" scale={1.5} />
      <Picture name="string" source="resources/ui/kit/bar_back" width={6} height={136} y={154} />
      <Picture name="lantern" source="hangup/new_ui/great_lantern" y={-22} />
      <Picture name="picture" width={120} height={120} y={-50} />
      <Surface name="plate" piece="btn_orange" width={190} height={64} y={-200} />
      <Caption name="name" size={30} y={-197} width={170} height={44} />
    </node>
  );
}

/**
 * `gp_main` is 1600 high, more than the root's 1000, so taps beyond the root still reach it. The
 * scroll view has both directions off and cannot be dragged. `gp_center` is anchored at its left
 * edge, so it widens to the right.
 */
export default (
  <node name="moduleOpenView" width={720} height={1000}>
    <node name="gp_main" width={720} height={1600} GameButton={{ Scale: 1, ClickSound: '' }} />
    <node name="effect" y={330} scale={1.5} GameSpine={{ source: LIGHT, defaultAnimation: 'ui_xingongnengkaiqi_01' }} />
    <Caption name="lb_desc" text="新功能开启" size={46} y={334} />
    <node name="sl_content" width={720} height={560} y={-20} ScrollView={{ vertical: false, horizontal: false }}>
      <node name="content" width={720} height={560}>
        <node name="gp_center" height={560} anchorX={0} />
      </node>
    </node>
    <Caption text="点击任意地方关闭" size={24} y={-400} />
    <NewFeature />
  </node>
);
