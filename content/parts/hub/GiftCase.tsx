/*
 * Builds a case of goods and the page that shows it. The lid is anchored at its foot and the tray
 * at its top, so the two open away from each other. The best offer is a node of its own, while the
 * others come from one template in the scrolling grid. Both carry `GiftCaseItem` and use the same
 * names inside, so a name changed in one has to change in the other.
 */
import { BUTTON_OUTLINE, INK } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { PaleStamp } from '#parts/Activity';
import { PageHead, PaintedPage, Paws } from '#parts/hub/ListPage';
import { Items } from '#parts/List';
import { Onlooker } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const HUB = 'activity/new_ui/hub';
/**
 * Each kind needs four pictures: for 'basket' these are `basket_well`, `basket_lid`,
 * `basket_pattern` and `basket_tray`.
 */
export type Case = 'jewels' | 'basket' | 'parcel' | 'lanternBox';
/**
 * Where the case begins if a page doesn't say otherwise.
 */
const HEAD = 82;

/** The thing itself, without a frame. `num`: how large its number is. */
export const Good = ({ size, num = Math.round(size * 0.26) }: { size: number; num?: number }) => (
  <node width={size} height={size} BaseItem={{ touchEnable: true }}>
    <Picture name="icon" width={size} height={size} />
    <Caption name="num" size={num} outline={4} align="right" x={size * 0.52} y={size * -0.36} width={size} height={num * 1.4} />
  </node>
);

/**
 * Three faces lie over each other here: a plain label, `showAdv` and `gp_cost`. Icons and texts
 * are measured by `size`: at 29 and a width of 150 the cost's icon is 37.7 wide, and its number
 * has 150 - 63.8 = 86.2 left.
 */
const PriceButton = ({ width, height, size, ...place }: NodeProperties & { width: number; height: number; size: number }) => (
  <node name="btn_operate" width={width} height={height} {...place} CommonButtonComponent={{}}>
    <node name="spriteBg" width={width} height={height} GameSprite={{ source: 'resources/ui/kit/btn_yellow', type: 'sliced' }} />
    <Caption name="label" size={size} outlineColor={BUTTON_OUTLINE} y={3} width={width - 18} height={height - 20} />
    <RedDot name="img_dot" x={width / 2 - 6} y={height / 2 - 6} />
    <node name="showAdv">
      <Picture source="shuzhi/item_clapper-board" width={size * 1.3} height={size * 1.3} x={-size * 1.3} y={4} />
      <Caption name="advTxt" size={size} outlineColor={BUTTON_OUTLINE} x={size * 0.75} y={3} width={width - size * 2.4} height={height - 20} />
    </node>
    <node name="gp_cost">
      <Picture name="img_cost" width={size * 1.3} height={size * 1.3} x={-size} y={4} />
      <Caption name="lb_cost" size={size} outlineColor={BUTTON_OUTLINE} x={size * 0.72} y={3} width={width - size * 2.2} height={height - 20} />
    </node>
  </node>
);

/**
 * The text is 46 narrower than the tag and moved 9 to the right: at a width of 190 that leaves 32
 * free on the left and 14 on the right. Without a `height`, a size of 23 gives 39.1.
 */
const Tag = ({ size, width, height = size * 1.7, ...place }: NodeProperties & { size: number; width: number }) => (
  <node width={width} height={height} angle={2} {...place} GameSprite={{ source: `${HUB}/tag`, type: 'sliced' }}>
    <Text name="lb_title" size={size} color={INK} x={9} width={width - 46} height={height - 6} />
  </node>
);

/**
 * Two captions in a row that ends at the right edge, so they stay side by side however long the
 * numbers get.
 */
const Limit = ({ size, ...place }: NodeProperties & { size: number }) => (
  <node width={150} height={32} {...place} Layout={{ type: 'row', align: 'end' }}>
    <Caption name="lb_tip_cur" size={size} outline={4} />
    <Caption name="lb_tip_max" size={size} outline={4} />
  </node>
);

/** Somebody who sleeps where the goods have been. */
const Sleeper = () => (
  <node name="gp_gone" width={150} height={110} Mask={{}}>
    <Picture source={`${HUB}/sleeper`} y={-6} />
    <Caption text="z" size={30} outline={4} color="#FFF3D9" x={56} y={26} />
  </node>
);

/**
 * The width is bound to the grid in `GiftCase`: 4 + 330 + 10 + 330 + 4 = 678, exactly two columns.
 * A wider compartment would leave room for just one. The sleeper comes before the goods at the
 * same spot, so the goods lie over him.
 */
const compartment = (kind: Case) => (
  <node width={330} height={178} GiftCaseItem={{}}>
    <Picture source={`${HUB}/${kind}_well`} />
    <node x={-86} y={-28}>
      <Sleeper />
      <node name="gp_goods">
        <Picture source={`${HUB}/ground`} width={124} height={24} y={-46} />
        <Items name="list_rewards" width={140} height={104} align="center" gap={2} item={<Good size={104} />} />
      </node>
    </node>
    <Tag size={23} width={190} x={-63} y={64} />
    <Limit size={24} x={80} y={64} />
    <PriceButton width={150} height={78} size={29} x={80} y={-32} />
    <PaleStamp x={82} y={-32} />
  </node>
);

/**
 * The same names as in a compartment, on a larger scale. `gp_gone` is empty, for nobody sleeps
 * here, but the name is there as in the others.
 */
const best = (
  <node name="gp_best" width={636} height={230} GiftCaseItem={{}}>
    <node name="gp_thing" x={-158} y={-2}>
      <Picture source={`${HUB}/burst`} width={360} height={284} />
      <node name="gp_gone" />
      <node name="gp_goods">
        <Picture source={`${HUB}/ground`} width={200} height={26} y={-98} />
        <Items name="list_rewards" width={286} height={196} align="center" gap={4} item={<Good size={190} />} />
      </node>
    </node>
    <Tag size={30} width={310} height={66} x={150} y={72} />
    <Limit size={28} x={110} y={18} />
    <PriceButton width={240} height={90} size={40} x={158} y={-50} />
    <PaleStamp x={158} y={-46} scale={1.3} />
  </node>
);

/** Goods, as a list: the best lies in the lid, the others in the tray. */
export const GiftCase = ({ name = '_list', kind, ...place }: NodeProperties & { kind: Case }) => (
  <node name={name} width={720} height={660} {...place} GiftCase={{}}>
    <node name="gp_lid" width={672} height={300} anchorY={0} GameSprite={{ source: `${HUB}/${kind}_lid`, type: 'sliced' }}>
      <node
        opacity={200}
        GameSprite={{ source: `${HUB}/${kind}_pattern`, type: 'tiled', sizeMode: 'custom' }}
        Widget={{ left: 22, right: 22, top: 24, bottom: 0 }}
      />
    </node>
    {best}
    <node name="img_tray" width={702} height={400} anchorY={1} GameSprite={{ source: `${HUB}/${kind}_tray`, type: 'sliced' }}>
      {[-230, 230].map((x) => (
        <node width={0} height={0} x={x} Widget={{ top: 0 }}>
          <Picture source={`${HUB}/hinge`} />
        </node>
      ))}
    </node>
    <node name="gp_tray" width={678} height={360} anchorY={1} Mask={{}} ScrollView={{}}>
      <node name="content" width={678} height={360} anchorY={1} Layout={{ type: 'grid', gapX: 10, gapY: 12, fit: true, paddingLeft: 4, paddingRight: 4 }}>
        {{ ...compartment(kind), name: 'item' }}
      </node>
    </node>
  </node>
);

/** The page of an activity with goods, for an `ActCommonListView`. `top`: where the case begins; a `keeper` looks over it. */
export const GoodsPage = ({ name, colors, kind, keeper, top = HEAD }: {
  /**
   * Goes to the page alone; the case inside keeps its default name, `_list`.
   */
  name: string;
  /**
   * The upper colour first, then the lower one.
   */
  colors: readonly [string, string];
  kind: Case;
  keeper?: string;
  /**
   * Moves case and keeper together, so he keeps his place at its upper edge.
   */
  top?: number;
}) => (
  <PaintedPage name={name} colors={colors}>
    <Paws />
    {pinned({ top, bottom: 14, centerX: 0 }, <GiftCase kind={kind} />)}
    {keeper !== undefined && (
      <node width={720} height={0} Widget={{ top }}>
        <Onlooker who={keeper} x={124} y={-9} scale={0.6} />
      </node>
    )}
    <PageHead />
  </PaintedPage>
);
