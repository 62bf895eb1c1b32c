import { HeroLO } from '#client/config/lo/HeroLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { creepContender, type Contender } from '#client/rules/battle/team';

/** A boss of a ladder. `boast`: what he says of his trick. Heroes of these trades and elements can do little against him. */
export type Stage = {
  readonly creep: number;
  readonly name: string;
  readonly boast: string;
  readonly trades: readonly number[];
  readonly races: readonly number[];
  /** Of the team that he meets. */
  readonly strength: number;
  readonly rewards: readonly RewardTriple[];
};
export type StageConfig = {
  readonly t_stage: readonly Stage[];
  readonly t_rewards: readonly { readonly title: string; readonly rewards: readonly RewardTriple[] }[];
};
/** Bosses that the player has beaten. */
export type StageData = { readonly passed: number };

export const STAGE_ROUNDS = 12;
/** What is left of the blows and of the life of somebody whom the boss doesn't mind. */
const [BLOW_LEFT, LIFE_LEFT] = [0.1, 0.4];
/** One as strong as the team falls to so many of its rounds, and it to so many of his blows. */
const [LASTS, BLOWS] = [8.5, 20];

export const isFutile = ({ trades, races }: Stage, code: number): boolean => {
  const { profession = 0, race = 0 } = HeroLO.get(code) ?? {};
  return trades.includes(profession) || races.includes(race);
};

/** A hero as he stands before this boss. */
export const against = (
  stage: Stage,
  hero: Contender,
): Contender => (isFutile(stage, hero.code)
  ? { ...hero, attributes: { ...hero.attributes, ...lessened(hero, Attr.Atk, BLOW_LEFT), ...lessened(hero, Attr.Life, LIFE_LEFT) } }
  : hero);

const lessened = ({ attributes }: Contender, type: Attr, part: number) => ({ [type]: Math.floor((attributes[type] ?? 0) * part) });

/** Measured by whoever challenges him: what counts is whom one takes along. */
export function stageBoss({ creep, strength }: Stage, team: readonly Contender[]): Contender {
  const sum = (type: Attr): number => team.reduce((total, { attributes }) => total + (attributes[type] ?? 0), 0);
  const boss = creepContender(creep, Math.max(1, ...team.map(({ level }) => level)));
  const attributes = {
    ...boss.attributes,
    [Attr.Life]: Math.floor(sum(Attr.Atk) * LASTS * strength),
    [Attr.Atk]: Math.floor((sum(Attr.Life) / BLOWS) * strength),
    [Attr.Defence]: 0,
    [Attr.Speed]: Math.floor(sum(Attr.Speed) / team.length),
  };
  return { ...boss, attributes };
}
