/*
 * Picks the icon path of a ranking tab: by its ranking type where that has a sign of its own,
 * otherwise by the kind of view the tab opens.
 */
import type { RankTab } from '#client/module/ranking/RankConfig';
import { CommonRankAndRewardPanelViewType as Kind } from '#client/module/ranking/RankEnumType';
import { RankingType_Ranking_Enum as Ranking } from '#client/proxy/proto/RankingProto';

const GUILDS = 'shuzhi/item_shield';

/** What a ranking is about; the others have the sign of what their tab shows. */
const OF_RANKING: Partial<Record<Ranking, string>> = {
  [Ranking.RankingTypeHangUpSection]: 'shuzhi/item_triangular-flag',
  [Ranking.RankingTypeFightCap]: 'shuzhi/item_crossed-swords',
  [Ranking.RankingTypeGuild]: GUILDS,
  [Ranking.RankingTypeActivity23Guild]: GUILDS,
  [Ranking.RankingTypeGuildWarScore]: GUILDS,
  [Ranking.RankingTypeGuildWarScorePeak]: GUILDS,
  [Ranking.RankingTypeGuildServerBossHurt]: GUILDS,
};
/**
 * A full Record, unlike the table above, so a new view type does not compile until it has a sign
 * here.
 */
const OF_KIND: Record<Kind, string> = {
  [Kind.RANK]: 'shuzhi/item_trophy',
  [Kind.REWARD]: 'shuzhi/item_wrapped-gift',
  [Kind.SHOW_REWARD]: 'shuzhi/item_sports-medal',
  [Kind.TOP_REWARD]: 'shuzhi/item_wrapped-gift',
};

/**
 * With RankingTypeGuild even a REWARD tab shows the shield, since the ranking goes first. A
 * missing rankType, or one without an entry, falls through to the view type.
 */
export const tabSign = ({ viewType, rankType }: RankTab): string => (rankType && OF_RANKING[rankType]) || OF_KIND[viewType];
