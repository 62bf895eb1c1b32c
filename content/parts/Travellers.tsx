import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

const SIZE = 116;

/** A hero on a journey, with what is left of his life. The screen gives it `CanyonFormationHeroItemItemVo`. */
export const Traveller = (place: NodeProperties) => (
  <node width={SIZE} height={SIZE + 18} {...place} CanyonFormationHeroItemItem={{}}>
    <Item name="heroItem" size={104} y={8} tappable={false} showNum={false} />
    <Bar name="life_bar" color="green" width={100} height={14} y={-56} dark />
    <Surface name="img_out" piece="pill_red" width={86} height={34} y={8}>
      <Caption text="倒下了" size={20} />
    </Surface>
    <Picture name="img_chosen" source="resources/ui/kit/check_on" width={42} height={42} x={-36} y={50} />
  </node>
);
