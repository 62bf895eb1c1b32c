import { launchBrowser } from '#tests/browser/browser';
import { watchFaces } from '#tests/bench/watchFaces';
import { openGame } from '#tests/browser/openGame';
import { buildWeb } from '#tools/build';

/** The middle of the game: all waves are full. */
const SECTION = 112;
const MINUTES = 10;
/** In seconds: nobody minds a face that is hidden for less. */
const BRIEF = 0.3;

/** How often somebody's face was hidden in the home fight, and for how long at the worst. It says what lay over it. */
export async function benchFaces(): Promise<{ coveredFaces: number; coveredFaceSeconds: number }> {
  await buildWeb();
  const browser = await launchBrowser();
  const visit = await openGame(browser, { checkConfig: { CloseAnnouncement: 0 } });
  visit.host.accounts.presetOf = () => 'late game';
  await visit.press('同意');
  await visit.shows('冒险');
  const { game } = visit.host.game;
  game.change(() => (game.sessions[0]!.player.state.riskLayer = SECTION));
  await visit.page.reload();
  await visit.press('开始');
  await visit.shows(`第${SECTION}关`);
  const covers = await visit.page.evaluate(watchFaces, { seconds: MINUTES * 60, brief: BRIEF });
  await visit.close();
  await browser.close();
  for (const { at, seconds, face, by } of covers) console.log(`${at} s: ${face} behind ${by} for ${seconds} s`);
  return { coveredFaces: covers.length, coveredFaceSeconds: Math.max(0, ...covers.map(({ seconds }) => seconds)) };
}
