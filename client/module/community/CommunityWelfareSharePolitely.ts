import { ConstLO } from '#client/config/ConstLO';
import type { RewardTriple } from '#client/config/RewardList';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { REWARD_STATUS } from '#client/core/constant/reward';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { SDKMgrEvents } from '#client/core/utils/SDKMgrEvents';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { shell } from '#client/extension/shell/shell';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { isShared, isThere, rewardRecords, type CommunityWelfareRewardVo } from '#client/module/community/communityData';
import { CommunityTab, type ZoneTexts } from '#client/module/community/CommunityTab';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

const SCENE = 'CommunityWelfareSharePolitely';

/** What the social network of a zone shows. */
const POSTS: Partial<Record<ZoneType, Record<string, string>>> = {
  [ZoneType.KR]: {
    shareType: 'kakao',
    shareTo: 'kakao_moments',
    title: '펫들과 함께 떠나는 모험!',
    desc: '"귀염펫 대모험"에서 귀여운 펫들과 마을을 지켜요. 같이 할래요?',
    button: '게임 시작',
    imagePath: 'img_sns_share.jpg',
  },
  [ZoneType.JA]: {
    shareType: 'twitter',
    shareTo: 'twitter_moments',
    title: 'もふもふ大冒険',
    desc: '「もふもふ大冒険」で、かわいいペットたちと街を守っています。一緒に遊びませんか？',
    button: 'シェア',
    link: '',
    imagePath: 'img_twitter_share.jpg',
  },
};

/** Whoever tells his friends is thanked once a week. */
@RefClass
export class CommunityWelfareSharePolitely extends CommunityTab {
  override skinName = 'communityWelfare/prefabs/CommunityWelfareSharePolitely';
  @child(ListView) accessor list_rewards!: ListView<CommunityWelfareRewardVo>;
  @child(CommonButtonComponent) accessor btn_go!: CommonButtonComponent;

  protected override readonly texts: ZoneTexts = {
    [ZoneType.KR]: {
      lb_title: '分享有礼',
      lb_small_title1: '分享奖励',
      lb_small_title2: '福利奖励',
      lb_btn: '前往分享',
      lb_desc: '1. 每周首次分享可以获得特别奖励\n2. 分享阵容，炫耀英雄，晒出你最厉害的一面吧！',
    },
    [ZoneType.JA]: {
      lb_title: 'Twitterシェア',
      lb_small_title1: '公ルール説明',
      lb_small_title2: 'シェア報酬',
      lb_btn: 'シェアへ',
      lb_desc: '週ごとの初回公式Twitterのシェアで豪華な報酬がもらえます。',
    },
  };

  override addEvents(): void {
    super.addEvents();
    this.needs.tap(this.btn_go, this.#share);
    this.needs.listen(SDKMgr.Ins, SDKMgrEvents.sharePlatformSuccess, this.#shared);
  }

  protected override fill(): void {
    const rewards = ConstLO.json<RewardTriple[]>('CommunityWelfareReward3') ?? [[1, 1, 1], [1, 1, 2], [1, 1, 3]];
    this.list_rewards.dataProvider = rewardRecords(rewards, this.#status);
  }

  get #status(): REWARD_STATUS {
    return isThere() && isShared() ? REWARD_STATUS.RECEIVED : REWARD_STATUS.UNAVAILABLE;
  }

  #share(): void {
    const zone = ZoneUtils.Ins.area;
    const post = POSTS[zone];
    const { playerInfo } = PlayerModule.Ins;
    if (post) {
      SDKMgr.Ins.sdk.share({
        link: shell.settings.pages?.[`home_${zone}`] ?? '',
        ...post,
        uuid: AgentMgr.Ins.account,
        playerID: playerInfo?.playerId ?? '',
        name: playerInfo?.name ?? '',
        serverId: AgentMgr.Ins.selectServer?.area,
        shareScene: SCENE,
      });
    }
    if (this.#status !== REWARD_STATUS.RECEIVED && ActivityModule.Ins.isSharePolitelyGetting()) ActivityModule.Ins.startSharePolitelyTimer();
  }

  #shared(): void {
    if (isThere()) MsgUtils.addMidMsg(isShared() ? i18n('您已领取该份奖励，请查看信件') : i18n('分享成功'));
  }
}
