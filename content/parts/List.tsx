import { SOFT_INK } from '#content/parts/palette';
import { Text } from '#parts/Text';
import type { ComponentProperties, NodeProperties, PrefabNode } from '#prefab/vocabulary';

type Arrangement = {
  /** The template of every item. */
  item: PrefabNode;
  /** The class that draws them, if the screen doesn't call `setItemComponent`. */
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

/** A list that scrolls, with as many elements as you like. `emptyText` shows while there are none. */
export function List({
  item, itemComponent, type = 'column', gap = 12, gapX = gap, gapY = gap, padding = 0, emptyText, width = 586, height = 600, ...place
}: ListProperties & { emptyText?: string }) {
  const padded = type === 'row' ? { paddingLeft: padding, paddingRight: padding } : { paddingTop: padding, paddingBottom: padding };
  return (
    <node width={width} height={height} {...place} Mask={{}} ScrollView={{}} ScrollerListComponent={{ itemComponentName: itemComponent }}>
      <node name="content" Layout={{ type, gapX, gapY, ...padded }}>
        {{ ...item, name: 'item' }}
      </node>
      {emptyText !== undefined && <Text name="emptyTip" text={emptyText} color={SOFT_INK} size={26} active={false} />}
    </node>
  );
}

/** A few items side by side, or below each other. It doesn't scroll. */
export function Items({
  item, itemComponent, type = 'row', gap = 12, gapX = gap, gapY = gap, padding = 0, align = 'start', ...place
}: ListProperties & { align?: 'start' | 'center' | 'end' }) {
  const padded = type === 'row' ? { paddingLeft: padding, paddingRight: padding } : { paddingTop: padding, paddingBottom: padding };
  return (
    <node {...place} Layout={{ type, gapX, gapY, align, ...padded }} ListView={{ itemComponentName: itemComponent }}>
      {{ ...item, name: 'item' }}
    </node>
  );
}

/** A few items of any height, such as texts, in a part of the screen that scrolls. `view` names the part, `name` the list. */
export function FlowList({
  name, view, item, itemComponent, gap = 12, width = 560, height = 600, Widget, ...place
}: NodeProperties & Pick<Arrangement, 'item' | 'itemComponent' | 'gap'> & Pick<ComponentProperties, 'Widget'> & { view?: string }) {
  return (
    <node name={view} width={width} height={height} {...place} Widget={Widget} Mask={{}} ScrollView={{}}>
      <node name={name} width={width} height={height} ListView={{ itemComponentName: itemComponent }}>
        <node name="content" width={width} y={height / 2} anchorY={1} Layout={{ type: 'column', gapY: gap, fit: true }}>
          {{ ...item, name: 'item' }}
        </node>
      </node>
    </node>
  );
}
