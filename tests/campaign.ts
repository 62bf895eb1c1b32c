import { UIMgr } from '#client/extension/ui/UIMgr';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { play, type Game, type PlayOptions } from '#tests/play';
import { onTestFinished, vi } from 'vitest';

/** Where enemies stand, seen from the middle of the battle. */
export const SPOTS = [[120, 20], [120, -130], [230, 60], [250, -170]] as const;
export const PAUSE = 0.25;

/** In the game, before this section of the campaign; a veteran's team wins everywhere in the first chapters. */
export async function enterSection(section = 1, account: PlayOptions['account'] = 'new'): Promise<Game> {
  const game = await play({ account });
  await game.tap('gp_start');
  if (section > 1) {
    await game.host.control.run('state', { account: 'ann', set: { riskLayer: section } });
    await game.reload();
    await game.tap('gp_start');
  }
  return game;
}

export const progress = (): string => {
  const { sectionId, round } = HangUpModule.Ins.challengeInfo!;
  return `${sectionId}/${round}`;
};

/** They wait for an answer. */
const NEWS = ['HeroGetView', 'ModuleOpenView'];

/** Strikes where enemies stand, like somebody who can't wait, and puts aside what opens. Answers how many seconds it took. */
export async function strikeUntil(game: Game, isSo: () => boolean): Promise<number> {
  const layer = game.view('HangUpView').part('battle_layer').node;
  for (let taps = 0; taps < 400; taps++) {
    if (isSo()) return taps * PAUSE;
    for (const view of NEWS) UIMgr.Ins.close(view);
    const [x, y] = SPOTS[taps % SPOTS.length]!;
    game.touch(layer.toWorld({ x, y }));
    await game.pass(PAUSE);
  }
  throw new Error(`still at ${progress()}, with ${game}`);
}

/** What goes out about battles. */
export function reports() {
  const sent = vi.spyOn(HangUpSystemProxy.prototype, 'DealBattleResultRequest').mockClear();
  onTestFinished(() => sent.mockRestore());
  return sent;
}
