import type { PrefabNode } from '#prefab/vocabulary';

type Done = (error: unknown, prefab: PrefabNode | null) => void;

/** Where the views' prefabs come from. The function given back stops the loading. */
export const prefabs = {
  load: (path: string, done: Done): () => void => {
    done(new Error(`nobody loads prefabs: ${path}`), null);
    return () => {};
  },
};
