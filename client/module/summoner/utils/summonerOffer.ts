import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { i18n } from '#client/extension/i18n/i18n';
import { colorFor, sectionOffer, type GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { isSummonerSectionDue, summonerMaxLevel } from '#client/rules/summoner';

/** What the summoner's growth button offers; null when he can't rise any further. The next section names its price itself. */
export function summonerOffer(): GrowthOffer | null {
  const { info } = SummonerModule.Ins;
  if (!info) return null;
  if (isSummonerSectionDue(info)) return sectionOffer(Module.SummonerUpSection, []);
  const cost = info.level < summonerMaxLevel(info.sectionLevel) ? SummonerUpGradeLO.get(info.level)?.costs.triples ?? [] : [];
  if (!cost.length) return null;
  return { text: i18n('升 级'), color: colorFor(cost), cost, levels: 1 };
}
