/*
 * Builds the screen of the crystal tower turntable as one static node tree: a prize grid, a chest
 * on a pedestal and a points bar with its exchange button. The parts are plain constants, put
 * together in the default export, where the order of siblings also decides what is drawn on top.
 * The stage keeps to the centre, while points, title and buttons are pinned to the screen edges so
 * that they follow taller or shorter screens. Texts, rewards and most pictures are left empty
 * here, and nodes that start inactive wait for code to switch them on.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { BigButton } from '#parts/Button';
import { Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar, RedDot } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';

const UI = 'crystal_tower/new_ui';
/**
 * Only box_spine carries this source from the start; box_img stands at the same place and scale
 * without one.
 */
const BOX = 'crystal_tower/spine/ui_baoxiang_dongxiao/ui_baoxiang_dongxiao';
/** Up to the menu of the home screen. */
const MENU = 118;
const richText = { horizontalAlign: 'center', fontSize: 25, maxWidth: 620 } as const;

/**
 * Number and effect come after the reward picture, so they are drawn over it. The dark pill and
 * the number share y -70 and have to be moved together.
 */
const grid = (
  <node name="crystal_turntable_grid" width={300} height={320} CrystalTurntableGridComp={{}}>
    <Picture name="grid_bg" width={300} height={320} />
    <node name="gp_reward">
      <Picture name="grid_reward" width={118} height={118} y={-10} />
      <Surface piece="pill_dark" width={78} height={38} y={-70} />
      <Caption name="grid_reward_num" size={25} y={-70} width={72} height={34} />
      <node name="grid_spine_sg" y={-20} scale={0.7} GameSpine={{}} />
    </node>
  </node>
);

/**
 * The mask is 700 high around y 200, so its lower edge is at -150 and whatever the pedestal or
 * chest shows below that is cut off. The grid stands outside the mask and is never clipped by it.
 * It reaches from 28 down to -292, so the orange plate at -90 must come after it to stay readable.
 * drift_parent is last and covers the whole stage, so what is put into it appears above everything
 * here.
 */
const stage = (
  <node name="stage" width={720} height={1280}>
    <Picture source={`${UI}/rays`} y={70} />
    <node name="dizuo_mask" width={520} height={700} y={200} Mask={{}}>
      <node name="img_dizuo" y={0}>
        <Picture source={`${UI}/pedestal`} y={-262} />
        <node name="gp_box">
          <node name="box_img" y={-276} scale={1.1} GameSpine={{}} />
          <node name="box_spine" y={-276} scale={1.1} active={false} GameSpine={{ source: BOX }} />
        </node>
      </node>
    </node>
    <node name="gp_grid" y={-132}>{grid}</node>
    <Surface piece="btn_orange" width={248} height={56} y={-90} />
    <Caption name="box_name" size={26} x={-32} y={-87} width={150} height={40} outlineColor={BUTTON_OUTLINE} />
    <Caption name="box_num" size={26} x={80} y={-87} width={70} height={40} color="#FFF3A0" outlineColor={BUTTON_OUTLINE} />
    <node name="drift_parent" width={720} height={1280} />
  </node>
);

/**
 * The coin, dirft_obj and collectEffect share the point (-212, 20); move one and the others must
 * follow. The latter two start inactive, on top of the coin. The bar begins empty with part 0.
 */
const score = (
  <node name="score" width={720} height={130}>
    <Surface piece="pill_dark" width={476} height={54} x={14} y={20} />
    <Bar name="bonus_points_pro_bar" width={430} height={30} x={20} y={20} part={0} />
    <Caption name="lb_points" size={25} x={20} y={21} width={300} height={38} />
    <Picture name="coin" source={`${UI}/note`} width={72} height={72} x={-212} y={20} />
    <node name="dirft_obj" width={64} height={64} x={-212} y={20} active={false}>
      <Picture source={`${UI}/note`} />
    </node>
    <node name="collectEffect" x={-212} y={20} active={false} GameSpine={{ source: 'resources/spine/new_ui/ui_shoujixingxing/ui_shoujixingxing' }} />
    <node name="difference" y={-36}>
      <node name="difference_count_lb" width={620} GameRichText={richText} />
    </node>
    <node name="exchange_btn" width={96} height={96} x={300} y={20} CommonButtonComponent={{ ClickSound: 'UI_Click1' }}>
      <Surface piece="btn_purple" width={94} height={92} />
      <Picture name="icon" width={70} height={70} y={3} />
      <RedDot name="bouns_red_point" x={40} y={40} active={false} />
    </node>
  </node>
);

/**
 * The background is 1600 high against the 1280 of the stage, so tall screens show no bare strip.
 * The button group is pinned at 118 + 20 = 138 from the bottom, clear of the menu. block_panel
 * comes last to lie above everything else, and starts inactive.
 */
export default (
  <Screen name="crystal_turntable_main_view">
    <Picture source={`${UI}/square`} width={720} height={1600} />
    {stage}
    {pinned({ top: 96 }, score)}
    {pinned({ top: 10 }, <Title text="水晶塔" width={260} />)}
    {pinned({ bottom: MENU + 20 }, (
      <node width={720} height={170}>
        <node name="lb_box_info" width={620} y={64} GameRichText={richText} />
        <BigButton name="btn_ope" text="开启" size={38} width={368} height={98} y={-20} />
        <node name="help_btn" width={84} height={84} x={302} y={-14} GameButton={{}}>
          <Picture source={`${KIT}/help`} width={76} height={76} />
        </node>
      </node>
    ))}
    <node name="block_panel" width={720} height={1700} active={false} />
  </Screen>
);
