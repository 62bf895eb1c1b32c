import type { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EmptyList } from '#parts/Empty';
import type { NodeProperties, PrefabNode } from '#prefab/vocabulary';

type Arrangement = {
  /** The template of every item. */
  item: PrefabNode;
  /** The class that draws them, where neither the template brings one along nor the screen calls `setItemComponent`. */
  itemComponent?: string;
  type?: 'row' | 'column' | 'grid';
  /** Between the items; `gapX` and `gapY` where the two differ. */
  gap?: number;
  gapX?: number;
  gapY?: number;
  /** Before the first item and after the last. */
  padding?: number;
};
export type ListProperties = NodeProperties & Arrangement;

/** A list that scrolls, with as many elements as you like. While there are none it shows `emptyText` and the way to the feature to which it `leads`, or an `<Empty>` of your own. */
export function List({
  item,
  itemComponent,
  type = 'column',
  gap = 12,
  gapX = gap,
  gapY = gap,
  padding = 0,
  width = 586,
  height = 600,
  emptyText,
  emptyColor,
  leads,
  empty = emptyText === undefined ? null : <EmptyList text={emptyText} height={height} color={emptyColor} leads={leads} />,
  ...place
}: ListProperties & { emptyText?: string; emptyColor?: string; leads?: Module; empty?: PrefabNode | null }) {
  const padded = paddings(type, padding);
  return (
    <node
      width={width}
      height={height}
      {...place}
      Mask={{}}
      ScrollView={{}}
      ScrollerListComponent={{ itemComponentName: itemComponent }}
    >
      <node name="content" Layout={{ type, gapX, gapY, ...padded }}>
        {{ ...item, name: 'item' }}
      </node>
      {empty && { ...empty, active: false }}
    </node>
  );
}

/** A few items side by side, or below each other: one for each element. With `scrolls` there may be more than have room, with `fit` the node grows with them. */
export function Items({
  item,
  itemComponent,
  type = 'row',
  gap = 12,
  gapX = gap,
  gapY = gap,
  padding = 0,
  align = 'start',
  scrolls = false,
  fit = scrolls,
  emptyTip,
  width = 0,
  height = 0,
  ...place
}: ListProperties & { align?: 'start' | 'center' | 'end'; scrolls?: boolean; fit?: boolean; emptyTip?: PrefabNode }) {
  const padded = paddings(type, padding);
  const layout = { type, gapX, gapY, align, fit, ...padded };
  const template = { ...item, name: 'item' };
  const tip = emptyTip && { ...emptyTip, name: 'emptyTip', active: false };
  if (!scrolls) {
    return (
      <node width={width} height={height} {...place} Layout={layout} ListView={{ itemComponentName: itemComponent }}>
        {template}
        {tip}
      </node>
    );
  }
  const start = type === 'row' ? { anchorX: 0, x: -width / 2 } : { anchorY: 1, y: height / 2 };
  return (
    <node
      width={width}
      height={height}
      {...place}
      Mask={{}}
      ScrollView={{ horizontal: type === 'row', vertical: type !== 'row' }}
      ListView={{ itemComponentName: itemComponent }}
    >
      <node name="content" width={width} height={height} {...start} Layout={layout}>
        {template}
      </node>
      {tip}
    </node>
  );
}

/** Before the first item and after the last. */
function paddings(type: Arrangement['type'], padding: number) {
  return type === 'row' ? { paddingLeft: padding, paddingRight: padding } : { paddingTop: padding, paddingBottom: padding };
}
