/** The player's milestones. Features raise them on `NodeRecordMgr`; record events turn them into reports. */
export enum NodeRecordEventType {
  /**
   * Numbering starts here at 0, so a type must be compared with `undefined` and not tested for
   * truth.
   */
  Recharge,
  NdRetained,
  ChallengeLevel,
  RechargeSuccess,
  JoinGangs,
  CreateGangs,
  FinishGuide,
  ClickStore,
  AddFriends,
  AcceptFriends,
  Vip,
  Tower,
  box,
  MakeGashapon,
  Character,
  ToyMaker,
  Unlock,
  AddItem,
  CombatEffectiveness,
  GameOlineTime,
}

type Gains = { heros?: readonly { code: number }[] };

/** What comes with each milestone. */
export type NodeRecordEvents = {
  /**
   * An empty tuple means that the record event gets nothing but the signal; those for section, VIP
   * level and tower floor read the current state from its module, which must be up to date before
   * the milestone is raised.
   */
  [NodeRecordEventType.Recharge]: [];
  [NodeRecordEventType.NdRetained]: [];
  [NodeRecordEventType.ChallengeLevel]: [];
  [NodeRecordEventType.RechargeSuccess]: [];
  [NodeRecordEventType.JoinGangs]: [];
  [NodeRecordEventType.CreateGangs]: [];
  [NodeRecordEventType.FinishGuide]: [];
  [NodeRecordEventType.ClickStore]: [];
  [NodeRecordEventType.AddFriends]: [];
  [NodeRecordEventType.AcceptFriends]: [];
  [NodeRecordEventType.Vip]: [];
  [NodeRecordEventType.Tower]: [];
  [NodeRecordEventType.box]: [code: number, gains: Gains];
  [NodeRecordEventType.MakeGashapon]: [gains: Gains];
  [NodeRecordEventType.Character]: [change: { hero?: { starLevel?: number } }];
  [NodeRecordEventType.ToyMaker]: [reply: { toyMaker?: { code?: number } }];
  [NodeRecordEventType.Unlock]: [opened: readonly { moduleId: number }[]];
  [NodeRecordEventType.AddItem]: [item?: { type?: number }];
  /**
   * The new value comes first. Swapped arguments would still compile, but a gain would then report
   * no step.
   */
  [NodeRecordEventType.CombatEffectiveness]: [now: number, before: number];
  /**
   * Seconds, although the steps are named in minutes.
   */
  [NodeRecordEventType.GameOlineTime]: [seconds: number];
};
