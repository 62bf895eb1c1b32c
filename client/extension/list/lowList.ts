import type { BaseList } from '#client/extension/list/BaseList';

/** Lets a list be as high as what it holds, at most as high as it is now: a panel around it that says little is low, not empty. */
export function lowList({ node, content, scrollView }: BaseList): void {
  const room = node.height;
  content.on('size-changed', () => {
    const height = Math.min(room, content.height);
    if (height === node.height) return;
    node.height = height;
    scrollView?.scrollToStart();
  });
}
