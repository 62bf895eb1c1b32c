/*
 * Draws a million times from each game of chance and compares the shares with the percentages that
 * the help pages print. Each case turns a draw into an outcome counted from 0, in the order in
 * which the help lists its chances. The die has no help text here and is held to equal sixths.
 */
import { ActivityLO } from '#client/config/lo/ActivityLO';
import { ModuleHelpLO } from '#client/config/lo/ModuleHelpLO';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { rollDie } from '#client/rules/events/board';
import { BEST, knock, type CansConfig } from '#client/rules/events/cans';
import { drawRecruit, type RecruitConfig } from '#client/rules/events/recruits';
import { drawCell, type WheelConfig } from '#client/rules/events/wheel';
import { seeded, type Random } from '#client/rules/random';
import { moduleOfActivity } from '#client/rules/unlock';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/**
 * At this number the share of an even chance strays by about 0.05 points, so the 0.2 allowed below
 * is about four times that.
 */
const DRAWS = 1_000_000;
const configOf = <T>(code: number): T => JSON.parse(ActivityLO.get(code)!.content) as T;

/** What the help page of an activity says, in hundredths. */
function told(code: number): number[] {
  const { items } = ModuleHelpLO.get(moduleOfActivity(code))!.content!.find(({ title }) => title === '概率')!;
  // Takes the first percentage in a line, so "12.5%" gives 12.5; a line without one makes the test
  // fail.
  return items.map((text) => Number(/([\d.]+)%/.exec(text)![1]));
}

// Chances and draws are wrapped in functions because the table is built before `beforeAll` has
// loaded the content.
test.each<[name: string, told: () => number[], makeDraw: () => (random: Random) => number]>([
  ['the die', () => Array<number>(6).fill(100 / 6), () => (random) => rollDie(random) - 1],
  ['the wheel', () => told(Activity.Turntable), () => {
    const [, cells] = configOf<WheelConfig>(Activity.Turntable);
    return (random) => drawCell(cells, random) - 1;
  }],
  ['the ferry', () => told(Activity.OverseasRecruit), () => {
    const config = configOf<RecruitConfig>(Activity.OverseasRecruit);
    // The outcome is the group of the thing drawn, not the thing itself.
    const groups = new Map(config.t_pool.flatMap(([, things], group) => things.map((thing) => [thing, group] as const)));
    return (random) => groups.get(drawRecruit(config, 1, random))!;
  }],
  // 0: the best prize with the first ball.
  ['the cans', () => told(Activity.NanGuaDeng), () => {
    const config = configOf<CansConfig>(Activity.NanGuaDeng);
    // Each draw gets new data, so no can is open yet.
    return (random) => (knock(config, { poollayerK: 1, opened: {}, picked: [] }, 0, random)[5] === BEST ? 0 : 1);
  }],
])('%s keeps to the chances that its help tells', (_name, chances, makeDraw) => {
  // The fixed seed repeats the same draws in each run.
  const [random, draw] = [seeded(7), makeDraw()];
  const counts: number[] = [];
  for (let i = 0; i < DRAWS; i++) {
    const outcome = draw(random);
    counts[outcome] = (counts[outcome] ?? 0) + 1;
  }
  // An outcome that never came up counts as 0.
  chances().forEach((chance, outcome) => expect(Math.abs(((counts[outcome] ?? 0) * 100) / DRAWS - chance)).toBeLessThan(0.2));
});
