/*
 * Composes the main fishing screen from four groups: the scene with water, fisher and fish, the
 * round signs at the sides, the top bar and the bottom controls. The bars and signs are tied to
 * the screen edges by Widget, while the scene keeps its place around the centre. Within the scene,
 * order is depth: fish_shadow comes before the pier and is covered by it, whereas _attached_fish
 * comes after the rod and hangs in front. Hidden parts start in one of two ways, active={false} or
 * opacity={0}, and whatever shows them has to undo the right one.
 */
import { KIT } from '#content/parts/palette';
import { FishFigure, GearSlot, RoundSign } from '#parts/Fishing';
import { Items } from '#parts/List';
import { CloseButton } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';

/**
 * Prefix for the still art of this screen. Skeletons under fishing/spine and the icons from KIT or
 * shuzhi are addressed separately, so moving this folder leaves them alone.
 */
const UI = 'fishing/new_ui';

/** The fisher on his pier, whoever watches him, and what comes up out of the water. */
const scene = (
  <node name="scene" width={720} height={1280}>
    <node name="_speedLineSpine" y={-60} scale={1.5} active={false} GameSpine={{ source: 'fishing/spine/ui_diaoyu_heixian/ui_diaoyu_heixian' }} />
    <node name="water" y={160} GameSpine={{ source: 'fishing/spine/water/water', defaultAnimation: 'daiji' }} />
    <FishFigure name="fish_shadow" dark />
    <Picture source={`${UI}/pier`} x={-202} y={80} />
    <node name="companion" width={120} height={150} anchorY={0} x={-294} y={204} scale={0.86} HeroDynamicModel={{}} />
    <node name="fishing_line" Drawing={{}} />
    <Picture name="img_gleam" source={`${UI}/gleam_1`} width={420} height={420} opacity={0} />
    <node name="_rodSpine" x={-152} y={172} scale={1.5} GameSpine={{}} />
    <FishFigure name="_attached_fish" scale={1.15} />
    <Caption name="lb_toast" size={46} outline={6} y={-60} opacity={0} width={600} height={70} />
  </node>
);

/**
 * _lb_fishingExp comes after _expbar and nearly shares its centre, so the numbers are written
 * across the bar. img_brocken starts inactive on the corner of the same button, and a tap on it
 * counts as a tap on btn_level.
 */
const top = (
  <node name="top" width={720} height={110} Widget={{ top: 0, left: 0, right: 0 }}>
    <node name="btn_level" width={330} height={92} x={-186} y={-2} GameButton={{}}>
      <Surface piece="pill_dark" width={330} height={92} />
      <Caption name="_lb_fishingLevel" size={26} x={-84} width={150} height={76} />
      <Bar name="_expbar" color="blue" width={150} height={22} x={72} y={-8} dark />
      <Caption name="_lb_fishingExp" size={22} x={72} y={-7} width={146} height={28} />
      <Picture name="img_brocken" source={`${KIT}/arrow_up`} width={44} height={44} x={138} y={26} active={false} />
    </node>
    <ResourceBar x={88} y={12} width={160} />
    <node name="btn_help" width={80} height={80} x={214} y={4} GameButton={{}}>
      <Picture source={`${KIT}/help`} width={60} height={60} />
    </node>
    <CloseButton x={308} y={2} />
  </node>
);

/**
 * The pin at 116 leaves 6 units under the top bar, which is 110 high. The right-hand signs step
 * down by 104 (150, 46, -58), so another one in that column belongs at -162. _debug_panel starts
 * inactive and reaches well below this group's own height.
 */
const sides = (
  <node name="sides" width={720} height={420} Widget={{ top: 116 }}>
    <RoundSign name="btn_task" icon="shuzhi/item_scroll" text="任务" x={-306} y={150} />
    <RoundSign name="btn_ground" icon="shuzhi/item_world-map" text="渔场" x={306} y={150} />
    <RoundSign name="btn_book" icon="shuzhi/item_open-book" text="图鉴" x={306} y={46} />
    <RoundSign name="btn_attr" icon="shuzhi/item_light-bulb" text="心得" x={306} y={-58} />
    <RoundSign name="btn_card" icon="shuzhi/item_bento-box" text="钓鱼卡" x={-188} y={150} />
    <RoundSign name="btn_debug" icon="shuzhi/item_gear" text="记录" x={-306} y={46} />
    <node name="_debug_panel" y={-330} active={false}>
      <Surface piece="card_dark" width={640} height={420} />
      <Text name="lb_debug" size={22} align="left" x={-300} width={600} height={400} color="#FFFFFF" />
    </node>
  </node>
);

/**
 * lb_hint and _gp_host_work share one position, and the second starts inactive, so showing it
 * calls for hiding the hint. btn_bait, btn_shop and btn_box overlap a little; where they do, the
 * later sibling lies on top and takes the touch, so reordering them changes which button answers.
 * img_rim is a radial fill that begins at a quarter turn, the top of the reel, and is empty at
 * fillRange 0; a range of 0.5 would draw half the ring and 1 the whole of it.
 */
const bottom = (
  <node name="bottom" width={720} height={300} Widget={{ bottom: 0, left: 0, right: 0 }}>
    <Caption name="lb_hint" text="点一下线轮，抛出鱼竿" size={24} x={-110} y={172} width={420} height={36} />
    <node name="_gp_host_work" x={-110} y={172} active={false}>
      <Surface piece="pill_green" width={300} height={46} />
      <Caption text="自动钓鱼中…" size={24} width={280} height={36} />
    </node>
    <Picture source={`${UI}/tackle_box`} anchorY={1} y={102} />
    <Items name="list_equip" width={450} height={104} gap={12} x={-114} y={24} item={<GearSlot />} />
    <node name="btn_bait" width={96} height={96} x={-278} y={-86} GameButton={{}}>
      <Picture name="_baitBg" width={92} height={92} />
      <Picture name="_baitIcon" width={64} height={64} y={4} />
      <Caption name="_baitNum" size={22} y={-34} width={100} height={30} />
    </node>
    <node name="btn_shop" width={80} height={80} x={-234} y={-50} GameButton={{}}>
      <Picture source={`${KIT}/icon_add`} width={36} height={36} />
    </node>
    <node name="btn_box" width={96} height={96} x={-166} y={-86} GameButton={{}}>
      <Picture source="resources/new_ui/common/item_frame/common_img_wpkuang01" width={92} height={92} />
      <Picture source={`${UI}/bucket`} width={66} height={66} y={6} />
      <Caption text="鱼箱" size={22} y={-34} width={100} height={30} />
    </node>
    <node name="_btn_host" width={142} height={92} x={-36} y={-84} GameButton={{}}>
      <Surface piece="btn_blue" width={142} height={92} />
      <Picture name="img_host" width={56} height={56} x={-38} y={4} />
      <Caption text="自动" size={28} x={26} y={4} width={76} height={40} />
      <Caption name="lb_unlokc_tips" size={22} y={-32} width={180} height={30} />
    </node>
    <node name="btn_host_set" width={80} height={80} x={76} y={-86} GameButton={{}}>
      <Picture source="shuzhi/item_gear" width={54} height={54} />
    </node>
    <node name="btn_power" width={190} height={80} x={240} y={128} GameButton={{}}>
      <Surface piece="pill_dark" width={180} height={46} />
      <Picture source={`${KIT}/icon_energy`} width={40} height={40} x={-72} />
      <Caption name="_lb_num_power" size={27} width={100} height={38} />
      <Picture source={`${KIT}/icon_add`} width={36} height={36} x={78} />
      <Caption name="lb_powerTime" size={22} x={-160} width={130} height={30} align="right" />
    </node>
    <node name="btn_cast" width={200} height={200} x={240} y={-24} GameButton={{ Scale: 0.96 }}>
      <Picture source={`${UI}/reel`} />
      <node
        name="img_rim"
        width={184}
        height={184}
        GameSprite={{ source: `${UI}/reel_rim`, type: 'filled', fillType: 'radial', fillStart: 0.25, fillRange: 0 }}
      />
      <Caption name="lb_cast" size={42} outline={6} outlineColor="#5A3413" width={150} height={56} />
    </node>
  </node>
);

/**
 * The background comes first and the level-up effect last, so the effect plays over the scene and
 * both bars. _sp_levelup and its caption share y 60 and must be raised together; at opacity 0 they
 * stay active in the tree, merely unseen.
 */
export default (
  <Screen name="fishingMainView">
    <Picture name="_img_bg" width={720} height={1600} />
    {scene}
    {sides}
    {top}
    {bottom}
    <node name="_sp_levelup" y={60} scale={1.6} opacity={0} GameSpine={{}} />
    <Caption name="_lb_level_up_effect" text="渔夫升级了！" size={44} outline={6} color="#FFF3A0" y={60} opacity={0} />
  </Screen>
);
