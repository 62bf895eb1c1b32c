import { serverTime } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActivityHooks } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { CardConfig } from '#client/module/activity/cards/CardConfig';
import { bonusLines, dueCard } from '#client/module/activity/cards/cardState';
import { DayCard } from '#client/module/activity/cards/DayCard';
import { DailyFortressProxy } from '#client/module/dailyFortress/DailyFortressProxy';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { CARD_OF_30_DAYS, cardDaysLeft, termsOf, type Card, type CardCode } from '#client/rules/cards';
import { serverDayStart } from '#client/rules/serverDate';

/** For whoever digs in the ancient ruins. */
@RefClass
export class ActView2009 extends DayCard {
  override skinName = 'activity/prefabs/views/ActView2009';
  @child(GameLabel) accessor _typeDesc1!: GameLabel;
  @child(GameLabel) accessor _typeDesc2!: GameLabel;
  @child(GameLabel) accessor _typeDesc3!: GameLabel;
  @child(GameLabel) accessor _typeDesc4!: GameLabel;

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (this.info && this.data) this.updateDesc(this.info.config);
  }

  updateDesc(row: Card): void {
    this._typeDesc1.string = i18n('激活享30天特权:');
    this._typeDesc1.color = '#FFFFFF';
    this._typeDesc2.fontSize = 26;
    const terms = termsOf(this.code, row);
    const texts = [...bonusLines(terms), terms.ruins > 0 ? i18n`远古遗迹次数每日增加${terms.ruins}次` : ''];
    [this._typeDesc2, this._typeDesc3, this._typeDesc4].forEach((label, index) => {
      label.string = texts[index]!;
      label.node.active = texts[index] !== '';
    });
  }
}

@RegisterActConfig(CARD_OF_30_DAYS)
export class ActConfig2009 extends CardConfig {
  override view = ActView2009;
  override moduleInfo: ActivityHooks<CardCode> = {
    isOpen: (code) => this.isOpen(code),
    noticeFunc: (code) => this.noticeFunc(code),
    claims: dueCard,
    afterDataUpdate: (code) => this.afterDataUpdate(code),
  };

  /** Who has bought it keeps it until it ends. */
  isOpen(code: CardCode): boolean {
    const info = ActivityModule.Ins.getInfo(code);
    const data = ActivityModule.Ins.getData(code);
    if (!info || !data) return false;
    return this.checkCardHasPass(termsOf(code, info.config).days ?? 0, data.buyDt) || UnlockMgr.Ins.checkPass(Module.DailyFortress).allow;
  }

  protected override askForPerks(): void {
    super.askForPerks();
    if (UnlockMgr.Ins.checkPass(Module.DailyFortress).allow) DailyFortressProxy.Ins.GetDailyFortressInfoRequest();
  }

  /** Whether the card still runs. */
  checkCardHasPass(days: number, buyDt?: number): boolean {
    return cardDaysLeft(days, buyDt, serverTime()) > 0;
  }

  /** When that day began, by the clock of the server, wherever the device is. */
  getReallyTime(seconds: number): number {
    return serverDayStart(seconds);
  }
}
