import { SummonerUpGradeLO } from '#client/config/lo/SummonerUpGradeLO';
import { BTN_COLOR } from '#client/core/constant/screen';
import { i18n } from '#client/core/i18n/i18n';
import { colorFor, type GrowthOffer } from '#client/module/hero/utils/growthOffer';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { isSummonerSectionDue, summonerMaxLevel } from '#client/rules/summoner';

/** What the summoner's growth button offers; null when he can't rise any further. The next section names its price itself. */
export function summonerOffer(): GrowthOffer | null {
  const { info } = SummonerModule.Ins;
  if (!info) return null;
  if (isSummonerSectionDue(info)) return { text: i18n('进 阶'), color: BTN_COLOR.PURPLE, cost: [], levels: 0 };
  const cost = info.level < summonerMaxLevel(info.sectionLevel) ? SummonerUpGradeLO.get(info.level)?.costs.triples ?? [] : [];
  if (!cost.length) return null;
  return { text: i18n('升 级'), color: colorFor(cost), cost, levels: 1 };
}
