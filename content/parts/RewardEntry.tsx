/*
 * Wraps an item with effects, a multiplier flag and a note on conversion, for
 * `CommonRewardBaseItem` to fill. The order of the children is the order of drawing: `eff01` under
 * the item, `eff02` and the labels over it.
 */
import { Item } from '#parts/Item';
import { Picture } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Something won: a flash behind it, its light over it, and a flag with its multiplier. */
export function RewardEntry(
  { size = 130, flashes = true, showName = true, nameSize, ...place }: NodeProperties & {
    size?: number;
    /**
     * Goes to the component as `isPlayEff` too, so that it is not told to play effects whose nodes
     * were left out.
     */
    flashes?: boolean;
    showName?: boolean;
    nameSize?: number;
  },
) {
  // Positions follow `size`, but flag and note keep their own: at 130 the flag's middle is at -39,
  // and its left end at -81 juts out past -65.
  return (
    <node width={size} height={size} {...place} CommonRewardBaseItem={{ isPlayEff: flashes }}>
      {flashes && <node name="eff01" scale={size / 200} GameSpine={{}} />}
      <Item name="base_item_node" size={size} showName={showName} nameSize={nameSize} />
      {flashes && <node name="eff02" scale={size / 200} GameSpine={{}} />}
      <Picture name="rateBg" width={84} height={34} x={-size * 0.3} y={size * 0.42} />
      <Caption name="rateLb" size={20} x={-size * 0.3 - 6} y={size * 0.42 + 1} width={64} height={26} />
      <node name="conversionNode" y={size * 0.44}>
        <Picture source="resources/new_ui/common/common/gxhd_img_biaoqian3" width={132} height={34} />
        <Caption text="已转成碎片" size={19} y={1} width={112} height={26} />
      </node>
    </node>
  );
}
