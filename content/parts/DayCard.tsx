/*
 * Builds a pop-up in the `festival` theme: a window with guest and thing, then the caller's
 * children, two reward trays and a button. `days` and `tray` make the repeated parts; `tray`
 * copies the title it is given to set its y. The two day counters lie on the same spot, so they
 * are meant to be seen one at a time. Two trays of 292 and the gap of 16 fill the row of 600
 * exactly.
 */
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
    <Caption text={before} size={24} outline={4} y={48} width={150} height={36} />
    <Caption name={label} size={60} outline={6} color="#FFE27A" x={-18} y={-8} width={110} height={76} />
    <Caption text="天" size={26} outline={4} x={52} y={-18} width={50} height={40} />
  </node>
);

/** What it brings, once or every day. */
const tray = (name: string, title: PrefabNode, list: string) => (
  <node name={name} width={292} height={176}>
    <Surface piece="card_dark" width={292} height={176} />
    {{ ...title, y: 62 }}
    <Items name={list} width={270} height={96} y={-16} gap={14} align="center" item={<Item size={96} />} />
  </node>
);

/** The pop-up of a card for some days. `picture`: what is seen in its window. */
export const DayCardPanel = ({ name, title, guest, thing, picture, height = 800, children }: {
  name: string;
  title: string;
  /**
   * Ends the path `shuzhi/bust_…`, just as `thing` ends `shuzhi/item_…`; `picture` is a whole path
   * instead.
   */
  guest: string;
  thing: string;
  picture: string;
  /**
   * The window hangs from the upper edge, trays and button stand on the lower one. At 800 this
   * leaves 177 between window and trays, and each further unit of height adds one.
   */
  height?: number;
  /**
   * Placed from the panel's middle, between the window and the trays in the order of children.
   */
  children?: Children;
}): PrefabNode =>
  themed('festival', (
    <Panel name={name} title={title} width={660} height={height}>
      <node y={height / 2 - 166}>
        <Picture source={picture} width={600} height={214} y={0} />
        <Picture source={`shuzhi/bust_${guest}`} width={170} height={198} x={-186} y={2} />
        <Picture source={`shuzhi/item_${thing}`} width={118} height={118} x={-30} y={-30} angle={-8} />
        <Surface piece="card_dark" width={170} height={150} x={186} y={4} />
        <node x={186} y={4}>
          {days('_part2_1', '_days', '持续')}
          {days('_part2_1_1', '_reday', '剩余')}
        </node>
      </node>
      {children}
      <node width={600} height={176} y={262 - height / 2} Layout={{ type: 'row', gapX: 16, align: 'center' }}>
        {tray('gp_atOnce', <Caption text="立即获得" size={26} outline={4} color="#FFE98A" width={270} height={40} />, '_atOnce')}
        {tray('gp_daily', <Caption name="_part2_2Lb" text="每日可领" size={26} outline={4} color="#FFE98A" width={270} height={40} />, '_rewards')}
      </node>
      <CardButton name="_btn" width={300} height={92} size={38} y={96 - height / 2} />
    </Panel>
  ));
