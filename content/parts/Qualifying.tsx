/*
 * Draws the badge of a level and a house front that contains one. In `House` the order of siblings
 * gives depth: window, shutters, people, then the flower box, which covers the lower part of the
 * team. `worded` takes the finished badge node and returns a copy with a caption added, so it
 * relies on the badge having children.
 */
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

/**
 * `House` adds its colour to both `shutter_` and `box_`, so each colour needs two pictures; the
 * right shutter is the left one mirrored.
 */
const ART = 'qualifying/new_ui';
/** In the flower box: the back row first, so that the front row stands before it. */
const SPOTS: readonly (readonly [place: number, x: number, scale: number])[] = [[3, -196, 0.7], [4, 0, 0.7], [5, 196, 0.7], [1, -100, 0.84], [2, 100, 0.84]];

/** The badge of a level; the screen gives it the level as `data`. */
export function StageBadge({ name = 'stageNode', named = true, size = 120, ...place }: NodeProperties & { named?: boolean; size?: number }) {
  // Laid out at 120 by 144 and scaled as a whole, so size 96 means scale 0.8, also for whatever
  // `worded` adds. The four stars fill their row exactly: 4 * 34 - 3 * 2 = 130.
  return (
    <node name={name} width={120} height={144} scale={size / 120} {...place} QualifyingStageItem={{}}>
      <Picture name="stage_img" width={120} height={144} />
      <node name="stars" width={130} height={34} y={-64} Layout={{ type: 'row', gapX: -2, align: 'center' }}>
        {[0, 1, 2, 3].map(() => <Picture source="shuzhi/item_star" width={34} height={34} />)}
      </node>
      {named && <Caption name="stage_lb" size={25} y={-96} width={190} height={36} />}
    </node>
  );
}

/** The name of the level stands beside its badge. */
const worded = (badge: PrefabNode): PrefabNode => (
  { ...badge, children: [...badge.children!, <Caption name="stage_lb" size={28} align="left" x={78} y={-36} width={240} height={38} color="#FFE27A" />] }
);

/** Somebody at his window, with his team in the flower box; see `Household`. */
export function House({ name = 'house', color = 'teal', ...place }: NodeProperties & { color?: 'red' | 'teal' }) {
  // The badge is made with `named` false because `worded` brings its own `stage_lb`; otherwise
  // there would be two. Its x of 78 shrinks to about 62, which lines it up with `lb_name` at -164.
  return (
    <node name={name} width={620} height={480} {...place} QualifyingHouse={{}}>
      <Picture source={`${ART}/window`} width={300} height={280} y={64} />
      <Picture name="shutter_l" source={`${ART}/shutter_${color}`} x={-206} y={62} />
      <Picture name="shutter_r" source={`${ART}/shutter_${color}`} x={206} y={62} scaleX={-1} />
      <node name="gp_people" width={620} height={300}>
        <node name="owner" width={150} height={220} anchorY={0} y={-66} scale={1.55} RoleSpine={{ defaultAnimation: 'daiji' }} />
        {SPOTS.map(([spot, x, scale]) => (
          <node name={`spot${spot}`} width={106} height={150} anchorY={0} x={x}>
            <node name={`hero${spot}`} width={100} height={130} anchorY={0} y={-118} scale={scale} RoleSpine={{ defaultAnimation: 'daiji' }} />
          </node>
        ))}
      </node>
      <Picture source={`${ART}/box_${color}`} y={-158} />
      <node name="gp_plate">
        {worded(<StageBadge size={96} x={-226} y={-150} named={false} />)}
        <Caption name="lb_name" size={28} align="left" x={-164} y={-142} width={240} height={40} />
        <Picture source="shuzhi/item_crossed-swords" width={40} height={40} x={100} y={-156} />
        <Caption name="lb_power" size={27} align="left" x={124} y={-156} width={140} height={40} color="#FFE27A" />
      </node>
    </node>
  );
}
