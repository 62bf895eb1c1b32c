/*
 * Places an item's icon, name, kind, tier and count in a head of any width. The icon and the texts
 * beside it keep to the left edge, tier and count to the right.
 */
import { SOFT_INK } from '#content/parts/palette';
import { Item } from '#parts/Item';
import { Picture } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** The head of every panel about one thing: its icon, name, kind and how many the player has. */
export function Facts({ width = 480, ...place }: NodeProperties) {
  // At a width of 480 this is -116, 16 behind the icon's edge at -132. The name is then 286 wide
  // and ends at 170, 8 before the tier icon.
  const left = 124 - width / 2;
  return (
    <node width={width} height={112} {...place}>
      <Item name="base_item" size={108} x={54 - width / 2} tappable={false} showNum={false} />
      <Text name="lb_name" size={30} align="left" x={left} y={28} width={width - 194} height={40} />
      <node x={left + 56} y={-22}>
        <Picture name="img_kind" source="resources/new_ui/common/common_frame/common_img_wupinleixing" width={112} height={34} />
        <Caption name="lb_sub_name" size={20} width={100} height={28} outlineColor="#7B4A24" />
      </node>
      <Picture name="img_tier_icon" width={62} height={34} x={width / 2 - 31} y={28} />
      <Text name="lb_num" size={24} color={SOFT_INK} align="right" x={width / 2} y={-22} width={width - 246} height={32} />
    </node>
  );
}
