import type { Component } from '#engine/Component';

type Names<T> = { [K in keyof T]-?: T[K] extends (...args: any[]) => unknown ? never : K }[keyof T];
/** What a prefab may set on a component: its public fields. */
export type Properties<T extends Component> = Partial<Pick<T, Exclude<Names<T>, 'node' | 'isValid'>>>;

/**
 * Every component that a prefab can name. Those of the engine add themselves, as `Label` does; `build/names.d.ts`
 * lists the game's.
 */
export interface PrefabComponents {}

export type ComponentProperties = {
  [K in keyof PrefabComponents]?: PrefabComponents[K] extends Component ? Properties<PrefabComponents[K]> : never;
};

export interface NodeProperties {
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  scale?: number;
  scaleX?: number;
  scaleY?: number;
  /** Degrees, counter-clockwise. */
  angle?: number;
  /** 0 to 255. */
  opacity?: number;
  anchorX?: number;
  anchorY?: number;
  active?: boolean;
}

/** A prefab: plain data that the build writes as JSON and `instantiate` turns into nodes. */
export interface PrefabNode extends NodeProperties {
  components?: ComponentProperties;
  children?: PrefabNode[];
}

/** What may stand between the tags of a part. */
export type Children = PrefabNode | Children[] | false | null | undefined;
