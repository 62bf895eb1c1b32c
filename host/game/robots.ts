import { AvatarLO } from '#client/config/lo/AvatarLO';
import { EquipUpsectionCostsLO } from '#client/config/lo/EquipUpsectionCostsLO';
import { HeroHandbookLO } from '#client/config/lo/HeroHandbookLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroSectionLO } from '#client/config/lo/HeroSectionLO';
import { BaseInfo_GameDef_S2C, Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { EQUIP_SLOTS, equipAttributes, equipsOf, type EquipRecord } from '#client/rules/equipment';
import { fightPower } from '#client/rules/fightPower';
import { FORMATION_PLACES } from '#client/rules/formation';
import { heroAttributes, withPairs } from '#client/rules/hero';
import { heroSkillIds } from '#client/rules/heroSkills';
import { FIRST_PLAYER } from '#client/rules/player';
import { chosen, seeded } from '#client/rules/random';

/** Each server has its own; their ids lie below those of the players. */
const PER_SERVER = 300;
const FIRST = 1000;

const WHO = ['快乐的', '沉睡的', '勇敢的', '贪吃的', '神秘的', '迷路的', '爱笑的', '慵懒的', '倔强的', '闪亮的', '孤单的', '奔跑的'];
const WHAT = ['小狐狸', '面包师', '守夜人', '橘子', '旅行者', '星星', '猎人', '南瓜', '骑士', '海豚', '布丁', '铁匠', '松鼠', '船长'];

/** The strongest comes first. */
export function robotsOf(serverId: number): BaseInfo_GameDef_S2C[] {
  return Array.from({ length: PER_SERVER }, (_, rank) => robot(FIRST + serverId * PER_SERVER + rank)!);
}

/** The same one for the same id, always and everywhere. Null when it is nobody's. */
export function robot(playerId: number): BaseInfo_GameDef_S2C | null {
  const serverId = Math.floor((playerId - FIRST) / PER_SERVER);
  if (serverId < 1 || playerId >= FIRST_PLAYER || !Number.isInteger(playerId)) return null;
  const weaker = ((playerId - FIRST) % PER_SERVER) / PER_SERVER;
  const random = seeded(playerId);
  const riskLayer = 1 + Math.floor(250 * (1 - weaker) * (1 - weaker));
  return new BaseInfo_GameDef_S2C({
    playerId,
    name: chosen(WHO, random) + chosen(WHAT, random),
    level: 1 + Math.floor(riskLayer / 4),
    fightCap: 500 * riskLayer + Math.floor(random() * 400),
    avatar: headOf(teamOf(playerId)[0]),
    riskLayer,
    offlineTime: 0,
    serverId,
  });
}

/** Whom the robot leads, as others see them on his card. */
export function robotTeam(playerId: number): Hero_GameDef_S2C[] {
  const { riskLayer = 1 } = robot(playerId) ?? {};
  return teamOf(playerId).map((code, place) => {
    const hero = HeroLO.get(code)!;
    const level = Math.min(hero.maxLevel, 1 + Math.floor(riskLayer * 0.8));
    const uuid = `${playerId}-${place + 1}`;
    const sectionLevel = HeroSectionLO.store.find(({ maxLevel }) => maxLevel >= level)?.section ?? 0;
    const attributes = withPairs(heroAttributes({ code, level, sectionLevel }), equipAttributes(robotPieces(uuid, level)));
    return new Hero_GameDef_S2C({
      uuid, code, level, sectionLevel, pos: place + 1, starLevel: hero.initStar, fightCap: fightPower(attributes),
      attr: Object.entries(attributes).map(([key, value]) => ({ key: Number(key), value })),
      skillList: heroSkillIds({ code, sectionLevel }).map((skill) => ({ code: skill })),
    });
  });
}

/** Strengthened as far as the heroes who wear them. */
export function robotEquips(playerId: number): EquipRecord[] {
  return robotTeam(playerId).flatMap(({ uuid, level }) => robotPieces(uuid, level));
}

function robotPieces(heroUuid: string, level: number): EquipRecord[] {
  const { section, maxLevel } = EquipUpsectionCostsLO.store.find((row) => row.maxLevel >= level) ?? EquipUpsectionCostsLO.store.getValues().at(-1)!;
  return equipsOf(heroUuid, Array.from({ length: EQUIP_SLOTS }, () => ({ level: Math.min(level, maxLevel), sectionLevel: section })));
}

/** The first star stage of five families. */
function teamOf(playerId: number): number[] {
  const codes = HeroHandbookLO.store.getValues().map(({ code }) => code);
  const random = seeded(playerId * 31);
  return Array.from({ length: Math.min(FORMATION_PLACES, codes.length) }, () => codes.splice(Math.floor(random() * codes.length), 1)[0]!);
}

const headOf = (code = 0): string => AvatarLO.get(HeroLO.get(code)?.avatarCode ?? 0)?.avatar2 ?? '';
