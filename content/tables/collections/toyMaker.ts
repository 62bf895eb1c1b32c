import { HeroArtifactExplainLO } from '#client/config/lo/HeroArtifactExplainLO';
import { ToyMakerEntryLO } from '#client/config/lo/ToyMakerEntryLO';
import { ToyMakerGradeLO } from '#client/config/lo/ToyMakerGradeLO';
import { ToyMakerPoolLO } from '#client/config/lo/ToyMakerPoolLO';
import type { RewardTriple } from '#client/config/RewardList';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { TOY_CHANCES, ToyMakerType } from '#client/rules/toyMaker';
import { TOYS, toyCode } from '#content/tables/collections/toyRoster';
import { ITEM } from '#content/tables/items/codes';
import { item, toy } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

const { Normal, Senior } = ToyMakerType;

/** What the claw brings up instead of a toy: out of the normal machine, and out of the senior one. `share` is in percent of these. */
const PARTS: [code: number, normal: number, senior: number, share: number][] = [
  [ITEM.toyLevel, 5, 20, 55],
  [ITEM.transform, 1, 4, 27],
  [ITEM.transformTime, 1, 3, 8],
  [ITEM.toyToken, 1, 4, 10],
];

/** Weights count in millionths. */
const ALL = 1_000_000;
type Prize = { type: ToyMakerType; rewards: RewardTriple[]; weight: number; senior: number };

/** A tenth of the senior grabs brings a toy for certain; the others bring as many as are missing of what players are told. */
const SURE = 0.1;

function prizesOf(type: ToyMakerType): Prize[] {
  const chances = Object.entries(TOY_CHANCES[type]).map(([color, percent]) => ({ color: Number(color) as Color, chance: percent / 100 }));
  const told = chances.reduce((sum, { chance }) => sum + chance, 0);
  const isSure = type === Senior;
  const all = isSure ? (told - SURE) / (1 - SURE) : told;
  const toys = chances.flatMap(({ color, chance }) => {
    const ofColor = TOYS.filter((known) => known.color === color);
    const weight = Math.round((ALL * all * chance) / told / ofColor.length);
    return ofColor.map(({ family }) => ({ type, rewards: [toy(toyCode(family), 1)], weight, senior: Number(isSure) }));
  });
  const parts = PARTS.map(([code, normal, senior, share]) =>
    ({ type, rewards: [item(code, type === Normal ? normal : senior)], weight: Math.round(ALL * (1 - all) * (share / 100)), senior: 0 }));
  return [...toys, ...parts];
}

/** What is in a jar of so many stars; the last comes again and again. */
const JARS: [stars: number, reward: RewardTriple][] = [
  [5, item(ITEM.toyToken, 3)],
  [15, item(ITEM.toyLevel, 60)],
  [30, item(ITEM.seniorToyToken, 1)],
  [40, item(ITEM.toyToken, 10)],
  [50, item(ITEM.seniorToyToken, 2)],
];

/** The preview lists the finest first. */
const SHOWN: [color: Color, name: string][] = [
  [Color.EColorTypeRed, '传说玩具'], [Color.EColorTypeOrange, '珍藏玩具'], [Color.EColorTypePurple, '稀有玩具'], [Color.EColorTypeBlue, '精致玩具'],
];
const groups = SHOWN.map(([color, name], index) =>
  ({ code: index + 1, name, icon: JSON.stringify(TOYS.filter((known) => known.color === color).map(({ family }) => toyCode(family))) }));
const parts = { code: SHOWN.length + 1, name: '零件', icon: JSON.stringify(PARTS.map(([code, normal, senior]) => [code, normal, senior])) };

export const toyMakerTables = [
  rowsOf(ToyMakerEntryLO, [
    { type: Normal, itemCosts: [item(ITEM.toyToken, 1)] },
    { type: Senior, itemCosts: [item(ITEM.seniorToyToken, 1)] },
  ]),
  rowsOf(ToyMakerPoolLO, [...prizesOf(Normal), ...prizesOf(Senior)].map((prize, index) => ({ id: index + 1, ...prize }))),
  rowsOf(ToyMakerGradeLO, JARS.map(([stars, reward], index) => ({ id: index + 1, stars, rewards: [reward] }))),
  rowsOf(HeroArtifactExplainLO, [...groups, parts]),
];
