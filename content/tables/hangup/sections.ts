import { HangUpCreepLO } from '#client/config/lo/HangUpCreepLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { TargetRewardsLO } from '#client/config/lo/TargetRewardsLO';
import type { RewardTriple } from '#client/config/RewardList';
import type { CreepPlace } from '#client/config/lo/shapes';
import type { RowOf } from '#client/config/Table';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { eliteCode, hastyCode } from '#content/tables/creeps/creeps';
import { creepsOf, FIRST_CRYSTAL, HABITATS } from '#content/tables/creeps/roster';
import { at, CAMPAIGN, ENEMY, POWER } from '#content/tables/curves';
import { magical } from '#content/tables/collections/magical';
import { runeOfSection } from '#content/tables/collections/rune';
import { FRIENDS } from '#content/tables/hero/arrivals';
import { heroCode } from '#content/tables/hero/codes';
import { idling } from '#content/tables/income';
import { ITEM } from '#content/tables/items/codes';
import { openingOf } from '#content/tables/unlocks';
import { diamonds, hero, item, steps } from '#content/tables/values';
import { rowsOf } from '#content/tables/rows';

type Wave = RowOf<typeof HangUpCreepLO>;

const { chapters, sectionsOfChapter } = CAMPAIGN;
const LAST = chapters * sectionsOfChapter;
const WAVES = 5;
/** In the first two sections every wave is an ordinary one, and in the very first the player fights by tapping. */
const LEARNING = 2;
/** With it magicals open, so everybody has one to put on at once. */
const FIRST_ARTIFACT = openingOf(Module.Magical);

/** In the last chapter each section is so much harder than the one before: nobody should see its end within four weeks. */
const LAST_STEPS = 6;
const levelOf = (section: number): number => section + (LAST_STEPS - 1) * Math.max(0, section - (LAST - sectionsOfChapter));

function waves(section: number): Wave[] {
  const chapter = chapterOf(section);
  const { creeps, boss } = HABITATS[chapter - 1]!;
  const level = levelOf(section);
  const rounds = ENEMY.haste[chapter - 1] === 100 ? 15 : ENEMY.hastyRounds;
  const isLast = section % sectionsOfChapter === 0;
  const [{ code: first }, { code: second }] = isLast ? creeps : creepsOf(chapter, section % sectionsOfChapter);
  const wave = (index: number, battleRound: number, places: CreepPlace[]): Wave =>
    ({ code: section * 10 + index, battleRound, creeps: places });
  const crowd = (index: number): Wave => {
    const size = Math.min(2 + Math.floor((section + index) / 8), 5);
    return wave(index, rounds, steps(size).map((place) => [place, hastyCode((section + index + place) % 3 ? first : second), level]));
  };

  if (isLast) {
    return [wave(1, 30, [[2, boss.code, level], [4, first, level], [5, second, level]])];
  }
  if (section <= LEARNING) return steps(WAVES).map(crowd);
  const elite = hastyCode(eliteCode(section % 2 ? first : second));
  const crystal = FIRST_CRYSTAL + Math.min(Math.floor(section / 60), ITEM.crystals.length - 1);
  return [
    ...steps(WAVES - 2).map(crowd),
    wave(WAVES - 1, rounds, [[2, elite, level], [4, hastyCode(first), level], [5, hastyCode(second), level]]),
    wave(WAVES, 10, [[3, crystal, level]]),
  ];
}

function chapterOf(section: number): number {
  return Math.ceil(section / sectionsOfChapter);
}

/** It opens the toy shop. */
const FIRST_TOYS = openingOf(Module.ToyMaker);

function passRewards(section: number): RewardTriple[] {
  const [coins, badges, hourOfExperience] = idling(section) as [RewardTriple, RewardTriple, RewardTriple];
  const rewards = [...[coins, badges].map(([type, code, num]): RewardTriple =>
    [type, code, Math.ceil(num * CAMPAIGN.passHours)]), hourOfExperience];
  rewards.unshift(...(FRIENDS[section] ?? []).map((family) => hero(heroCode(family))));
  if (section % sectionsOfChapter === 0) rewards.push(diamonds(40), item(ITEM.seniorGashaponTicket, 1));
  else if (section % 5 === 0) rewards.push(diamonds(15), ...(section % 10 === 0 ? [item(ITEM.gashaponTicket, 1)] : []));
  if (section % 10 === 8) rewards.push(item(ITEM.surpriseBoxes[section % 50 === 48 ? 2 : 1]!, 1));
  const rune = runeOfSection(section);
  if (rune) rewards.push(rune);
  if (section === FIRST_TOYS) rewards.push(item(ITEM.toyToken, 5));
  else if (section > FIRST_TOYS && section % 3 === 0) rewards.push(item(ITEM.toyToken, 1));
  if (section > FIRST_TOYS && section % sectionsOfChapter === 0) rewards.push(item(ITEM.seniorToyToken, 1));
  if (section === FIRST_ARTIFACT) rewards.push(magical('old-key'));
  return rewards;
}

type Drop = [...triple: RewardTriple, weight: number];

/**
 * What lies about while the team is idle, as soon as the feature that uses it is open. Plans are dug out of the ruins,
 * feathers lie in the canyon, chips of magicals in the tower, and medals are for those who stand up to bosses: only there.
 */
const MATERIALS: [code: number, weight: number, use: Module, times?: number][] = [
  // Twenty pieces of a team share them.
  [ITEM.equipLevel, 40, Module.Risk, 5],
  [ITEM.summonerLevel, 30, Module.Risk],
  [ITEM.toyLevel, 15, Module.HeroArtifact],
  [ITEM.summonerDestiny, 12, Module.SummonerDestiny],
  [ITEM.transform, 6, Module.HeroTransform],
];

const WARDROBE = openingOf(Module.EquipUpGrade);

/** Finds are rare: when the wardrobe opens, a few minutes have to bring enough for a first round of strengthening. */
const firstScrews = (section: number): RewardTriple[] => (Math.abs(section - WARDROBE) <= 3 ? [item(ITEM.equipLevel, 60)] : []);

const sections = steps(LAST).map((id): RowOf<typeof HangUpLO> => ({
  id,
  chapterID: chapterOf(id),
  round: waves(id).map(({ code }) => code),
  sectionType: id === 1 ? 0 : 1,
  passRewards: passRewards(id),
  hangUpRewards: [...idling(id), ...firstScrews(id)],
  drops: [
    ...MATERIALS.filter(([, , use]) => openingOf(use) <= id).map(([code, weight, , times = 1]): Drop => [...item(code, times * at(CAMPAIGN.drop, id)), weight]),
    [...item(ITEM.crystals[0]!, 1), 10],
    [...item(ITEM.gashaponTicket, 1), 18],
    ...(FIRST_TOYS <= id ? [[...item(ITEM.toyToken, 1), 25] as Drop] : []),
    [...item(ITEM.surpriseBoxes[0]!, 1), 10],
  ],
  fightCapacity: at(POWER, levelOf(id)),
}));

/** The cup on the home screen: soon at first, later every fifth section but the last, which nobody leaves behind. */
const GOALS = [2, 4, 7, ...steps(LAST / 5 - 1, 2).map((step) => 5 * step)];

/** Tickets at first; later they come with the days, or nobody would be left to meet after the first one. */
function goalGift(section: number): RewardTriple {
  if (section % 30 === 0) return item(ITEM.seniorGashaponTicket, 1);
  return section <= 20 || section % 20 === 0 ? item(ITEM.gashaponTicket, 1) : item(ITEM.surpriseBoxes[0]!, 2);
}

const goals = GOALS.map((section, index) => ({
  id: index + 1,
  section,
  rewards: [diamonds(20), goalGift(section)],
}));

export const sectionTables = [
  rowsOf(HangUpLO, sections), rowsOf(HangUpCreepLO, steps(LAST).flatMap(waves)), rowsOf(TargetRewardsLO, goals),
];
