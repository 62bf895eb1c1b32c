/*
 * Lays out the screen for choosing a team to fight over a dish: two boards face each other, a
 * strip below compares their power and health, and a large panel offers the heroes to pick from.
 * Board and Side are small templates used once for each party, which keeps the halves equal in
 * size and differing only in names, colours and x. The hero panel hangs from the vertical centre,
 * but btn_capture is pinned to the bottom edge outside it, so moving or stretching the panel does
 * not carry the button along.
 */
import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Backdrop } from '#parts/Backdrop';
import { BigButton } from '#parts/Button';
import { FormationPlace, ProfessionTab } from '#parts/Formation';
import { HeroPhoto } from '#parts/HeroPhoto';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { CloseButton, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Screen } from '#parts/Screen';
import { TabBar } from '#parts/TabBar';
import { Caption, Text } from '#parts/Text';

/** Where they stand, from the middle of a board: two before, three behind. */
const PLACES = [[-74, -88], [74, -88], [-116, 18], [0, 18], [116, 18]] as const;

/**
 * The position in PLACES fixes the node name, counted from one: index 0 becomes pos1 at (-74, -88)
 * and index 4 becomes pos5 at (116, 18). Reordering the array therefore moves the numbered places.
 * Both boards use the same offsets, unmirrored.
 */
const Board = ({ name, x }: { name: string; x: number }) => (
  <node name={name} width={350} height={250} x={x} HeroFormationChangePosItemComp={{}}>
    {PLACES.map(([left, top], index) => <FormationPlace name={`pos${index + 1}`} x={left} y={top} scale={0.56} />)}
  </node>
);

/**
 * Node names are built from side, so 'left' gives lb_leftFightCap, lb_leftHp and left_hero_list,
 * and a change to the pattern renames both halves at once. The hero list starts inactive; its
 * width of 318 holds five items of 58 with gaps of 4, 306 in all, one for each place on a board.
 */
const Side = ({ side, x }: { side: 'left' | 'right'; x: number }) => (
  <node x={x}>
    <Surface piece={side === 'left' ? 'btn_small_blue' : 'btn_small_red'} width={318} height={72} y={-30} />
    <Picture source={`${KIT}/icon_power`} width={38} height={38} x={-134} y={-14} />
    <Caption name={`lb_${side}FightCap`} size={27} align="left" x={-108} y={-14} width={120} height={36} />
    <Picture source="shuzhi/item_red-heart" width={32} height={32} x={30} y={-14} />
    <Caption name={`lb_${side}Hp`} size={24} align="left" x={52} y={-14} width={104} height={34} />
    <Items name={`${side}_hero_list`} width={318} height={64} y={-106} gap={4} align="center" item={<Item size={58} />} active={false} />
  </node>
);

/**
 * gp_noEnemy stands at the same x as gp_enermyFormation, so the text takes the board's place when
 * there is no team to show. The filter tab spreads the ProfessionTab element and overrides scale
 * beside its other fields, which relies on JSX here giving a plain object with scale at its top
 * level. btn_extend sits at y 444 on a panel whose top edge is at 440, so it straddles the rim.
 */
export default (
  <Screen name="friendCanFormationView">
    <Backdrop place="kitchen" />
    <node name="gp_boards" width={720} height={250} Widget={{ top: 118 }}>
      <Board name="formation" x={-182} />
      <Board name="gp_enermyFormation" x={182} />
      <node name="gp_noEnemy" x={182}>
        <Text name="none_enemy" text="没有守卫" size={28} color="#FFFFFF" />
      </node>
      <Picture source="shuzhi/item_crossed-swords" width={72} height={72} y={-20} />
    </node>
    <node name="gp_middle" width={720} height={150} Widget={{ top: 330 }}>
      <Side side="left" x={-178} />
      <Side side="right" x={178} />
    </node>
    <node name="bottom" width={720} height={880} Widget={{ centerY: -290 }}>
      <Surface piece="panel" width={732} height={880} />
      <node name="btn_extend" width={110} height={80} y={444} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Surface piece="btn_small_orange" width={96} height={52} />
        <Picture name="extend_arrow" source={`${KIT}/arrow_up`} width={38} height={38} y={2} />
      </node>
      <node name="all_btn" width={80} height={66} x={-306} y={362} GameButton={{ ClickSound: 'UI_Click1' }}>
        <node name="all_ground" width={80} height={66} GameSprite={{ source: `${KIT}/tab_on`, type: 'sliced' }} />
        <Caption text="全部" size={24} y={2} />
      </node>
      <TabBar name="filterTabBar" width={600} height={66} x={50} y={362} gap={3} tab={{ ...<ProfessionTab />, scale: 0.9 }} />
      <List
        name="list_heros"
        type="grid"
        width={684}
        height={500}
        y={64}
        gapX={20}
        gapY={18}
        padding={12}
        item={<HeroPhoto mark="已上阵" />}
        emptyText="还没有宠物，去冒险吧"
      />
    </node>
    {pinned({ bottom: 26 }, (
      <node width={720} height={130}>
        <BigButton name="btn_capture" text="抢 夺" size={42} width={340} height={94} />
        <Caption name="lb_btnTip" size={24} y={62} width={340} height={34} />
      </node>
    ))}
    <node width={720} height={100} Widget={{ top: 0, left: 0, right: 0 }}>
      <Title caption="battle_can_name_lb" width={320} y={2} />
      <CloseButton name="closeBtn" x={308} />
    </node>
  </Screen>
);
