import { KIT, SOFT_INK } from '#content/parts/palette';
import { BigButton } from '#parts/Button';
import { Item } from '#parts/Item';
import { Picture, Surface } from '#parts/Picture';
import { Bar } from '#parts/Pieces';
import { Caption, Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** What a step of the transform adds to an attribute. */
export function AttrGain({ width = 158, ...place }: NodeProperties) {
  const text = { align: 'left', x: 56 - width / 2, width: width - 62 } as const;
  return (
    <node width={width} height={64} {...place} HeroTransformViewAttrItem={{}}>
      <Surface piece="card" width={width} height={64} />
      <Picture name="attrIcon" width={44} height={44} x={28 - width / 2} />
      <Text name="attrName" size={22} color={SOFT_INK} y={13} height={28} {...text} />
      <Text name="attrGain" size={24} color="#2F8F22" y={-13} height={30} {...text} />
    </node>
  );
}

/** Somebody or something is done: light, a caption, the one in question on its ground, the name, and a button. */
export function Finish({ caption, button, ground, children, ...place }: NodeProperties & {
  caption: string;
  button: string;
  ground: string;
  children?: Children;
}) {
  return (
    <node width={720} height={900} {...place}>
      <node name="_spineStarFly" y={60} scale={1.8} GameSpine={{}} />
      <node name="_spineFinishLabel" y={60} scale={1.8} GameSpine={{}} />
      <Caption text={caption} size={60} color="#FFE27A" outline={6} y={370} width={620} height={84} />
      {children}
      <Picture source={ground} y={-150} />
      <Caption name="_lbToy" size={40} y={-238} width={560} height={56} />
      <BigButton name="btnSure" text={button} y={-380} />
    </node>
  );
}

/** A thing that a step takes, how much of it is there, and the way to more. */
export function Price(place: NodeProperties) {
  return (
    <node name="price" width={340} height={110} x={-164} {...place} TransformPrice={{}}>
      <Item name="priceItem" size={96} x={-120} showNum={false} />
      <Text name="priceName" size={24} align="left" x={-58} y={28} width={150} height={32} />
      <Bar name="priceBar" width={216} height={34} x={52} y={-16} part={0} />
      <Caption name="priceNum" size={23} x={44} y={-16} width={170} height={32} />
      <node name="btnAdd" width={80} height={80} x={152} y={-16} GameButton={{ ClickSound: 'UI_Click1' }}>
        <Picture source={`${KIT}/more`} width={46} height={46} />
      </node>
    </node>
  );
}
