/*
 * Paints the place behind a screen from layers of art: a still far picture, a middle one that
 * moves a little, and optional strips at the top and foot that move more.
 */
import { PLACES, type PlaceName } from '#content/art/places/places';
import { Picture } from '#parts/Picture';
import type { NodeProperties } from '#prefab/vocabulary';

/** Where a screen is: the first child of a `Screen`. Its layers drift into place, the nearer the further. */
export function Backdrop({ place, ...more }: NodeProperties & { place: PlaceName }) {
  // A place without top or foot gets no node for it. Each strip has an outer node pinned to its
  // edge and an inner one that moves, so pinning and movement do not act on the same position. The
  // root's Widget comes after the spread, so a caller cannot replace it.
  const { top, foot } = PLACES[place];
  const art = `resources/ui/places/${place}`;
  return (
    <node name="backdrop" width={720} height={1280} {...more} Widget={{ top: 0, bottom: 0 }}>
      <Picture source={`${art}/far`} width={720} height={1600} />
      <node width={720} height={1600} GameSprite={{ source: `${art}/mid` }} UIAnimationMove={{ y: -14 }} />
      {top && (
        <node width={720} height={top.height} Widget={{ top: 0 }}>
          <node width={720} height={top.height} GameSprite={{ source: `${art}/top` }} UIAnimationMove={{ y: 44 }} />
        </node>
      )}
      {foot && (
        <node width={720} height={foot.height} Widget={{ bottom: 0 }}>
          <node width={720} height={foot.height} GameSprite={{ source: `${art}/foot` }} UIAnimationMove={{ y: -44 }} />
        </node>
      )}
    </node>
  );
}
