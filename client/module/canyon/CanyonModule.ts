import { CanyonLO } from '#client/config/lo/CanyonLO';
import type { Entity } from '#client/config/RewardList';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { single } from '#client/extension/basecore/Single';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseModule } from '#client/extension/module/BaseModule';
import { MVCRegister } from '#client/extension/module/MVCRegister';
import { SocketMgr } from '#client/extension/socket/SocketMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleCustomParamsVo } from '#client/module/battle/BattleCustomParamsVo';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { CanyonEventType as Event } from '#client/module/canyon/CanyonEventType';
import { CanyonProxy } from '#client/module/canyon/CanyonProxy';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { standingOf, travellerRows, type Standing } from '#client/module/canyon/travellers';
import { SUNDAY, today } from '#client/module/entrance/openingPeriods';
import { AskWhenOpen } from '#client/module/hangup/AskWhenOpen';
import { heroOf, type Hero } from '#client/module/hero/types/Hero';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { EAttrType_Battle_Enum as Attr, EBattleResult_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import {
  CanyonStatusType_Canyon_Enum as Status,
  type CanyonInfo_Canyon_S2C,
  type ChallengeInfo_Canyon_S2C as Challenge,
  type Hero_Canyon_S2C as Traveller,
  type StageInfo_Canyon_S2C as Stage,
} from '#client/proxy/proto/CanyonProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { SClientReward_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { BattleAIUtils } from '#client/rules/battle/BattleAIUtils';
import {
  AI_CANYON_ENTITY_ID,
  BattleCampPosType,
  BattleEnterSceneType,
  BattleEntityType,
  BattleExpressionDyingType,
  BattlePosConfigType,
} from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { isBossStage } from '#client/rules/canyon';

type Events = { [Event.StageInfoUpdate]: []; [Event.SweepRResponse]: []; [Event.ChallengeInfoUpdate]: [] };
type Rewards = SClientReward_GameDef_S2C | null | undefined;
const BATTLE = EBattleType_Battle_Enum.EBattleTypeCanyon;
const TOWER = 42009999;

/** Ten heroes go through the canyon, with some gifts, and wounds that stay. */
@MVCRegister
export class CanyonModule extends BaseModule<Events> {
  static get Ins() {
    return single(this);
  }
  static readonly EnterIntoCanyon = 'EnterIntoCanyon';

  /** They walk in before the first fight; afterwards they stand there already. */
  isFirstInBattle = false;
  challenge: Challenge | null = null;
  private _stageInfo: Stage | null = null;
  private _buffList = new List<number>();
  private _heroStore = new Dictionary<string, Traveller>();
  readonly #state = new AskWhenOpen(Module.Canyon, () => CanyonProxy.Ins.GetCanyonInfoRequest());

  get stageInfo(): Stage | null {
    return this._stageInfo;
  }

  set stageInfo(info: Stage | null) {
    this._stageInfo = info;
    this.dispatchEvent(Event.StageInfoUpdate);
    NoticeMgr.Ins.updateNotice(NoticeType.Canyon);
  }

  get buffList(): List<number> {
    return this._buffList;
  }

  set buffList(gifts: List<number> | null) {
    this._buffList = gifts ?? new List<number>();
  }

  get isOnTheWay(): boolean {
    return this._stageInfo?.status === Status.Challenging;
  }

  override onEnterGame(): void {
    this.needs.add(JumpMgr.Ins.addModuleJumpConfig(Module.Canyon, this.#jump));
    this.needs.add(BattleModule.Ins.setConfig(BATTLE, {
      jumpFun: this.#jump,
      name: i18n('狗神保卫战'),
      bgPath: 'shuzhi/bg_canyon',
      viewPrefab: 'canyon/prefabs/canyonFightView',
    }));
    this.needs.listen(BattleMgr.Ins, BATTLE, this._onReceiveNewBattleHandler);
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, this.#battleSeen);
    NoticeMgr.Ins.registerCB(NoticeType.Canyon, () => today() !== SUNDAY && !this.isOnTheWay && (this._stageInfo?.cTimes ?? 0) > 0, this, Module.Canyon);
    this.#state.begin(this.needs);
  }

  override onExitGame(): void {
    this._stageInfo = this.challenge = null;
    this._heroStore.clear();
    this.buffList = null;
    this.isFirstInBattle = false;
  }

  override onUpdateData(): void {
    this.#state.renew();
  }

  update({ stageInfo, challengeInfo }: CanyonInfo_Canyon_S2C): void {
    this.updateBuff(challengeInfo);
    this.stageInfo = stageInfo;
  }

  updateBuff(challengeInfo: Challenge): void {
    this.challenge = challengeInfo;
    this.buffList = challengeInfo.buffs;
    this._heroStore.clear();
    for (const hero of challengeInfo.heros) this._heroStore.add(hero.uuid, hero);
    this.dispatchEvent(Event.ChallengeInfoUpdate);
  }

  getHeroByUuid(uuid: string): Traveller | null {
    return this._heroStore.getValue(uuid) ?? null;
  }

  /** As he fights here: with the level that he may have got from somebody else. */
  travellerAsHero(uuid: string): Hero | null {
    const traveller = this.getHeroByUuid(uuid);
    return traveller && heroOf(traveller.hero);
  }

  /** Everybody who has come along, and those of them who fight. */
  get travellers(): CanyonFormationHeroItemItemVo[] {
    return travellerRows(this.challenge?.heros ?? [], this.challenge?.places ?? []);
  }

  get team(): Standing[] {
    return standingOf(this.challenge?.heros ?? [], this.challenge?.places ?? []);
  }

  isBossStage(stageId: number): boolean {
    return isBossStage(stageId);
  }

  openCanyonMainView(): void {
    this.jumpToCanyonView();
  }

  jumpToCanyonView(): void {
    openView('CanyonMainView', UILayerType.FullScreen);
  }

  /** The team is on the way. */
  setOut(): void {
    this.isFirstInBattle = true;
    openView('CanyonBattleView', UILayerType.FullScreen);
  }

  /** Asks what follows from a fight: once it has been seen, or when somebody comes back who left before its end. */
  settle(): void {
    SocketMgr.Ins.once(this, () => CanyonProxy.Ins.DealBattleResultRequest());
  }

  /** The journey is over, and what it has brought hasn't been paid. */
  get isUnpaid(): boolean {
    return this._stageInfo?.status === Status.Ended && (this.challenge?.prizes.length ?? 0) > 0;
  }

  /** What a lost fight ends, or a won one brings. */
  battleSettled(rewards: Rewards): void {
    const { _stageInfo: info } = this;
    if (info?.status === Status.Ended) {
      openView('CanyonBattleResultView', UILayerType.View, { stageId: info.stageId - 1, reward: entitiesOf(rewards) });
      if (UIMgr.Ins.isOpen('CanyonBattleView')) this.jumpToCanyonView();
    } else if (UIMgr.Ins.isOpen('CanyonBattleView')) this.offerGifts();
  }

  offerGifts(): void {
    if (this.challenge?.offer.length) openView('CanyonSelectBuffView');
  }

  showPrizes(rewards: Rewards): void {
    const prizes = entitiesOf(rewards);
    if (prizes.length) openView('CanyonMagicalListView', UILayerType.View, { list: prizes });
  }

  _onReceiveNewBattleHandler(_battleType: unknown, [uuid]: string[]): void {
    const battle = BattleModule.Ins.getBattleByUUID(uuid!);
    if (battle?.battleType !== BATTLE) return;
    const stage = this._stageInfo?.stageId ?? 1;
    battle.maxRound = CanyonLO.get(stage)?.battleRound ?? battle.maxRound;
    const params = Object.assign(new BattleCustomParamsVo(), { battleType: BATTLE, bossDescCode: 0, args: { ext: {} } });
    if (this.isBossStage(stage)) params.bossTips = 'ui_Bosslaixi_1';
    params.enterType = this.isFirstInBattle ? BattleEnterSceneType.LeftMove_RightMove : BattleEnterSceneType.LeftStand_RightMove;
    this.isFirstInBattle = false;
    params.args.delayEnd = -0.5;
    if (battle.result === EBattleResult_Battle_Enum.EBattleResultLose) params.args.ext!.dyingEntityID = AI_CANYON_ENTITY_ID;
    placeTower(battle);
    battle.clientKey = BattleModule.Ins.cacheCustomParams(params);
    BattleMgr.Ins.startBattle(BATTLE);
  }

  readonly #jump = (): void => this.jumpToCanyonView();

  #battleSeen(_event: unknown, [{ battleType }]: [BattleVo]): void {
    if (battleType === BATTLE) this.settle();
  }
}

/** What the team defends stands behind it. */
function placeTower(battle: BattleVo): void {
  const attributes = { [Attr.Atk]: 0, [Attr.Life]: 1000, [Attr.Defence]: 1000, [Attr.Anger]: 50, [Attr.Speed]: 0 };
  const tower = BattleAIUtils.createEntity(
    BATTLE,
    BattlePosConfigType.Canyon,
    BattleCampPosType.Left,
    TOWER,
    PlayerModule.Ins.playerInfo!.playerId,
    AI_CANYON_ENTITY_ID,
    BattleEntityType.HERO,
    attributes,
  );
  if (!tower) return;
  battle.aiEntitys.clear();
  tower.exitWay = BattleExpressionDyingType.CanyonTower;
  battle.posConfigType = BattlePosConfigType.Canyon;
  battle.aiEntitys.add(tower);
}

const entitiesOf = (rewards: Rewards): Entity[] => [...rewards?.items ?? []].map(({ type, code, num }) => ({ type: type!, code: code!, num: num! }));
