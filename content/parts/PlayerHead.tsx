import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Everything inside is placed for this size. */
const SIZE = 88;

/** A player's head in its frame; the screen gives it `data`. */
export function PlayerHead({ name = 'playerHead', ...place }: NodeProperties) {
  return (
    <node
      name={name}
      width={SIZE}
      height={SIZE}
      {...place}
      GameButton={{}}
      PlayerHeadDataComponent={{}}
    >
      <Surface name="img_ground" piece="avatar_frame" width={SIZE} height={SIZE} />
      <Picture name="imgBg" width={SIZE} height={SIZE} />
      <Picture name="avatar" width={74} height={74} />
      <Picture name="imgFrame" width={SIZE} height={SIZE} />
      <Caption name="level" size={22} x={40} y={-32} align="right" />
    </node>
  );
}
