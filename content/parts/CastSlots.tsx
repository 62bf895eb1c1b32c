/*
 * Draws a centred row of numbered places for skills. Each has an inset, a faint plus and then the
 * skill's icon on top of both; nodes are named from `slot0`, while the numbers shown start at 1.
 */
import { SkillIcon } from '#parts/Growth';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const SLOTS = [0, 1, 2, 3];
const [SIZE, STEP] = [90, 114];

/** The skills that the summoner casts, in their order; the screen gives them `data`. */
export function CastSlots({ name = 'castSlots', ...place }: NodeProperties) {
  // The 1.5 is the middle of indices 0 to 3, so the places stand at -171, -57, 57 and 171. It must
  // change with the length of `SLOTS`.
  return (
    <node name={name} width={STEP * SLOTS.length} height={SIZE} {...place} SummonerSkillSetComponent={{}}>
      {SLOTS.map((slot) => (
        <node name={`slot${slot}`} width={SIZE} height={SIZE} x={(slot - 1.5) * STEP}>
          <Surface piece="inset" width={SIZE} height={SIZE} />
          <Picture source="shuzhi/item_plus" width={36} height={36} opacity={70} />
          <SkillIcon size={SIZE - 4} badge={false} tappable={false} />
          <Caption text={String(slot + 1)} size={24} x={-38} y={38} />
        </node>
      ))}
    </node>
  );
}
