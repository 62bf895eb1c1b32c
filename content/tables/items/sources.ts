import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ITEM } from '#content/tables/items/codes';

/** Where a player finds what he is short of. */
const SOURCES: [from: Module[], codes: number[]][] = [
  [[Module.Risk, Module.DailyFortress], [ITEM.heroSection, ITEM.summonerLevel, ITEM.equipLevel, ITEM.toyLevel]],
  [[Module.Champion, Module.DailyFortress], [ITEM.equipSection]],
  [[Module.Canyon], [ITEM.awakening]],
  [[Module.GuildTranscript], [ITEM.summonerSection]],
  [[Module.Risk, Module.Shop, Module.GuildTranscript], [ITEM.magicalChip]],
  [[Module.Shop], [ITEM.summonerDestiny, ITEM.transform, ITEM.transformTime, ITEM.friendPower, ...ITEM.engravings, ...ITEM.dishes]],
  [[Module.Task, Module.Champion], [ITEM.toyToken, ITEM.seniorToyToken]],
  [[Module.Risk, Module.Task], [ITEM.gashaponTicket, ITEM.seniorGashaponTicket, ...ITEM.crystals]],
  [[Module.Task, Module.Gashapon], ITEM.anyHeroChip],
  [[Module.Fishing, Module.Shop], [...ITEM.baits, ITEM.fishPower]],
  [[Module.Guild], [ITEM.guildBossTicket, ITEM.redPacket]],
];

const byItem = new Map(SOURCES.flatMap(([from, codes]) => codes.map((code) => [code, from] as const)));

/** `WayLO` ids. */
export function sourcesOf(item: number): Module[] {
  return byItem.get(item) ?? [];
}
