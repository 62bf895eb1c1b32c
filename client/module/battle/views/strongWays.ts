import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';

/** A way to become stronger. */
export type BattleStrongWayItemVo = { module: MODULE_Common_Enum; name: string; icon: string; awning: string };

const { Hero, Equip, HeroArtifact, Gashapon, BattleFormation } = MODULE_Common_Enum;

const READ = 'StrongWays';

/** Whether they wait until the player has read them: once a day. Asked when they are shown. */
export function waysWait(): boolean {
  if (UserCacheMgr.Ins.getTodayData<boolean>(READ)) return false;
  UserCacheMgr.Ins.saveTodayData(READ, true);
  return true;
}

/** Only those that the player can go already. */
export function getStrongWay(): BattleStrongWayItemVo[] {
  const ways = [
    { module: Hero, name: i18n('升级宠物'), icon: 'resources/ui/kit/menu_hero', awning: 'resources/ui/props/awning-red-3' },
    { module: Equip, name: i18n('强化装备'), icon: 'resources/ui/kit/menu_equip', awning: 'resources/ui/props/awning-blue-3' },
    { module: BattleFormation, name: i18n('调整阵容'), icon: 'resources/ui/kit/menu_risk', awning: 'resources/ui/props/awning-yellow-3' },
    { module: HeroArtifact, name: i18n('收集玩具'), icon: 'shuzhi/toy_teddy-bear', awning: 'resources/ui/props/awning-green-3' },
    { module: Gashapon, name: i18n('招募宠物'), icon: 'shuzhi/item_game-die', awning: 'resources/ui/props/awning-purple-3' },
  ];
  return ways.filter(({ module }) => JumpMgr.Ins.leadsTo(module) && UnlockMgr.Ins.checkPass(module).allow);
}
