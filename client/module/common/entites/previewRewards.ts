import { RewardList, type RewardTriple } from '#client/config/RewardList';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';

/** Shows what is to be had: in a box, on a cell, for a lap. */
export function previewRewards(rewards: readonly RewardTriple[]): void {
  UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: new RewardList(GeneralConfig.convertRewardListToList(rewards)) });
}
