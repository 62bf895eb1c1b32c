import { CreepLO } from '#client/config/lo/CreepLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import type { TrialBossBossLO } from '#client/config/lo/TrialBossBossLO';
import type { TrialBossTargetLO } from '#client/config/lo/TrialBossTargetLO';
import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { BaseModule } from '#client/extension/module/BaseModule';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { offerAttempts } from '#client/module/common/offerAttempts';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C as Reward } from '#client/proxy/proto/GameDefProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { BOSS_TRIES, bossOf } from '#client/rules/boss';
import { serverDayStart } from '#client/rules/serverDate';

export enum BossEventType {
  /** What the player has done today, or how the boss is. */
  InfoUpdate,
  /** A blow has been seen that hurt the boss so much. */
  Hurt,
}

/** A row with the columns of `TrialBossBossLO`. */
export type BossRow = Omit<TrialBossBossLO, 'weekNum'>;
export type BossTarget = Pick<TrialBossTargetLO, 'id' | 'boss' | 'hurt' | 'rewards'>;
type State = { maxHurt: number; times: number; buyTimes: number; achieved: number };
/** How a challenge has ended, as the host says. */
export type Bout = { battleUuid: string; hurt: number; isNewRecord: boolean; achieveNum: number; clientReward?: Reward };
type Events = { [BossEventType.InfoUpdate]: []; [BossEventType.Hurt]: [value: number] };

/** As tall as the houses of the town. */
const COLOSSAL = 2.2;

export const creatureOf = (boss: BossRow): HeroLO | null => HeroLO.get(CreepLO.get(bossOf(boss)?.code ?? 0)?.heroId ?? 0);

/** What the two bosses share whom one fights for damage. */
export abstract class BossModule<Info extends State> extends BaseModule<Events> {
  /** Under this the device keeps the day on which the boss was introduced last. */
  static readonly BATTLE_DT = 'BATTLE_DT';

  abstract readonly module: MODULE_Common_Enum;
  abstract readonly battleType: EBattleType_Battle_Enum;
  protected abstract readonly notice: number;
  /** The boss configuration in use. */
  abstract get bossRow(): BossRow | null;
  abstract buy(num: number, buyCount: number): void;

  isNewRecord = false;
  /** Parcels that the last challenge has brought. */
  achieveNum = 0;
  battleUuid = '';
  /** Damage and parcels of the last challenge. */
  hurt = 0;
  reward: Reward | null = null;
  /** How things stood when the battle came: its screen begins there. */
  before: State | null = null;
  protected _info: Info | null = null;
  /** By the code of the boss. */
  protected readonly _cfgStore = new Dictionary<number, BossTarget[]>();

  get info(): Info | null {
    return this._info;
  }

  protected enter(targets: readonly BossTarget[], name: string, jumpFun: () => void): void {
    for (const target of targets) this._cfgStore.setValue(target.boss, [...(this._cfgStore.getValue(target.boss) ?? []), target]);
    const openBattle = ({ battleType }: BattleVo): void => void openView('TrialBossBattleShellView', UILayerType.View, { battleType });
    this.needs.add(BattleModule.Ins.setConfig(this.battleType, {
      name,
      jumpFun,
      openView: openBattle,
      viewPrefab: 'trial_boss/prefabs/view/trial_boss_battle_view',
      bossScale: COLOSSAL,
    }));
    BattleModule.Ins.setDefaultResultView(this.battleType, false);
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.CustomResultView, this._onCustomResultViewHandler);
    this.needs.listen(BattleMgr.Ins, this.battleType, this.battleRecived);
    NoticeMgr.Ins.registerCB(this.notice, this.hasFreeTry, this, this.module);
  }

  protected leave(): void {
    this._info = this.before = this.reward = null;
    this.isNewRecord = false;
    this.achieveNum = this.hurt = 0;
    this.battleUuid = '';
    this._cfgStore.clear();
  }

  updateInfo(info: Info): void {
    this._info = info;
    this.dispatchEvent(BossEventType.InfoUpdate);
    NoticeMgr.Ins.updateNotice(this.notice);
  }

  /** The battle is on its way to the screen; what it has come to is told at its end. */
  fought({ battleUuid, hurt, isNewRecord, achieveNum, clientReward = undefined }: Bout): void {
    Object.assign(this, { battleUuid, hurt, isNewRecord, achieveNum, reward: clientReward ?? null });
  }

  /** Bought tries call nobody. */
  hasFreeTry(): boolean {
    return this._info !== null && this._info.times > this._info.buyTimes;
  }

  targetsOf(code: number): readonly BossTarget[] {
    return this._cfgStore.getValue(code) ?? [];
  }

  openBuyTimeView(): void {
    const buyCount = this._info?.buyTimes ?? 0;
    offerAttempts(this.module, buyCount, BOSS_TRIES.bought, (num) => this.buy(num, buyCount));
  }

  battleRecived(_type: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (battle?.battleType !== this.battleType) return;
    this.before = this._info;
    const boss = this.bossRow;
    if (boss) {
      battle.bgPath = ResPathUtils.getShuzhiPath(boss.battle_background);
      this.#introduce(battle, boss);
    }
    BattleMgr.Ins.startBattle(this.battleType);
  }

  /** Once a day the boss says who he is. */
  #introduce(battle: BattleVo, boss: BossRow): void {
    const key = `${BossModule.BATTLE_DT}${this.module}`;
    const today = serverDayStart(serverTime());
    if (UserCacheMgr.Ins.getData<number[]>(key)?.[0] === today) return;
    UserCacheMgr.Ins.saveData(key, [today]);
    battle.clientKey = BattleModule.Ins.cacheCustomParams(Object.assign(new BattleCustomParamsVo(), { bossDescCode: creatureOf(boss)?.code ?? 0 }));
  }

  /** A boss who never falls is no defeat: a record is celebrated first, then comes what dropped. */
  private _onCustomResultViewHandler(_type: unknown, [battle]: readonly [battle: BattleVo]): void {
    if (battle.battleType !== this.battleType) return;
    // A replay is no record any more.
    const isRecord = this.isNewRecord && battle.uuid === this.battleUuid;
    this.isNewRecord = false;
    const data = { module: this.module };
    if (isRecord) openView('TrialBossNewRecordView', UILayerType.View, data);
    else openView('TrialBossChallSuccView', UILayerType.View, data);
  }
}
