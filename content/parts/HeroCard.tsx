import { Item } from '#parts/Item';
import { Surface } from '#parts/Picture';
import { RedDot } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';
import type { NodeProperties } from '#prefab/vocabulary';

/** Hangs over the corner of his portrait, beside his level. */
function Tag({ name, caption, text, color }: { name: string; caption?: string; text: string; color: 'green' | 'yellow' }) {
  return (
    <Surface name={name} piece={`btn_small_${color}`} width={96} height={40} x={-54} y={108}>
      <Caption name={caption} text={text} size={22} y={2} />
    </Surface>
  );
}

/** An owned hero in a list, or the chips of one to come: the item `HeroBagViewItem` draws it. */
export const HeroCard = (place: NodeProperties) => (
  <node width={208} height={252} {...place}>
    <Surface piece="card" width={208} height={252} />
    <Item name="heroItem" size={156} y={20} tappable={false} showNum={false} />
    <Text name="heroName" size={26} y={-94} width={188} height={36} />
    <Tag name="onPosImg" text="已上阵" color="green" />
    <Tag name="compoundImg" caption="compoundTxt" text="可合成" color="yellow" />
    <Caption name="compoundNum" size={24} y={-40} />
    <RedDot name="redNode" x={90} y={114} />
  </node>
);
