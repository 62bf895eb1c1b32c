import { QualifyingBattleTimesLO } from '#client/config/lo/QualifyingBattleTimesLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { helpButton } from '#client/module/common/help/helpButton';
import { offerAttempts } from '#client/module/common/offerAttempts';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { QualifyingHouse } from '#client/module/qualifying/items/QualifyingHouse';
import { ownHousehold } from '#client/module/qualifying/ownHousehold';
import { QualifyingModuleEventType } from '#client/module/qualifying/QualifyingEnum';
import { QualifyingModule } from '#client/module/qualifying/QualifyingModule';
import { QualifyingProxy } from '#client/module/qualifying/QualifyingProxy';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { AttemptsComponent } from '#client/pieces/item/AttemptsComponent';
import { MilestoneTrackComponent } from '#client/pieces/item/MilestoneTrackComponent';
import { SeasonClockComponent } from '#client/pieces/item/SeasonClockComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { QUALIFYING } from '#client/rules/qualifying';

/** So many stops of the season's way are in sight. */
const IN_SIGHT = 5;

/** The player's own window: his badge, what the season has brought, and the call across the street. */
@RefClass
export class QualifyingMainView extends BaseView {
  override skinName = 'qualifying/prefabs/qualifyingMainView';
  override isOpaque = true;
  @child(QualifyingHouse) accessor house!: QualifyingHouse;
  @child(SeasonClockComponent) accessor season!: SeasonClockComponent;
  @child(AttemptsComponent) accessor attempts!: AttemptsComponent;
  @child(MilestoneTrackComponent) accessor track!: MilestoneTrackComponent;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  @child(CommonButtonComponent) accessor btn_match!: CommonButtonComponent;
  @child(GameButton) accessor btn_add!: GameButton;
  @child(GameButton) accessor btn_basket!: GameButton;
  @child(GameButton) accessor btn_levels!: GameButton;
  @child(GameButton) accessor btn_honour!: GameButton;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_record!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_match, this.#match);
    needs.tap(this.btn_add, this.#buy);
    needs.tap(this.btn_basket, () => openView('QualifyingHangUpDetailView'));
    needs.tap(this.btn_levels, () => openView('QualifyingAchieveRewardView'));
    needs.tap(this.btn_honour, () => openView('QualifyHonourRankView', UILayerType.FullScreen, { area: QualifyingModule.Ins.qualifyingArea }));
    needs.tap(this.btn_rank, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'QualifyingRank' }));
    needs.tap(this.btn_record, () => openView('QualifyingRecordView'));
    helpButton(needs, this.btn_help, Module.Qualifying);
    needs.listen(QualifyingModule.Ins, QualifyingModuleEventType.InfoUpdate, this.#draw);
    redPoint(this.needs, NoticeType.QualifyingHangUpRewardReward, this.btn_basket.node);
    redPoint(this.needs, NoticeType.QualifyingHLevelReward, this.btn_levels.node);
  }

  override updateView(): void {
    this.battleFormationComponent.data = Module.Qualifying;
    this.track.onChoose = (index) => this.#claim(index);
    this.#draw();
    this.house.throwOpen();
    QualifyingProxy.Ins.GetClientInfoRequest();
  }

  #draw(): void {
    const { info, qualifyingCycleTime } = QualifyingModule.Ins;
    this.house.data = ownHousehold();
    const { cBattleTimes = 0, battleTimes = 0, endDt = 0, rests = 0, battleTimesGot = [] } = info ?? {};
    const got = [...battleTimesGot];
    this.season.data = { name: rests ? i18n('休赛，下个赛季') : i18n('本赛季剩余'), begin: endDt - qualifyingCycleTime, end: endDt };
    this.attempts.data = { left: cBattleTimes, most: Math.max(QUALIFYING.times, cBattleTimes) };
    this.track.data = {
      value: battleTimes,
      stops: this.#stops.map(({ times }, index) => ({
        value: times,
        quality: index + 2,
        state: got.includes(times) ? 'got' : battleTimes >= times ? 'ready' : 'ahead',
      })),
    };
  }

  /** The last ones are there from the beginning; the first disappear when they have been taken. */
  get #stops() {
    const all = QualifyingBattleTimesLO.store.getValues();
    const got = [...QualifyingModule.Ins.info?.battleTimesGot ?? []];
    const first = all.findIndex(({ times }) => !got.includes(times));
    const from = Math.min(Math.max(0, first - 1), Math.max(0, all.length - IN_SIGHT));
    return all.slice(from, from + IN_SIGHT);
  }

  #claim(index: number): void {
    const { times, rewards } = this.#stops[index]!;
    const { battleTimes = 0, battleTimesGot = [] } = QualifyingModule.Ins.info ?? {};
    if (battleTimes >= times && ![...battleTimesGot].includes(times)) QualifyingProxy.Ins.ReceiveBattleTimesRewardRequest({ times });
    else UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: rewards });
  }

  #match(): void {
    const { info } = QualifyingModule.Ins;
    if (!info) return;
    if (info.rests) return PopMgr.Ins.show(i18n('休赛期间，大家都在睡觉'));
    if (!info.cBattleTimes) return this.#buy();
    QualifyingModule.Ins.openMatch();
  }

  #buy(): void {
    const { buyCount = 0 } = QualifyingModule.Ins.info ?? {};
    offerAttempts(Module.Qualifying, buyCount, QUALIFYING.bought, (num) => QualifyingProxy.Ins.BuyBattleTimesRequest({ num, buyCount }));
  }
}
