import { CrystalTowerLO } from '#client/config/lo/CrystalTowerLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import type { Condition, ExpressionParser } from '#client/extension/basecore/ExpressionParser';
import { named } from '#client/extension/basecore/RefDecorator';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { crystalItem } from '#client/module/crystalTower/CrystalTowerModule';
import { GashaponModule, PET_SHOP } from '#client/module/gasha/GashaponModule';
import { readyHero } from '#client/module/guide/readyHero';
import { shownView } from '#client/module/guide/shownView';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { bowlContents } from '#client/module/hangup/offline/bowl';
import { HeroModule } from '#client/module/hero/HeroModule';
import { RuneModule } from '#client/module/rune/RuneModule';
import { StoryMgr } from '#client/module/story/StoryMgr';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { TaskModule } from '#client/module/task/TaskModule';
import { EEntityType_Common_Enum, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskType_Task_Enum } from '#client/proxy/proto/TaskProto';

/** What the flows and steps of the guide ask about the player and his screen. They write values as texts. */
const GuideConditions: Record<string, Condition> = {
  // --- the player
  unlocked: ([module]) => UnlockMgr.Ins.checkPass(Module[module as keyof typeof Module]).allow,
  highestHeroLevel: () => Math.max(0, ...HeroModule.Ins.heroList.map(({ level }) => level)),
  /** `canRaise(star)`: somebody of the team, see `readyHero`. */
  canRaise: ([kind]) => readyHero(kind!) !== null,
  /** `isDressing(toy)`: he stands in the wardrobe. */
  isDressing: ([kind]) => {
    const chosen = shownView('HeroEquipMainView')?.heroList.dataProvider.find(({ selected }) => selected);
    return chosen !== undefined && chosen.hero?.uuid === readyHero(kind!)?.uuid;
  },
  wearsRunes: () => HeroModule.Ins.heroList.some(({ uuid }) => RuneModule.Ins.getHeroRunes(uuid)?.runeInfo.some((rune) => rune !== null)),
  hasHeroOfSubType: ([family]) => family !== undefined && HeroModule.Ins.hasHeroBySubType(Number(family)),
  isTeamFull: () => HeroModule.Ins.uuidListOnPos.every((uuid) => uuid !== ''),
  /** Somebody who waits is stronger than somebody who fights. */
  hasStrongReserve: () => {
    const [placed, waiting] = [true, false].map((isPlaced) => HeroModule.Ins.heroList.filter(({ pos }) => pos > 0 === isPlaced));
    return waiting!.some(({ fightCap }) => placed!.some((hero) => hero.fightCap < fightCap));
  },
  draws: () => GashaponModule.Ins.getInfo(PET_SHOP)?.total ?? 0,
  /** Nobody knows yet what the last draw has brought. */
  isDrawing: () => GashaponModule.Ins.temData?.effectPlayDone === false,
  canDraw: () => GashaponModule.Ins.canPay(PET_SHOP, 1),
  summonerLevel: () => SummonerModule.Ins.level,
  canRaiseSummoner: () => SummonerModule.Ins.checkCanUpLevelOrUpSection(),
  /** `hasCrystals(1)`: of that quality. */
  hasCrystals: ([quality]) => BagModule.Ins.getItemNumByID(crystalItem(CrystalTowerLO.get(Number(quality))!)) > 0,
  canTakeTask: () => TaskModule.Ins.getTasks(TaskType_Task_Enum.Daily).some(({ isDone }) => isDone),
  taskPoints: () => TaskModule.Ins.getActivity(TaskType_Task_Enum.Daily)?.points ?? 0,
  canStamp: () => HandBookModule.Ins.isDue(EEntityType_Common_Enum.EEntityTypeHero),
  bookScore: () => HandBookModule.Ins.score,
  championFloorId: () => named('ChampionModule')?.championInfo?.id ?? 0,

  // --- the campaign
  section: () => HangUpModule.Ins.challengeInfo?.sectionId ?? 0,
  isFighting: () => HangUpModule.Ins.battleData.uuid !== '',
  /** `bowlHolds(30001003, 8)`: so many of an item have gathered. */
  bowlHolds: ([item, num]) => bowlContents().some(([, code, gathered]) => code === Number(item) && gathered >= Number(num)),
  clickTimedOut: () => HangUpModule.Ins.isClickTimeout(),
  torchEnabled: () => HangUpModule.Ins.torochEnableCode > 0,
  hangupEmojiCode: () => HangUpModule.Ins.hangupInfo?.emoji ?? 0,
  emojiActivated: ([code]) => HangUpModule.Ins.hangupInfo?.activatedEmoji?.includes(Number(code)) ?? false,

  // --- the screen
  openScenePlayed: ([scene]) => named('GuideModule')!.hasPlayOpenScene(Number(scene)),
  viewOrStoryShowing: () => !UIMgr.Ins.isLayerFree(UILayerType.View) || StoryMgr.Ins.isStroyPlaying(),
  viewOpenAndShown: ([name]) => UIMgr.Ins.isOpenAndShowed(name ?? ''),
  torchViewTab: () => shownView('HangupTorchView')?.getCurTab() ?? -1,
  tempSelectedEmojiCode: () => shownView('HangupTorchEmojiListView')?.getTempSelectEmojiCode() ?? 0,
  crystalTurntableAnimating: () => shownView('CrystalTurntableMainView')?.isPlayingAnimation() ?? false,
  selectedCrystalQuality: () => shownView('CrystalTurntableMainView')?.getSelectCrystalQuality() ?? 0,
};

export function guideConditionsRegiste(parser: ExpressionParser): void {
  for (const [name, condition] of Object.entries(GuideConditions)) parser.register(name, condition);
}
