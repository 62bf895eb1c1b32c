import { KIT } from '#content/parts/palette';
import type { Children, NodeProperties } from '#prefab/vocabulary';

export type PictureProperties = NodeProperties & { source?: string };

export function Picture({ source = '', ...place }: PictureProperties) {
  return <node {...place} GameSprite={{ source }} />;
}

/** A piece of the kit that stretches and keeps its corners: `<Surface piece="card" width={580} height={110} />`. */
export function Surface({ piece, children, ...place }: NodeProperties & { piece: string; children?: Children }) {
  return (
    <node {...place} GameSprite={{ source: `${KIT}/${piece}`, type: 'sliced' }}>
      {children}
    </node>
  );
}
