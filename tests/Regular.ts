import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { CloseButton } from '#client/extension/display/GameBtn/CloseButton';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { SKIPPED } from '#client/module/battle/scene/BattleControls';
import { GuildModule } from '#client/module/guild/GuildModule';
import { EBattleType_Battle_Enum as Battle } from '#client/proxy/proto/BattleProto';
import type { Part } from '#tests/Part';
import type { Game } from '#tests/play';
import { expect } from 'vitest';

/** Of these battles he has only read the results for weeks. */
const FAMILIAR = [
  Battle.EBattleTypeGuildTranscript,
  Battle.EBattleTypeDailyFortress,
  Battle.EBattleTypeTrialBoss,
  Battle.EBattleTypeSeasonArena,
  Battle.EBattleTypeServerArena,
  Battle.EBattleTypeQualifying,
  Battle.EBattleTypeChampion,
  Battle.EBattleTypeCanyon,
  Battle.EBattleTypeAbyssMaze,
];
const SHORT = ['CommonRewardView', 'BattleResultView', 'TrialBossChallSuccView', 'CanyonBuffRewardView'];

/** What comes up by itself goes away at a tap beside it, or at one of these. */
const ANSWERS: Partial<Record<string, string>> = { HangupBattleOfflineRewardView: 'blueButton' };

/** In seconds. */
const PATIENCE = 8;

/** Somebody who knows his way round: counts his taps, place by place, and those of them that decide something. */
export class Regular {
  place = '回家';
  decisions = 0;
  readonly #taps: Record<string, number> = {};

  constructor(private readonly game: Game) {}

  /** As his device remembers it. */
  knowBattles(): void {
    UserCacheMgr.Ins.saveData(SKIPPED, FAMILIAR);
  }

  get taps(): number {
    return Object.values(this.#taps).reduce((sum, count) => sum + count, 0);
  }

  async tap(part: Part, name?: string): Promise<void> {
    await part.tap(name);
    this.#count();
  }

  #count(): void {
    this.#taps[this.place] = (this.#taps[this.place] ?? 0) + 1;
  }

  async press(...buttons: string[]): Promise<void> {
    for (const button of buttons) await this.tap(this.game, button);
  }

  /** One of several that lead to different things. */
  async choose(part: Part, name?: string): Promise<void> {
    await this.tap(part, name);
    this.decisions++;
  }

  async until(isSo: () => boolean): Promise<void> {
    for (let second = 0; second < 60 && !isSo(); second++) await this.game.pass(1);
    expect(isSo(), `${this.place}: there still is ${this.game}`).toBe(true);
  }

  /** Much closes by itself, what waits for longer closes at a tap; what comes late is awaited. */
  async read(): Promise<void> {
    await this.game.pass(1);
    let second = 0;
    await this.until(() => {
      const isReading = SHORT.some((name) => UIMgr.Ins.isOpen(name));
      if (isReading && ++second % PATIENCE === 0 && UIMgr.Ins.isOpen('CommonRewardView')) this.tapBeside();
      return !isReading;
    });
  }

  /** Reads what has come up, down to the window on which he is. */
  async dismiss(place?: string): Promise<void> {
    await this.read();
    const last = () => UIMgr.Ins.shownOn(UILayerType.View).at(-1)?.name;
    for (let window = last(); window && window !== place; window = last()) {
      const answer = ANSWERS[window];
      if (answer) await this.tap(this.game.view(window), answer);
      else this.tapBeside();
      await this.game.pass(2);
    }
  }

  tapBeside(): void {
    this.game.touch({ x: 0, y: 560 });
    this.#count();
  }

  async fight(): Promise<void> {
    await this.until(() => UIMgr.Ins.isOpen('BattleResultView') || UIMgr.Ins.isOpen('TrialBossChallSuccView'));
    await this.game.pass(1);
    // The day's first defeat tells what would help.
    if (!this.game.shows('秒后自动关闭')) await this.tap(this.game.view('BattleResultView'));
    await this.read();
  }

  async leave(view: string): Promise<void> {
    const screen = this.game.view(view);
    await this.tap(screen, screen.node.getComponentsInChildren(CloseButton).find(({ node }) => node.activeInTree)!.node.name);
  }

  async enterMode(name: string, view: string): Promise<Part> {
    this.place = name;
    if (!UIMgr.Ins.isOpen('CommonEntranceView')) {
      await this.dismiss();
      await this.tap(this.game.view('MainView'), '副本');
    }
    await this.tap(this.game.view('CommonEntranceView').item('list', name), 'img_bg');
    await this.game.pass(1);
    return this.game.view(view);
  }

  toString(): string {
    return `${this.taps} taps, ${this.decisions} of them decisions: ${JSON.stringify(this.#taps)}`;
  }

  /** From the home screen to the guild's field, as often as it costs nothing. */
  async fightGuildBosses(): Promise<void> {
    await this.press('联盟', 'build_hytx');
    const bosses = () => this.game.view('GuildTranscriptMainView');
    while (GuildModule.Ins.freeTries > 0) {
      await this.tap(bosses(), 'challenge_btn');
      await this.fight();
    }
    await this.tap(bosses(), 'back_btn');
  }
}
