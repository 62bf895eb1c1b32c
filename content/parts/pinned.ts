import type { ComponentProperties, PrefabNode } from '#prefab/vocabulary';

/** Ties a part to the edges of its parent: `pinned({ top: 104, bottom: 20 }, <List … />)`. */
export function pinned(edges: NonNullable<ComponentProperties['Widget']>, part: PrefabNode): PrefabNode {
  return { ...part, components: { ...part.components, Widget: edges } };
}
