/*
 * Lays out the friends page: a list of people on wires, a search box, a roof at the bottom with
 * buttons, and a strip of figures on top. One row layout serves friends, applications and
 * recommendations, with a group of controls for each. The roof likewise holds the buttons of
 * several modes on top of each other. The layout itself chooses nothing, so the code behind it has
 * to switch groups and buttons by node name, and a new control must be placed in the group whose
 * mode it belongs to. Swallows on bare wires and the list's own empty node are two separate ways
 * to show that nobody is there.
 */
import { BUTTON_OUTLINE, KIT } from '#content/parts/palette';
import { BigButton, CostButton, SmallButton } from '#parts/Button';
import { DishPlace } from '#parts/DishPlace';
import { Input } from '#parts/Input';
import { List } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Power } from '#parts/Power';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Wires, wheels, legs, swallows and the roof are all found under this folder.
 */
const WIRES = 'friend/new_ui/wires';

/** Swallows keep the wires warm until friends come: where they sit, and the way they look. */
const QUIET = [[[-196, 1], [-96, 1], [214, -1]], [[-250, 1], [120, -1]]] as const;

/** What simmers at his home rolls along the wire. */
const Dish = (place: NodeProperties) => (
  <node name="gp_can" {...place}>
    <Picture source={`${WIRES}/wheels`} y={-56} />
    <node name="img_canFrame" width={84} height={84} GameSprite={{ source: 'friend/ui2/jy_img_huikuang' }} />
    <node name="img_can" width={64} height={64} GameSprite={{ source: '' }} GameButton={{ ClickSound: 'UI_Click1' }} />
    <SmallButton name="btn_capture" text="占领" color="green" size={24} width={92} height={50} y={-62} />
    <Surface name="gp_canState" piece="pill_dark" width={124} height={36} y={-70}>
      <Caption name="lb_canState" size={22} outline={0} width={114} height={30} />
    </Surface>
  </node>
);

/** A present on two legs. */
const Gift = (place: NodeProperties) => (
  <node name="btn_gift" width={92} height={112} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Picture source={`${WIRES}/legs`} y={-54} />
    <node name="gift_ground" width={88} height={92} y={2} GameSprite={{ source: `${KIT}/btn_yellow`, type: 'sliced' }} />
    <Picture name="img_gift" y={18} scale={0.86} />
    <Caption name="lb_gift" size={23} y={-24} width={80} height={32} outlineColor={BUTTON_OUTLINE} />
    <RedDot name="gift_dot" x={38} y={44} />
  </node>
);

/**
 * The groups gp_friend, gp_apply and gp_recomend use the same right half, so one should be visible
 * at a time: refuse covers x 42 to 154 and agree 170 to 282, while apply covers 139 to 289. Within
 * gp_friend, the gift at x 252 and gp_noPet at x 250 are alternatives in the same way. The head
 * node has no picture of its own; it lies over the figure and catches the touches meant for it.
 * With anchorY 0 the figure's feet are at y -62, close to the wire at -58. The row's height of 158
 * is also the distance between the quiet wires below.
 */
const row = (
  <node width={720} height={158}>
    <Picture name="wire" source={`${WIRES}/wire_on`} y={-58} />
    <node name="figure" width={110} height={130} anchorY={0} x={-284} y={-62} scale={0.78} RoleSpine={{ defaultAnimation: 'daiji' }} />
    <node name="snore" x={-290} y={46} scale={0.5} GameSpine={{ source: 'hangup/new_spine/snore/snore', defaultAnimation: 'daiji' }} />
    <node name="head" width={130} height={140} x={-270} PlayerHeadDataComponent={{}} GameButton={{}} />
    <Caption name="lb_name" size={26} align="left" x={-174} y={44} width={206} height={54} />
    <Caption name="lb_fightCap" size={22} color="#FFE27A" align="left" x={-174} y={6} width={188} height={32} />
    <Surface piece="pill_dark" width={118} height={34} x={-121} y={-26}>
      <Caption name="lb_state" size={22} width={108} height={30} />
    </Surface>
    <Caption name="lb_stage" size={22} color="#C9D6F2" align="left" x={-56} y={-24} width={120} height={32} />
    <node name="gp_friend">
      <Dish x={102} y={14} />
      <Gift x={252} y={2} />
      <node name="gp_noPet" width={130} height={104} x={250} y={-6} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source="shuzhi/item_dog-face" width={58} height={58} y={14} opacity={150} />
        <Picture source={`${KIT}/icon_locked`} x={26} y={-2} />
        <Caption name="lb_noPet" size={22} y={-36} width={136} height={30} />
      </node>
    </node>
    <node name="gp_apply">
      <SmallButton name="btn_refuse" text="拒绝" color="blue" width={112} x={98} />
      <SmallButton name="btn_agree" text="同意" width={112} x={226} />
    </node>
    <node name="gp_recomend">
      <SmallButton name="btn_apply" text="申请" size={28} width={150} height={72} x={214} />
    </node>
  </node>
);

/** The only one on the lowest wire. */
const waiting = (
  <node name="emptyTip">
    <Picture source={`${WIRES}/wire_off`} y={110} />
    <Picture source="resources/ui/props/idler-hero_54-bowl" anchorY={0} y={92} />
    <Text text="这根电线上还没有人" size={26} y={294} width={560} height={40} color="#FFFFFF" />
  </node>
);

/**
 * Each quiet wire sits at 4 - line * 158, so the two are at y 4 and -154, one row apart; if the
 * row height changes, change this number too. A bird's second value goes to scaleX, and -1 turns
 * it to face the other way. The list stands on its lower edge, from y -326 to 469, and the search
 * box takes 392 to 468 of that. The roof hangs from y -318 and, drawn later, covers the last 8 of
 * the list. Its dish places step by 112, at x -300, -188 and -76, where btn_rejectAll also lies.
 */
export default (
  <Screen name="friendMainSubView">
    <node name="gp_quiet">
      {QUIET.map((birds, line) => (
        <node y={4 - line * 158}>
          <Picture source={`${WIRES}/wire_off`} />
          {birds.map(([x, side]) => <Picture source={`${WIRES}/swallow`} anchorY={0} x={x} y={2} scaleX={side} />)}
        </node>
      ))}
      <Text text="还没有邻居，先交个朋友吧" size={26} y={200} width={560} height={40} color="#FFFFFF" />
    </node>
    <List name="list" width={720} height={795} anchorY={0} y={-326} gap={0} padding={12} item={row} empty={waiting} />
    <BigButton name="btn_find" text="找朋友" width={240} y={126} />
    <node name="_gp_search" width={660} height={76} y={430}>
      <Input name="edit_search" placeholder="输入玩家名字或编号" maxLength={20} width={470} x={-90} />
      <node name="btn_clear" width={80} height={80} x={108} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${KIT}/close`} scale={0.6} />
      </node>
      <SmallButton name="btn_search" text="搜索" width={130} x={232} />
    </node>
    <node name="_gp_wx">
      <BigButton name="btn_addMe" text="邀请好友" width={320} />
    </node>
    <node width={720} height={400} anchorY={1} y={-318} GameSprite={{ source: `${WIRES}/roof` }}>
      <node name="_gp_cans" y={-96}>
        {[0, 1, 2].map((number) => <DishPlace name={`btn_can${number}`} scale={0.7} x={-300 + number * 112} />)}
      </node>
      <BigButton name="btn_giftAll" text="一键赠送" size={38} width={320} height={100} x={186} y={-96} />
      <BigButton name="btn_rejectAll" text="全部拒绝" color="blue" width={240} x={-150} y={-96} />
      <BigButton name="btn_agreeAll" text="全部同意" width={280} x={142} y={-96} />
      <CostButton name="btn_refresh" text="免费刷新" width={300} height={92} y={-100} />
      <Caption name="lb_refresh" size={22} y={-38} width={300} height={30} x={-240} />
    </node>
    <node width={720} height={100} Widget={{ top: 0 }}>
      <node name="gp_power" x={-256} y={-4}>
        <Power />
      </node>
      <Surface name="_gp_num" piece="pill_dark" width={144} height={48} x={-80} y={10}>
        <Picture source="shuzhi/item_two-hearts" width={38} height={38} x={-46} />
        <Caption name="lb_num" size={25} x={18} width={92} height={34} />
      </Surface>
      <node name="btn_record" width={82} height={84} x={62} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="tile" width={78} height={82} />
        <Picture source="shuzhi/item_scroll" width={46} height={46} y={12} />
        <Caption text="记录" size={22} y={-24} />
      </node>
      <node name="btn_help" width={72} height={72} x={212} GameSprite={{ source: `${KIT}/help` }} GameButton={{ ClickSound: 'UI_Click1' }} />
    </node>
  </Screen>
);
