import { PerformType } from '#client/core/constant/platform';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { findClass, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView, type ViewName } from '#client/extension/ui/openView';
import { prefabs } from '#client/extension/ui/prefabs';
import { GuildChatView } from '#client/module/chat/views/GuildChatView';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { bossModel } from '#client/module/guild/bossModel';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { limitOf } from '#client/module/guild/items/GuildInfoItemComp';
import { GuildBaseView, showFlag } from '#client/module/guild/views/GuildBase';
import '#client/module/guild/views/GuildLogView';
import '#client/module/guild/views/GuildManagerCenterView';
import '#client/module/guild/views/GuildTrainingCenterView';
import '#client/module/guild/views/GuildTranscriptMainView';
import { GuildTranscriptProxy } from '#client/module/guild/GuildTranscriptProxy';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EChatChannelType_Chat_Enum as Channel } from '#client/proxy/proto/ChatProto';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { instantiate } from '#prefab/instantiate';

const CHAT = 'chat/prefabs/view/guildChatView';
const STEP = 1.6;

/** The village on the turtle: each house leads to what the guild does together. */
@RefClass
export class GuildMainView extends GuildBaseView {
  override skinName = 'guild/prefabs/view/guildMainView';
  @child(GameButton) accessor build_kxzx!: GameButton;
  @child(GameButton) accessor build_xljd!: GameButton;
  @child(GameButton) accessor build_hytx!: GameButton;
  @child(GameButton) accessor build_ghz!: GameButton;
  @child(GameButton) accessor build_gsp!: GameButton;
  @child(GameButton) accessor btnTransform!: GameButton;
  @child(GameLabel) accessor fightCap!: GameLabel;
  @child(GameLabel) accessor guildName!: GameLabel;
  @child(GameLabel) accessor guildLevel!: GameLabel;
  @child(GameLabel) accessor memberNum!: GameLabel;
  @child(GameSprite) accessor avatarIconImg!: GameSprite;
  @child(GameSprite) accessor avatarBgImg!: GameSprite;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(Node) accessor gp_boss!: Node;
  @child(RoleSpine) accessor boss_model!: RoleSpine;
  @child(GameLabel) accessor boss_name_lb!: GameLabel;
  @child(commonProgressBar) accessor blood_pro!: commonProgressBar;
  @child(GameLabel) accessor boss_blood_lb!: GameLabel;
  @child(GameLabel) accessor boss_stage_lb!: GameLabel;
  @child(Node) accessor turtle!: Node;
  @child(Node) accessor turtle_head!: Node;
  @child(Node) accessor gp_chat!: Node;
  #chat: GuildChatView | null = null;
  #loading: (() => void) | null = null;

  override init(): void {
    this.btnTransform.node.active = false;
    this.#loading = prefabs.load(CHAT, (error, prefab) => {
      this.#loading = null;
      if (error || !prefab) return void this.logWarning('聊天界面加载失败');
      const node = instantiate(prefab);
      this.gp_chat.addChild(node);
      this.#chat = new GuildChatView();
      this.#chat.init(node);
      this.#chat.initRunData({ channel: Channel.EChatChannelTypeGuild, isNeedRp: false, isCacheCurChannelType: false });
      this.#chat.show();
    });
  }

  override addEvents(): void {
    const { needs, guild } = this;
    const leads = (button: GameButton, view: ViewName): void => needs.tap(button, () => openView(view));
    leads(this.build_kxzx, 'GuildManagerCenterView');
    needs.tap(this.build_xljd, () => openIfUnlocked(Module.GuildSkill, 'GuildTrainingCenterView'));
    leads(this.build_gsp, 'GuildLogView');
    needs.tap(this.build_hytx, () => openIfUnlocked(Module.GuildTranscript, 'GuildTranscriptMainView'));
    needs.tap(this.build_ghz, () => void (UnlockMgr.Ins.checkPass(Module.GuildWar, true).allow && JumpMgr.Ins.jumpTo(Module.GuildWar)));
    needs.listen(guild, Event.GetPlayerGuildRResponse, () => void (!guild.isJoinGuild() && this.close()));
    needs.listen(guild, Event.GuildTranscriptInfoUpdate, this.#askForBoss);
    needs.listen(guild, Event.GuildTranscriptBossInfoUpdate, this.#showBoss);
    needs.listen(guild, Event.GuildDetailUpdate, this.#showGuild);
    needs.listen(WalletModule.Ins, Currency.EPropertyTypeDevote, this.#showGuild);
    this.#watch(NoticeType.GuildManager, this.build_kxzx, 108, 141);
    this.#watch(NoticeType.GuildSkill, this.build_xljd, 55, 190);
    this.#watch(NoticeType.GuildBoss, this.build_hytx, 126, -119);
    const isReviewed = SDKMgr.Ins.getPerformConfig<number>(PerformType.isiOSShenhe, 0) === 1;
    if (!isReviewed && !SDKMgr.Ins.isModuleBlock(Module.GuildWar)) this.#watch(NoticeType.GuildWar, this.build_ghz, 95, 190);
    this.#chat?.show();
    this.#walk();
  }

  override removeEvents(): void {
    this.#chat?.hide();
  }

  override updateView(): void {
    this.#showGuild();
    this.#askForBoss();
  }

  override onClose(): void {
    this.#loading?.();
    this.#loading = null;
    this.#chat?.dispose();
  }

  #watch(notice: number, { node }: GameButton, x: number, y: number): void {
    redPoint(this.needs, notice, node, { x, y, scale: 1 });
  }

  /** Step by step towards the boss. */
  #walk(): void {
    const { turtle, turtle_head: head } = this;
    const [ground, neck] = [turtle.y, head.y];
    const steps = tween(turtle).to(STEP, { y: ground + 5 }, easing.sineInOut).to(STEP, { y: ground }, easing.sineInOut).repeat(Infinity).start();
    const nods = tween(head).to(STEP, { y: neck - 7, angle: 2 }, easing.sineInOut).to(STEP, { y: neck, angle: 0 }, easing.sineInOut).repeat(Infinity).start();
    this.needs.add(() => {
      steps.stop();
      nods.stop();
      turtle.y = ground;
      head.y = neck;
    });
  }

  #showGuild(): void {
    const guild = this.guild.playerGuildDetail?.guild;
    if (!guild) return;
    showFlag(this.avatarIconImg, this.avatarBgImg, guild);
    this.fightCap.string = i18n`战力：${NumberFormatUtils.formatNumStyle1(guild.fightCap)}`;
    this.guildName.string = guild.name;
    this.guildLevel.string = `Lv.${guild.level}`;
    this.memberNum.string = `${guild.num}/${limitOf(guild)}`;
    this.resourceBar.data = { data: [[Entity.EEntityTypeMoney, Currency.EPropertyTypeDevote, false]] };
  }

  #askForBoss(): void {
    const boss = this.guild.getCurBossCfg();
    this.gp_boss.active = boss !== null;
    if (!boss) return;
    this.boss_model.source = bossModel(boss);
    this.boss_name_lb.string = i18n(boss.name);
    this.boss_stage_lb.string = i18n`第${boss.id}位`;
    if (this.guild.isJoinGuild() && !this.guild.bossDetail(boss.id)) GuildTranscriptProxy.Ins.GetGuildTranscriptDetailInfoRequest({ id: boss.id });
    this.#showBoss();
  }

  #showBoss(): void {
    const detail = this.guild.bossDetail(this.guild.getCurBossCfg()?.id ?? 0);
    this.blood_pro.maxValue = detail?.lifeMax || 1;
    this.blood_pro.curValue = detail ? detail.life : 1;
    this.boss_blood_lb.string = `${detail?.lifeMax ? Math.ceil((detail.life / detail.lifeMax) * 100) : 100}%`;
  }
}

/** Says what still has to happen where something isn't open yet. */
function openIfUnlocked(module: Module, view: string): void {
  if (!UnlockMgr.Ins.checkPass(module, true).allow) return;
  if (findClass(view)) openView(view as ViewName);
  else PopMgr.Ins.show(i18n('敬请期待'));
}
