import { MATERIALS, type MaterialName } from '#content/art/props/materials';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** Props that make a street. All stand on their `y`, but what hangs: that hangs from it. */

const PROPS = 'resources/ui/props';
type Cloth = 'red' | 'blue' | 'green' | 'yellow' | 'purple' | 'pink';
type Place = Pick<NodeProperties, 'name' | 'x' | 'y' | 'scale' | 'angle' | 'opacity' | 'active'>;

/** Hangs over a shop, as wide as its stripes: 38 each. */
export const Awning = ({ color = 'red', stripes = 9, ...place }: Place & { color?: Cloth; stripes?: number }) => (
  <Picture source={`${PROPS}/awning-${color}-${stripes}`} anchorY={0.86} {...place} />
);

/** Hangs before a stage; `open` from 0 to 1. */
export const Curtain = (
  { color = 'red', width = 240, height = 200, open = 1, ...place }: Place & { color?: Cloth; width?: number; height?: number; open?: number },
) => <Picture source={`${PROPS}/curtain-${color}-${width}-${height}-${Math.round(open * 100)}`} anchorY={1} {...place} />;

/** `lit`, `dark`, `shut`, who leans out: `hero_5`, or who only peeps: `ajar-hero_5`. Its middle lies on `y`. */
export const Window = ({ state = 'lit', ...place }: Place & { state?: string }) => <Picture source={`${PROPS}/window-${state}`} {...place} />;

export const Table = ({ width = 250, ...place }: Place & { width?: number }) => <Picture source={`${PROPS}/table-${width}`} anchorY={0.1} {...place} />;

/** Each step is 28 high. */
export const Steps = ({ width = 220, count = 3, ...place }: Place & { width?: number; count?: number }) => (
  <Picture source={`${PROPS}/steps-${width}-${count}`} anchorY={0.04} {...place} />
);

/** Its board lies 98 above the ground. */
export const Counter = ({ width = 290, ...place }: Place & { width?: number }) => <Picture source={`${PROPS}/counter-${width}`} anchorY={0.04} {...place} />;

/** A name on wood, hung from above or standing on the ground. The screen may change the label `name`. */
export function Sign(
  { text = '', label, stands = false, width = 170, size = 28, ...place }: Place & {
    text?: string;
    label?: string;
    stands?: boolean;
    width?: number;
    size?: number;
  },
) {
  return (
    <node
      width={width}
      height={116}
      anchorY={stands ? 0 : 1}
      {...place}
      GameSprite={{ source: `${PROPS}/sign-${stands ? 'stands' : 'hangs'}`, type: 'sliced' }}
    >
      <Caption name={label} text={text} size={size} y={stands ? 78 : -76} width={width - 36} height={44} outlineColor="#5A3413" />
    </node>
  );
}

const COLORS = ['red', 'yellow', 'pink'];

/** Lanterns on a rope, of which the first `lit` ones burn. They are called `lamp1` …, so that a screen can light more: `resources/ui/props/lamp-red`, `lamp-off`. */
export function Rope(
  { width = 660, sag = 40, lanterns = 7, lit = lanterns, ...place }: Place & { width?: number; sag?: number; lanterns?: number; lit?: number },
) {
  return (
    <node {...place}>
      <Picture source={`${PROPS}/rope-${width}-${sag}`} anchorY={1} />
      {Array.from({ length: lanterns }, (_, i) => {
        const at = (i + 0.5) / lanterns;
        return (
          <Picture
            name={`lamp${i + 1}`}
            source={`${PROPS}/lamp-${i < lit ? COLORS[i % 3] : 'off'}`}
            anchorY={0.72}
            x={(at - 0.5) * width}
            y={-4 - sag * 4 * at * (1 - at)}
          />
        );
      })}
    </node>
  );
}

/** Something to write on, of another material than the panel. Cloth and denim keep whole waves and stitches only at the size they have here. */
export function Sheet({ material, width = 300, height = 160, children, ...place }: NodeProperties & {
  material: MaterialName;
  children?: Children;
}) {
  const isDrawn = 'repeats' in MATERIALS[material];
  const look = isDrawn ? { source: `${PROPS}/sheet-${material}-${width}-${height}` } : { source: `${PROPS}/sheet-${material}`, type: 'sliced' as const };
  return (
    <node width={width} height={height} {...place} GameSprite={look}>
      {children}
    </node>
  );
}

/** The colour of texts that lie on a sheet. */
export const inkOn = (material: MaterialName): string => MATERIALS[material].ink;
