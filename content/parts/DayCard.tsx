import { themed } from '#content/parts/themed';
import { CardButton } from '#parts/Cards';
import { Item } from '#parts/Item';
import { Items } from '#parts/List';
import { Panel } from '#parts/Panel';
import { Picture, Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, PrefabNode } from '#prefab/vocabulary';

/** How many days, in large figures. */
const days = (name: string, label: string, before: string) => (
  <node name={name}>
    <Caption text={before} size={28} outline={4} x={-92} width={130} height={44} />
    <Caption name={label} size={66} outline={6} color="#FFE27A" width={130} height={90} />
    <Caption text="天" size={28} outline={4} x={80} />
  </node>
);

/** The pop-up of a card for some days. `picture`: what is seen in its window. */
export const DayCardPanel = ({ name, title, guest, thing, picture, children }: { name: string; title: string; guest: string; thing: string; picture: string; children?: Children }): PrefabNode => themed('festival', (
  <Panel name={name} title={title} width={660} height={860}>
    <Picture source={picture} width={600} height={214} y={264} />
    <Picture source={`shuzhi/bust_${guest}`} width={170} height={198} x={-120} y={266} />
    <Picture source={`shuzhi/item_${thing}`} width={130} height={130} x={90} y={244} angle={-8} />
    {children}
    <Surface piece="card_dark" width={600} height={120} y={-60} />
    <node y={-60}>
      {days('_part2_1', '_days', '持续')}
      {days('_part2_1_1', '_reday', '剩余')}
    </node>
    <Caption name="_part2_2Lb" size={26} outline={4} color="#FFE98A" y={-148} width={400} height={40} />
    <Items name="_rewards" width={560} height={100} y={-222} gap={14} align="center" item={<Item size={96} />} />
    <CardButton name="_btn" width={300} height={92} size={38} y={-350} />
  </Panel>
));
