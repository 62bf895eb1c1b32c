import { CanyonLO } from '#client/config/lo/CanyonLO';
import { EntranceTimeLO } from '#client/config/lo/EntranceTimeLO';
import { PublicBuyCostLO } from '#client/config/lo/PublicBuyCostLO';
import { VipLO } from '#client/config/lo/VipLO';
import { TimerManager } from '#client/core/manager/TimerManager';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { CanyonEventType } from '#client/module/canyon/CanyonEventType';
import { CanyonModule } from '#client/module/canyon/CanyonModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { SUNDAY, today, untilMidnight } from '#client/module/entrance/openingPeriods';
import { PlayerModule } from '#client/module/player/PlayerModule';
import type { RankRow } from '#client/module/ranking/items/RnakSubViewItem';
import { RankConfig } from '#client/module/ranking/RankConfig';
import { RankModule } from '#client/module/ranking/RankModule';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';

type Opening = [from: number[], to: number[], weekdays: [first: number, last: number]];
const [FADE, HOLD] = [0.3, 4];

/** Before the canyon: how far one has got, who is ahead, and when the gate closes. */
@RefClass
export class CanyonMainView extends BaseView {
  override skinName = 'canyon/prefabs/canyonMainView';
  override isOpaque = true;
  @child(CommonButtonComponent) accessor help_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor rank_btn!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_add!: CommonButtonComponent;
  @child(ColorCostBtnComponent) accessor challenge_btn!: ColorCostBtnComponent;
  @child(GameLabel) accessor buyTimes!: GameLabel;
  /** The player's own place, and how far he has got this week. */
  @child(GameLabel) accessor rank_lb!: GameLabel;
  @child(GameLabel) accessor stage_lb!: GameLabel;
  @child(GameLabel) accessor cur_stage_lb!: GameLabel;
  @child(GameLabel) accessor countdown_lb!: GameLabel;
  @child(GameLabel) accessor countdown_tip_lb!: GameLabel;
  @child(GameSprite) accessor buyIcon!: GameSprite;
  @child(ScrollerListComponent) accessor rank_list!: ScrollerListComponent<RankRow>;
  @child(RoleSpine) accessor hero_model!: RoleSpine;
  @child(Node) accessor zhujue_tip_node!: Node;
  _entranceCfg: Opening | null = null;
  _isOpen = false;

  override init(): void {
    this.updateModule();
    this.zhujue_tip_node.opacity = 0;
    tween(this.zhujue_tip_node).to(FADE, { opacity: 255 }).delay(HOLD).to(FADE, { opacity: 0 }).delay(HOLD).repeat(Infinity).start();
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.help_btn, Module.Canyon);
    needs.tap(this.rank_btn, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: 'CanyonRank' }));
    needs.tap(this.btn_add, () => openView('RechargeView'));
    needs.tap(this.challenge_btn, this.#enter);
    needs.listen(CanyonModule.Ins, CanyonEventType.StageInfoUpdate, this._updateInfo);
    needs.listen(CanyonModule.Ins, CanyonEventType.SweepRResponse, this._updateRank);
    needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this.updateModule);
    needs.every(1, this._updateTimer);
  }

  override updateView(): void {
    this._updateInfo();
    this._updateTimer();
    this._updateRank();
    if (CanyonModule.Ins.isUnpaid) CanyonModule.Ins.settle();
  }

  updateModule(): void {
    this.hero_model.source = SummonerUtils.getSummonerSkinPath();
  }

  _updateInfo(): void {
    const { stageInfo } = CanyonModule.Ins;
    const { cTimes = 0, purchaseNum = 0, stageId = 0 } = stageInfo ?? {};
    const weekday = today();
    const openings = JSON.parse(EntranceTimeLO.get(Module.Canyon)!.timeConfig) as Opening[];
    this.buyTimes.string = i18n`进入次数：${cTimes}`;
    this.btn_add.node.active = purchaseNum >= (VipLO.get(PlayerModule.Ins.playerVip.vipLevel)?.canyonBuyTimes ?? Infinity);
    if (cTimes > 0) {
      this.challenge_btn.cost = null;
      this.challenge_btn.string = i18n('进入闯关');
    } else {
      const price = PublicBuyCostLO.store.find(({ type }) => type === Module.Canyon);
      if (!price) return this.logWarning('找不到峡谷购买次数消耗配置');
      [this.challenge_btn.cost] = price.costs.entites;
      this.challenge_btn.string = i18n('再次闯关');
    }
    this.cur_stage_lb.string = i18n`第${Math.min(stageId || 1, CanyonLO.store.length)}关`;
    this._entranceCfg = openings.find(([, , [first, last]]) => weekday >= first && weekday <= last) ?? null;
  }

  _updateTimer(): void {
    const weekday = today();
    const midnight = untilMidnight();
    if (weekday === SUNDAY) this.#show(false, i18n('距离开启还剩：'), midnight);
    else if (this._entranceCfg) this.#show(true, i18n('距离结束还剩：'), DAY_SECONDS * (this._entranceCfg[2][1] - weekday) + midnight);
    else this.countdown_tip_lb.string = this.countdown_lb.string = '';
  }

  _updateRank(): void {
    const { rankType, rankTypeTxt, showServerNum, decorateValueFunc } = RankConfig.CanyonRank[0]!;
    RankModule.Ins.getRankList(rankType, 0, 0, (list) => {
      if (!this.visible) return;
      this.rank_list.dataProvider = [...list?.ranks ?? []].slice(0, 20).map((rankData) => ({
        rankData,
        keyString: i18n(rankTypeTxt ?? ''),
        showServerNum,
        decorateValueFunc,
      }));
      const { rank = 0, key = 0 } = list?.selfRank ?? {};
      this.rank_lb.string = rank ? i18n`我的排名：${rank}` : i18n('还没有上榜');
      this.stage_lb.string = key ? i18n`最远到过第${key}关` : '';
    });
  }

  #show(isOpen: boolean, tip: string, seconds: number): void {
    this._isOpen = isOpen;
    this.countdown_tip_lb.string = tip;
    this.countdown_lb.string = TimerManager.Ins.getFormatBySecond3(seconds);
    UIUtils.setGrey(this.challenge_btn.node, !isOpen);
  }

  #enter(): void {
    if (!this._isOpen) PopMgr.Ins.show(i18n('星期天峡谷关门扫地'));
    else if (CanyonModule.Ins.isOnTheWay) openView('CanyonBattleView', UILayerType.FullScreen);
    else if (this.#canPay()) openView('CanyonConfirmFormationView');
  }

  /** Nobody chooses his team in vain: he hears before that he has bought all of today's tries, or what he lacks. */
  #canPay(): boolean {
    if (!this.challenge_btn.cost || !this.btn_add.node.active) return this.challenge_btn.canPay();
    PopMgr.Ins.show(i18n('今日购买次数已用完'));
    return false;
  }
}
