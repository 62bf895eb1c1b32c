/*
 * Lays out a shelf of cans to knock open, each hiding a reward, with a pitcher in front. The cans
 * and two backgrounds sit in `_node_scroll`, which can slide to the next level, while the pitcher,
 * the ball and the controls stay outside it and keep still. Counters and the best prize stand at
 * the top, the buttons at the bottom. The tip and the blocking node are placed after the controls
 * and so lie over them.
 */
import { INK } from '#content/parts/palette';
import { Page, TimeLeft } from '#parts/Activity';
import { BigButton } from '#parts/Button';
import { HelpButton, PlayButton, SideTile } from '#parts/Events';
import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';

/**
 * Folder of the still pictures; the animations live apart, under `SPINE`.
 */
const UI = 'activity/new_ui/340';
/**
 * Here each animation has a folder of its own name, which `spine` relies on.
 */
const SPINE = 'activity/new_spine';
/**
 * Builds the settings of an animation from its name, used twice in the path: `ui_dianji` becomes
 * `activity/new_spine/ui_dianji/ui_dianji`. No animation is chosen to start with.
 */
const spine = (name: string) => ({ source: `${SPINE}/${name}/${name}` });
/** Of the pictures, whose middle is that of the screen. */
const HEIGHT = 1600;

/** How many cans stand on each board, and where that lies. */
const BOARDS: [count: number, y: number][] = [[2, 118], [3, -2], [4, -122], [5, -242]];
/**
 * `PITCH` is the distance from can to can, and `MIDDLE` the x on which every board is centred.
 */
const [PITCH, MIDDLE] = [102, 24];

/**
 * One can standing on a board at height `y`. The node is 120 high with its middle 56 above the
 * board, which is also the distance between boards, so rows meet without overlapping. It is as
 * wide as the pitch, though the picture is 130 and reaches over its neighbours. The burst lies
 * over the can and the reward over both.
 */
const can = (x: number, y: number) => (
  <node x={x} y={y + 56} width={PITCH} height={120} ActView340Item={{}}>
    <Picture name="img_can" width={130} height={170} x={5} y={15} />
    <node name="spine_burst" y={10} GameSpine={spine('ui_kaixiang')} />
    <node name="gp_reward">
      <Picture name="img_reward" width={80} height={80} />
      <Caption name="lb_reward" size={30} outline={5} x={44} y={-24} width={90} height={42} />
    </node>
  </node>
);

/**
 * Puts down each plank and then its cans, so that cans are drawn over their own board. A row is
 * centred by taking half its length off: with five cans the places are 24 + (0 - 2) * 102 = -180,
 * then -78, 24, 126 and 228; with two they are -27 and 75. `flatMap` leaves planks and cans side
 * by side in `gp_cans`, 4 planks and 14 cans, so a child's index is not the number of a can. A new
 * count also needs its own `plank_` picture.
 */
const pile = (
  <node name="gp_cans">
    {BOARDS.flatMap(([count, y]) => [
      <Picture source={`${UI}/plank_${count}`} x={MIDDLE} y={y - 8} />,
      ...Array.from({ length: count }, (_, place) => can(MIDDLE + (place - (count - 1) / 2) * PITCH, y)),
    ])}
  </node>
);

/** The best prize of the shelf is announced between the boards, so that one can play at once. */
const tip = (
  <node name="gp_tip" y={-296} scale={0.8}>
    <node name="_spine_tip" GameSpine={spine('ui_tsjl')}>
      <node name="_spine_tip_d" GameSpine={spine('ui_tsjl')} />
      <node name="_spine_tip_d2" GameSpine={spine('ui_saoguang')} />
      <node name="_spine_tip_d3" GameSpine={spine('ui_tsjl')} />
      <node name="_spine_tip_d4" GameSpine={spine('ui_tsjl')} />
      <Surface piece="panel" width={250} height={250} />
      <Item name="_icon_sp_tip" size={130} y={22} />
      <Text name="_lb_mid_tip" text="本层大奖" size={32} color="#B3380A" y={-84} width={210} height={44} />
    </node>
  </node>
);

/**
 * The next background stands one full `HEIGHT` above the main one, so lowering `_node_scroll` by
 * 1600 puts it exactly in the old one's place. While the scroll rests at 0, ball and cans share
 * the same coordinates, as `gp_cans` adds no shift. `_node_block_move` is a button over the whole
 * page, inactive at first; as the last child it catches taps meant for what lies below while it is
 * active. Its scale of 1 keeps it from changing size when pressed.
 */
export default (
  <Page name="ActView340">
    <node width={720} height={0} Widget={{ centerY: -31 }}>
      <node name="_node_scroll">
        <Picture name="_node_bg_main" width={720} height={HEIGHT} />
        <Picture name="_node_bg_next" width={720} height={HEIGHT} y={HEIGHT} />
        {pile}
      </node>
      <node name="pitcher" x={-232} y={-572} scale={1.5} GameSpine={{ source: 'model/hero_36/hero_36', defaultAnimation: 'daiji' }} />
      <Picture name="ball" source="shuzhi/item_baseball" width={44} height={44} active={false} />
    </node>
    <node name="_node_ui" width={720} height={1218} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
      <node width={720} height={0} Widget={{ top: 0 }}>
        <TimeLeft x={0} y={-46} />
        <node y={-145} x={0}>
          <Surface piece="btn_orange" width={200} height={56} />
          <Caption text="▲" size={22} x={-72} y={3} />
          <Caption name="lb_next" size={27} outline={4} x={14} y={3} width={140} height={40} />
        </node>
        <node x={-246} y={-268}>
          <Picture source={`${UI}/board_wide`} y={16} />
          <Caption name="lb_layer" size={32} color="#FFFFFF" outlineColor="#23806A" outline={5} y={36} width={170} height={46} />
          <Bar name="bar_opened" color="blue" width={146} height={18} y={0} />
          <Text name="lb_opened" size={23} color={INK} y={-32} width={170} height={34} />
        </node>
        <node x={264} y={-290}>
          <Picture source={`${UI}/board_best`} y={16} />
          <Text text="本层大奖" size={25} color="#B3380A" y={62} width={140} height={36} />
          <Item name="item_best" size={88} y={0} />
          <node name="btn_pick" width={110} height={56} y={-62}>
            <Text text="更换" size={24} color="#1F5FA8" width={90} height={34} />
          </node>
          <node name="_spine_down" y={0} GameSpine={spine('ui_dianji')} />
        </node>
        <SideTile icon="magnifying-glass-tilted-left" text="奖池" name="btn_pool" x={-306} y={-430} />
        <HelpButton x={306} y={-450} />
      </node>
      <node width={720} height={0} Widget={{ bottom: 0 }}>
        <Caption name="lb_hint" text="点一个罐子，敲开它" size={25} outline={4} x={162} y={156} width={340} height={38} />
        <BigButton name="btn_next" text="更上一层" color="green" width={170} height={92} size={32} x={-70} y={78} />
        <PlayButton name="btn_all" text="一键敲开" width={336} height={112} x={180} y={78} />
      </node>
    </node>
    <node width={720} height={0} Widget={{ top: 0 }}>{tip}</node>
    <node
      name="_node_block_move"
      width={720}
      height={1218}
      active={false}
      Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}
      GameButton={{ Scale: 1, ClickSound: '' }}
    />
  </Page>
);
