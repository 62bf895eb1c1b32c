import { ConstLO } from '#client/config/ConstLO';
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { HangUpTurretLO } from '#client/config/lo/HangUpTurretLO';
import { i18n } from '#client/core/i18n/i18n';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { isPlayerThere, storyOfBoss } from '#client/module/hangup/bossMeeting';
import { HangUpBattleType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import {
  BattleEntityType_Battle_Enum, EAttrType_Battle_Enum as Attr, EBattleSide_Battle_Enum as Side, EBattleType_Battle_Enum,
} from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import {
  AI_TORCH_ENTITY_ID, AI_TORCH_ENTITY_SKILL_ID, BattleAIMode, BattleCampPosType, BattleEnterSceneType, BattleEntityType,
  BattlePosConfigType,
} from '#client/rules/battle/BattleClientDef';
import type { BattleEntityData } from '#client/rules/battle/BattleEntityData';
import type { BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';
import { waveAt } from '#client/rules/campaign';

const { EBattleTypeHangUpSystem } = EBattleType_Battle_Enum;
const TORCH = { [Attr.Life]: 1000, [Attr.Defence]: 1000, [Attr.Anger]: 50 };

const teamOf = ({ teams }: BattleVo, side: Side): BattleTeamVo => teams[side - 1]!;

/** Gives the server's record the rules and the scene of the wave that is being fought. */
export function prepareBattle(battle: BattleVo): void {
  const progress = HangUpModule.Ins.challengeInfo!;
  const { sectionType, chapterID } = HangUpLO.get(progress.sectionId)!;
  const hasTeam = teamOf(battle, Side.EBattleSideAttack).entities.length > 0;
  battle.aiMode = sectionType === 0 ? BattleAIMode.ONLY_TORCH : hasTeam ? BattleAIMode.NORMAL : BattleAIMode.GUIDE;
  battle.bgPath = ResPathUtils.getShuzhiPath(HangUpChapterLO.get(chapterID)!.background);
  battle.maxRound = waveAt(progress)?.battleRound ?? ConstLO.number('BattleRound');
  battle.posConfigType = BattlePosConfigType.Hangup;
}

/** The player himself: he strikes where the player taps, and shoots by himself while a turret runs. */
export function tapAttacker(): BattleEntityData | null {
  const { torochEnableCode: turret, hangupInfo, challengeInfo } = HangUpModule.Ins;
  const { frequence = 0, skill = 0 } = HangUpTurretLO.get(turret) ?? {};
  const attacker = BattleAIUtils.createEntity(
    EBattleTypeHangUpSystem, BattlePosConfigType.Hangup, BattleCampPosType.Left, turret,
    PlayerModule.Ins.playerInfo?.playerId ?? 0, AI_TORCH_ENTITY_ID, BattleEntityType.TORCH,
    { ...TORCH, [Attr.Atk]: SummonerModule.Ins.clickAttack, [Attr.Speed]: frequence },
  );
  if (!attacker) return null;
  attacker.emoji = hangupInfo?.emoji ?? 0;
  attacker.visible = UnlockMgr.Ins.checkPass(MODULE_Common_Enum.HangUpSystemTurret).allow;
  attacker.enable = turret > 0;
  attacker.endTime = challengeInfo?.turretList?.endDt ?? 0;
  attacker.skillLst.add(AI_TORCH_ENTITY_SKILL_ID);
  if (skill > 0) attacker.skillLst.add(skill);
  attacker.dermaCode = SummonerModule.Ins.info?.dermaCode ?? 0;
  attacker.model = SummonerUtils.getSummonerModel();
  return attacker;
}

/** How the wave comes in and what stands over it; a chapter's boss also gets a place of his own. */
export function presentationOf(battle: BattleVo): BattleCustomParamsVo {
  const { sectionId, round } = HangUpModule.Ins.challengeInfo!;
  const params = new BattleCustomParamsVo();
  params.battleType = battle.battleType;
  params.args = { sectionType: HangUpLO.get(sectionId)!.sectionType, sectionId, round };
  if (waveAt({ sectionId, round })) PRESENTATIONS[HangUpModule.Ins.getRoundType(sectionId, round)](params, battle);
  return params;
}

const PRESENTATIONS: Record<HangUpBattleType, (params: BattleCustomParamsVo, battle: BattleVo) => void> = {
  [HangUpBattleType.Normal](params, battle) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    params.args.delayEnd = teamOf(battle, Side.EBattleSideAttack).entities.length ? -0.5 : 0;
  },
  [HangUpBattleType.ChapterBoss](params, battle) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    params.bossHpInfo = { name: 'BOSS', icon: HangupPathUtils.getUIPath('common_icon_boss') };
    battle.posConfigType = BattlePosConfigType.HangupBoss;
    params.args.delayEnd = 0.5;
    const boss = teamOf(battle, Side.EBattleSideDefence).entities.find(({ type }) => type === BattleEntityType_Battle_Enum.Boss);
    if (!boss) return;
    if (!isPlayerThere()) return;
    params.storyId = storyOfBoss(HangUpModule.Ins.challengeInfo!.sectionId);
    params.bossDescCode = boss.code;
  },
  [HangUpBattleType.Tower](params) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    params.bossHpInfo = { name: i18n('BOSS关'), icon: HangupPathUtils.getUIPath('common_icon_boss') };
    // Over a panel or another screen the warning would only be in the way.
    if (HomeMoments.Ins.isHomeFree) params.bossTips = 'ui_Bosslaixi_1';
    params.args.delayEnd = 0.5;
  },
  [HangUpBattleType.Box](params) {
    params.enterType = BattleEnterSceneType.Normal;
    params.bossHpInfo = { name: i18n('奖励'), icon: HangupPathUtils.getUIPath('common_icon_bxg') };
    params.args.delayEnd = 0.5;
  },
};
