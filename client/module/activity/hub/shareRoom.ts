import type { ListView } from '#client/extension/list/ListView';

/** Numbers shrink less than what they count. */
const READABLE = 0.84;

/** Several things take the room of one: the list shrinks until all of them lie in its width. */
export function shareRoom(list: ListView): void {
  const { node, item, layout, dataProvider } = list;
  const needed = dataProvider.length * (item.width * item.scale + (layout?.gapX ?? 0));
  const scale = Math.min(1, node.width / Math.max(1, needed));
  node.scale = scale;
  for (const index of dataProvider.keys()) {
    const num = list.getItemByIndex(index)?.find('num');
    if (num) num.scale = Math.max(1, READABLE / scale);
  }
}
