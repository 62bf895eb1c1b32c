import { Picture, Surface } from '#parts/Picture';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const RIM = 6;
/** How high the garden is, and what of it lies in the middle of the window. */
const GARDEN = { height: 1680, middle: 690 };

/** A window on the garden in a panel, with the lawn along its lower rim. What stands in it may look over its upper rim. */
export function Diorama({ width = 560, height = 220, children, ...place }: NodeProperties & { children?: Children }) {
  const scale = width / 720;
  return (
    <node width={width} height={height} {...place}>
      <Surface piece="btn_small_brown" width={width} height={height + 4} y={-2} />
      <node width={width - 2 * RIM} height={height - 2 * RIM} Mask={{ radius: 14 }}>
        <Picture
          source="hero/new_ui/stage/garden"
          width={width}
          height={GARDEN.height * scale}
          y={(GARDEN.middle - GARDEN.height / 2) * scale}
        />
      </node>
      {children}
    </node>
  );
}
