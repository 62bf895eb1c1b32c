/*
 * Builds a panel whose column layout sets its height, led by a row without height that carries the
 * title, the close button and `above`. These are placed from the panel's upper edge, so they stay
 * there when `gap` changes.
 */
import { KIT } from '#content/parts/palette';
import { CloseButton } from '#parts/Panel';
import { Surface } from '#parts/Picture';
import { Caption } from '#parts/Text';
import type { Children, NodeProperties, PrefabNode } from '#prefab/vocabulary';

/**
 * From the upper edge to the first child: padding `TOP - gap`, the empty rim row, then one gap; by
 * default 42 + 0 + 18 = 60.
 */
const TOP = 60;

/** A panel as high as what lies in it. Its title and its `btn_close` hang on the upper rim, `above` stands on it. */
export function FittedPanel({ title, children, width = 600, gap = 18, ground = `${KIT}/panel`, above, ...place }: NodeProperties & {
  title: string; gap?: number; ground?: string; above?: PrefabNode; children?: Children;
}) {
  // Three units below the upper edge. Less `gap` it is a height within the rim row, 57 - 18 = 39
  // by default.
  const rim = TOP - 3;
  return (
    <node
      width={width}
      {...place}
      GameSprite={{ source: ground, type: 'sliced' }}
      Layout={{ type: 'column', fit: true, gapY: gap, paddingTop: TOP - gap, paddingBottom: 48 }}
    >
      <node name="rim" width={width}>
        {above && { ...above, y: TOP - gap + (above.height ?? 0) / 2 }}
        <Surface name="img_title" piece="title" y={rim - gap} width={Math.min(360, width - 150)} height={82}>
          <Caption name="lb_title" text={title} size={36} y={3} width={Math.min(320, width - 180)} height={56} />
        </Surface>
        <CloseButton x={width / 2 - 22} y={rim - gap - 13} />
      </node>
      {children}
    </node>
  );
}
