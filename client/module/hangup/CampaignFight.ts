import { reportFirst } from '#client/core/nodeRecord/firstTime';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule } from '#client/module/battle/BattleModule';
import { BattleUserCmdMgr } from '#client/module/battle/BattleUserCmdMgr';
import { BattleUserCmdVo } from '#client/module/battle/BattleUserCmdVo';
import { HangUpBattleType, HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpProgress } from '#client/module/hangup/HangUpProgress';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { placeAttacker, prepareBattle, presentationOf } from '#client/module/hangup/prepareBattle';
import { reportWin } from '#client/module/hangup/reportWin';
import { lifeLeft, VictoryReport } from '#client/module/hangup/VictoryReport';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { HomeMoments, LONGEST_PAUSE } from '#client/module/main/HomeMoments';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { DealBattleResultR_HangUpSystem_S2C } from '#client/proxy/proto/HangUpSystemProto';
import {
  AI_TORCH_ENTITY_ID,
  BATTLE_TORCH_GUIDE_POS,
  BattleAIMode,
  BattleCampPosType,
  BattlePosConfigType,
  BattleUserCmdType,
  type ScenePosition,
} from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { writeDeeds } from '#client/rules/battle/deeds';
import { campOf, scenePosition } from '#client/rules/battle/positions';

/** The home screen is full of other things: smaller fighters leave air between each other. */
const [FIGHTER, BOSS] = [0.8, 1.25];

const { EBattleTypeHangUpSystem } = EBattleType_Battle_Enum;
const { EBattleSideAttack } = EBattleSide_Battle_Enum;
/** In seconds; then the battle is asked for again. */
const PATIENCE = 15;
/** In seconds. */
const PAUSE_FOR_NEWS = 3;

/** The battle that is being fought. */
class HangupBattleData {
  uuid = '';
  /** False while the enemies still wait for the player. */
  hasBegun = false;
  /** In ms. */
  startDt = 0;

  reset(): void {
    this.uuid = '';
    this.hasBegun = false;
    this.startDt = 0;
  }
}

/** Wave after wave: asks for a battle, has it shown, reports how it went, and asks for the next. */
export abstract class CampaignFight extends HangUpProgress {
  /** After so many seconds without a tap the player only watches. */
  readonly CLICK_IDLE_TIME = 2;
  readonly battleData = new HangupBattleData();
  /** For tests: the same battle again and again, and nothing is reported. */
  debugReplay = false;
  private readonly _timeoutSecond = 30;
  private _rolePos: ScenePosition = { x: 0, y: 0, z: 0 };
  private _clickNum = 0;
  private _clickTimestamp = 0;
  /** Who fought for the player in the present battle. */
  private _teamString = '';
  /** The player has seen his team fall: until he has looked at it, and done what he then wants to do, nobody fights. */
  #isResting = false;
  /** The section whose boss has introduced himself. */
  #metBossOf = 0;
  readonly #victory = new VictoryReport();
  readonly #patience = this.needs.timer();
  readonly #tapPrompt = this.needs.timer();

  override onEnterGame(): void {
    this.needs.add(BattleModule.Ins.setConfig(EBattleTypeHangUpSystem, {
      runsUnseen: true,
      fighterScale: FIGHTER,
      bossScale: BOSS,
      openResultView: (uuid) => void this.openResultView(uuid),
    }));
    this.needs.listen(BattleMgr.Ins, EBattleTypeHangUpSystem, this.battleRecived);
    this.needs.listen(BattleUserCmdMgr.Ins, BattleUserCmdType.TORCH_ATTACK, this.#countTap);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.onTeamUpdate);
  }

  override onExitGame(): void {
    this.#victory.flush();
    this.battleData.reset();
    this._teamString = '';
    this.#metBossOf = 0;
    super.onExitGame();
  }

  /** Where the tap attacker stands. */
  get rolePos(): ScenePosition {
    return this._rolePos;
  }

  // --- a battle

  /** Begins the present wave, again if it was being fought. */
  challenge(): void {
    this.#patience.later(PATIENCE, this.challenge);
    HangUpSystemProxy.Ins.ChallengeRequest();
  }

  battleRecived(_type: number, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (!battle || !this.challengeInfo) return;
    this.#patience.stop();
    const { sectionId, round } = this.challengeInfo;
    if (sectionId === 1 && round === 1) reportFirst(ReportType.Challenge1_1);
    this.battleData.uuid = battle.uuid;
    this.battleData.startDt = TimeMgr.Ins.timestamp;
    this._teamString = teamIn(battle);
    const begin = (): void => {
      if (battle.uuid === this.battleData.uuid && !this.battleData.hasBegun) this.#begin(battle);
    };
    this.battleData.hasBegun = false;
    // A chapter's boss wants to be seen; other enemies let news go first, which come when nobody is there to strike at.
    const isBoss = this.isBossBattle(sectionId, round);
    if (isBoss || HomeMoments.Ins.isNextDue) HomeMoments.Ins.whenFree(begin, isBoss ? LONGEST_PAUSE : PAUSE_FOR_NEWS);
    else begin();
  }

  #begin(battle: BattleVo): void {
    this.battleData.hasBegun = true;
    prepareBattle(battle);
    placeAttacker(battle);
    this._rolePos = battle.aiMode === BattleAIMode.GUIDE
      ? BATTLE_TORCH_GUIDE_POS
      : scenePosition(AI_TORCH_ENTITY_ID, BattlePosConfigType.Hangup, BattleCampPosType.Left);
    const { sectionId } = this.challengeInfo!;
    const presentation = presentationOf(battle, this.#metBossOf === sectionId);
    if (presentation.bossDescCode) this.#metBossOf = sectionId;
    battle.clientKey = BattleModule.Ins.cacheCustomParams(presentation);
    BattleMgr.Ins.startBattle(EBattleTypeHangUpSystem);
    this.#waitForTap();
    this.dispatchEvent(Event.BattleStart);
  }

  get isFightingBoss(): boolean {
    const { sectionId = 0, round = 0 } = this.challengeInfo ?? {};
    return this.battleData.hasBegun && [HangUpBattleType.ChapterBoss, HangUpBattleType.Tower].includes(this.getRoundType(sectionId, round));
  }

  /** True when the battle begins anew in place of ending. */
  openResultView(uuid: string): boolean {
    if (this.debugReplay) {
      BattleMgr.Ins.replayBattle(uuid);
      return true;
    }
    const battle = BattleModule.Ins.getBattleByUUID(uuid);
    if (battle && this.challengeInfo) this.#report(battle);
    this._clickNum = 0;
    this.battleData.reset();
    this.dispatchEvent(Event.BattleEnd);
    return false;
  }

  /** The server has booked the last battle: on to the next. */
  onBattleDealt({ challengeInfo }: DealBattleResultR_HangUpSystem_S2C): void {
    this.#victory.forget();
    this.updateChallengeInfo(challengeInfo);
    if (!this.#isResting) return this.challenge();
    this.#isResting = false;
    HomeMoments.Ins.whenFree(() => void (this.battleData.uuid || this.challenge()), LONGEST_PAUSE);
  }

  /** What was won at the end of the last visit may still have to be reported. */
  goOn(): void {
    this.dispatchEvent(Event.Inited);
    if (!this.#victory.resume(this.challengeInfo!.sectionId)) this.challenge();
  }

  /** The server knows better how far the player is. */
  onBattleRefused(): void {
    this.#victory.forget();
    HangUpSystemProxy.Ins.GetHangUpSystemInfoRequest();
  }

  #report(battle: BattleVo): void {
    const { sectionId, round } = this.challengeInfo!;
    const { result, uuid: battleUuid, entityLifeResult } = battle;
    const clickNum = this._clickNum;
    const isBoss = this.isBossBattle(sectionId, round);
    if (result !== EBattleResult_Battle_Enum.EBattleResultWin) {
      this.#isResting = !isBoss && HomeMoments.Ins.isHomeFree;
      if (isBoss) this.#victory.comfort(this.challengeInfo!, battle);
      else if (this.#isResting) this.dispatchEvent(Event.Lost, lifeLeft(battle));
      return HangUpSystemProxy.Ins.DealBattleResultRequest({ result: result || EBattleResult_Battle_Enum.EBattleResultLose, clickNum });
    }
    const livesList: { key: number; value: number }[] = [];
    entityLifeResult.foreach((key, value) => campOf(key) === EBattleSideAttack && void livesList.push({ key, value }));
    const win = { clickNum, battleUuid, livesList, deeds: writeDeeds(battle) };
    if (isBoss) this.#victory.celebrate({ sectionId, ...win }, battle);
    else HangUpSystemProxy.Ins.DealBattleResultRequest({ result, ...win });
    reportWin(sectionId, round);
  }

  // --- the player's part in it

  sendBattleTorchCmd(): void {
    BattleUserCmdMgr.Ins.push(new BattleUserCmdVo(BattleUserCmdType.TORCH_ATTACK_CHANGED, {
      entityID: AI_TORCH_ENTITY_ID,
      attack: SummonerModule.Ins.clickAttack,
      emoji: this.hangupInfo?.emoji ?? 0,
      code: this.torochEnableCode,
    }));
  }

  onSummonerInfoUpdate(): void {
    this.sendBattleTorchCmd();
  }

  /** Whoever changes his team wants to see it fight. */
  onTeamUpdate(): void {
    if (!this.battleData.uuid || this._teamString === this.#team) return;
    this.challenge();
  }

  /** Nobody has tapped for a long time. */
  isClickTimeout(): boolean {
    return this.#idleSeconds >= this._timeoutSecond;
  }

  /** The player is watching. */
  get isIdle(): boolean {
    return this.#idleSeconds >= this.CLICK_IDLE_TIME;
  }

  /** Nobody can fight for the player, and he doesn't either. */
  get waitsForTaps(): boolean {
    const battle = BattleModule.Ins.getBattleByUUID(this.battleData.uuid);
    if (!battle || battle.aiMode === BattleAIMode.NORMAL || !this.isIdle) return false;
    return battle.aiMode === BattleAIMode.ONLY_TORCH || !HeroModule.Ins.heroList.length;
  }

  get #idleSeconds(): number {
    return (TimeMgr.Ins.timestamp - this._clickTimestamp) / 1000;
  }

  #countTap(): void {
    if (this.battleData.uuid && ++this._clickNum === 1) reportFirst(ReportType.ClickAttackFirst);
    this._clickTimestamp = TimeMgr.Ins.timestamp;
    this.#waitForTap();
  }

  #waitForTap(): void {
    this.#tapPrompt.later(this._timeoutSecond, () => this.dispatchEvent(Event.TipClickTimeout));
  }

  get #team(): string {
    return teamText(HeroModule.Ins.heroList.filter(({ pos }) => pos > 0).map(({ pos, code }) => [pos, code]));
  }
}

/** Place and hero of each. */
const teamText = (heroes: [place: number, code: number][]): string => heroes.map(String).sort().join(' ');

function teamIn({ teams }: BattleVo): string {
  const { entities } = teams[EBattleSideAttack - 1]!;
  return teamText(entities.filter(({ type }) => type === 1).map(({ entityId, code }) => [entityId % 100, code]));
}
