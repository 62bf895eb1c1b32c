import { KIT } from '#content/parts/palette';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const PASS = 'player/new_ui/pass';
type Spot = readonly [x: number, y: number, scale: number];

/** Where they stand, and how large: the front row before the others. */
const WIDE: readonly Spot[] = [[-118, -92, 1.12], [118, -92, 1.12], [-214, -44, 0.94], [0, -50, 0.94], [214, -44, 0.94]];
const CLOSE: readonly Spot[] = [[-34, -64, 0.66], [34, -64, 0.66], [-68, -48, 0.58], [0, -42, 0.58], [68, -48, 0.58]];
const BACK_FIRST = [2, 3, 4, 0, 1];

/** The team as a group photo, alive; the screen gives it the heroes. `mount`: small, on a card, in a frame or in a stall, with room for one line below. */
export function TeamPhoto({ name = 'formation', mount, label, ...place }: NodeProperties & { mount?: 'card' | 'frame' | 'stall'; label?: string }) {
  const spots = mount ? CLOSE : WIDE;
  const members = BACK_FIRST.map((index) => <Member number={index + 1} spot={spots[index]!} />);
  return (
    <node name={name} width={mount ? 252 : 608} height={mount ? 240 : 262} {...place} TeamPhotoComponent={{}}>
      <Picture source={mount ? `resources/ui/props/photo-${mount}` : `${PASS}/team`} />
      {mount ? <node width={200} height={134} Mask={{}}>{members}</node> : members}
      {mount === 'stall' && <Picture source="resources/ui/props/photo-stall-front" />}
      {!mount && spots.map(([x, y], index) => <Level number={index + 1} x={x} y={y - 12} />)}
      {!mount && <Picture source={`${PASS}/label`} x={-244} y={122} />}
      {!mount && <Text text="阵 容" size={25} color="#1A5C5C" x={-244} y={122} angle={4} />}
      <Text name="lb_empty" text="还没有队员" size={mount ? 22 : 24} color="#FFFFFF" y={-10} />
      {label !== undefined && <Caption name={label} size={22} y={mount === 'frame' ? -92 : -86} width={190} height={32} />}
    </node>
  );
}

function Member({ number, spot: [x, y, scale] }: { number: number; spot: Spot }) {
  return <node name={`pos${number}`} width={110} height={130} anchorY={0} x={x} y={y} scale={scale} RoleSpine={{ defaultAnimation: 'daiji' }} />;
}

/** Before all figures, so that it can be read. */
function Level({ number, ...place }: NodeProperties & { number: number }) {
  return (
    <node name={`level${number}`} {...place}>
      <Picture source={`${KIT}/pill_dark`} width={64} height={30} />
      <Caption name="lb_level" size={21} color="#FFE27A" outline={0} />
    </node>
  );
}
