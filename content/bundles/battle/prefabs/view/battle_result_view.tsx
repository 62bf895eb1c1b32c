/*
 * Lays out the end of a battle with the parts for victory and defeat in one tree: a table with
 * five guests, a seesaw, plates of both players, rewards, advice and titles. Nothing here chooses
 * between them; only gp_strong and gp_test are marked inactive, and the rest is left to the code
 * that drives the screen and finds nodes by name. Drawing follows the order of siblings: guests
 * come first, then the table, then what stands on it. The content column lays out its groups one
 * below the other and fits its height to them.
 */
import { Weights } from '#parts/battle/Weights';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { PlayerHead } from '#parts/PlayerHead';
import { Screen } from '#parts/Screen';
import { Caption, Text } from '#parts/Text';
import type { PrefabNode } from '#prefab/vocabulary';

/**
 * The animation's name is used twice, as the file in the folder and as the animation to start
 * with, so the two must agree: ui_jingjichang with ui_jingjichang_sl gives
 * battle/new_spine/ui_jingjichang/ui_jingjichang_sl.
 */
const spine = (name: string, animation: string) => ({
  source: `battle/new_spine/${name}/${animation}`,
  defaultAnimation: animation,
});

/**
 * Some pictures below spell this path out, so changing it here does not move them.
 */
const UI = 'battle/new_ui';

/**
 * Icon and text share the plate without touching: the icon ends at x -25, and the text box begins
 * at -23.
 */
const IconButton = ({ name, icon, text, x = 0 }: { name: string; icon: string; text: string; x?: number }) => (
  <node name={name} x={x} width={166} height={88} GameButton={{ ClickSound: 'UI_Click1' }}>
    <Surface piece="btn_blue" width={166} height={88} />
    <Picture source={icon} x={-48} y={4} width={46} height={46} />
    <Caption text={text} size={28} x={22} y={4} width={90} height={40} outlineColor="#174878" />
  </node>
);

/** Letter, rim and outer rim. */
const Outcome = ({ name, text, colors: [color, rim, outer] }: { name: string; text: string; colors: [string, string, string] }) => (
  <node name={name}>
    <Caption text={text} size={104} color={outer} outline={22} outlineColor={outer} width={690} height={170} />
    <Caption text={text} size={104} color={color} outline={14} outlineColor={rim} width={690} height={170} />
  </node>
);

/** Seats at the table, from left to right: x, height of the feet, size. */
const SEATS = [[-282, -18, 1.18], [-146, -8, 1.24], [0, 46, 1.66], [152, -8, 1.24], [284, -18, 1.18]] as const;

/**
 * Is called from the outside in, 0, 4, 1, 3, 2, so that the big guest in the middle is drawn over
 * his neighbours. Guests right of the centre are mirrored by a negative scaleX: seat 3 gets scale
 * 1.24 and scaleX -1.24, while seat 2 at x 0 stays as it is.
 */
const seat = (place: number): PrefabNode => {
  // The seat must be from 0 to 4. The exclamation mark only quiets the type check; another number
  // finds no entry, and taking it apart throws.
  const [x, feet, scale] = SEATS[place]!;
  return (
    <node name={`seat${place}`} x={x}>
      <node name="guest" y={feet} scale={scale} scaleX={x > 0 ? -scale : scale} RoleSpine={{}} />
    </node>
  );
};

/** What stands before a seat, nearer than everybody's table. */
const place = (number: number): PrefabNode => {
  // Goes by position and compares no damage: whoever is put on the middle seat gets the larger
  // yellow plate. Both kinds of label are called lb_damage, so the code that fills them needs no
  // distinction. The pile comes before the plate and is covered by it where they meet.
  const isBest = number === 2;
  return (
    <node name={`place${number}`} x={SEATS[number]![0]}>
      <node name="pile" y={-66} />
      <Surface piece={isBest ? 'btn_yellow' : 'card'} y={-112} width={isBest ? 158 : 126} height={isBest ? 56 : 46} />
      <Picture source="resources/ui/kit/icon_power" x={isBest ? -54 : -44} y={-110} width={isBest ? 40 : 30} height={isBest ? 40 : 30} />
      {isBest
        ? <Caption name="lb_damage" x={14} y={-110} size={30} width={110} height={38} />
        : <Text name="lb_damage" x={12} y={-110} size={24} color="#9A2C14" width={84} height={34} />}
    </node>
  );
};

/** Rewards are served in steamers: the count stands on their front. */
const served = <Item size={96} />;
/**
 * An element is a plain object here, so the finished item can be taken apart. The steamer is
 * slipped in right before num: it covers the parts of the item listed earlier, and the count stays
 * on top, centred at y -92. The copies leave served as it was. The steamer depends on a child
 * named num; if that were renamed, the steamer would vanish without an error.
 */
const reward: PrefabNode = {
  ...served,
  children: served.children!.flatMap((child) =>
    child.name === 'num' ? [<Picture source="battle/new_ui/steamer" y={-84} width={244} height={156} />, { ...child, anchorX: 0.5, x: 0, y: -92 }] : [child]
  ),
};

/** The beam of a lost fight: both teams ride on it, and below its lighter end waits an empty hook. */
const seesaw = (
  <node name="gp_seesaw">
    <Picture source={`${UI}/stand`} y={-60} />
    <node name="beam">
      {['own', 'other'].map((side) => [4, 3, 2, 1, 0].map((place) => <node name={`${side}${place}`} y={4} RoleSpine={{}} />))}
      <Picture source={`${UI}/beam`} />
      <Picture name="hook" source={`${UI}/hook`} x={-190} y={-68} />
    </node>
    <Picture source={`${UI}/knob`} />
  </node>
);

/** How much the winner had left. */
const foe = (
  <node name="gp_foe" y={388}>
    <Surface piece="pill_dark" width={624} height={92} />
    <Caption name="lb_foe" size={28} align="left" x={-288} y={16} width={330} height={40} />
    <Caption name="lb_left" size={36} color="#FFC07A" outline={5} outlineColor="#7A1428" align="right" x={290} y={18} width={220} height={50} />
    <Bar name="bar_left" color="red" width={576} height={20} y={-22} dark />
  </node>
);

/** One of two players: his head at the outer end, his name, and below it what the fight has changed. */
const player = (side: 'l' | 'r') => {
  // One layout serves both sides, mirrored by the sign. On the left the plate is at -186, the head
  // 104 further out at -290 and the name 50 further in at -136; on the right the same numbers are
  // positive.
  const k = side === 'l' ? -1 : 1;
  return (
    <node x={k * 186}>
      <Surface piece={side === 'l' ? 'btn_blue' : 'btn_red'} width={316} height={106} />
      <PlayerHead name={`playerHead_${side}`} x={k * 104} y={4} scale={0.9} />
      <Caption name={`name_lb_${side}`} size={25} x={k * -50} y={22} width={196} height={34} />
    </node>
  );
};
/** Of the players' plates, on which the lines after them are written. */
const SECOND_LINE = 48;
/**
 * The 136 is the x of the names, 186 - 50, so each pill stands right under its name. Two groups
 * use these same pills, one for grades and one for qualifying levels; a change here shows in both.
 * SECOND_LINE lifts them, with their captions, from their own row of the column back onto the
 * plates.
 */
const changes = [-1, 1].map((k) => <Surface piece="pill_dark" x={k * 136} y={SECOND_LINE} width={196} height={38} />);

/** How a battle has ended: a feast, or a seesaw on which the others weigh more. */
export default (
  <Screen name="battle_result_view">
    <node name="black_bg_node">
      <Picture name="img_ground" width={720} height={1600} />
    </node>
    {seesaw}
    {foe}
    <node y={-290}>
      <node name="node_bg_root" y={120}>
        {[0, 4, 1, 3, 2].map(seat)}
        <Picture name="img_front" y={-230} width={720} height={160} />
        <Picture source={`${UI}/table`} y={-74} width={720} height={156} />
        {[0, 1, 2, 3, 4].map(place)}
      </node>
      <node name="mask" width={720} height={10} />
      <node
        name="content"
        width={720}
        height={300}
        GameSprite={{ type: 'sliced' }}
        Layout={{ type: 'column', gapY: 14, paddingTop: 16, paddingBottom: 84, align: 'center', fit: true }}
      >
        <node name="player_head_gp" width={690} height={106}>
          {player('l')}
          {player('r')}
          <Caption text="VS" size={40} color="#FFE27A" />
        </node>
        <node name="season_arena_grade_gp" width={640}>
          {changes}
          <Caption name="grade_lb_l" size={26} x={-136} y={SECOND_LINE} />
          <Caption name="grade_lb_r" size={26} x={136} y={SECOND_LINE} />
        </node>
        <node name="qualifyingLevelGp" width={640}>
          {changes}
          <Caption name="leftQualifyingLevel" size={24} x={-136} y={SECOND_LINE} width={180} height={34} />
          <Caption name="rightQualifyingLevel" size={24} x={136} y={SECOND_LINE} width={180} height={34} />
        </node>
        <node name="all_damage_gp" width={640} height={92}>
          <Caption name="all_damage_lb" size={30} color="#FFE27A" y={20} width={620} height={50} />
          <Caption name="lb_place" size={25} y={-22} width={620} height={40} />
        </node>
        <node name="gp_reward" width={700} height={196}>
          <Surface piece="btn_red" y={74} width={200} height={48} />
          <Caption text="获得奖励" size={28} y={77} outlineColor="#781A12" />
          <Items name="ScrollView_reward" y={-10} width={700} height={96} gap={42} align="center" item={reward} />
        </node>
      </node>
      <node name="gp_strong" width={690} height={390} active={false}>
        <Caption text="通过以下途径让自己变强" size={29} x={150} y={196} width={370} height={42} color="#FFF0C8" outlineColor="#141A4A" />
        <Weights />
        <node name="captain" x={152} RoleSpine={{}} />
      </node>
      <node name="btn_list" y={-120}>
        <node name="gp_buttons">
          <IconButton name="btn_statistics" icon="battle/new_ui/statistics" text="数据" x={80} />
          <IconButton name="btn_replay" icon="battle/new_ui/replay" text="回放" x={258} />
          <IconButton name="btn_record" icon="shuzhi/item_videocassette" text="录制" x={-98} />
        </node>
      </node>
    </node>
    <node name="gp_loser" x={-226} y={-566}>
      <node name="loser" y={-34} RoleSpine={{}} />
      <Picture source="battle/new_ui/tub" width={200} height={152} y={-6} />
    </node>
    <node width={720} height={200} Widget={{ top: 30 }}>
      <node name="lose_add_eff" GameSpine={spine('ui_jingjichang', 'ui_jingjichang_xunhuan')} />
      <node name="win_add_eff" y={-200} scale={1.4} GameSpine={spine('ui_jingjichang', 'ui_jingjichang_xh')} />
      <node name="win_eff" GameSpine={spine('ui_jingjichang', 'ui_jingjichang_sl')} />
      <node name="lose_eff" GameSpine={spine('ui_jingjichang', 'ui_jingjichang_sb')} />
      <Outcome name="lb_win" text="挑战成功" colors={['#FFD84A', '#8A2A0F', '#FFF0BC']} />
      <Outcome name="lb_pull" text="打得漂亮" colors={['#FFD84A', '#8A2A0F', '#FFF0BC']} />
      <Outcome name="lb_lose" text="挑战失败" colors={['#DCE9FB', '#2A3A5E', '#8FA9CF']} />
    </node>
    <node name="gp_hint" x={168} width={300} height={40} Widget={{ bottom: 22 }}>
      <Caption text="点击空白区域关闭" size={25} color="#FFE9C0" />
      <Caption name="lb_cd" size={22} y={32} width={300} height={30} />
    </node>
    <node name="gp_test" x={260} y={560} width={170} height={60} active={false} GameButton={{}}>
      <Caption name="lb_print" text="打印战报" size={24} />
    </node>
  </Screen>
);
