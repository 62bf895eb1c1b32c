import type { RewardTriple } from '#client/config/RewardList';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import type { RankConfig } from '#client/module/ranking/RankConfig';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { HOLDERS, type RaceCode } from '#client/rules/races';

/** What a race runs on, and the activity that holds it; null while that one doesn't run. */
export function energyOf(code: RaceCode): { holder: number; triple: RewardTriple } | null {
  const holder = HOLDERS[code];
  const info = ActivityModule.Ins.getInfo(holder);
  return info && { holder, triple: [Entity.EEntityTypeItem, info.config[0], 1] };
}

/** How each race speaks of what one gets there, and of its beginning. */
export const TEXTS: Readonly<Record<number, { ranks: keyof typeof RankConfig; unit: string; start: string }>> = {
  [Activity.ResourceRanking]: { ranks: 'RankingTypeActivity23', unit: '里程', start: '吃根辣椒就出发' },
  [Activity.ThanksgivingFeast]: { ranks: 'RankingTypeActivity1023', unit: '只烤鸡', start: '添捆柴就开烤' },
};
