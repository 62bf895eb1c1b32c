/*
 * Completes a battle record with what the client knows of the current campaign progress.
 * `prepareBattle` sets the wave's rules, background and positions, `placeAttacker` puts in the
 * player's own attacker, and `presentationOf` returns the parameters for staging it, chosen by the
 * type of the round. `prepareBattle` has to run before `presentationOf`, because both write
 * `posConfigType` and the boss's value must be the last.
 */
import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { HangUpBattleType } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { BattleEntityType_Battle_Enum, EBattleSide_Battle_Enum as Side } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BattleEnterSceneType, BattlePosConfigType } from '#client/rules/battle/BattleClientDef';
import type { BattleTeamVo, BattleVo } from '#client/rules/battle/BattleVo';
import { tapAttacker } from '#client/rules/battle/tapAttacker';
import { setWaveRules, waveAt } from '#client/rules/campaign';
import { meetingStory } from '#client/rules/story';

/**
 * Sides count from 1 and the array from 0, so side 1 is `teams[0]`.
 */
const teamOf = ({ teams }: BattleVo, side: Side): BattleTeamVo => teams[side - 1]!;

/** Gives the server's record the rules and the scene of the wave that is being fought. */
export function prepareBattle(battle: BattleVo): void {
  // Needs `challengeInfo` to be there already, and its section to be in the config.
  const progress = HangUpModule.Ins.challengeInfo!;
  const { chapterID } = HangUpLO.get(progress.sectionId)!;
  setWaveRules(battle, progress);
  battle.bgPath = ResPathUtils.getShuzhiPath(HangUpChapterLO.get(chapterID)!.background);
  battle.posConfigType = BattlePosConfigType.Hangup;
}

/** The player himself: he strikes where the player taps, and shoots by himself while a turret runs. */
export function placeAttacker(battle: BattleVo): void {
  const { torochEnableCode: turret, hangupInfo, challengeInfo } = HangUpModule.Ins;
  const attacker = tapAttacker(SummonerModule.Ins.clickAttack, turret, PlayerModule.Ins.playerInfo?.playerId);
  attacker.emoji = hangupInfo?.emoji ?? 0;
  attacker.visible = UnlockMgr.Ins.checkPass(MODULE_Common_Enum.HangUpSystemTurret).allow;
  // A code of 0 means that no turret runs; the attacker is added all the same, but not enabled.
  attacker.enable = turret > 0;
  attacker.endTime = challengeInfo?.turretList?.endDt ?? 0;
  attacker.dermaCode = SummonerModule.Ins.info?.dermaCode ?? 0;
  attacker.model = SummonerUtils.getSummonerModel();
  // Emptied first, so that preparing the same battle again leaves one attacker and not two.
  battle.aiEntitys.clear();
  battle.aiEntitys.add(attacker);
}

/** How the wave comes in and what stands over it; a chapter's boss also gets a place of his own. Whoever comes back to him needs no introduction. */
export function presentationOf(battle: BattleVo, isKnown: boolean): BattleCustomParamsVo {
  const { sectionId, round } = HangUpModule.Ins.challengeInfo!;
  const params = new BattleCustomParamsVo();
  params.battleType = battle.battleType;
  params.args = { sectionType: HangUpLO.get(sectionId)!.sectionType, sectionId, round };
  // Where the campaign has no wave for this section and round, the parameters keep just the battle
  // type and the arguments set above.
  if (waveAt({ sectionId, round })) PRESENTATIONS[HangUpModule.Ins.getRoundType(sectionId, round)](params, battle);
  // Has to follow the presentation, which may have set the code for a chapter's boss. Only the
  // code is taken back; a `storyId` set there stays.
  if (isKnown) params.bossDescCode = 0;
  return params;
}

/**
 * One entry for each type of round: the `Record` makes the compiler demand another when
 * `HangUpBattleType` grows. An entry changes the parameters in place, and the boss's also changes
 * the battle.
 */
const PRESENTATIONS: Record<HangUpBattleType, (params: BattleCustomParamsVo, battle: BattleVo) => void> = {
  [HangUpBattleType.Normal](params, battle) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    // The value depends on whether anyone stands on the attacking side: a team of three gives
    // -0.5, an empty one 0.
    params.args.delayEnd = teamOf(battle, Side.EBattleSideAttack).entities.length ? -0.5 : 0;
  },
  [HangUpBattleType.ChapterBoss](params, battle) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    params.bossHpInfo = { name: 'BOSS', icon: HangupPathUtils.getUIPath('common_icon_boss') };
    // Replaces the `Hangup` that `prepareBattle` has set.
    battle.posConfigType = BattlePosConfigType.HangupBoss;
    params.args.delayEnd = 0.5;
    const boss = teamOf(battle, Side.EBattleSideDefence).entities.find(({ type }) => type === BattleEntityType_Battle_Enum.Boss);
    // The health bar, the positions and the delay are set by now and hold in any case; only the
    // story and the introduction are left out when there is no boss among the defenders or the
    // home screen is not free.
    if (!boss || !HomeMoments.Ins.isHomeFree) return;
    params.storyId = meetingStory(HangUpLO.get(HangUpModule.Ins.challengeInfo!.sectionId)!.chapterID);
    params.bossDescCode = boss.code;
  },
  [HangUpBattleType.Tower](params) {
    params.enterType = BattleEnterSceneType.LeftStand_RightMove;
    params.bossHpInfo = { name: i18n('BOSS关'), icon: HangupPathUtils.getUIPath('common_icon_boss') };
    // Over a panel or another screen the warning would only be in the way.
    if (HomeMoments.Ins.isHomeFree) params.bossTips = 'ui_Bosslaixi_1';
    params.args.delayEnd = 0.5;
  },
  // The one type with the `Normal` entrance; it borrows the boss's health bar under a name and an
  // icon of its own.
  [HangUpBattleType.Box](params) {
    params.enterType = BattleEnterSceneType.Normal;
    params.bossHpInfo = { name: i18n('奖励'), icon: HangupPathUtils.getUIPath('common_icon_bxg') };
    params.args.delayEnd = 0.5;
  },
};
