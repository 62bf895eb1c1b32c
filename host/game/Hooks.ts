import type { GetCommonInfoR_LoginGame_S2C } from '#client/proxy/proto/LoginGameProto';
import type { EMailValueType_Mail_Enum } from '#client/proxy/proto/MailProto';
import type { PublicPlayerDetailInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import type { TaskSubType_Task_Enum } from '#client/proxy/proto/TaskProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { StoredAttributes } from '#client/rules/hero';
import type { Entry, Holding } from '#host/game/booking';
import type { Game } from '#host/game/Game';
import type { Player } from '#host/game/Player';
import type { Sent } from '#host/game/serverModule';
import type { Reached } from '#host/game/unlocks';
import type { Outfit } from '#host/module/battleFormation/Outfit';
import type { Ranked } from '#host/module/ranking/Ranked';

export type Gear = Sent<Partial<Pick<PublicPlayerDetailInfo_PlayerInfo_S2C, 'equipList' | 'fishTankList' | 'heroArtifactList' | 'magicalList' | 'runeList'>>>;

/** What fills a gap in the text of a letter: `[Value.EMailValueTypeText, '3']`. */
export type LetterValue = readonly [kind: EMailValueType_Mail_Enum, value: unknown];

/** What a server module does besides answering. What a hook changes is saved with the step that called it. */
export interface Hooks {
  /** The host has opened, again or for the first time. Dates for all need nothing: see `recurring`. */
  open?(game: Game): void;
  /** A role has been made. `preset` is the beginning that a test asked for, see `PRESETS`. */
  create?(player: Player, preset: string): void;
  /** A player comes in, before he is told anything. Somebody whose connection was cut for a while doesn't come in again. */
  enter?(player: Player): void;
  /** His connection is gone. A host that is killed can't tell. */
  leave?(player: Player): void;
  /** His first moment in a new day, whether he is there at midnight or comes in later. */
  newDay?(player: Player): void;
  /** Likewise; before `newDay`. */
  newWeek?(player: Player): void;
  /**
   * A player whom nobody plays has got as far as his state says: gives him what others have there. Called when he joins, and
   * when somebody first looks at him on a day.
   */
  grow?(robot: Player): void;
  /** He has done something that tasks may count; `before` is how often, or how far, until then. See `deeds.ts`. */
  deed?(player: Player, deed: TaskSubType_Task_Enum, before: number): void;

  /** Brings rewards to somebody who may be away: see `owe`. */
  letter?(player: Player, mailKind: number, rewards: readonly Entry[], values: readonly LetterValue[]): void;

  /** The module's own fields of what the game starts with. */
  loginData?(player: Player): Sent<Partial<GetCommonInfoR_LoginGame_S2C>>;
  /** The kinds of entities that it keeps, by `EEntityType_Common_Enum`: rewards and costs reach it through `grant` and `pay`. */
  owns?: { readonly [type: number]: Holding };
  /** What it knows of a player that opens features. */
  reached?: Reached;
  /** What it adds to a hero: equipment, runes and the like. In a saved team the `outfit` counts, not what he wears every day. */
  heroBonus?(player: Player, uuid: string, outfit?: Outfit): StoredAttributes;
  /** Likewise what it teaches him for battles. */
  heroSkills?(player: Player, uuid: string, outfit?: Outfit): number[];
  /** What others see of it on these heroes. */
  gear?(player: Player, heroUuids: readonly string[]): Gear;
  /** Fights a battle once more that it hasn't kept as a record, but as teams and a seed; null for what isn't its own. */
  repeat?(game: Game, uuid: string): BattleVo | null;
  /** Its rankings in which others than the server's players compete, by `RankingType_Ranking_Enum`. */
  rankings?: { readonly [type: number]: Ranked };
  /** Its share of the player's fight power. Whoever changes it calls `updatePower`. */
  power?(player: Player): number;
}
