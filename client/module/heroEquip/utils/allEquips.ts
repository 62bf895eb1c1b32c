import type { RewardTriple } from '#client/config/RewardList';
import { BTN_COLOR } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { CommonModule } from '#client/module/common/CommonModule';
import { TipsAnswer } from '#client/module/common/types';
import { colorFor } from '#client/module/hero/utils/growthOffer';
import { EquipProxy } from '#client/module/heroEquip/EquipProxy';
import { HeroEquipModule } from '#client/module/heroEquip/HeroEquipModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { equipLevelCosts, equipMaxLevel, equipSpent, isEquipSectionDue, type EquipGrowth } from '#client/rules/heroEquip';

// What the buttons for all pieces of a hero do.

/** The price of the next step; nothing where no piece can rise. */
function nextStrengthening(equips: readonly EquipGrowth[]): readonly RewardTriple[] {
  const [last] = equips.filter(({ code, level, sectionLevel }) => level < equipMaxLevel(code, sectionLevel)).sort((a, b) => a.level - b.level);
  return last ? equipLevelCosts(last.code, last.level, Math.max(last.level, 1) + 1) : [];
}

/** Of the button that strengthens them all. */
export function strengthenColor(equips: readonly EquipGrowth[]): BTN_COLOR {
  const next = nextStrengthening(equips);
  return next.length ? colorFor(next) : BTN_COLOR.GRAY;
}

export function strengthenEquips(heroUuid: string): void {
  if (!UnlockMgr.Ins.checkPass(Module.EquipUpGrade, true).allow) return;
  const equips = HeroEquipModule.Ins.getHeroEquips(heroUuid);
  const next = nextStrengthening(equips);
  if (!next.length) return PopMgr.Ins.show(equips.some(isEquipSectionDue) ? i18n('装备需要先进阶') : i18n('装备已满级'));
  if (!EntityDataLoader.Ins.checkEnough(next, true, EntityGetWayType.Panel)) return;
  EquipProxy.Ins.EquipOneKeyUpGradeRequest({ heroUuid }, [() => AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up)]);
}

export function resetEquips(heroUuid: string): void {
  const spent = equipSpent(HeroEquipModule.Ins.getHeroEquips(heroUuid));
  if (!spent.length) return PopMgr.Ins.show(i18n('还没有强化过装备'));
  CommonModule.Ins.showSellReward({
    tips: i18n('重置后，全部装备回到最初，返还以下材料：'),
    rewards: spent.map(([type, code, num]) => ({ type, code, num })),
    source: 'EquipReset',
    clickCB: (answer) => void (answer === TipsAnswer.Confirm && EquipProxy.Ins.EquipRollbackRequest({ heroUuid })),
  });
}
