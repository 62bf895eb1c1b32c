/*
 * Sets three figures on steps of different height, each with a plate, name and value. `STEPS`
 * feeds both layouts: piles made of some thing, and milestones, which are one floor taller and
 * carry the value on the stone instead of the plate. Both put `PodiumComponent` on the root and
 * name the children `place1` to `place3`.
 */
import { Picture, Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/**
 * Listed in drawing order, not by rank, so the code goes by `place` and not by index. Width and
 * floors are also part of the picture's name, as in `podium-steamers-180-3`; changing either calls
 * for a matching picture.
 */
const STEPS = [
  { place: 2, x: -222, width: 180, floors: 3, plate: 'btn_grey' },
  { place: 3, x: 222, width: 180, floors: 2, plate: 'btn_orange' },
  { place: 1, x: 0, width: 204, floors: 4, plate: 'btn_yellow' },
];

/** The first three, alive on piles of steamers, drums or lily pads, or on milestones, which stand on `y`. The screen gives it `data`: who they are, and for what. */
export function Podium({ name = 'podium', make = 'steamers', ...place }: NodeProperties & { make?: 'steamers' | 'drums' | 'lilies' | 'milestones' }) {
  // Milestones leave early because their parts are arranged differently. The name is handed on
  // explicitly, since it was taken out of `place` to get its default.
  if (make === 'milestones') return <Milestones name={name} {...place} />;
  return (
    <node name={name} width={660} height={380} anchorY={0} {...place} PodiumComponent={{}}>
      {STEPS.map(({ place: rank, x, width, floors, plate }) => (
        <node name={`place${rank}`} width={width} height={floors * 34 + 180} anchorY={0} x={x}>
          <Picture source={`resources/ui/props/podium-${make}-${width}-${floors}`} anchorY={0.06} />
          <node
            name="figure"
            width={120}
            height={150}
            anchorY={0}
            y={floors * 34 + 2}
            scale={rank === 1 ? 1.2 : 1.08}
            RoleSpine={{ defaultAnimation: 'daiji' }}
          />
          <Surface name="plate" piece={plate} width={width - 4} height={72} y={35} />
          <Picture source={`rank/new_ui/rank/jingjichang_icon_paiming0${rank}`} width={56} height={56} x={10 - width / 2} y={41} />
          <Caption name="lb_name" size={21} x={14} y={48} width={width - 50} height={43} />
          <Caption name="lb_value" size={20} x={14} y={15} width={width - 50} height={26} color="#FFF6C8" />
        </node>
      ))}
    </node>
  );
}

/** What they have reached is carved into the stone; their names hang below it. */
const Milestones = ({ name, ...place }: NodeProperties) => (
  <node name={name} width={660} height={380} anchorY={0} {...place} PodiumComponent={{}}>
    {STEPS.map(({ place: rank, x, width, floors, plate }) => {
      // Height of the stone, from which figure and value are placed. For the first, (4 + 1) * 34 =
      // 170: the figure stands at 168 and the value is centred at 111, above the plate.
      const tall = (floors + 1) * 34;
      return (
        <node name={`place${rank}`} width={width} height={tall + 150} anchorY={0} x={x}>
          <Picture source={`resources/ui/props/podium-milestones-${width - 20}-${floors + 1}`} anchorY={0.06} />
          <node name="figure" width={120} height={150} anchorY={0} y={tall - 2} scale={rank === 1 ? 1.2 : 1.08} RoleSpine={{ defaultAnimation: 'daiji' }} />
          <Text name="lb_value" size={[31, 27, 24][rank - 1]} color="#33406E" y={tall / 2 + 26} width={width - 56} height={76 - rank * 8} />
          <Surface name="plate" piece={plate} width={width + 6} height={58} y={17} />
          <Picture source={`rank/new_ui/rank/jingjichang_icon_paiming0${rank}`} width={56} height={56} x={8 - width / 2} y={21} />
          <Caption name="lb_name" size={22} x={18} y={18} width={width - 44} height={46} />
        </node>
      );
    })}
  </node>
);
