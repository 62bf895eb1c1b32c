import { UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** What a condition can ask of a player. Passed sections count, not the one being fought; the server opened on day 1. */
export type Requirement = 'section' | 'level' | 'vip' | 'guildLevel' | 'openDay' | 'roleSection';
/** Activities are modules, too: under this id they open, are explained, and have a team of their own. */
export const moduleOfActivity = (code: number): number => code + 100_000;

/** [kind, value …], as the tables store it. */
export type Condition = readonly number[];
export type Need = { requirement: Requirement; value: number };

const REQUIREMENTS: { readonly [kind: number]: readonly Requirement[] } = {
  [Kind.HangUpSection]: ['section'],
  [Kind.Level]: ['level'],
  [Kind.Vip]: ['vip'],
  [Kind.GuildLevel]: ['guildLevel'],
  [Kind.ServerOpenDay]: ['openDay'],
  [Kind.LevelAndServerOpenDay]: ['level', 'openDay'],
  [Kind.ServerOpenDayAndRoleSectionLevel]: ['openDay', 'roleSection'],
  [Kind.LevelAndGuildLevelAndServerOpenDay]: ['level', 'guildLevel', 'openDay'],
};

export function needsOf([kind = 0, ...values]: Condition): Need[] {
  const requirements = REQUIREMENTS[kind];
  if (!requirements && kind) throw new Error(`there is no unlock condition ${kind}`);
  return (requirements ?? []).map((requirement, place) => ({ requirement, value: values[place] ?? 0 }));
}

/** What still keeps a player out; nothing for an open feature. */
export function missingNeeds(condition: Condition, reached: (requirement: Requirement) => number): Need[] {
  return needsOf(condition).filter(({ requirement, value }) => reached(requirement) < value);
}
