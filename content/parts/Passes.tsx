/*
 * Builds the node trees of a pass: rows of free and paid rewards under a header, a full screen
 * round them, and pop-ups for buying. `PassBoard` is called as a plain function and returns an
 * array of siblings, so its caller supplies the parent node. `PassStation` does this with a 720 by
 * 1112 node below its own 168 units of roof, and passes null for `hall`. `Track` is a constant
 * declared below `PassBoard`, which works because it is read only when the board is built.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { themed } from '#content/parts/themed';
import { CostButton, SmallButton } from '#parts/Button';
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { Items, List } from '#parts/List';
import { NumberChooser } from '#parts/NumberChooser';
import { CloseButton, corner, Panel, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Screen } from '#parts/Screen';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/**
 * Folder for most pass pictures. The tram in `stop` and the rack in `Luggage` spell the same path
 * out, so moving the folder touches those too.
 */
const PASS = 'activity/new_ui/pass';
/** Of what stands above the platforms. */
const HEAD = 148;
/** For this size everything inside is placed. */
const FULL = 100;

/** A reward that glows while it waits, and bears a tick or a lock. */
export const Prize = ({ size = 76, isLuggage = false }: { size?: number; isLuggage?: boolean }) => (
  <node width={FULL} height={FULL} scale={size / FULL} SelectFilterItemDataComponent={{}}>
    <Picture name="icon" />
    {isLuggage && <Picture source={`${PASS}/handle`} y={54} />}
    <node name="setBlack" width={FULL} height={FULL}>
      <Item name="vo" size={FULL} />
    </node>
    <node name="sp_effect" scale={0.9} GameSpine={{}} />
    <node name="img_got">
      <Picture name="chosenImg" width={46} height={46} />
    </node>
  </node>
);

/** A stop of the tram; `component` draws it. */
const stop = (component: Partial<PrefabNode['components']>, hasFree: boolean, velvet: Velvet): PrefabNode => (
  <node width={720} height={112} {...component}>
    <Picture name="img_platform" source={`${PASS}/platform_${velvet}`} />
    <Picture name="img_bg" width={720} height={112} />
    <Picture name="img_who" width={112} height={130} x={hasFree ? -122 : -212} y={10} />
    {hasFree && <Items name="list_free" width={184} height={84} x={-250} y={-6} gap={8} item={<Prize size={84} isLuggage />} />}
    <Caption name="lb_id" size={28} outline={4} outlineColor="#7E4508" x={-32} y={2} width={64} height={40} />
    <Picture name="img_here" source="activity/new_ui/pass/tram" width={92} height={130} x={-32} y={0} />
    <Items name="list_paid" width={290} height={84} x={200} y={-6} gap={12} align="center" item={<Prize size={84} isLuggage />} />
    <SmallButton name="btn_get" text="领 取" color="green" width={108} height={64} size={26} x={hasFree ? -168 : -230} />
  </node>
);

/** On which passengers with a ticket wait. */
type Velvet = 'blue' | 'red' | 'green' | 'rust';
/**
 * Names of components that may sit on a row. The chosen one becomes a property of the row's node,
 * so 'ActView5Component' yields a node with `ActView5Component={{}}`.
 */
type Stop = 'ActView5Component' | 'ActView26Component' | 'ActView33Comp' | 'ActView123Comp' | 'ActView303Component';

/** Level, way and time, stops, and the ticket: for a page of the hub, or inside a pop-up. */
export const PassBoard = (
  { row, velvet = 'red', hasTitle = false, hasFree = true, hasLevels = false, hasTabs = false, hasOldPrice = false, hall = `${PASS}/hall`, children }: {
    row: Stop;
    /**
     * Ends the file name of the platform: 'red' gives `activity/new_ui/pass/platform_red`. A new
     * colour needs a picture of that name as well as a place in `Velvet`.
     */
    velvet?: Velvet;
    hasTitle?: boolean;
    /**
     * Without free rewards neither `list_free` nor the green sign is made, and `stop` uses the
     * vacant space: the passenger moves from x -122 to -212 and the button from -168 to -230.
     */
    hasFree?: boolean;
    /**
     * Makes room for a second button: `btn_buy` shrinks from 460 to 420 and moves to x 84. It then
     * starts at -126, 25 units right of where `btn_level` ends at -151.
     */
    hasLevels?: boolean;
    /**
     * Puts the list into a `gp_rewards` node that ends 190 above the bottom instead of 108.
     */
    hasTabs?: boolean;
    /** A line above the ticket. */
    hasOldPrice?: boolean;
    /** What one sees behind level and time; null where the screen has it already. */
    hall?: string | null;
    /**
     * Come last among the siblings. Wrapping them in an array before `flat` lets one node and a
     * list of nodes pass alike; with no children the result ends in an undefined entry.
     */
    children?: Children;
  },
): PrefabNode[] => {
  // With tabs the wrapper already keeps clear of header and buttons, so the list is pinned to it
  // with zero insets; adding HEAD here too would count it twice. `hasOldPrice` matters only
  // without tabs, where it raises the bottom inset from 108 to 136. The cast silences the check on
  // the computed key, which leaves the type of `row` as the guard against a misspelt component.
  const list = pinned({ top: hasTabs ? 0 : HEAD, bottom: hasTabs ? 0 : hasOldPrice ? 136 : 108, centerX: 0 }, (
    <List name="list_rewards" width={720} height={510} gap={0} item={stop({ [row]: {} } as never, hasFree, velvet)} />
  ));
  // The order matters: the signs hang at HEAD - 12 = 136 and are 42 high, so they reach from 115
  // to 157 and overlap the list, which starts at 148; they have to follow it to lie on top. The
  // header, sign and button groups have no height, so their children are measured from one line:
  // negative y runs down from the top, positive y up from the bottom. `btn_buy` at y 54 and 88
  // high ends at 98, just under the list's inset of 108.
  return [
    <node width={720} height={0} Widget={{ top: 0 }}>
      {hall !== null && <Picture source={hall} anchorY={1} />}
      <Picture source={`${PASS}/seal`} x={-296} y={-62} />
      <Caption text="Lv" size={20} outline={3} x={-296} y={-42} />
      <Caption name="lb_level" size={38} outline={5} color="#FFF3C4" x={-296} y={-70} width={80} height={50} />
      {hasTitle && <Caption name="lb_title" size={27} outline={4} align="left" x={-226} y={-24} width={300} height={38} />}
      <Bar name="bonus_points_pro_bar" width={300} height={24} x={-76} y={-60} />
      <Caption name="allProgressNum" size={21} outline={3} x={-76} y={-59} width={280} height={30} />
      <Caption name="mult_lb" size={20} outline={3} color="#FFE98A" align="left" x={-226} y={-92} width={330} height={30} />
      <Caption text="剩余时间" size={21} outline={3} color="#FFE9C8" x={192} y={-24} />
      <Caption name="lb_time" size={26} outline={4} color="#FFE27A" x={192} y={-54} width={220} height={38} />
      <node name="btn_help" width={70} height={70} x={318} y={-46} GameButton={{}}>
        <Picture source="resources/ui/kit/help" width={58} height={58} />
      </node>
    </node>,
    hasTabs ? pinned({ top: HEAD, bottom: 190, left: 0, right: 0 }, <node name="gp_rewards" width={720} height={430}>{list}</node>) : list,
    <node width={720} height={0} Widget={{ top: HEAD - 12 }}>
      {hasFree && <Track text="免费奖励" color="green" width={236} x={-236} />}
      <Track text="战令奖励" color="orange" width={300} x={202} />
    </node>,
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      {hasLevels && <SmallButton name="btn_level" text="购买等级" color="blue" width={190} height={80} size={28} x={-246} y={54} />}
      <CardButton name="btn_buy" width={hasLevels ? 420 : 460} height={88} size={34} x={hasLevels ? 84 : 0} y={54} />
    </node>,
    ...[children].flat() as PrefabNode[],
  ];
};

/** The sign over a platform says whose it is. */
const Track = ({ text, color, width = 0, ...place }: NodeProperties & { text: string; color: string }) => (
  <Surface piece={`btn_small_${color}`} width={width} height={42} {...place}>
    <Caption text={text} size={24} outline={4} outlineColor={BUTTON_OUTLINE} y={2} width={width - 20} height={34} />
  </Surface>
);

/** A pass that fills the screen: the station at night, and who lives on it looks in from the roof. */
export const PassStation = ({ name, title, ...board }: Omit<Parameters<typeof PassBoard>[0], 'hall'> & { name: string; title: string }): PrefabNode => (
  <Screen name={name}>
    <node width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }} GameSprite={{ source: `${PASS}/ground`, type: 'sliced' }} />
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source={`${PASS}/station`} anchorY={1} />
      <Picture source="shuzhi/bust_hero_14" width={190} height={190} x={-262} y={-92} />
      <Title text={title} width={320} y={-62} />
      <CloseButton x={308} y={-56} />
    </node>
    {pinned({ top: 168, bottom: 0, centerX: 0 }, <node width={720} height={1112}>{PassBoard({ ...board, hall: null })}</node>)}
  </Screen>
);

/** All luggage of a passenger, on two racks above his head. */
export const Luggage = ({ list, ...place }: NodeProperties & { list: string }) => (
  <node width={620} height={310} {...place}>
    <Picture source="activity/new_ui/pass/rack" y={80} />
    <Picture source="activity/new_ui/pass/rack" y={-80} />
    <List name={list} type="grid" width={620} height={310} gapX={13} gapY={52} padding={9} item={<Item size={108} />} />
  </node>
);

/** All that a ticket brings, waiting on the platform. */
export const PassOfferPanel = ({ name, title = '激活战令' }: { name: string; title?: string }): PrefabNode =>
  themed('festival', (
    <Panel name={name} title={title} closable={false} width={690} height={770}>
      <Picture source="activity/new_ui/92/auto/huodong_img_dizsk" width={640} height={228} y={204} />
      <node name="heroDynamicModel" width={200} height={240} anchorY={0} x={-176} y={110} scale={1.15} HeroDynamicModel={{}} />
      <Caption text="一张车票，行李全归你" size={32} outline={5} x={112} y={240} width={380} height={50} />
      <Caption name="lb_now" size={24} outline={4} color="#FFE98A" x={112} y={190} width={360} height={40} />
      <Surface piece="card" width={640} height={280} y={-62} />
      <List name="gp_allRewards" type="grid" width={610} height={262} gap={13} padding={14} y={-62} item={<Item size={104} />} />
      <CardButton name="btn_buy" width={360} height={100} size={42} y={-286} />
      <CloseButton name="closeBtn" x={corner(690)} y={369} />
    </Panel>
  ));

/** Stops that one would rather skip. */
export const BuyLevelsPanel = ({ name }: { name: string }): PrefabNode =>
  themed('festival', (
    <Panel name={name} title="购买等级" guest="hero_55" width={660} height={720}>
      <Caption name="lb_use" size={28} outline={4} y={250} width={560} height={44} />
      <List name="gp_allRewards" type="grid" width={580} height={290} gap={14} padding={8} y={70} item={<Item size={100} />} />
      <NumberChooser name="mult_opt_group" y={-140} />
      <CostButton name="btn_buy" text="购 买" width={300} height={92} y={-260} />
    </Panel>
  ));
