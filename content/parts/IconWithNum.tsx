import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** A picture with an amount to its right; the screen gives it `data`. */
export function IconWithNum({ size = 40, ...place }: NodeProperties & { size?: number }) {
  return (
    <node {...place} CommonIconWithNumComponent={{}}>
      <Picture name="img_icon" width={size} height={size} x={-size * 0.5} />
      <Caption name="lb_num" size={Math.round(size * 0.7)} align="left" x={size * 0.12} outline={3} />
    </node>
  );
}
