/*
 * Builds a railway that climbs from row to row, and the page around it. One scrolling column holds
 * the template of a stop, the rows beyond the last stop, and the wagon. Stops and the rows beyond
 * share the same measures for rails and bends, so the track runs on without a break from one kind
 * to the other. On the page the haze comes after the railway and before the head: it veils the
 * upper rows but not the texts.
 */
import { BUTTON_OUTLINE } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { PaleStamp } from '#parts/Activity';
import { Haze, PageHead, PaintedPage } from '#parts/hub/ListPage';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Picture } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const HUB = 'activity/new_ui/hub';
/** From stop to stop; where the rails lie in one, and where they turn. */
const PITCH = 152;
/**
 * Rails are 44 high, so around -54 they reach from -76 to -32 and rest on the lower edge of a row
 * of 152. The straight part runs from -225 to 225.
 */
const [RAILS, TURN] = [-54, 225];
/**
 * Used twice on the page: the railway begins here, and the haze hangs from the same height. With
 * two different numbers a gap or a hard edge would show.
 */
const HEAD = 86;

/**
 * `from` and `to` are places within the row, and `from` has to be the smaller one. 225 to 300
 * gives a piece 75 wide around 262.5. It is tiled, so a longer piece repeats the picture instead
 * of stretching it.
 */
const Rail = ({ from, to, ...place }: NodeProperties & { from: number; to: number }) => (
  <node width={to - from} height={44} x={(from + to) / 2} y={RAILS} {...place} GameSprite={{ source: `${HUB}/rail`, type: 'tiled', sizeMode: 'custom' }} />
);
/**
 * Joins the rails of one row to those of the next: 152 + 44 = 196 high around 22, thus from -76,
 * the lower edge of these rails, to 120, the upper edge of the next ones. The plain bend and the
 * lit one both use it, so they cover each other exactly.
 */
const bendPlace = { width: 98, height: PITCH + 44, anchorX: 0, x: TURN, y: RAILS + PITCH / 2 };

/** They wait for a train beyond the last stop. */
const PASSENGERS = ['hero_43-luggage', 'hero_12-balloon', 'hero_55-popcorn', 'hero_31-umbrella', 'hero_54-luggage'];

/** What lies beyond the last stop, where the screen has room for it. */
const ahead = PASSENGERS.map((who, place) => (
  <node height={PITCH} y={place * PITCH}>
    <Rail from={-TURN} to={TURN} />
    <node name="gp_bend">
      <Picture source={`${HUB}/bend`} {...bendPlace} />
    </node>
    <node name="gp_end">
      <Rail from={TURN} to={300} />
      <Picture source={`${HUB}/goal`} anchorY={0.053} x={288} y={RAILS + 16} />
    </node>
    <Picture source={`${HUB}/lamp`} width={150} height={170} anchorY={0.035} x={-314} y={RAILS + 18} />
    <Picture source={`resources/ui/props/idler-${who}`} anchorY={0.09} x={place % 2 ? 70 : -60} y={RAILS + 22} scale={0.58} />
  </node>
));

/**
 * The entry starts at -380, 20 beyond the edge of the row, so the track seems to come from
 * outside. `img_climbed` lies over the plain bend and starts with nothing filled. Bend and end
 * both begin at `TURN` and take up the same side. Title and rewards share their left edge: -57 -
 * 330 / 2 = -222.
 */
const stop = (
  <node width={720} height={PITCH} RailwayStop={{}}>
    <Picture name="img_due" source={`${HUB}/due`} y={2} />
    <node name="gp_way">
      <Rail name="img_entry" from={-380} to={-TURN} />
      <Rail name="img_rail" from={-TURN} to={TURN} />
      <node name="gp_bend">
        <Picture source={`${HUB}/bend`} {...bendPlace} />
        <node name="img_climbed" {...bendPlace} GameSprite={{ source: `${HUB}/bend_lit`, type: 'filled', fillType: 'vertical', fillRange: 0 }} />
      </node>
      <Picture name="img_lamp" width={150} height={170} anchorY={0.035} x={-314} y={RAILS + 18} />
      <node name="gp_end">
        <Rail name="img_exit" from={TURN} to={300} />
        <Picture source={`${HUB}/goal`} anchorY={0.053} x={288} y={RAILS + 16} />
      </node>
    </node>
    <Picture name="img_platform" width={452} height={22} y={RAILS + 17} />
    <Caption name="lb_title" size={26} outline={4} align="left" x={-222} y={68} width={330} height={36} />
    <Items name="list_rewards" width={330} height={78} x={-57} y={11} gap={8} item={<Item size={78} />} />
    <node name="gp_progress" x={158} y={50} width={170} height={30} Layout={{ type: 'row', align: 'center' }}>
      <Caption name="lb_tip_cur" size={25} outline={4} />
      <Caption name="lb_tip_max" size={25} outline={4} />
    </node>
    <node name="btn_operate" width={158} height={80} x={158} y={0} CommonButtonComponent={{}}>
      <node name="spriteBg" width={158} height={76} GameSprite={{ source: 'resources/ui/kit/btn_yellow', type: 'sliced' }} />
      <Caption name="label" size={31} outlineColor={BUTTON_OUTLINE} y={3} width={140} height={56} />
      <RedDot name="img_dot" x={74} y={34} />
    </node>
    <PaleStamp x={158} y={8} />
  </node>
);

/** Rising targets, as a list: the first stands at the foot, and whoever stands for the activity rides towards the next. `wagon`: its colour. */
export const Railway = ({ name = '_list', wagon, ...place }: NodeProperties & { wagon: string }) => (
  <node name={name} width={720} height={664} {...place} Mask={{}} ScrollView={{}} Railway={{}}>
    <node name="content" Layout={{ type: 'column', paddingBottom: 24 }}>
      {{ ...stop, name: 'item' }}
      <node name="gp_ahead">{ahead}</node>
      <node name="gp_wagon">
        <Picture name="img_driver" width={136} height={159} x={-4} y={102} />
        <Picture name="img_cargo" width={50} height={50} x={32} y={70} />
        <node width={130} height={70} y={28} GameSprite={{ source: `${HUB}/wagon`, color: wagon }} />
        <Picture source={`${HUB}/undercarriage`} y={28} />
        <Caption name="lb_travelled" size={27} outline={4} y={30} width={104} height={36} />
      </node>
    </node>
  </node>
);

/** The page of an activity with rising targets, for an `ActCommonListView`. */
export const RailwayPage = ({ name, colors, wagon }: { name: string; colors: readonly [string, string]; wagon: string }) => (
  <PaintedPage name={name} colors={colors}>
    <node width={720} height={0} Widget={{ bottom: 0 }}>
      <Picture source={`${HUB}/mountain`} anchorY={0} />
    </node>
    {pinned({ top: HEAD, bottom: 0, centerX: 0 }, <Railway wagon={wagon} />)}
    <Haze color={colors[0]} y={-HEAD} />
    <PageHead />
  </PaintedPage>
);
