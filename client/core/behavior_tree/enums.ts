/** What `BehaviorTree` tells of each parser that it runs. */
export enum BehaviorTreeEventType {
  Start = 0,
  Complete = 1,
}

export enum BtParserStatusType {
  Ready = 0,
  Running = 1,
  Complete = 2,
}

/** How a composite runs its children. */
export enum CompositeType {
  Sequence = 0,
  Parallel = 1,
}

/** When a parallel composite is done: with its first child, or with its last. */
export enum ParallelResultBtType {
  Once = 0,
  All = 1,
}

/** Where somebody looks, as a factor on x. */
export enum DirectionType {
  Front = 1,
  Back = -1,
}

export enum MotionEventTypes {
  Update = 0,
  Complete = 1,
}

/** What a bullet faces: its own way, or its target. */
export enum BulletFaceTargetBtType {
  Self = 0,
  Target = 1,
}

export enum SkillBTDataLoaderEventType {
  Loaded = 0,
}
