// Names that the game keeps, and nothing reads so far.

export enum EditorLayerType {
  Hieracrchy,
  Inspector,
}

export enum ParticleEventType {
  End,
}

export enum PopViewEventType {
  Start,
  Complete,
}

export enum SimpleEventType {
  Start,
  Complete,
}

export enum TextureSubPathType {}

export class ParticleSouceData {
  scaleRate = 1;
  speedRate = 1;
}

export class ExpressionCacheVo {}

export enum LocalStorageKeys {
  EliteArenaOpenTips = 'EliteArenaOpenTips',
}

export enum LocalStorageModuleEventType {
  Loaded,
}
