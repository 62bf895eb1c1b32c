import { HeroLO } from '#client/config/lo/HeroLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { GashaponModule, PET_SHOP } from '#client/module/gasha/GashaponModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { FORMATION_PLACES } from '#client/rules/battleFormation';
import { growthSpent } from '#client/rules/heroGrowth';

/** A way to become stronger. `notice`: the red point of the place on the home screen where it begins; `helps`: how much right now. */
export type BattleStrongWayItemVo = { module: MODULE_Common_Enum; name: string; icon: string; awning: string; notice: number; helps: number };

const { Hero: Pets, Equip, HeroArtifact, Gashapon, BattleFormation } = MODULE_Common_Enum;
const {
  HeroMenu,
  Hero_Upgrade_And_Upsection_Formation,
  Hero_Formation_Right_Top,
  EquipmentMenu,
  Equip_Main,
  GashaponAndTormaker,
  gashapon,
  toyMakerCommonRedpoint,
} = NoticeType;

const READ = 'StrongWays';

/** Whether they wait until the player has read them: once a day. Asked when they are shown. */
export function waysWait(): boolean {
  if (UserCacheMgr.Ins.getTodayData<boolean>(READ)) return false;
  UserCacheMgr.Ins.saveTodayData(READ, true);
  return true;
}

/** How much a way helps. */
const [A_LITTLE, MUCH] = [1, 2];

const isOn = (...notices: number[]): number => (notices.some((notice) => NoticeMgr.Ins.isOn(notice)) ? A_LITTLE : 0);

const colorOf = ({ code }: Hero): number => HeroLO.get(code)?.color ?? 0;

/** Somebody sits at home though he has a place, or is stronger than one who fights, or finer: then the player has to be able to train him as far. */
function hasBetterTeam(): boolean {
  const [team, bench] = [true, false].map((fights) => HeroModule.Ins.heroList.filter(({ pos }) => pos > 0 === fights)) as [Hero[], Hero[]];
  if (team.length < FORMATION_PLACES) return bench.length > 0;
  const weakest = team.reduce((one, other) => (other.fightCap < one.fightCap ? other : one));
  const canTrain = EntityDataLoader.Ins.checkEnough(growthSpent(weakest));
  return bench.some((hero) => hero.fightCap > weakest.fightCap || (canTrain && colorOf(hero) > colorOf(weakest)));
}

/** Only those that the player can go already: first what helps right now, and of that what usually helps most. */
export function getStrongWay(): BattleStrongWayItemVo[] {
  const ways = [
    {
      module: BattleFormation,
      name: i18n('调整阵容'),
      icon: 'resources/ui/kit/menu_risk',
      awning: 'resources/ui/props/awning-yellow-3',
      notice: HeroMenu,
      helps: hasBetterTeam() ? MUCH : 0,
    },
    {
      module: Pets,
      name: i18n('升级宠物'),
      icon: 'resources/ui/kit/menu_hero',
      awning: 'resources/ui/props/awning-red-3',
      notice: HeroMenu,
      helps: isOn(Hero_Upgrade_And_Upsection_Formation, Hero_Formation_Right_Top),
    },
    {
      module: Equip,
      name: i18n('强化装备'),
      icon: 'resources/ui/kit/menu_equip',
      awning: 'resources/ui/props/awning-blue-3',
      notice: EquipmentMenu,
      helps: isOn(Equip_Main),
    },
    {
      module: Gashapon,
      name: i18n('招募宠物'),
      icon: 'shuzhi/item_ticket',
      awning: 'resources/ui/props/awning-purple-3',
      notice: GashaponAndTormaker,
      // Ten draws always bring somebody strong.
      helps: GashaponModule.Ins.canPay(PET_SHOP, 10) ? MUCH : isOn(gashapon),
    },
    {
      module: HeroArtifact,
      name: i18n('收集玩具'),
      icon: 'shuzhi/toy_teddy-bear',
      awning: 'resources/ui/props/awning-green-3',
      notice: GashaponAndTormaker,
      helps: isOn(toyMakerCommonRedpoint),
    },
  ];
  const open = ways.filter(({ module }) => JumpMgr.Ins.leadsTo(module) && UnlockMgr.Ins.checkPass(module).allow);
  return open.sort((one, other) => other.helps - one.helps);
}
