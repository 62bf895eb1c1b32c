/*
 * Arranges five team members around a pot, with optional life bars and a label for an empty team.
 * `SPOTS` drives both figures and bars. Members 4, 3 and 5 come before the pot and 1 and 2 after
 * it, so keep that order of children.
 */
import { Picture } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Around the pot; who stands on its right looks to the left. */
const SPOTS = [[-176, -168, 1.08], [176, -168, -1.08], [-272, 22, 0.9], [0, 104, 0.9], [272, 22, -0.9]] as const;

/**
 * `number` counts from 1, so `pos2` reads `SPOTS[1]`; a number outside 1 to 5 fails here. A
 * negative scale mirrors the figure sideways only: -1.08 gives `scaleX` -1.08 but `scaleY` 1.08,
 * or it would stand on its head.
 */
function Member({ number }: { number: number }) {
  const [x, y, scale] = SPOTS[number - 1]!;
  return (
    <node
      name={`pos${number}`}
      width={110}
      height={130}
      anchorY={0}
      x={x}
      y={y}
      scaleX={scale}
      scaleY={Math.abs(scale)}
      RoleSpine={{ defaultAnimation: 'daiji' }}
    />
  );
}

/** The team on a journey, around its pot. The screen gives it `Standing`s. */
export const Camp = ({ name = 'team', showsLife = true, ...place }: NodeProperties & { showsLife?: boolean }) => (
  <node name={name} width={640} height={400} {...place} CampTeamComponent={{}}>
    {[4, 3, 5].map((number) => <Member number={number} />)}
    <Picture source="canyon/new_ui/pot" y={-14} scale={0.94} />
    {[1, 2].map((number) => <Member number={number} />)}
    {showsLife &&
      SPOTS.map(([x, y], index) => <Bar name={`life${index + 1}`} color="green" width={92} height={14} x={x} y={index === 3 ? y + 150 : y - 12} dark />)}
    <Caption name="lb_empty" text="还没有队员" size={24} y={130} />
  </node>
);
