/*
 * Draws three gauges as scenes: a railway with parcels, hooks with things left to use, and a moon
 * for a season. Each splits its width into fixed margins and a remainder, and places its parts
 * from the left edge. The root of each bears the component for that gauge. Several pictures have
 * the width in their name, so a new width needs its own pictures.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** What is left and what comes next are things, not numbers. */

const PROPS = 'resources/ui/props';

/** Parcels along a railway, and somebody who rides towards them. The screen gives it `data` and hears `onChoose`. Without `ground` it lies on whatever the screen has. */
export function MilestoneTrack({ name = 'track', stops = 5, rider = 'hero_48', width = 640, ground = true, ...place }: NodeProperties & {
  stops?: number;
  /**
   * Serves as both folder and file: 'hero_48' gives `model/hero_48/hero_48`.
   */
  rider?: string;
  ground?: boolean;
}) {
  const left = -width / 2;
  // The rider and the left edge of the mask share this point. The mask begins with no width, so
  // the lit rail stays hidden until it is widened.
  const start = left + 40;
  // With width 640 and five stops this is 106. The first parcel stands at -174, the last at 250,
  // which leaves 70 at the right.
  const step = (width - 110) / stops;
  return (
    <node name={name} width={width} height={170} {...place} MilestoneTrackComponent={{}}>
      {ground && <Picture source={`${PROPS}/strip-${width}-170`} />}
      <Picture source={`${PROPS}/rail-${width - 40}`} y={-38} />
      <node name="passed" anchorX={0} x={start} y={-38} width={0} height={30} Mask={{}}>
        <Picture source={`${PROPS}/rail-${width - 40}-lit`} anchorX={0} x={-20} />
      </node>
      {Array.from({ length: stops }, (_, i) => (
        <node name={`stop${i + 1}`} width={Math.min(104, step)} height={150} x={start + (i + 1) * step}>
          <Picture name="parcel" source={`${PROPS}/parcel-5`} y={18} />
          <RedDot name="dot" x={32} y={56} active={false} />
          <Caption name="lb_value" size={24} y={-64} width={step} height={32} color="#FFE9B8" />
        </node>
      ))}
      <node name="rider" x={start} y={-38}>
        <node y={10} scale={0.56} GameSpine={{ source: `model/${rider}/${rider}`, defaultAnimation: 'daiji' }} />
        <Picture source={`${PROPS}/handcar`} anchorY={0.1} scale={0.86} />
      </node>
    </node>
  );
}

/** How many tries are left: they hang on a board. The screen gives it `data`, and listens to `btn_add`. */
export function Attempts({ name = 'attempts', thing = 'bone', most = 3, width = 330, canAdd = true, ...place }: NodeProperties & {
  /**
   * Names two pictures on one spot, the chalk outline and the thing over it, so both must exist.
   */
  thing?: string;
  /**
   * At the default width four hooks would be 46 apart, less than the 56 of a picture; raise
   * `width` along with this.
   */
  most?: number;
  canAdd?: boolean;
}) {
  const left = -width / 2;
  // Room for the hooks between a margin of 14 and what stands at the right. For 330 it is 184 with
  // the button, whose picture starts where the hooks end, at x 33; without it 240.
  const room = width - (canAdd ? 146 : 90);
  const step = room / most;
  return (
    <node name={name} width={width} height={96} {...place} GameSprite={{ source: `${PROPS}/sheet-board`, type: 'sliced' }} AttemptsComponent={{}}>
      {Array.from({ length: most }, (_, i) => (
        <node name={`hook${i + 1}`} x={left + 14 + (i + 0.5) * step} y={10}>
          <Picture name="gone" source={`${PROPS}/chalk-${thing}`} width={56} height={56} />
          <Picture name="thing" source={`shuzhi/item_${thing}`} width={56} height={56} />
        </node>
      ))}
      <Caption name="lb_back" size={20} x={left + 14 + room / 2} y={-30} width={room} height={28} color="#FFE9C0" />
      {canAdd && (
        <node name="btn_add" width={80} height={80} x={-left - 104} GameButton={{}}>
          <Picture source={`${KIT}/more`} width={56} height={56} />
        </node>
      )}
      <Surface piece="btn_small_dark" width={62} height={56} x={-left - 44} />
      <Caption name="lb_count" size={25} x={-left - 44} y={2} width={56} height={36} color="#FFE27A" />
    </node>
  );
}

/** How long a season lasts: the moon is full when it ends. The screen gives it `data`, and listens to `btn_prizes`. */
export function SeasonClock({ name = 'season', width = 340, prizes = true, ...place }: NodeProperties & { prizes?: boolean }) {
  const left = -width / 2;
  // Keeps the words clear of the gift button: for 340 they get 148 and end at 76, while the button
  // begins at 82. Without prizes they get 220.
  const room = width - 108 - (prizes ? 84 : 12);
  return (
    <node name={name} width={width} height={96} {...place} SeasonClockComponent={{}}>
      <Picture source={`${PROPS}/strip-${width}-96`} />
      <Picture name="moon" source={`${PROPS}/moon-0`} x={left + 52} />
      <Caption name="lb_season" size={22} align="left" x={left + 98} y={22} width={room} height={30} color="#FFE3B0" />
      <Caption name="lb_left" size={30} outline={4} align="left" x={left + 98} y={-12} width={room} height={42} color="#FFE27A" />
      {prizes && (
        <node name="btn_prizes" width={80} height={80} x={-left - 48} GameButton={{}}>
          <Surface piece="btn_purple" width={68} height={68} />
          <Picture source="shuzhi/item_wrapped-gift" width={46} height={46} y={2} />
        </node>
      )}
    </node>
  );
}
