import { expect, onTestFinished, vi } from 'vitest';
import '#client/start';
import { ConfigParser } from '#client/config/ConfigParser';
import { localAccounts } from '#client/core/agent/localAccounts';
import { LanguageType } from '#client/core/zone/LanguageType';
import { setGetCodeFun } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import type { LaunchRecord } from '#client/extension/shell/LaunchRecord';
import { shell } from '#client/extension/shell/shell';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { setReceivedText } from '#client/extension/stream/codec';
import { Main } from '#client/Main';
import { agreement } from '#client/module/login/agreement';
import { SettingModule } from '#client/module/setting/SettingModule';
import { assets } from '#engine/assets/assets';
import type { Node, Point } from '#engine/Node';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '#engine/screen';
import { words } from '#engine/text/wrap';
import { World } from '#engine/World';
import type { Player } from '#host/game/Player';
import type { HostParts } from '#host/HostParts';
import { ContentAssets } from '#tests/ContentAssets';
import { grownTown } from '#tests/grownTown';
import { localHost, type HostModules } from '#tests/localGame';
import { Part } from '#tests/Part';
import { passTime, settled } from '#tests/time';

const ACCOUNT = 'ann';
/** A second. */
const FRAMES = 60;
/** Seconds that a tap waits for what it is to press. */
const PATIENCE = 10;
/** Before a player chose a language with other ones. */
const usualWords = { ...words };
/** Seconds until the start screen is free. */
const SPLASH = 1.6;

export interface PlayOptions {
  /** A preset of the host: this device has played with such an account before. Without one it has never seen the game. */
  account?: 'new' | 'rich' | 'poor' | 'late game' | 'guild leader';
  /** The guide leads, and stories are told; else both stay away. */
  guide?: boolean;
  /** Remote switches, by name. Announcements stay away unless `CloseAnnouncement` is 1. */
  switches?: Record<string, unknown>;
  agent?: LaunchRecord;
  /** Of a host that goes on with an earlier one's state. */
  parts?: HostParts;
  /** A host with modules of its own. */
  host?: HostModules;
}

/**
 * Opens the game as a player does, on a device of its own and with a host of its own behind it. An error in the
 * game's log fails the test, unless the test has taken it out of `errors`.
 *
 *     const game = await play({ account: 'new' });
 *     await game.tap('gp_start');
 *     expect(game.view('HangUpView').label('lb_wave')).toBe('1/5');
 */
export async function play(options: PlayOptions = {}): Promise<Game> {
  assets.source = source ??= new ContentAssets();
  const game = new Game(options);
  await game.reload();
  return game;
}

let source: ContentAssets | undefined;

export class Game extends Part {
  readonly host: ReturnType<typeof localHost>;
  readonly errors: string[] = [];
  /** The floating messages that have been shown. */
  readonly messages: string[] = [];
  readonly #agent: LaunchRecord;
  readonly #visibility: { hidden: () => void; shown: () => void }[] = [];
  #world = new World();
  #frames = 0;
  #restarts = false;
  #isPassing = false;
  /** The features, which come behind the start screen. */
  #coming: Promise<void> | null = null;

  constructor({ account, guide = false, switches, agent, parts, host }: PlayOptions) {
    super(() => this.#world.root, (find) => this.#press(find));
    this.host = localHost(parts ?? (account && account !== 'new' ? grownTown() : undefined), host);
    this.#agent = { ...agent, checkConfig: { CloseAnnouncement: 0, ...switches } };
    const log = vi.spyOn(console, 'error').mockImplementation((...values) => void this.errors.push(values.map(String).join(' ')));
    onTestFinished(() => {
      if (this.#isPassing) this.errors.push('The last step has no await');
      this.#world.destroy();
      log.mockRestore();
      setGetCodeFun((text) => text);
      setReceivedText((text) => text);
      Object.assign(words, usualWords);
      expect(this.errors).toEqual([]);
    });
    this.host.start({ agent: this.#agent });
    shell.urlKV = guide ? {} : { GUIDE_SKIP_ALL: '1' };
    if (account) this.#rememberAccount(account);
  }

  /** The page is opened, again if it was. */
  async reload(): Promise<void> {
    this.#open();
    await this.pass(SPLASH);
  }

  /** What the host keeps of the player. A refused request replaces it: ask anew. */
  get player(): Player {
    return this.host.gameServer.game.playerOf(ACCOUNT, 1)!;
  }

  /** Lets the time pass for client and host, frame by frame. */
  async pass(seconds: number): Promise<void> {
    if (this.#isPassing) throw new Error('The step before this one has no await');
    this.#isPassing = true;
    await this.#passFrames(seconds).finally(() => (this.#isPassing = false));
  }

  async #passFrames(seconds: number): Promise<void> {
    for (let frame = Math.round(seconds * FRAMES); frame > 0; frame--) {
      if (this.#restarts) this.#open();
      passTime(1 / FRAMES, { hidden: true });
      this.#world.step(1 / FRAMES);
      // Client and host share the tables: before they are read, nothing happens on either side.
      if (++this.#frames % FRAMES === 0 && ConfigParser.version) this.host.gameServer.game.tick();
      await source!.arrived();
      await this.#coming;
      await settled();
    }
  }

  /** A quick touch at a place on the screen, whoever takes it. */
  touch({ x, y }: Point): void {
    this.#world.touches.start(1, x, y);
    this.#world.touches.end(1, x, y);
  }

  /** Carries one thing to another with the finger. */
  async drag(from: string, to: string): Promise<void> {
    const [start, end] = [from, to].map((name) => this.part(name).node.middle);
    const { touches } = this.#world;
    touches.start(1, start!.x, start!.y);
    for (const part of [0.3, 0.7, 1]) {
      touches.move(1, start!.x + (end!.x - start!.x) * part, start!.y + (end!.y - start!.y) * part);
      await this.pass(0.1);
    }
    touches.end(1, end!.x, end!.y);
    await this.pass(1);
  }

  /** The player looks at something else for a while. */
  async leave(seconds: number): Promise<void> {
    for (const { hidden } of this.#visibility) hidden();
    passTime(seconds, { hidden: true });
    for (const { shown } of this.#visibility) shown();
    await this.pass(1);
  }

  #open(): void {
    SocketMgr.Ins.close();
    this.#world.destroy();
    this.#visibility.length = 0;
    this.#restarts = false;
    this.host.start({ sameDevice: true, agent: this.#agent });
    shell.loadMain = (next) => void (this.#coming = import('#client/screens').then(next));
    shell.restart = () => void (this.#restarts = true);
    shell.onVisibility = (hidden, shown) => {
      const watch = { hidden, shown };
      this.#visibility.push(watch);
      return () => void this.#visibility.splice(this.#visibility.indexOf(watch), 1);
    };
    const take = PopMgr.Ins.take.bind(PopMgr.Ins);
    PopMgr.Ins.take = () => {
      const shown = take();
      this.messages.push(...shown.map(({ text }) => text));
      return shown;
    };
    this.#world = new World();
    this.#world.resize(DESIGN_WIDTH, DESIGN_HEIGHT);
    this.#world.root.addComponent(Main);
  }

  async #press(find: () => Node): Promise<void> {
    let trouble: unknown;
    for (let frame = 0; frame < PATIENCE * FRAMES; frame++) {
      // The game may start anew meanwhile.
      const { touches } = this.#world;
      try {
        const node = find();
        const { x, y } = node.middle;
        const { keeper } = touches.start(1, x, y);
        if (keeper && (node.liesIn(keeper) || keeper.liesIn(node)) && touches.isMeant(keeper, { x, y })) {
          touches.end(1, x, y);
          return await this.pass(1);
        }
        // Taken away beside everything, a touch does nothing.
        touches.move(1, Infinity, Infinity);
        touches.cancel(1);
        trouble = new Error(`${node.path} takes no touch: ${keeper?.path ?? 'nobody'} does`);
      } catch (error) {
        trouble = error;
      }
      await this.pass(1 / FRAMES);
    }
    throw trouble;
  }

  #rememberAccount(preset: string): void {
    const secret = localAccounts.secretOf(ACCOUNT);
    void this.host.control.run('account', { name: ACCOUNT, secret, preset });
    localAccounts.remember(ACCOUNT, secret);
    agreement.accept();
    SettingModule.Ins.loadCacheData();
    SettingModule.Ins.language = LanguageType.Chinese;
    SettingModule.Ins.doEnterGameRecord();
  }
}
