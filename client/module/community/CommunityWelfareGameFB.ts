/*
 * Leads the player to the official pages of his zone and asks for the reward letter on the first
 * visit. `init` hands title, picture and text to `takeRemoteLook`; on each update the base class
 * calls `fill` and then writes the zone's texts over the labels. Both buttons end in `#go`, which
 * differs only by the page. Whether the letter has been sent decides both the state of the rewards
 * and what a tap does.
 */
import { PerformType } from '#client/core/constant/platform';
import { REWARD_STATUS } from '#client/core/constant/reward';
import { BTN_COLOR } from '#client/core/constant/screen';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { askForLetter, isSent, isThere, rewardRecords, visitRewards, type CommunityWelfareRewardVo } from '#client/module/community/communityData';
import { CommunityTab, type ZoneTexts } from '#client/module/community/CommunityTab';
import { takeRemoteLook } from '#client/module/community/remoteLook';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EMailType_Mail_Enum as Mail } from '#client/proxy/proto/MailProto';

const VISIT = Mail.EMailTypeCommunityWelfare2;
/** Among the `pages` of the deployment. */
const PAGES: Partial<Record<ZoneType, string>> = { [ZoneType.GAT]: 'facebook', [ZoneType.KR]: 'kakao', [ZoneType.JA]: 'twitter' };
/**
 * Shared by two zones below, so a change here shows in both.
 */
const LINES = '1. 加入Naver Lounge，掌握游戏更多资讯\n2. 关注Kakao Channel，解锁更多隐藏福利\n3. 丰富多样的社区活动和限定奖励\n4. 不定期公开的礼包和特别福利';

/** To follow the town means to walk behind somebody. */
@RefClass
export class CommunityWelfareGameFB extends CommunityTab {
  override skinName = 'communityWelfare/prefabs/CommunityWelfarePublic';
  @child(ListView) accessor list_rewards!: ListView<CommunityWelfareRewardVo>;
  @child(CommonButtonComponent) accessor btn_go!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_go_kr!: CommonButtonComponent;
  @child(GameSprite) accessor img_title!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;

  /**
   * A key is either the name of a label or one that `buttons` maps to a button. The Japanese zone
   * has no `lb_btn1`, as its button is shown in the Korean one alone.
   */
  protected override readonly texts: ZoneTexts = {
    [ZoneType.KR]: {
      lb_title: '官方社区',
      lb_small_title1: '官方社区介绍',
      lb_small_title2: '福利奖励',
      lb_desc: LINES,
      lb_btn1: '前往lounge',
      lb_btn2: '前往Kakao channel',
    },
    [ZoneType.GAT]: {
      lb_title: '追踪FB',
      lb_small_title1: '進入官方粉絲專頁',
      lb_small_title2: '福利奖励',
      lb_btn1: '前往FB',
      lb_btn2: '前往FB',
      lb_desc: '1.追蹤《萌寵大冒險》官方粉絲專頁\n2.认准官方最新資訊，各種遊戲攻略持續更新\n3.不定期掉落節日禮包&驚喜福利\n4.參與社區福利活動，大獎等你拿',
    },
    [ZoneType.JA]: { lb_title: '官方社区', lb_small_title1: '官方社区介绍', lb_small_title2: '福利奖励', lb_desc: LINES, lb_btn2: '前往' },
  };

  /**
   * Replaces the mapping of the base class, which knows a single button. Without it the base would
   * search for nodes called `lb_btn1` and `lb_btn2`.
   */
  protected override readonly buttons = { lb_btn1: 'btn_go_kr', lb_btn2: 'btn_go' };

  override init(): void {
    takeRemoteLook({
      image: this.img_title,
      place: 1,
      title: this.lb_title,
      titled: (game) => i18n`关注《${game}》公众号`,
      desc: this.lb_desc,
      from: PerformType.WelfareGameDescPublic,
    });
  }

  override addEvents(): void {
    // The base class listens for the activity's data here; without this call the screen wouldn't
    // refresh when they change.
    super.addEvents();
    this.needs.tap(this.btn_go, () => this.#go(PAGES[ZoneUtils.Ins.area]));
    this.needs.tap(this.btn_go_kr, () => this.#go('naver'));
  }

  protected override fill(): void {
    // All rewards share one status, because they come together in one letter.
    this.list_rewards.dataProvider = rewardRecords(visitRewards(VISIT), isSent(VISIT) ? REWARD_STATUS.RECEIVED : REWARD_STATUS.UNAVAILABLE);
    this.btn_go.node.active = true;
    this.btn_go.color = BTN_COLOR.YELLOW;
    this.btn_go_kr.node.active = ZoneUtils.Ins.area === ZoneType.KR;
    this.btn_go_kr.color = BTN_COLOR.GREEN;
  }

  /**
   * Does nothing until the community's data are there. A zone that `PAGES` doesn't list passes
   * `undefined`, which becomes the empty name.
   */
  #go(page = ''): void {
    if (!isThere()) return;
    // The letter is requested only while it hasn't been sent; afterwards a tap just points to the
    // mail.
    if (isSent(VISIT)) MsgUtils.addMidMsg(i18n('您已领取该份奖励，请查看信件'));
    else askForLetter(VISIT);
    // The page opens in both cases, so it can be visited again after the reward. If the deployment
    // gives no address for it, the tap ends here.
    const address = shell.settings.pages?.[page];
    if (address) SDKMgr.Ins.sdk.openURL(address);
  }
}
