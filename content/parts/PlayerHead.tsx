import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Everything inside is placed for this size. */
const SIZE = 88;

/** A player's head in its frame; the screen gives it `data`. `around`: what the head is wreathed with. `presence`: a lantern tells whether he is there, `away` since when. */
export function PlayerHead({ name = 'playerHead', around, presence = false, away = false, ...place }: NodeProperties & {
  around?: 'leaves' | 'lamps';
  presence?: boolean;
  away?: boolean;
}) {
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
      {around && <Picture source={`${KIT}/around_${around}`} />}
      <Caption name="level" size={22} x={presence ? -44 : 40} y={presence ? 36 : -32} align={presence ? 'left' : 'right'} />
      {presence && <Picture name="presence" width={56} height={56} x={40} y={-34} />}
      {away && <Caption name="lb_away" size={22} y={-62} width={140} height={30} />}
    </node>
  );
}
