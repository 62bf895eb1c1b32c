import { REWARD_STATUS } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { CommonModule } from '#client/module/common/CommonModule';
import { claimSignIn, isThere, reportSignIn, signInDays, signInRows, type CommunityWelfareSignVo } from '#client/module/community/communityData';
import { CommunityTab, type ZoneTexts } from '#client/module/community/CommunityTab';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

const TEXTS = {
  lb_small_title1: '官方游戏论坛签到活动',
  lb_desc: '每日通过点击下方【前往论坛】按钮前往官方游戏论坛时，即可成功签到一次，坚持累计签到还能解锁多种丰富奖励喲~',
};

/** Each day at the tea house fills another cup. */
@RefClass
export class CommunityWelfareGameSign extends CommunityTab {
  override skinName = 'communityWelfare/prefabs/CommunityWelfareGameSign';
  @child(ScrollerListComponent) accessor signList!: ScrollerListComponent<CommunityWelfareSignVo>;
  @child(CommonButtonComponent) accessor btn_go!: CommonButtonComponent;
  @child(GameLabel) accessor lb_signCount!: GameLabel;
  _jumpToLinkFlag = true;

  protected override readonly texts: ZoneTexts = { [ZoneType.KR]: TEXTS, [ZoneType.GAT]: TEXTS, [ZoneType.JA]: TEXTS };

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_go, this.#go);
  }

  protected override fill(): void {
    const rows = signInRows();
    this._jumpToLinkFlag = !rows.some(({ status }) => status === REWARD_STATUS.AVAILABLE);
    this.lb_signCount.string = i18n`当前累计签到${signInDays()}天`;
    this.btn_go.node.active = true;
    this.btn_go.color = BTN_COLOR.YELLOW;
    this.btn_go.string = this._jumpToLinkFlag ? i18n('前往论坛') : i18n('立即签到');
    this.signList.dataProvider = rows;
  }

  /** Also who claims has been there today. */
  #go(): void {
    if (!isThere()) return;
    const due = signInRows().find(({ status }) => status === REWARD_STATUS.AVAILABLE);
    if (due) claimSignIn(due.code);
    else CommonModule.Ins.goToCommunityWeb();
    reportSignIn();
  }
}
