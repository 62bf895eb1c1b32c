import { attempt } from '#client/extension/log/attempt';
import type { Frame } from '#client/extension/stream/Frame';
import type { RecordClass } from '#client/extension/stream/Message';
import { OnNewDayP_PlayerInfo_S2C, PushErrorP_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import type { ErrorCode } from '#client/rules/ErrorCode';
import type { Random } from '#client/rules/random';
import { Faults } from '#host/Faults';
import { planDates, runDueEvents } from '#host/game/events';
import { followClock } from '#host/game/followClock';
import type { Hooks } from '#host/game/Hooks';
import { HostClock, isNewDay } from '#host/game/HostClock';
import { newPlayer, PRESETS } from '#host/game/newPlayer';
import { pack } from '#host/game/pack';
import { Player, shelfOf, STATE, type PlayerState } from '#host/game/Player';
import { ranked } from '#host/game/rankings';
import { Realm } from '#host/game/Realm';
import { growRobot, isRobot, newRobot } from '#host/game/robots';
import { runHooks } from '#host/game/runHooks';
import type { Sent, ServerModule } from '#host/game/serverModule';
import { Session } from '#host/game/Session';
import { settleTown } from '#host/game/town';
import type { HostParts } from '#host/HostParts';
import { Records } from '#host/store/Records';

/** In ms. What takes longer, such as a midnight with many players, goes on in the next step. */
const LONGEST_STEP = 10;

/** To so many players a message goes at once; the others get it right after, between what somebody asks for meanwhile. */
const AT_ONCE = 500;

/** Refuses the request with `err`, or carries it out and says nothing. */
export type AnswerFault = { err?: ErrorCode; mute?: boolean };
type Address = { module: number; message: number };
type Letter = Omit<Frame, 'number' | 'received'>;

/** The players of this host, and what happens between them. */
export class Game {
  readonly clock = new HostClock();
  random: Random;
  readonly records: Records;
  /** By the record class of the reply, such as `ChangeNameR_PlayerInfo_S2C`. */
  readonly faults = new Faults<AnswerFault>();
  readonly #players = new Map<number, Player>();
  readonly #sessions = new Map<Player, Session>();
  readonly #addresses = new Map<RecordClass, Address>();
  #posts: (() => void)[] | null = null;
  #day = this.clock.day;
  /** Those who are there and have yet to hear of the new day. */
  #sleepers: Player[] = [];
  #isBehind = false;

  constructor(
    readonly parts: HostParts,
    readonly modules: readonly ServerModule[],
  ) {
    this.random = parts.random;
    this.records = new Records(parts.store);
    for (const { define } of modules) {
      for (const { id, record } of define.messages) this.#addresses.set(record, { module: define.module, message: id });
    }
    followClock(this);
    this.change(() => {
      planDates(this);
      settleTown(this);
      for (const open of this.hooks('open')) open(this);
    });
  }

  /** Null when the id is nobody's. One whom nobody plays moves in when somebody first asks for him. */
  player(id: number): Player | null {
    if (!this.records.get(shelfOf(id), STATE) && !this.#moveIn(id)) return null;
    let player = this.#players.get(id);
    if (!player) this.#players.set(id, player = new Player(this, id));
    if (isRobot(id) && player.state.day !== this.clock.day) this.change(() => growRobot(player));
    return player;
  }

  #moveIn(id: number): boolean {
    return this.change(() => {
      const robot = newRobot(this, id);
      if (robot) this.records.set(shelfOf(id), STATE, robot);
      return robot !== null;
    });
  }

  playerOf(account: string, serverId: number): Player | null {
    const id = this.parts.roles.idOf(account, serverId);
    return id === null ? null : this.player(id);
  }

  createPlayer(account: string, serverId: number, language?: number): Player {
    const { accounts, roles } = this.parts;
    const id = roles.add(account, serverId);
    const preset = accounts.presetOf(account) ?? 'new';
    this.records.set<PlayerState>(shelfOf(id), STATE, { ...newPlayer(id, this.clock.now, language), account, serverId, ...PRESETS[preset]?.() });
    const player = this.player(id)!;
    player.realm.names.take(id, player.state.name);
    ranked(player);
    for (const create of this.hooks('create')) create(player, preset);
    return player;
  }

  realm(serverId: number): Realm {
    return new Realm(this, serverId);
  }

  get realms(): Realm[] {
    return this.parts.servers.all.map(({ s_id }) => this.realm(s_id));
  }

  /** What the server modules have for this hook. */
  hooks<K extends keyof Hooks>(name: K): NonNullable<Hooks[K]>[] {
    return this.modules.map((module): Hooks[K] => module[name]).filter((hook) => hook !== undefined) as NonNullable<Hooks[K]>[];
  }

  sessionOf(player: Player): Session | null {
    return this.#sessions.get(player) ?? null;
  }

  get sessions(): Session[] {
    return [...this.#sessions.values()];
  }

  begin(player: Player): Session {
    // He hears nothing of it: all that he needs comes when he asks for it.
    this.change(() => {
      this.#beginDay(player);
      runHooks(this, 'enter', player);
    });
    const session = new Session(player);
    this.#sessions.set(player, session);
    return session;
  }

  /** The player's connection is gone; he may come back. */
  left({ player, since }: Session): void {
    attempt('noting how long a player was there', () => this.change(() => {
      player.state.lastSeen = this.clock.now;
      player.state.onLineTime += Math.max(0, this.clock.now - since);
      runHooks(this, 'leave', player);
    }));
  }

  /** Throws a player out and tells him why. */
  end(session: Session, code: ErrorCode): void {
    session.send(this.#seal(PushErrorP_PlayerInfo_S2C, { err: code }));
    session.close();
    this.#sessions.delete(session.player);
  }

  /**
   * All that changes records happens in here. When it is done everything is on disk, and only then does anybody hear
   * of it; when it fails nothing has changed.
   */
  change<T>(step: () => T): T {
    if (this.#posts) return step();
    const posts: (() => void)[] = (this.#posts = []);
    let result: T;
    try {
      result = this.records.change(step);
    } finally {
      this.#posts = null;
    }
    for (const post of posts) post();
    return result;
  }

  /** Tries a step. When it fails it is reported and has changed nothing, and the change around it goes on. */
  isolated(name: string, step: () => void): boolean {
    return this.change(() => {
      const posts = this.#posts!.length;
      const done = attempt(name, () => this.records.isolated(step));
      if (!done) this.#posts!.length = posts;
      return done;
    });
  }

  /** Sends one message to many players, once all changes are on disk; whoever is cut off for the moment gets it when he is back. */
  push<T extends object>(players: Iterable<Player>, record: RecordClass<T>, values: Sent<T> | null = null): void {
    const letter = this.#seal(record, values);
    this.#post(players, (session) => session.send(letter));
  }

  /** The same for what nobody must have heard: it is kept for none of the thousands who have just left. Who comes back asks. */
  shout<T extends object>(players: Iterable<Player>, record: RecordClass<T>, values: Sent<T> | null = null): void {
    const letter = this.#seal(record, values);
    this.#post(players, (session) => void (session.connected && session.send(letter)));
  }

  #post(players: Iterable<Player>, send: (session: Session) => void): void {
    const sessions = Array.from(players, (player) => this.sessionOf(player)).filter((session) => session !== null);
    const post = (from = 0): void => {
      for (const session of sessions.slice(from, from + AT_ONCE)) send(session);
      if (sessions.length > from + AT_ONCE) setImmediate(post, from + AT_ONCE);
    };
    if (this.#posts) this.#posts.push(post);
    else post();
  }

  #seal<T extends object>(record: RecordClass<T>, values: Sent<T> | null): Letter {
    const address = this.#addresses.get(record);
    if (!address) throw new Error(`${record.name} belongs to no server module`);
    return { ...address, answers: 0, payload: pack(record, values) };
  }

  /** Called every second. */
  tick(longest = LONGEST_STEP): void {
    for (const [player, session] of this.#sessions) {
      if (!session.isStale) continue;
      this.#sessions.delete(player);
      session.close();
    }
    const end = performance.now() + longest;
    followClock(this);
    this.#isBehind = !runDueEvents(this, end);
    const { day } = this.clock;
    if (day !== this.#day) this.#sleepers = this.sessions.map(({ player }) => player);
    this.#day = day;
    // Whoever asks for something meanwhile has his new day at once.
    while (this.#sleepers.length && performance.now() <= end) {
      const player = this.#sleepers.pop()!;
      if (this.#sessions.has(player)) this.keepDay(player);
    }
  }

  /** Something is due that had no time in the last step, or a new day has yet to begin for some who are there. */
  get isBehind(): boolean {
    return this.#isBehind || this.#sleepers.length > 0;
  }

  /** Tells a player who is there when a new day has begun. */
  keepDay(player: Player): void {
    if (player.state.day === this.clock.day) return;
    attempt('a new day', () => this.change(() => this.#beginDay(player) && player.push(OnNewDayP_PlayerInfo_S2C)));
  }

  /** Answers whether a new day has begun for the player. */
  #beginDay(player: Player): boolean {
    const { day, week } = this.clock;
    const last = player.state.day;
    if (!isNewDay(last, day)) return false;
    player.state.day = day;
    player.state.loginDays++;
    if (last < week) runHooks(this, 'newWeek', player);
    runHooks(this, 'newDay', player);
    return true;
  }
}
