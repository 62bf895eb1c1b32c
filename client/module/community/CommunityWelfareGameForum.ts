import { PerformType } from '#client/core/constant/platform';
import { REWARD_STATUS } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { CommonModule } from '#client/module/common/CommonModule';
import { askForLetter, isSent, isThere, rewardRecords, visitRewards, type CommunityWelfareRewardVo } from '#client/module/community/communityData';
import { CommunityTab, type ZoneTexts } from '#client/module/community/CommunityTab';
import { takeRemoteLook } from '#client/module/community/remoteLook';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';

const VISIT = Mail.EMailTypeCommunityWelfare1;

/** Everybody meets at the tea house; who comes for the first time takes something home. */
@RefClass
export class CommunityWelfareGameForum extends CommunityTab {
  override skinName = 'communityWelfare/prefabs/CommunityWelfareGameForum';
  @child(ListView) accessor list_rewards!: ListView<CommunityWelfareRewardVo>;
  @child(CommonButtonComponent) accessor btn_go!: CommonButtonComponent;
  @child(GameSprite) accessor img_title!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;

  protected override readonly texts: ZoneTexts = {
    [ZoneType.KR]: {
      lb_title: '游戏论坛',
      lb_small_title1: '游戏论坛专属福利',
      lb_small_title2: '福利奖励',
      lb_btn: '前往论坛',
      lb_desc: '1. 抢先一步获取官方最新资讯\n2. 多种社区活动，轻松赢取丰富奖励\n3. 结识高手和好友，交流阵容搭配和闯关攻略\n4. 不定期掉落节日礼包、活动礼包',
    },
    [ZoneType.GAT]: {
      lb_title: '游戏论坛',
      lb_small_title1: '进入官方游戏论坛',
      lb_small_title2: '福利奖励',
      lb_btn: '前往论坛',
      lb_desc:
        '1.即時獲取官方最新資訊，各種爆料搶鮮看\n2.解鎖多種社區福利活動，低門檻贏豐富獎勵\n3.結識更多大佬朋友，各種攻略經驗自由交流\n4.不定期掉落節日禮包、留言禮包，驚喜福利多多',
    },
  };

  override init(): void {
    takeRemoteLook({
      image: this.img_title,
      place: 0,
      title: this.lb_title,
      titled: (game) => i18n`关注《${game}》官方游戏圈`,
      desc: this.lb_desc,
      from: PerformType.WelfareGameDescClub,
    });
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_go, this.#go);
  }

  protected override fill(): void {
    this.list_rewards.dataProvider = rewardRecords(visitRewards(VISIT), isSent(VISIT) ? REWARD_STATUS.RECEIVED : REWARD_STATUS.UNAVAILABLE);
    this.btn_go.node.active = true;
    this.btn_go.color = BTN_COLOR.YELLOW;
  }

  #go(): void {
    if (!isThere()) return;
    if (isSent(VISIT)) MsgUtils.addMidMsg(i18n('您已领取该份奖励，请查看信件'));
    else askForLetter(VISIT);
    CommonModule.Ins.goToCommunityWeb();
  }
}
