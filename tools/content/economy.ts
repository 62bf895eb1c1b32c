import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { HeroUpgradeCostsLO } from '#client/config/lo/HeroUpgradeCostsLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { Content } from '#tools/content/check/Content';

const TEAM_SIZE = 5;
const HOURS_OF_A_SECTION = 0.05;
const HOURS_OF_A_BREAK = 0.25;
/** Whoever waits so long waits for ever. */
const MOST_HOURS = 1000;

/** A player's state when he has passed a section, before he spends anything, and how many hours he was too weak for it. */
export type Moment = {
  section: number;
  hours: number;
  waited: number;
  level: number;
  price: string;
  purse: number;
  cost: number;
};

/** A player who only fights the campaign, raises his weakest hero whenever he can pay, and waits when he is too weak. */
export function campaignLife(content: Content, lastSection: number, wins: (section: number, level: number) => boolean): Moment[] {
  const prices = new Map(content.rows(HeroUpgradeCostsLO).map(({ level, costs }) => [level, costs]));
  const ranks = content.rows(HeroSectionLO);
  const purse = new Map<string, number>();
  const heroes = Array.from({ length: TEAM_SIZE }, () => ({ level: 1, section: 0 }));
  const moments: Moment[] = [];
  let hours = 0;

  const owned = (type: number, code: number): number => purse.get(`${type} ${code}`) ?? 0;
  const earn = (rewards: readonly RewardTriple[] | undefined, times: number): void => {
    for (const [type, code, num] of rewards ?? []) purse.set(`${type} ${code}`, owned(type, code) + num * times);
  };
  const weakest = () => heroes.reduce((least, one) => (one.level + one.section < least.level + least.section ? one : least));
  const nextStep = () => {
    const hero = weakest();
    const isRank = hero.level === ranks[hero.section]!.maxLevel;
    const [[type, code, num]] = (isRank ? ranks[hero.section]!.costs : prices.get(hero.level)) as [RewardTriple];
    return { hero, isRank, type, code, cost: num, owned: owned(type, code) };
  };
  const grow = (): void => {
    for (let step = nextStep(); step.cost <= step.owned; step = nextStep()) {
      purse.set(`${step.type} ${step.code}`, step.owned - step.cost);
      if (step.isRank) step.hero.section++;
      else step.hero.level++;
    }
  };

  for (const { id: section, passRewards, hangUpRewards } of content.rows(HangUpLO).slice(0, lastSection)) {
    const arrived = hours;
    while (!wins(section, weakest().level)) {
      earn(hangUpRewards, HOURS_OF_A_BREAK);
      hours += HOURS_OF_A_BREAK;
      if (hours - arrived > MOST_HOURS) throw new Error(`section ${section} is too hard for anybody`);
      grow();
    }
    const waited = hours - arrived;
    earn(hangUpRewards, HOURS_OF_A_SECTION);
    earn(passRewards, 1);
    hours += HOURS_OF_A_SECTION;
    const { hero, isRank, cost, owned: purseNow } = nextStep();
    moments.push({ section, hours, waited, level: hero.level, price: isRank ? '进阶' : '升级', purse: Math.floor(purseNow), cost });
    grow();
  }
  return moments;
}

export function payableShare(moments: readonly Moment[]): number {
  return moments.filter(({ purse, cost }) => purse >= cost).length / moments.length;
}

const BAR = 40;

/** One line for each section: what is in the purse against what the next step costs, a full bar for twice the price. */
export function drawLife(moments: readonly Moment[]): string {
  const lines = moments.map(({ section, hours, level, price, purse, cost }) => {
    const filled = Math.min(Math.round((purse / cost) * (BAR / 2)), BAR);
    const bar = '█'.repeat(filled).padEnd(BAR, '·');
    const cells = [section, hours.toFixed(1), level, price, purse, cost].map((cell) => String(cell).padStart(8));
    return `${cells.join('')}  ${bar.slice(0, BAR / 2)}|${bar.slice(BAR / 2)}`;
  });
  const head = ['section', 'hours', 'level', 'step', 'purse', 'price'].map((cell) => cell.padStart(8)).join('');
  const share = Math.round(payableShare(moments) * 100);
  return [head, ...lines, `The next step could be paid after ${share} % of the sections.`].join('\n');
}
