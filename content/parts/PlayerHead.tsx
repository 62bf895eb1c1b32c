import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Everything inside is placed for this size. */
const FULL_SIZE = 88;

/** A player's head in its frame; the screen gives it `data`. */
export function PlayerHead({ name = 'playerHead', size = FULL_SIZE, ...place }: NodeProperties & { size?: number }) {
  return (
    <node
      name={name}
      width={FULL_SIZE}
      height={FULL_SIZE}
      scale={size / FULL_SIZE}
      {...place}
      GameButton={{}}
      PlayerHeadDataComponent={{}}
    >
      <Surface name="img_ground" piece="avatar_frame" width={FULL_SIZE} height={FULL_SIZE} />
      <Picture name="imgBg" width={FULL_SIZE} height={FULL_SIZE} />
      <Picture name="avatar" width={74} height={74} />
      <Picture name="imgFrame" width={FULL_SIZE} height={FULL_SIZE} />
      <Caption name="level" size={22} x={40} y={-32} align="right" />
    </node>
  );
}
