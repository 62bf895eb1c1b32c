import { KIT } from '#content/parts/palette';
import { pinned } from '#content/parts/pinned';
import { CloseButton, Title } from '#parts/Panel';
import { Picture } from '#parts/Picture';
import type { Children, NodeProperties } from '#prefab/vocabulary';

/** A panel of the bag: who lives in it looks over the title. The screen may make it larger or smaller. */
export function Handout({ title, children, width = 600, height = 760, y = -34, ...place }: NodeProperties & { title: string; children?: Children }) {
  return (
    <node width={width} height={height} y={y} {...place} GameSprite={{ source: `${KIT}/panel`, type: 'sliced' }}>
      {pinned({ top: -176, centerX: 0 }, <Picture source="bag/new_ui/peeking" width={240} height={150} />)}
      {pinned({ top: -38, centerX: 0 }, <Title text={title} width={Math.min(320, width - 170)} />)}
      {children}
      {pinned({ top: -20, right: -14 }, <CloseButton />)}
    </node>
  );
}
