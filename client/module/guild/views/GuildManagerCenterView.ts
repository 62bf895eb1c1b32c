import { GuildLevelUpgradeLO } from '#client/config/lo/GuildLevelUpgradeLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonModule } from '#client/module/common/CommonModule';
import { helpButton } from '#client/module/common/help/helpButton';
import { TipsAnswer } from '#client/module/common/types';
import { limitOf } from '#client/module/guild/items/GuildInfoItemComp';
import type { MemberItemComp } from '#client/module/guild/items/MemberItemComp';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import '#client/module/guild/items/MemberItemComp';
import type { MemberLamp } from '#client/module/guild/items/MemberLamp';
import '#client/module/guild/items/MemberLamp';
import type { GuildOperateItemVo } from '#client/module/guild/items/GuildOperateItem';
import '#client/module/guild/items/GuildOperateItem';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { nextActivity, signIn, takeActivity } from '#client/module/guild/signIn';
import { GuildBasePanel, showFlag } from '#client/module/guild/views/GuildBase';
import '#client/module/guild/views/GuildApplicantListView';
import '#client/module/guild/views/GuildLeaveView';
import '#client/module/guild/views/GuildTransferringView';
import '#client/module/guild/views/GuildUpdateNameView';
import '#client/module/guild/views/GuildUpdateNoticeView';
import '#client/module/guild/views/GuildUpdateRecruitmentView2';
import { GuildProxy } from '#client/module/guild/GuildProxy';
import { mark } from '#client/module/notice/mark';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EGuildOperationType_Guild_Enum as Operation, GuildOperation_Guild_C2S, type GuildMember_Guild_S2C as Member } from '#client/proxy/proto/GuildProto';
import { isLeader, isOfficer, operationsOn } from '#client/rules/guild';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';

const NAMES: { [operation: number]: string } = {
  [Operation.Transfer]: '转让盟主',
  [Operation.AppointVice]: '任命副盟主',
  [Operation.RelieveVice]: '解除副盟主',
  [Operation.AppointPresbyter]: '任命长老',
  [Operation.RelievePresbyter]: '解除长老',
  [Operation.TickOut]: '请出联盟',
};

/** So many lanterns hang on the rope in full size. */
const ON_ROPE = 16;

/** The house with the clock: who belongs to the guild, and what its officers decide. */
@RefClass
export class GuildManagerCenterView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildManagerCenterView';
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_num!: GameLabel;
  @child(GameLabel) accessor lb_limit!: GameLabel;
  @child(GameLabel) accessor lb_notice!: GameLabel;
  @child(GameSprite) accessor avatarIconImg!: GameSprite;
  @child(GameSprite) accessor avatarBgImg!: GameSprite;
  @child(commonProgressBar) accessor exp_pro!: commonProgressBar;
  @child(ScrollerListComponent) accessor list_member!: ScrollerListComponent<Member>;
  @child(ListView) accessor list_lamps!: ListView<MemberLamp['data']>;
  @child(Node) accessor gp_menu!: Node;
  @child(Node) accessor gp_menuMask!: Node;
  @child(ListView) accessor list_operate!: ListView<GuildOperateItemVo>;
  @child(CommonButtonComponent) accessor btn_devote!: CommonButtonComponent;
  @child(GameButton) accessor btn_apply!: GameButton;
  @child(GameButton) accessor btn_leave!: GameButton;
  @child(GameButton) accessor btn_name!: GameButton;
  @child(GameButton) accessor btn_notice!: GameButton;
  @child(GameButton) accessor btn_setting!: GameButton;
  @child(CommonButtonComponent) accessor btn_activity!: CommonButtonComponent;
  @child(GameLabel) accessor lb_activity!: GameLabel;
  @child(GameButton) accessor btn_help!: GameButton;
  #selected: Member | null = null;

  override init(): void {
    onTap(this.gp_menuMask, () => (this.gp_menu.active = false));
    this.list_operate.addItemTouchEvent((_node, index) => this.#operate(this.list_operate.dataProvider[index]!.operation));
  }

  override addEvents(): void {
    const { needs, guild } = this;
    const leads = (button: GameButton, view: ViewName): void => needs.tap(button, () => openView(view));
    needs.tap(this.btn_devote, signIn);
    needs.tap(this.btn_activity, this.#takeActivity);
    helpButton(needs, this.btn_help, Module.Guild);
    leads(this.btn_apply, 'GuildApplicantListView');
    leads(this.btn_leave, 'GuildLeaveView');
    leads(this.btn_name, 'GuildUpdateNameView');
    leads(this.btn_notice, 'GuildUpdateNoticeView');
    leads(this.btn_setting, 'GuildUpdateRecruitmentView2');
    needs.listen(guild, Event.GetMemberListRResponse, this.#showMembers);
    needs.listen(guild, Event.GetPlayerGuildRResponse, () => {
      this.updateView();
      GuildProxy.Ins.GetMemberListRequest();
    });
    needs.listen(guild, Event.SelectGuildMemberOperateBtn, (_type, [row]) => this.#openMenu((row as MemberItemComp).data));
    needs.keepFresh(() => guild.getGuildBaseInfo());
    redPoint(needs, NoticeType.GuildApply, this.btn_apply.node);
  }

  override initRunData(): void {
    this.gp_menu.active = false;
    GuildProxy.Ins.GetMemberListRequest();
  }

  override updateView(): void {
    const detail = this.guild.playerGuildDetail;
    if (!detail) return;
    const { guild, exp, actNum } = detail;
    const { position, hasDevoted } = this.guild.playerGuild;
    this.lb_level.string = `Lv.${guild.level}`;
    this.lb_name.string = guild.name;
    this.lb_num.string = String(guild.num);
    this.lb_limit.string = `/${limitOf(guild)}`;
    this.lb_notice.string = guild.notice || i18n('这个盟主很懒什么都没留下。');
    showFlag(this.avatarIconImg, this.avatarBgImg, guild);
    this.exp_pro.maxValue = GuildLevelUpgradeLO.get(guild.level)?.exp ?? 1;
    this.exp_pro.curValue = exp;
    for (const { node } of [this.btn_name, this.btn_notice, this.btn_setting]) node.active = isLeader(position);
    this.btn_apply.node.active = isOfficer(position);
    this.btn_devote.grayEffect.enabled = hasDevoted;
    this.btn_devote.string = hasDevoted ? i18n('已签到') : i18n('签 到');
    const next = nextActivity();
    this.lb_activity.string = i18n`今日活跃 ${next ? `${actNum}/${next.num}` : actNum}`;
    const isReached = next !== undefined && actNum >= next.num;
    this.btn_activity.grayEffect.enabled = !isReached;
    mark(this.btn_devote.node, !hasDevoted);
    mark(this.btn_activity.node, isReached);
    this.#showMembers();
  }

  #takeActivity(): void {
    const next = nextActivity();
    const { actNum = 0 } = this.guild.playerGuildDetail ?? {};
    if (!next) PopMgr.Ins.show(i18n('今天的都领过了'));
    else if (actNum < next.num) PopMgr.Ins.show(i18n`大家一起做任务，活跃达到${next.num}就能领取`);
    else takeActivity();
  }

  #showMembers(): void {
    this.list_member.hasPlayAnimation = true;
    const { members, playerGuildDetail } = this.guild;
    this.list_member.dataProvider = [...members];
    const there = members.filter(({ baseInfo }) => !baseInfo.offlineTime).length;
    const places = Math.max(members.length, playerGuildDetail ? limitOf(playerGuildDetail.guild) : 0);
    this.list_lamps.dataProvider = Array.from({ length: places }, (_, place) => (place < there ? 'small_on' : place < members.length ? 'small_off' : 'hook'));
    this.list_lamps.node.scale = Math.min(1, ON_ROPE / places);
  }

  #openMenu(member: Member): void {
    this.#selected = member;
    if (this.gp_menu.active) return void (this.gp_menu.active = false);
    const operations = operationsOn(this.guild.playerGuild.position, member.position);
    if (!operations.length) return PopMgr.Ins.show(i18n('你无权限进行此操作'));
    this.list_operate.dataProvider = operations.map((operation, place) => ({
      operation,
      text: i18n(NAMES[operation]!),
      isLast: place === operations.length - 1,
    }));
    this.gp_menu.active = true;
  }

  /** Who is thrown out can't come back soon, and a hand-over can't be taken back: both are asked about. */
  #operate(operation: Operation): void {
    const member = this.#selected!;
    this.gp_menu.active = false;
    if (operation === Operation.Transfer) return void openView('GuildTransferringView', UILayerType.View, member);
    const request = new GuildOperation_Guild_C2S({ id: member.baseInfo.playerId, operationType: operation });
    const send = (): void => GuildProxy.Ins.GuildOperationRequest(request, [request]);
    if (operation !== Operation.TickOut) return send();
    CommonModule.Ins.showCommonTip({
      commonTips: i18n`要把${member.baseInfo.name}请出联盟吗？`,
      clickCB: ({ type }) => void (type === TipsAnswer.Confirm && send()),
    });
  }
}
