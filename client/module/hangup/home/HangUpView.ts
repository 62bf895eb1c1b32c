import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { PerformType } from '#client/core/constant/platform';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { CmdType } from '#client/core/utils/sdks/SdkInterface';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { BattleShellController, type BattleShell } from '#client/module/battle/BattleShellController';
import { BattleHUD } from '#client/module/battle/scene/BattleHUD';
import { BattleStateEvents } from '#client/module/battle/scene/BattleStateEvents';
import { BattleTouchInput } from '#client/module/battle/scene/BattleTouchInput';
import { intoPurse } from '#client/module/common/entites/intoPurse';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { GuildWarEventType } from '#client/module/guildWar/GuildWarEventType';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { CaptainBadge } from '#client/module/hangup/home/CaptainBadge';
import { CoinGain } from '#client/module/hangup/home/CoinGain';
import { DefeatMoment } from '#client/module/hangup/home/DefeatMoment';
import { GuildWarTip } from '#client/module/hangup/home/GuildWarTip';
import { HomeButtons } from '#client/module/hangup/home/HomeButtons';
import { HomeChat } from '#client/module/hangup/home/HomeChat';
import { NewsRibbon } from '#client/module/hangup/home/NewsRibbon';
import { OfflineBowl } from '#client/module/hangup/home/OfflineBowl';
import { SectionCup } from '#client/module/hangup/home/SectionCup';
import { TapHint } from '#client/module/hangup/home/TapHint';
import { TestTools } from '#client/module/hangup/home/TestTools';
import { WaveStrip } from '#client/module/hangup/home/WaveStrip';
import { WaveWon } from '#client/module/hangup/home/WaveWon';
import { MainToolsButton } from '#client/module/main/MainToolsButton';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { AlbumNews } from '#client/module/task/AlbumNews';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { EBattleSide_Battle_Enum, EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { Node, type Point } from '#engine/Node';
import type { NodeEvent } from '#engine/NodeEvent';
import { onTap } from '#engine/tap';
import type { Touch } from '#engine/Touches';

/** Where a red point says that something waits behind. */
const MARKS = {
  btn_left_bottom_red: NoticeType.HangupLeftBottomBtn,
  gp_rightNotice: NoticeType.Entrance_Arrow,
  gp_leftNotice: NoticeType.Entrance_Arrow_Left,
  playerHead: NoticeType.HANGUP_PLAYER,
  btn_torch: NoticeType.HangupEmoji,
};
/** How high an enemy's chest is above his feet. */
const CHEST = 70;
const CURRENCIES = [Currency.EPropertyTypeGold, Currency.EPropertyTypeDiamond] as const;

/** The home screen: the campaign's battle, and around it the ways to everything else. */
@RefClass
export class HangUpView extends BaseView implements BattleShell {
  override skinName = 'hangup/prefabs/view/hangupView';
  override alwaysCache = true;
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  @child(GameSprite) accessor bg!: GameSprite;
  @child(GameLabel) accessor playerName!: GameLabel;
  @child(GameLabel) accessor lb_fightcap!: GameLabel;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(CommonButtonComponent) accessor guide_install_btn!: CommonButtonComponent;
  @child(Node) accessor battle_layer!: Node;
  @child(Node) accessor gp_camp!: Node;
  readonly #won = this.part(WaveWon, 'gp_won');
  readonly #buttons = this.part(HomeButtons);
  readonly #warTip = this.part(GuildWarTip);
  readonly #hint = this.part(TapHint, 'tap_hint');
  readonly #chat = this.part(HomeChat);
  private _shellController: BattleShellController | null = null;

  constructor() {
    super();
    this.part(CaptainBadge, 'playerHead');
    this.part(WaveStrip, 'gp_waves');
    this.part(SectionCup, 'node_reward');
    this.part(DefeatMoment, 'gp_lost');
    this.part(OfflineBowl, 'btn_offline_reward');
    this.part(NewsRibbon, 'gp_news');
    this.part(AlbumNews, 'gp_album');
    this.part(CoinGain, 'gp_addPanel');
    this.part(TestTools);
  }

  override init(): void {
    this.#hint.enemySpot = () => this.enemySpot;
    // He stands there once he has his cannon; before that the touch belongs to the battle.
    onTap(this.ResBase.getNode('btn_summoner'), (touch) => this.#visitKitchen(touch), () => HangUpModule.Ins.hasKitchen);
    // This platform has a customer service of its own, whose entry lies over the game.
    if (SDKMgr.Ins.getPerformConfig(PerformType.TouTiao)) SDKMgr.Ins.sdk.cmd({ type: CmdType.TTKefu, visible: true });
  }

  override addEvents(): void {
    const { needs } = this;
    const campaign = HangUpModule.Ins;
    needs.listen(campaign, Event.UpdateBtns, this.updateButtons);
    const war = named('GuildWarModule');
    if (war) needs.listen(war, GuildWarEventType.SelfGuildInfoUpdate, this._updateGuildWarTip);
    needs.listen(campaign, Event.ChallengeInfoUpdate, this.challagenInfoUpdate);
    needs.listen(campaign, Event.Won, (_type, [rewards]) => intoPurse(rewards, this.ResBase.getNode('gp_waves')));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.PlayerInfoUpdate, this.updateView);
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.PlayerFightUpdate, this.updateFightCap);
    for (const currency of CURRENCIES) needs.listen(WalletModule.Ins, currency, this.updateMoney);
    needs.tap(this.ResBase.getComponent('btn_torch', GameButton), (_type, [touch]) => this.#visitKitchen(touch));
    needs.listen(campaign, Event.HangupTorchItemChanged, this.updateKitchen);
    needs.tap(this.guide_install_btn, () => named('ActivityModule')?.openViewByCode(Activity.GameCommunityTask2));
    needs.listen(campaign, Event.ExitGame, this.onExitGame);
    this._shellController ??= new BattleShellController(EBattleType_Battle_Enum.EBattleTypeHangUpSystem);
    this._shellController.link(this, this.battle_layer);
    this._shellController.start();
    needs.add(() => this._shellController?.unlink(this, this.battle_layer));
    needs.on(this.root, BattleStateEvents.Won, this.#waveWon);
    for (const [name, notice] of Object.entries(MARKS)) redPoint(needs, notice, this.ResBase.getNode(name), { queues: true });
  }

  override updateView(): void {
    const { playerInfo } = PlayerModule.Ins;
    if (!playerInfo) return;
    this.playerName.string = playerInfo.name;
    this.updateFightCap();
    this.updateMoney();
    this.challagenInfoUpdate();
    this.updateButtons();
  }

  /** Where a tap would strike somebody, in the world. */
  get enemySpot(): Point | null {
    const [hud] = this.battle_layer.getComponentsInChildren(BattleHUD);
    return hud?.nearestEnemy?.toWorld({ x: 0, y: CHEST }) ?? null;
  }

  /** Whoever attacks may stand right before the captain and his pot: then the tap is meant for him. */
  #visitKitchen(touch: Touch): void {
    const { enemySpot } = this;
    const [battle] = this.battle_layer.getComponentsInChildren(BattleTouchInput);
    if (battle && enemySpot && Math.hypot(enemySpot.x - touch.x, enemySpot.y - touch.y) < CHEST) return battle.attack(touch);
    HangUpModule.Ins.jumpToTurret();
    NoticeMgr.Ins.order.looked(NoticeType.HangupEmoji);
  }

  updateFightCap(): void {
    this.lb_fightcap.string = NumberFormatUtils.formatNumStyle1(PlayerModule.Ins.playerInfo?.fightCap);
  }

  updateMoney(): void {
    this.resourceBar.setData({ data: CURRENCIES.map((code) => [Kind.EEntityTypeMoney, code, true]) });
  }

  updateKitchen(): void {
    this.ResBase.getNode('btn_torch').active = HangUpModule.Ins.hasKitchen;
  }

  updateButtons(): void {
    this.updateKitchen();
    this._updateGuildeInstallBtn();
    this.ResBase.getNode('btn_offline_reward').active = UnlockMgr.Ins.checkPass(MODULE_Common_Enum.HangUpOffline).allow;
    MainToolsButton.prepare(() => {
      if (!this.root.isValid) return;
      this.#buttons.updateButtons();
      this._updateGuildWarTip();
    });
    this.#chat.initChatWidget(true);
  }

  _updateGuildWarTip(): void {
    this.#warTip.update((id) => this.getEntryIcon(id));
  }

  /** For guides and activities, which point at a button. */
  getEntryIcon(id: number): Node | null {
    return this.#buttons.getEntryIcon(id);
  }

  challagenInfoUpdate(): void {
    const info = HangUpModule.Ins.challengeInfo;
    if (!info) return;
    const chapter = HangUpChapterLO.get(HangUpLO.get(info.sectionId)!.chapterID)!;
    this.bg.source = ResPathUtils.getShuzhiPath(chapter.background);
    this._updateGuildeInstallBtn();
  }

  /** Korean players of the web game may keep it on their device, for some sections of their way. */
  _updateGuildeInstallBtn(): void {
    this.guide_install_btn.node.active = named('ActivityModule')?.isOpen(Activity.GameCommunityTask2) === true;
  }

  // --- the battle

  onExitGame(): void {
    this._shellController?.clear(true);
    this._shellController = null;
  }

  onStartLoadResources(): void {
    this.bg.node.drawn = true;
  }

  /** The battle brings the ground along on which it is fought. */
  onFinishLoadResources(): void {
    this.bg.node.drawn = false;
  }

  /** The team has rested at the camp until now. */
  onBattleFrameShow(): void {
    this.gp_camp.active = false;
  }

  onBattleFrameHide(): void {
    this.bg.node.drawn = true;
  }

  /** The way home is always open: only who leaves the game closes it, through `UIMgr`. */
  override close(): void {}

  /** Bosses have a celebration of their own. */
  #waveWon({ data }: NodeEvent): void {
    const { sectionId = 0, round = 0 } = HangUpModule.Ins.challengeInfo ?? {};
    if (data === EBattleSide_Battle_Enum.EBattleSideAttack && !HangUpModule.Ins.isBossBattle(sectionId, round)) this.#won.announce(round);
  }
}
