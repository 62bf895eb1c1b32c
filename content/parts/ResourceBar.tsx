import { KIT } from '#content/parts/palette';
import { Items } from '#parts/List';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** How much the player has of some things, from the right edge on unless `align` says otherwise; the screen gives it `data`. */
export function ResourceBar({ name = 'resourceBar', width = 300, align = 'end', ...place }: NodeProperties & { align?: 'start' | 'end' }) {
  return (
    <node name={name} width={width} height={40} {...place} ResourceBarComponent={{}}>
      <Items name="list" width={width} height={40} gap={10} align={align} item={<Resource />} />
    </node>
  );
}

function Resource() {
  return (
    <Surface piece="pill_dark" width={134} height={40}>
      <Picture name="img_icon" width={32} height={32} x={-50} />
      <Caption name="lb_num" size={22} x={2} width={68} height={30} outline={0} />
      <node name="btn_add" x={56} width={64} height={60} GameButton={{}}>
        <Picture source={`${KIT}/more`} width={36} height={36} />
      </node>
    </Surface>
  );
}
