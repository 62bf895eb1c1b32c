import { HangUpLO } from '#client/config/lo/HangUpLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import type { Dictionary } from '#client/extension/basecore/Dictionary';
import { BaseModule } from '#client/extension/module/BaseModule';
import { CommonModule } from '#client/module/common/CommonModule';
import { HangUpBattleType, HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { UnlockType_Common_Enum as Unlock } from '#client/proxy/proto/CommonProto';
import type * as Proto from '#client/proxy/proto/HangUpSystemProto';
import { EmojiBonus } from '#client/rules/EmojiBonus';

type Progress = Proto.ChallengeInfo_HangUpSystem_S2C;
type Idle = Proto.HangUpInfo_HangUpSystem_S2C;

/** In these sections the player learns the game: every wave is an ordinary one. */
const LEARNING_SECTIONS = 2;

/** The events of the campaign with their values. */
type Events = {
  [Event.UpdateBtns]: [];
  [Event.Inited]: [];
  [Event.BattleRecived]: [];
  [Event.BattleStart]: [];
  [Event.BattleEnd]: [];
  [Event.InfoUpdate]: [];
  [Event.ChallengeInfoUpdate]: [];
  [Event.TurretInfoUpdate]: [];
  [Event.BossTips]: [];
  [Event.TipClickTimeout]: [];
  /** 1 and the amount, or anything else when the gain has been seen. */
  [Event.CollectCoin]: [flag: number, amount?: number];
  [Event.HangupTorchItemChanged]: [];
  [Event.HangupTorchCDChanged]: [];
  [Event.EmojiChanged]: [];
  [Event.EmojiActiveInfoChanged]: [];
  [Event.EmojiSelectChanged]: [];
  [Event.ExitGame]: [];
  [Event.Won]: [rewards: BaseEntityDataLoader[]];
  /** What its enemies have left of their life, in hundredths. */
  [Event.Lost]: [left: number];
};

/** How far the player has come in the campaign, and what gives his taps their strength. */
export abstract class HangUpProgress extends BaseModule<Events> {
  /** What the server has told last; null before. */
  challengeInfo: Progress | null = null;
  hangupInfo: Idle | null = null;
  private _torochEnableCode = 0;
  private _torochAttackAdd = 0;
  private _torchAttackAddRed = false;
  private readonly _torchDC = this.needs.timer();
  #emojiBonus = new EmojiBonus(0, []);

  override onExitGame(): void {
    this._torchAttackAddRed = false;
    this.hangupInfo = this.challengeInfo = null;
    this._torochEnableCode = this._torochAttackAdd = 0;
  }

  // --- progress

  /** Every message that carries the progress brings it here. */
  updateChallengeInfo(info: Progress): void {
    const isNewSection = info.sectionId !== (this.challengeInfo?.sectionId ?? 0);
    this.challengeInfo = info;
    if (isNewSection) NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.ChallengeLevel);
    UnlockMgr.Ins.clearCacheByType([Unlock.HangUpSection]);
    this.checkTurret();
    this.dispatchEvent(Event.ChallengeInfoUpdate);
    this.dispatchEvent(Event.TurretInfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.HangupAchievementRewards);
    this.dispatchEvent(Event.UpdateBtns);
    this.updateSummonerAttackAdd();
    SDKMgr.Ins.SaveOpenContextData();
    if (isNewSection) CommonModule.Ins.updateWaitShowModuleByType([Unlock.HangUpSection]);
  }

  updateHangupInfo(info: Idle): void {
    this.hangupInfo = info;
    this.updateSummonerAttackAdd();
    this.dispatchEvent(Event.InfoUpdate);
  }

  getRoundType(sectionId: number, round: number): HangUpBattleType {
    const waves = HangUpLO.get(sectionId)?.round?.length ?? 0;
    if (waves <= 1) return HangUpBattleType.ChapterBoss;
    if (sectionId <= LEARNING_SECTIONS) return HangUpBattleType.Normal;
    if (round === waves) return HangUpBattleType.Box;
    return round === waves - 1 ? HangUpBattleType.Tower : HangUpBattleType.Normal;
  }

  isBossBattle(sectionId: number, round: number): boolean {
    return this.getRoundType(sectionId, round) === HangUpBattleType.ChapterBoss;
  }

  // --- the turret

  /** The turret that shoots by itself; 0 without one. */
  get torochEnableCode(): number {
    return this._torochEnableCode;
  }

  updateTurretInfo({ turretList }: Proto.RequestStartTurretR_HangUpSystem_S2C): void {
    if (this.challengeInfo) this.challengeInfo.turretList = turretList;
    this.checkTurret();
    this.dispatchEvent(Event.TurretInfoUpdate);
  }

  /** Looks whether a turret runs, and again when it runs out. */
  checkTurret(): void {
    const { code = 0, endDt = 0 } = this.challengeInfo?.turretList ?? {};
    const left = endDt - serverTime();
    if (left > 0) {
      this._torchDC.later(left, () => {
        this.checkTurret();
        this.dispatchEvent(Event.TurretInfoUpdate);
      });
    } else this._torchDC.stop();
    const running = left > 0 ? code : 0;
    if (running === this._torochEnableCode) return;
    this._torochEnableCode = running;
    this.sendBattleTorchCmd();
  }

  // --- emoji packs

  /** What they add to the damage of a tap. */
  get clickAttackAdd(): number {
    return this._torochAttackAdd;
  }

  /** What they add to the summoner, by `EAttrType_Battle_Enum`. */
  get clickAttackAddAttr(): Dictionary<number, number> {
    return this.#emojiBonus.attributes;
  }

  checkEmojiRed(): boolean {
    return this._torchAttackAddRed;
  }

  onUpdateActivityEmoji(list: Idle['activatedEmoji']): void {
    if (this.hangupInfo) this.hangupInfo.activatedEmoji = list;
    this.updateSummonerAttackAdd();
    this.dispatchEvent(Event.EmojiActiveInfoChanged);
  }

  updateSummonerAttackAdd(): void {
    this.#emojiBonus = new EmojiBonus(this.challengeInfo?.sectionId ?? 0, this.hangupInfo?.activatedEmoji ?? []);
    const { hasIdlePack, damage } = this.#emojiBonus;
    if (hasIdlePack !== this._torchAttackAddRed) {
      this._torchAttackAddRed = hasIdlePack;
      NoticeMgr.Ins.updateNotice(NoticeType.HangupEmojiLock);
    }
    if (damage === this._torochAttackAdd) return;
    this._torochAttackAdd = damage;
    this.onSummonerInfoUpdate();
  }

  onChangedEmoji(): void {
    this.sendBattleTorchCmd();
  }

  /** The strength of a tap has changed. */
  abstract onSummonerInfoUpdate(): void;
  /** Tells a running battle how the player strikes now. */
  abstract sendBattleTorchCmd(): void;
}
