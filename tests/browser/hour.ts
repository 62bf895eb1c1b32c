/**
 * Plays the first hour by taps, as a newcomer does, and keeps it as a series of pictures in `build/pictures/hour`:
 *
 *     npm run hour -- --slow 8 --minutes 60
 *
 * `--slow` slows the page's processor so many times, `--from 15` begins in that section, with a team that others have there. `--lang kr` plays in Korean, `vi` in Vietnamese, `ja` in Japanese, and notes whatever stays Chinese. `log.txt` beside the pictures says what was open at each moment, and how many steps a second the game took.
 */
import { UIEventType } from '#client/extension/ui/UIEventType';
import type { UIMgr } from '#client/extension/ui/UIMgr';
import type { World } from '#engine/World';
import { launchBrowser } from '#tests/browser/browser';
import { Newcomer } from '#tests/browser/Newcomer';
import { openGame } from '#tests/browser/openGame';
import { foreignTo, translationsOf } from '#tests/texts/foreign';
import { buildContent, buildWeb } from '#tools/build';
import { appendFileSync, mkdirSync, rmSync } from 'node:fs';
import { parseArgs } from 'node:util';

const { values } = parseArgs({
  options: {
    slow: { type: 'string', default: '1' },
    minutes: { type: 'string', default: '60' },
    from: { type: 'string', default: '1' },
    lang: { type: 'string', default: '' },
    to: { type: 'string', default: 'build/pictures/hour' },
  },
});
const ZONES: Record<string, string> = { vi: 'SEA', ja: 'JA', kr: 'KR' };
const translations = translationsOf(values.lang);
const said = (text: string): string => translations[text] ?? text;
const foreign = values.lang ? foreignTo(values.lang) : null;
const chinese = new Set<string>();
const folder = values.to;
/** In ms. */
const BETWEEN_TAPS = 900;
/** Three or four a second with what it takes to look; of much quicker ones the game counts only some. */
const BETWEEN_STRIKES = 150;
const BETWEEN_ROUNDS = 60_000;
const BETWEEN_PICTURES = 20_000;
/** A boss is watched from his entrance to his fall. */
const BOSS_PICTURES = 2500;
/** In ms: who hasn't beaten him by then, or has lost, looks after his pets again. */
const LONGEST_FIGHT = 150_000;
const CHAPTER = 15;
/** What opens within so many ms after a tap is its answer, unless the tap only fought, read on or closed something. */
const ANSWER = 3000;
const ASKS_NOTHING = /^(the enemies|a dialogue|the opening scene|beside|no )| of /;
/** What belongs to a window that is open already: a chapter's postcard to its prizes, a result to the battle that he has begun. */
const PART_OF: Record<string, string> = { HangupSectionPassView: 'HangupBattleResultView', BattleResultView: 'BattleShellView' };
/** How the campaign, its bosses and all other fights say it. */
const DEFEATS = ['就差一点！', '还打不过', '失败', '挑战失败'].map(said);
const STEP = 50;
const READING = 1000;

await Promise.all([buildContent(), buildWeb()]);
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const browser = await launchBrowser();
const game = await openGame(browser, values.lang ? { zone: ZONES[values.lang] } : {}, { viewport: { width: 432, height: 768 } }, '');
const { page } = game;
await game.press(said('同意'));
await page.waitForFunction(() => (window as unknown as { game: { screens: { isOpen(name: string): boolean } } }).game.screens.isOpen('GuideOpenView'));
if (Number(values.from) > 1) {
  const { game: town } = game.host.game;
  town.change(() => {
    const { player } = town.sessions[0]!;
    player.state.riskLayer = Number(values.from);
    for (const grow of town.hooks('grow')) grow(player);
  });
  await page.reload();
  await game.press(said('开始'));
  await game.shows(said('冒险'));
}
const session = await page.context().newCDPSession(page);
await session.send('Emulation.setCPUThrottlingRate', { rate: Number(values.slow) });
// Without a graphics card drawing takes nearly all the time: it is left out where nobody looks, and 20 steps a second are enough.
await page.evaluate((pause) => {
  const seen = window as unknown as { steps: number; holds: boolean };
  seen.steps = 0;
  window.requestAnimationFrame = function later(step): number {
    return window.setTimeout(() => (seen.holds ? later(step) : step((seen.steps++, performance.now()))), pause);
  };
}, STEP);

/** What has happened in the page since somebody looked last: windows that have opened, at which time and with which others, and touches that landed on one in its first second. */
type Seen = { opened: [view: string, at: number, others: string[]][]; early: string[] };

/** Runs in the page. */
function watchWindows(opens: UIEventType): void {
  const page = window as unknown as { game: { world: World; screens: UIMgr } } & Seen;
  const { world, screens } = page.game;
  const opened = new Map<string, number>();
  Object.assign(page, { opened: [], early: [] });
  screens.addListener(opens, (_type, [view]) => {
    opened.set(view, performance.now());
    // Whatever lets touches through is no window.
    const windows = screens.shownOn(2).filter(({ isBlockInputEvents }) => isBlockInputEvents).map(({ name }) => name);
    if (windows.includes(view) || view === 'StoryView') page.opened.push([view, Date.now(), windows]);
  }, page);
  const start = world.touches.start.bind(world.touches);
  world.touches.start = (...touch) => {
    const touched = start(...touch);
    for (const { name, layerNode } of screens.shownOn(2)) {
      const age = performance.now() - (opened.get(name) ?? 0);
      if (age < 1000 && touched.keeper?.liesIn(layerNode)) page.early.push(`${name}, open for ${Math.round(age)} ms`);
    }
    return touched;
  };
}

/** Runs in the page. What is drawn holds still: a picture would wait for all the steps that follow. */
async function draw(visible: boolean): Promise<void> {
  const page = window as unknown as { game: { world: World }; holds: boolean };
  page.holds = false;
  page.game.world.root.view.visible = visible;
  for (let frame = 0; visible && frame < 2; frame++) await new Promise(requestAnimationFrame);
  page.holds = visible;
}

await page.evaluate(draw, false);
await page.evaluate(watchWindows, UIEventType.Open);
const start = Date.now();
const newcomer = new Newcomer(game, BETWEEN_ROUNDS, said);
let lastPicture = 0;
let lastRound = start;
let section = '';
let lastViews = '';
let lastMessages = '';
/** Since when he stands before a chapter's boss. */
let bossAt = start;
/** The section whose boss has beaten him. */
let lostIn = '';
let askedAt = start;
let tooEarly = 0;
let defeats = 0;
let isBeaten = false;
const unasked: string[] = [];
let counted = { steps: 0, at: start };
let number = 0;
for (const end = start + Number(values.minutes) * 60_000; Date.now() < end;) {
  const sight = await newcomer.look();
  const now = Date.now();
  const { top, views, isHome, isShaded, messages, texts } = sight;
  // A skill's banner hides it.
  section = sight.section || section;
  const isBoss = isHome && Number(/\d+/.exec(section)?.[0]) % CHAPTER === 0;
  const isNews = views.join() !== lastViews;
  const heard = messages.join(' / ');
  const line = (what: string): void => appendFileSync(`${folder}/log.txt`, `${((now - start) / 1000).toFixed(1).padStart(7)}  ${section.padEnd(5)} ${what}\n`);
  if (heard && heard !== lastMessages) line(`says ${heard}`);
  for (const text of texts) {
    if (!foreign?.test(text) || chinese.has(text)) continue;
    chinese.add(text);
    line(`is Chinese: ${text}`);
  }
  lastMessages = heard;
  const wasBeaten = isBeaten;
  isBeaten = texts.some((text) => DEFEATS.includes(text));
  if (isBoss && isBeaten) lostIn = section;
  if (isBeaten && !wasBeaten) line(`loses, the ${++defeats}. time`);
  const seen = await page.evaluate(() => {
    const { opened, early } = window as unknown as Seen;
    return { opened: opened.splice(0), early: early.splice(0) };
  });
  const surprises = seen.opened.filter(([view, at, others]) => at > askedAt + ANSWER && !others.includes(PART_OF[view]!)).map(([view]) => view);
  for (const view of surprises) line(`opens by itself: ${view}`);
  for (const early of seen.early) line(`touched too early: ${early}`);
  unasked.push(...surprises);
  tooEarly += seen.early.length;
  if ((isNews && views.length) || top === 'HeroGetView' || now - lastPicture > (isBoss ? BOSS_PICTURES : BETWEEN_PICTURES)) {
    lastPicture = now;
    const name = `${String(++number).padStart(4, '0')}.jpg`;
    await page.evaluate(draw, true);
    // A busy machine may miss a moment.
    await page.screenshot({ path: `${folder}/${name}`, type: 'jpeg', quality: 70, timeout: 15_000 }).catch(() => line(`no ${name}`));
    await page.evaluate(draw, false);
    const taken = { steps: await page.evaluate(() => (window as unknown as { steps: number }).steps), at: Date.now() };
    const rate = ((taken.steps - counted.steps) * 1000) / (taken.at - counted.at);
    counted = taken;
    line(`${name} ${views.join(' + ') || (isHome ? 'home' : 'a main screen')}${isShaded ? ', darkened' : ''}  ${rate.toFixed(0)} steps/s`);
  }
  lastViews = views.join();
  // He reads before he taps: what is touched sooner has come under his finger.
  if (seen.opened.length) {
    await page.waitForTimeout(READING);
    continue;
  }
  const isOut = newcomer.isOut;
  if (!isBoss) bossAt = now;
  const isWatching = isBoss && lostIn !== section && now - bossAt < LONGEST_FIGHT;
  const did = await newcomer.act(sight, isWatching ? 0 : now - lastRound);
  if (isOut && !newcomer.isOut) lastRound = Date.now();
  if (did !== 'the enemies') line(`taps ${did}`);
  if (!ASKS_NOTHING.test(did)) askedAt = Date.now();
  await page.waitForTimeout(did === 'the enemies' && sight.hasEnemy ? BETWEEN_STRIKES : BETWEEN_TAPS);
}
for (const error of game.errors) appendFileSync(`${folder}/log.txt`, `error: ${error}\n`);
console.log(
  `${section}; ${unasked.length} windows opened by themselves: ${
    unasked.join(' ')
  }; ${defeats} fights lost; ${tooEarly} touches landed on one in its first second`,
);
await game.close();
await browser.close();
