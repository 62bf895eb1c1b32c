/** What the build tells of every asset, so that headless code needs to load none of them. */
export interface Manifest {
  /** By path as the game asks for it, without file type: see `pictureKey`. */
  pictures: Record<string, PictureInfo>;
  /** By path without file type. */
  sounds: Record<string, SoundInfo>;
  /** By path without file type. */
  models: Record<string, ModelInfo>;
  skeletons: Record<string, SkeletonInfo>;
  fonts: FontInfo[];
}

/** Glyphs that are needed early. */
export interface FontInfo {
  file: string;
  weight: number;
  text: string;
}

export interface PictureInfo {
  /** Design units. */
  width: number;
  height: number;
  /** Address below the asset folder; several pictures may share a file. */
  file: string;
  /** Pixels of the file for one design unit. */
  density: number;
  /** Place in a shared file, in pixels: x, y, width, height. */
  frame?: [number, number, number, number];
  /** Borders that keep their size when the picture is stretched, in design units: left, top, right, bottom. */
  insets?: [number, number, number, number];
}

export interface SoundInfo {
  file: string;
  seconds: number;
}

export interface ModelInfo {
  /** Key of `skeletons`; models of one build share it. */
  skeleton: string;
  /** Bones and parts of its own, as JSON; only the movements are the skeleton's. */
  body?: string;
  /** The picture that holds all parts. */
  texture: string;
  density: number;
  /** Size at rest in design units; the origin lies between the feet, or in the centre of an effect. */
  width: number;
  height: number;
}

export interface SkeletonInfo {
  /** DragonBones data and texture atlas, both JSON; the atlas counts in design units. Without atlas, each model has a body. */
  file: string;
  atlas?: string;
  /** Name of the armature, of its data and of its atlas. */
  armature: string;
  actions: Record<string, ActionInfo>;
  /** The first one is worn at the start. */
  skins: string[];
  /** Bones that other things can be attached to. */
  points: string[];
}

export interface ActionInfo {
  seconds: number;
  /** Slow and without aim: repeated, it begins somewhere else for every model, and moves every other frame. */
  calm?: true;
  events?: { name: string; at: number }[];
}

/** Paths with and without file type name the same picture or model. */
export function pictureKey(path: string): string {
  return path.replace(/\.(png|jpe?g|webp|skel)$/, '');
}
