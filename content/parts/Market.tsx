/*
 * Lays out a shop screen in two parts that hang on different edges. Stall, keeper, time left and
 * title sit in a strip without height at the upper edge, so their negative `y` is the distance
 * down from it. The goods come in as `list`, pinned between `COUNTER` and the lower edge, and
 * `shelf` is a row of three `MarketCard`s that can serve there. Boards, cards and the helper's
 * corner share the measure `SHELF`, so they have to move together.
 */
import { BUTTON_OUTLINE, INK, SOFT_INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { Item } from '#parts/Item';
import { CloseButton, Onlooker, Title } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { ResourceBar } from '#parts/ResourceBar';
import { Caption, Text } from '#parts/Text';
import type { PrefabNode } from '#prefab/vocabulary';

/**
 * Three cards take 684 of the 720 across, which leaves 18 at each side. `SHELF` is also the step
 * of the boards painted behind the goods: they lie at -822, -1042 and -1262, so a list whose rows
 * are not 220 apart drifts off them.
 */
const [CARD, SHELF] = [228, 220];
/** Where the shelves begin. */
const COUNTER = 604;

/** Something on a shelf, with its price on the button. */
export const MarketCard = ({ component, x = 0 }: { component: 'ActView122Item' | 'ActView2122ItemCom' | 'ActView348ShopItemComp'; x?: number }) => (
  <node width={CARD} height={SHELF} x={x} {...{ [component]: {} }}>
    <node name="gp_effect">
      <Surface piece="btn_yellow" width={226} height={216} y={3} />
    </node>
    <Surface name="frame" piece="card" width={214} height={204} y={3} />
    <Text name="lab_name" size={24} color={INK} y={80} width={194} height={34} />
    <Item name="baseItemNode" size={78} x={-56} y={18} />
    <Text name="limitLb" size={22} color={SOFT_INK} align="right" x={98} y={16} width={104} height={32} />
    <node name="gp_discount" x={62} y={48}>
      <Surface piece="pill_red" width={76} height={36} />
      <Caption name="blb_discount" size={22} outline={3} y={1} width={72} height={32} />
    </node>
    <node name="node_purchase" width={188} height={64} y={-62} ColorCostBtnComponent={{ notEnoughColor: '#FFB0A0', fixStyle: true, offsetX: 16 }}>
      <Surface name="spriteBg" piece="btn_yellow" width={188} height={64} />
      <Caption name="label" size={26} outlineColor={BUTTON_OUTLINE} x={44} y={3} width={88} height={40} />
      <node name="costNode" x={-41} y={3}>
        <Picture name="costIcon" width={40} height={40} />
        <Caption name="costNum" size={25} outline={4} />
      </node>
    </node>
  </node>
);

/**
 * Fixes the component, so that `map` can hand over the offsets -228, 0 and 228; the index that
 * `map` adds as a second argument is dropped.
 */
const card = (x: number) => <MarketCard component="ActView122Item" x={x} />;

/** Three goods on a board. */
export const shelf = (
  <node width={720} height={SHELF} ExchangeShelf={{}}>
    {[-CARD, 0, CARD].map(card)}
  </node>
);

/** A store of a festival: its keeper, the best good in the light, and below them the shelves that `list` describes. */
export const Market = ({ name, stall, keeper, helper, close = 'btn_close', list }: {
  name: string;
  /**
   * A folder under `activity/new_ui`, which has to hold a picture called `stall`.
   */
  stall: string;
  /**
   * Stands in the path twice, as folder and as file, and the model needs an animation `cheer`.
   */
  keeper: string;
  helper: string;
  /**
   * The node name of the close button, for a screen that looks for it under another one.
   */
  close?: string;
  /**
   * On a screen 1280 high it gets 676: three shelves and 16 more. The helper's corner is drawn
   * after it and begins at 1058, so it covers part of the third shelf.
   */
  list: PrefabNode;
}) => (
  <node name={name} width={720} height={1280} Widget={{ left: 0, right: 0, top: 0, bottom: 0 }}>
    <node width={720} height={0} Widget={{ top: 0 }}>
      <Picture source="activity/new_ui/43/shelves" anchorY={1} y={-580} />
      <Picture source={`activity/new_ui/${stall}/stall`} anchorY={1} />
      {[1, 2, 3].map((line) => <Picture source="activity/new_ui/43/board" width={720} height={20} y={2 - COUNTER - SHELF * line} />)}
      <node name="star" y={-512} scale={2} RoleSpine={{ defaultAnimation: 'daiji' }} />
      <node x={-268} y={-562} scale={1.3} GameSpine={{ source: `model/${keeper}/${keeper}`, defaultAnimation: 'cheer' }} />
      <node name="_timeNode" x={274} y={-468}>
        <Surface piece="pill_dark" width={150} height={98} />
        <Caption text="剩 余" size={23} color="#E8DEFF" y={22} width={120} height={32} />
        <Caption name="_lb_time" size={27} color="#FFE98A" y={-16} width={136} height={38} />
      </node>
      <node y={-563}>
        <Surface piece="btn_yellow" width={370} height={54} />
        <Caption name="lb_star" size={28} outline={4} outlineColor="#66240A" y={3} width={346} height={42} />
      </node>
      <Title width={230} y={-52} x={24} />
      <ResourceBar x={-226} y={-46} width={240} align="start" />
      <CloseButton name={close} x={308} y={-52} />
    </node>
    {pinned({ top: COUNTER, bottom: 0, centerX: 0 }, list)}
    <node name="gp_today" width={460} height={200} Widget={{ top: COUNTER + SHELF * 2 + 14 }} x={120}>
      <Surface piece="bubble" width={262} height={104} x={-80} y={40} />
      <Text name="lb_today" size={25} color={INK} x={-80} y={44} width={228} height={80} />
      <Bar name="bar_today" color="red" width={228} height={28} x={-80} y={-44} dark />
      <Caption name="lb_progress" size={24} outline={4} x={-80} y={-44} />
      <Onlooker who={helper} x={142} y={-76} />
    </node>
  </node>
);
