/*
 * Stacks the layers of one place for a dish: board, marks of the free place, shine, the dish with
 * its spine, the frame and a state label. Everything lies in the tree at once under fixed names,
 * so the code that drives it can switch layers by name.
 */
import { KIT } from '#content/parts/palette';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const HOME = 'friend/new_ui/home';

/** One of the three places for dishes that a player holds: served, still under glass, or free. For `HomeDishSlot`. */
export function DishPlace(place: NodeProperties) {
  // The state label hangs over the lower edge: it reaches down to -108, while the node ends at
  // -86.
  return (
    <node width={156} height={172} {...place} GameButton={{ ClickSound: 'UI_Click1' }}>
      <Picture name="plate" source={`${HOME}/board`} y={-46} />
      <Picture name="empty1" source={`${HOME}/place`} anchorY={0.09} y={-42} />
      <Picture name="empty2" source={`${KIT}/icon_add`} x={42} y={30} scale={1.3} />
      <Picture name="shine" source={`${HOME}/shine`} y={-4} />
      <node name="dish" width={100} height={100} y={-6} GameSprite={{ source: '' }}>
        <node name="dishSpine" GameSpine={{}} />
      </node>
      <Picture name="frame" anchorY={0.07} y={-44} />
      <Surface name="gp_state" piece="btn_small_green" width={140} height={40} y={-88}>
        <Caption name="state" size={24} y={2} width={126} height={32} />
      </Surface>
    </node>
  );
}
