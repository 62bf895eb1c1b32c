import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const MACHINE = 'toyMaker/new_ui/machine';
/** Of the window. */
export const [INSIDE_WIDTH, INSIDE_HEIGHT] = [588, 454];
/** From the upper rim of the cabinet to the lower rim of its window. */
export const WINDOW_END = 500;

/**
 * A claw machine. Its origin is the middle of the cabinet's upper rim; the crown with the title stands above it, whatever
 * else is given lies on its front. `inside` is seen through the window, whose origin is the middle of its floor.
 */
export function ClawMachine({ height, title = '', caption, above, inside, children, ...place }: NodeProperties & {
  height: number;
  title?: string;
  caption: string;
  above?: Children;
  inside?: Children;
  children?: Children;
}) {
  return (
    <node {...place}>
      <node width={656} height={height} anchorY={1} GameSprite={{ source: `${MACHINE}/cabinet`, type: 'sliced' }} />
      <node width={INSIDE_WIDTH} height={INSIDE_HEIGHT} anchorY={0} y={-WINDOW_END} Mask={{ radius: 24 }}>{inside}</node>
      <Picture source={`${MACHINE}/pane`} y={INSIDE_HEIGHT / 2 - WINDOW_END} />
      <Picture name="img_title" source={`${MACHINE}/crown`} y={82} />
      {above}
      <Caption name={caption} text={title} size={58} color="#FFEFA8" outline={7} outlineColor="#3A0F4A" y={74} width={440} height={84} />
      {children}
    </node>
  );
}

/** What has fallen out of the machine lies behind its rim. */
export function Flap({ children, ...place }: NodeProperties & { children?: Children }) {
  return (
    <node {...place}>
      <Picture source={`${MACHINE}/flap`} />
      <node width={284} height={76} y={-1} Mask={{ radius: 16 }}>{children}</node>
      <Picture source={`${MACHINE}/flap_rim`} y={36} />
    </node>
  );
}
