import { nameOf } from '#tools/week/names';
import type { Guest } from '#tools/week/Guest';

const QUALITIES = ['', '白', '绿', '蓝', '紫', '橙', '红'];

/** The week, a line for each day, and what was left over. */
export function tableOf({ diary }: Guest): string {
  const lines = diary.pages.map(({ section, power, heroes, deeds, lacks, longestWait }, index) => [
    `day ${index + 1}`,
    `section ${section}`.padEnd(12),
    `power ${power}`.padEnd(15),
    `wait ${(longestWait / 3600).toFixed(1)} h`.padEnd(11),
    heroes.flatMap((num, color) => (num ? `${QUALITIES[color]}${num}` : [])).join(' ').padEnd(16),
    `did ${most(deeds, 8)}`.padEnd(60),
    `lacked ${most(new Map([...lacks].map(([key, num]) => [nameOf(key), num])), 3)}`,
  ].join('  '));
  const idle = [...diary.pages.at(-1)!.purse].filter(([key]) => !diary.spent.has(key)).map(([key, num]) => `${nameOf(key)} ${num}`);
  return [...lines, `never used: ${idle.join(', ') || 'nothing'}`, ...[...diary.faults].map((fault) => `✗ ${fault}`)].join('\n');
}

function most(counts: ReadonlyMap<string, number>, size: number): string {
  return [...counts].sort(([, a], [, b]) => b - a).slice(0, size).map(([name, num]) => `${name} ${num}`).join(', ') || 'nothing';
}
