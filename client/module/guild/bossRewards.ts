import type { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { GuildTranscriptRankingLO } from '#client/config/lo/GuildTranscriptRankingLO';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildModule } from '#client/module/guild/GuildModule';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonRankAndRewardPanelViewType } from '#client/module/ranking/RankEnumType';

/** What a boss gives for each challenge, and for the places once he has fallen. */
export function openBossRewards(boss: GuildTranscriptLO): void {
  GuildModule.Ins.getGuildTranscriptBossInfoById(boss.id, (detail) => {
    const ownId = PlayerModule.Ins.playerInfo?.playerId;
    const curSelfRank = detail ? [...detail.killInfo].findIndex(({ baseInfo }) => baseInfo.playerId === ownId) + 1 : 0;
    const bands = detail ? GuildTranscriptRankingLO.store.getValues().filter(({ sectionId }) => sectionId === detail.sectionId) : [];
    const rewardData = bands.map(({ rankUpper, rankLower, rewards }, index) => ({
      index,
      rewardInfo: { rank: rankUpper, rankUpper, rankLower, rewards: rewards.map(([type, code, num]) => ({ type, code, num })) },
    }));
    openView('CommonRankAndRewardPanel', UILayerType.View, {
      viewConfig: [{
        viewType: CommonRankAndRewardPanelViewType.TOP_REWARD,
        titleStr: '奖 励',
        topTipTxt: '每次挑战奖励',
        getCustomInfo: () => ({ curSelfRank, rewardData }),
        getTopRerward: () => boss.challengeRewards.entites,
      }],
    });
  });
}
