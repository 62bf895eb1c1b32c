import { Text } from '#parts/Text';
import type { Children, NodeProperties } from '#prefab/vocabulary';

const INKS = { other: '#4A2A2A', mine: '#2A4A1A', notice: '#6A3208' };

/** What somebody says: `other` at the left, `mine` at the right, a `notice` from nobody. Give it a text as `data`, and it grows with it to `widest`; with children it keeps its size. */
export function ChatBubble(
  { name = 'bubble', kind = 'other', text = '', size = 24, widest = 400, width = 260, height = 62, children, ...place }: NodeProperties & {
    kind?: keyof typeof INKS;
    text?: string;
    size?: number;
    widest?: number;
    children?: Children;
  },
) {
  const ground = { source: `resources/ui/props/talk-${kind}`, type: 'sliced' } as const;
  const anchorX = { other: 0, mine: 1, notice: 0.5 }[kind];
  const look = { width, height, anchorX, anchorY: 1, ...place };
  if (children) return <node name={name} {...look} GameSprite={ground}>{children}</node>;
  return (
    <node name={name} {...look} GameSprite={ground} ChatBubbleComponent={{ widest }}>
      <Text name="lb_text" text={text} size={size} color={INKS[kind]} align="left" />
    </node>
  );
}
