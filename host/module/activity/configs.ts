import type { ActivityLO } from '#client/config/lo/ActivityLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { grown } from '#client/rules/income';
import { DAY_SECONDS } from '#client/rules/serverDate';

const WEEK = 7;
/** Rewards grow in steps of so many sections: few configurations for many players. */
const STEP = 10;
const known = new WeakMap<ActivityLO, Map<string, unknown>>();

/**
 * What an activity asks for and pays that began at `startDt`, when the player had come to that section. Read once: it's
 * looked into whenever somebody does something.
 */
export function configOf(row: ActivityLO, startDt: number, section: number): unknown {
  const { content, editions, grows, dates } = row;
  const every = (dates && 'every' in dates && dates.every) || WEEK;
  const turn = editions ? Math.floor(startDt / (every * DAY_SECONDS)) % (editions.length + 1) : 0;
  const step = grows ? Math.floor(section / STEP) * STEP : 0;
  const configs = known.get(row) ?? new Map<string, unknown>();
  known.set(row, configs);
  const key = `${turn} ${step}`;
  if (!configs.has(key)) configs.set(key, worth(turn ? editions![turn - 1] : JSON.parse(content || '[]'), step));
  return configs.get(key);
}

const isItem = (value: readonly unknown[]): boolean => value.length === 3 && value[0] === Entity.EEntityTypeItem && value.every(Number.isInteger);

/** The same with more of all materials in it, wherever they stand. */
function worth(config: unknown, section: number): unknown {
  if (!section || typeof config !== 'object' || !config) return config;
  if (Array.isArray(config)) return isItem(config) ? grown([config as unknown as RewardTriple], section)[0] : config.map((part) => worth(part, section));
  return Object.fromEntries(Object.entries(config).map(([name, part]) => [name, worth(part, section)]));
}
