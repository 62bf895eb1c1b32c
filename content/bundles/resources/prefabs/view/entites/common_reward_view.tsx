/*
 * Describes the screen for rewards just received, with two ways to show them: `gp_tray`, a board
 * carried by a crew, and `gp_cart`, which starts inactive and adds three riders above its own
 * grid. Code has to switch between the two and fill the list that is visible. Both holders contain
 * nodes named `paws0` to `paws4`, so these must be looked up within their holder. Tips, the advert
 * block, buttons and hints follow in the `gp_below` column, which hangs from its top edge and
 * grows downwards.
 */
import { CostButton } from '#parts/Button';
import { CheckBox } from '#parts/CheckBox';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { ResourceBar } from '#parts/ResourceBar';
import { RewardEntry } from '#parts/RewardEntry';
import { Rope } from '#parts/Street';
import { Caption } from '#parts/Text';
import type { PrefabNode } from '#prefab/vocabulary';

/**
 * Rider measures follow from the size: for 176 the centre is at 176 / 2 + 4 = 92, the shine is
 * scaled by 176 / 142, about 1.24, and the name stands 114 above the centre. In the trunk,
 * `anchorY` 95 / 140 puts the origin 45 below the top, half of the 90 icon, and leaves 50 below it
 * for the name.
 */
const LOOT = 'resources/ui/loot';
/** Where their paws hold the board. */
const TEAM = [-264, -134, 0, 134, 264];
/** Where two of them look over the rim of the cart. */
const LOOKOUT = 312;

/** Those on the cart's rim, the best in the middle. */
const RIDERS = [[0, 176], [-190, 142], [190, 142]] as const;
/** There the name stands above the thing: below it are the others. */
const rider = ([x, size]: (typeof RIDERS)[number], place: number): PrefabNode => (
  <node x={x} y={size / 2 + 4}>
    <Picture source={`${LOOT}/shine`} scale={size / 142} />
    <RewardEntry name={`rider${place}`} size={size} showName={false} />
    <Caption
      name={`lb_rider${place}`}
      size={place ? 25 : 31}
      outline={4}
      color={place ? '#FFF3D0' : '#FFE9A0'}
      y={size / 2 + 26}
      width={size + 36}
      height={40}
    />
  </node>
);

/** For more than the board can hold. */
const cart = (
  <node name="gp_cart" active={false}>
    <Picture source={`${LOOT}/cart`} anchorY={1} y={30} />
    {[-LOOKOUT, -104, 0, 104, LOOKOUT].map((x, i) => <Picture name={`paws${i}`} x={x} {...(Math.abs(x) === LOOKOUT ? { y: 4, scale: 0.72 } : { y: -452 })} />)}
    {[-238, 238].map((x) => <Picture source={`${LOOT}/wheel`} x={x} y={-528} />)}
    <List
      name="trunk"
      type="grid"
      gapX={4}
      gapY={6}
      padding={10}
      width={620}
      height={372}
      y={-236}
      item={<RewardEntry size={90} width={120} height={140} anchorY={95 / 140} flashes={false} nameSize={44} />}
    />
    {RIDERS.map(rider)}
  </node>
);

/**
 * `TEAM` gives the paws their x, but for the carriers it decides only the direction: those at 134
 * and 264 are mirrored, while the middle one at 0 is not. The paws come after the board and so are
 * drawn over its edge. `block_node` is last and as large as the root, so it lies over every other
 * node here, the buttons included.
 */
export default (
  <node name="common_reward_view" width={720} height={1280}>
    <Picture source="battle/new_ui/dusk_over_street" width={1000} height={1700} />
    <Picture source={`${LOOT}/stage`} width={720} height={1280} />
    <Rope y={610} width={740} sag={46} />
    <node name="gp_title">
      <node name="titleEffect" GameSpine={{ source: 'resources/spine/new_ui/ui_gongxihuode/ui_gongxihuode' }} />
      <Caption name="lb_title" text="恭喜获得" size={72} outline={9} outlineColor="#8A2A0F" color="#FFE27A" />
    </node>
    {/* `placeCrew` tells where they stand. */}
    <node name="gp_cheer">
      {TEAM.map((x, i) => (
        <node
          name={`carrier${i}`}
          width={110}
          height={150}
          anchorY={0}
          scaleX={x > 60 ? -1 : 1}
          RoleSpine={{ defaultAnimation: 'daiji' }}
        />
      ))}
    </node>
    <node name="gp_tray">
      <Picture name="board" source={`${LOOT}/board`} anchorY={0.94} />
      {TEAM.map((x, i) => <Picture name={`paws${i}`} x={x} y={-92} />)}
      <List name="list" type="grid" gapX={34} gapY={44} padding={32} item={<RewardEntry size={130} />} />
    </node>
    {cart}
    <ResourceBar x={196} y={600} />
    <node name="gp_below" width={700} anchorY={1} Layout={{ type: 'column', fit: true, gapY: 16 }}>
      <Caption name="sweep_tip_lb" size={26} width={640} />
      <node name="gp_reward_tip" width={640} Layout={{ type: 'column', fit: true, gapY: 8 }}>
        <Caption name="lb_tips_2" size={24} width={640} />
        <Items name="content2" width={640} height={100} gap={16} align="center" item={<Item size={96} />} itemComponent="BaseItem" />
      </node>
      <node name="btn_ad_box" width={560} height={80}>
        <node name="btn_ad" width={170} height={80} x={-180} GameButton={{}}>
          <Surface piece="btn_green" width={170} height={76} />
          <Picture source="shuzhi/item_clapper-board" width={44} height={44} x={-50} y={4} />
          <Caption name="btn_adv_label" size={24} x={24} y={3} width={100} height={40} />
        </node>
        <Caption name="lb_ad1" size={24} align="left" x={-76} y={14} width={350} height={32} />
        <Caption name="lb_ad2" size={22} align="left" x={-76} y={-16} width={350} height={30} color="#FFE27A" />
      </node>
      <node name="bottom_btn_gp" width={640} height={96} Layout={{ type: 'row', gapX: 40, align: 'center' }}>
        <CostButton name="sure_btn" color="blue" width={270} height={84} />
        <CostButton name="open_crystal_btn" width={270} height={84} />
      </node>
      <CheckBox name="toggle_skip" text="跳过动画" color="#FFFFFF" />
      <Caption name="countdownLb" text="3秒后自动关闭" size={24} />
      <Caption name="lb_close" text="点击任意空白地方关闭" size={24} />
    </node>
    <node name="block_node" width={720} height={1280} />
  </node>
);
