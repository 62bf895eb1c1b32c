import type { ListView } from '#client/extension/list/ListView';

/** Several things take the room of one: the list shrinks until all of them lie in its width. */
export function shareRoom(list: ListView): void {
  const { node, item, layout, dataProvider } = list;
  const needed = dataProvider.length * (item.width * item.scale + (layout?.gapX ?? 0));
  node.scale = Math.min(1, node.width / Math.max(1, needed));
}
