import type { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';

/** Gives a grid of rewards as much room as they need, up to so many rows; more of them scroll. `margin`: on both sides. */
export function fitGrid(
  { item, node, layout }: ScrollerListComponent,
  count: number,
  { columns, rows, margin }: { columns: number; rows: number; margin: number },
): void {
  const { gapX, gapY, paddingTop } = layout!;
  const across = Math.max(1, Math.min(columns, count));
  layout!.paddingLeft = margin;
  node.width = across * (item.width * item.scale + gapX) - gapX + margin * 2;
  node.height = Math.max(1, Math.min(rows, Math.ceil(count / columns))) * (item.height * item.scale + gapY) + paddingTop;
}
