import type { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';
import type { ActivityCode, ActivityContents } from '#client/rules/activityContents';
import type { StateOf, TownStateOf } from '#client/rules/activityStates';
import type { Entry } from '#host/game/booking';
import type { Player } from '#host/game/Player';

/** An activity as it runs for a player. */
export interface Run<Data extends object = any, Config = any> {
  readonly player: Player;
  readonly code: number;
  /** As the table has it, see `ActivityContents`. */
  readonly config: Config;
  readonly startDt: number;
  /** 0 when it never ends. */
  readonly endDt: number;
  /** What the host remembers of the player, until the activity ends or begins anew. */
  readonly data: Data;
}

/** What the player asks for, beside the activity. Strangers can send anything. */
export type Asked = Readonly<Record<string, unknown>>;
/** `drawn`: what chance has decided, in the activity's own shape, for a screen that plays it before it shows the rewards. */
export type Outcome = { costs?: readonly Entry[]; rewards?: readonly Entry[]; drawn?: unknown };
/**
 * What a purchase brings at once. Where the activity has ended before it's paid, `late` comes in place of what it would have
 * brought by and by, and the share of the price that this leaves `unused` goes back.
 */
export type Sale = { rewards: readonly Entry[]; late?: readonly Entry[]; unused?: number };

/** How an activity works on the host: one small file in `kinds/`, a line in `activities.ts`. Refuse with `demand`. */
export interface ActivityKind<Code extends ActivityCode = any, Data extends object = any> {
  /** The activities that work alike. */
  readonly codes: readonly Code[];
  /** What is remembered of a player when it begins for him. */
  fresh(run: Omit<Run<Data, ActivityContents[Code]>, 'data'>): Data;
  /** When the player's own milestone was, for activities that are counted from there; 0 before it. */
  since?(player: Player, code: number): number;
  /** What the client is told, see `ActivityStates`: `data` itself without it. */
  told?(run: Run<Data, ActivityContents[Code]>): StateOf<Code>;
  /** What it tells everybody alike besides. When that changes, `tellTown` brings it to all who are there. */
  town?(run: Run<Data, ActivityContents[Code]>): TownStateOf<Code>;
  /** Answers `GetCommonReward`. */
  claim?(run: Run<Data, ActivityContents[Code]>, asked: Asked): Outcome;
  /** Answers `DoCommonOperation`. */
  operate?(run: Run<Data, ActivityContents[Code]>, asked: Asked): Outcome;
  /** Seconds after its end in which `operate` still answers: what the player began in time counts. */
  readonly overtime?: number;
  /** Answers `GetCommonDetailInfo`. */
  detail?(run: Run<Data, ActivityContents[Code]>): object;
  /** The player orders this gift for money. Refuses what he can't have. */
  sells?(run: Run<Data, ActivityContents[Code]>, gift: number): Sale;
  /** It is paid for. */
  sold?(run: Run<Data, ActivityContents[Code]>, gift: number): void;
  /** Whether this deed changes what the client is told; `before` is how often, or how far, until then. */
  hears?(run: Run<Data, ActivityContents[Code]>, deed: TaskSubType_Task_Enum, before: number): boolean;
  /** The player's first moment in a new day within the activity. */
  newDay?(run: Run<Data, ActivityContents[Code]>): void;
  /** The letter that brings it: `EMailType_Mail_Enum`. */
  mail?: number;
  /** It is over: what he has earned and not taken comes after him. */
  ended?(run: Run<Data, ActivityContents[Code]>): readonly Entry[];
}

/** The codes say how `config` looks, and what `fresh` answers is `data`. Where that isn't what screens read of it, `told` says it. */
export function activityKind<const Code extends ActivityCode, Data extends StateOf<Code>>(
  kind: ActivityKind<Code, Data> & { told?: never },
): ActivityKind<Code, Data>;
export function activityKind<const Code extends ActivityCode, Data extends object>(
  kind: ActivityKind<Code, Data> & Required<Pick<ActivityKind<Code, Data>, 'told'>>,
): ActivityKind<Code, Data>;
export function activityKind(kind: ActivityKind): ActivityKind {
  return kind;
}
