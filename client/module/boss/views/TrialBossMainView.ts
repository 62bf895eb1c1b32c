import { PROFESSION_CONFIG } from '#client/core/constant/hero';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { serverTime, TimerManager } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { activityButton } from '#client/module/activity/activityButton';
import { onceSeen } from '#client/module/battle/onceSeen';
import { BattleFormationComponent } from '#client/module/battleFormation/items/BattleFormationComponent';
import { BossEventType, creatureOf, type BossRow } from '#client/module/boss/BossModule';
import { bossModuleOf } from '#client/module/boss/bossModuleOf';
import { bossRowOf } from '#client/module/boss/bossRowOf';
import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { ServerBossProxy } from '#client/module/boss/ServerBossProxy';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import { TrialBossProxy } from '#client/module/boss/TrialBossProxy';
import { TrailBossRewardPackItemVo, type TrialBossMainViewVo } from '#client/module/boss/vos';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { helpButton } from '#client/module/common/help/helpButton';
import { openingPeriods, periodOfToday } from '#client/module/entrance/openingPeriods';
import { NoticeType } from '#client/module/notice/NoticeType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { AttemptsComponent } from '#client/pieces/item/AttemptsComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { BOSS_TRIES, fearsOn } from '#client/rules/boss';
import { serverWeekday } from '#client/rules/serverDate';
import { Node } from '#engine/Node';

const MODULES = [Module.TrialBoss, Module.ServerBoss] as const;

/** A monster looks over the roofs: another one every day, and behind the second tab the king whom all fight. */
@RefClass
export class TrialBossMainView extends BaseView {
  override skinName = 'trial_boss/prefabs/view/trial_boss_main_view';
  override isOpaque = true;
  @child(TabBarComponent) accessor route_tab_bar!: TabBarComponent;
  @child(GameSprite) accessor img_sky!: GameSprite;
  @child(RoleSpine) accessor boss_model!: RoleSpine;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_best!: GameLabel;
  @child(GameLabel) accessor countdown_lb_0!: GameLabel;
  @child(GameLabel) accessor countdown_lb_1!: GameLabel;
  @child(Node) accessor gp_fears!: Node;
  @child(GameSprite) accessor fear1!: GameSprite;
  @child(GameSprite) accessor fear2!: GameSprite;
  @child(GameLabel) accessor lb_fears!: GameLabel;
  @child(Node) accessor gp_king!: Node;
  @child(GameLabel) accessor lb_reign!: GameLabel;
  @child(GameLabel) accessor lb_own!: GameLabel;
  @child(GameLabel) accessor lb_guild!: GameLabel;
  @child(Node) accessor gp_life!: Node;
  @child(commonProgressBar) accessor life!: commonProgressBar;
  @child(GameLabel) accessor lb_life!: GameLabel;
  @child(ListView) accessor pack_list!: ListView<TrailBossRewardPackItemVo>;
  @child(Node) accessor mercury!: Node;
  @child(AttemptsComponent) accessor attempts!: AttemptsComponent;
  @child(GameButton) accessor btn_add!: GameButton;
  @child(CommonButtonComponent) accessor btn_fight!: CommonButtonComponent;
  @child(GameButton) accessor btn_rank!: GameButton;
  @child(GameButton) accessor btn_reward!: GameButton;
  @child(GameButton) accessor btn_order!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(BattleFormationComponent) accessor battleFormationComponent!: BattleFormationComponent;
  #module: Module.TrialBoss | Module.ServerBoss = Module.TrialBoss;

  override initRunData(data?: Partial<TrialBossMainViewVo> | null): void {
    this.#module = data?.module === Module.ServerBoss && UnlockMgr.Ins.checkPass(Module.ServerBoss).allow ? Module.ServerBoss : Module.TrialBoss;
    this._initTabBar();
    if (this.#module === Module.ServerBoss) ServerBossProxy.Ins.GetServerBossInfoRequest();
  }

  override addEvents(): void {
    const { needs } = this;
    helpButton(needs, this.btn_help, () => this.#module);
    needs.tap(this.btn_rank, () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: this.#isKing ? 'ServerBossRank' : 'TrialBossRank' }));
    needs.tap(this.btn_reward,
      () => openView('CommonRankAndRewardPanel', UILayerType.View, { configName: this.#isKing ? 'ServerBossReward' : 'TrialBossReward' }));
    activityButton(needs, this.btn_order, Activity.TrialBossOrder);
    needs.tap(this.btn_add, () => bossModuleOf(this.#module).openBuyTimeView());
    needs.tap(this.btn_fight, this.#challenge);
    for (const module of [TrialBossModule.Ins, ServerBossModule.Ins]) {
      needs.listen(module, BossEventType.InfoUpdate, onceSeen(needs, module.battleType, () => this.updateView()));
    }
    needs.tapItem(this.pack_list, this._onRewardPreClick);
    needs.every(1, this._updateTrialTimer);
  }

  override updateView(): void {
    const boss = this.#boss;
    TrialBossModule.Ins.curBossCfg = boss;
    this.battleFormationComponent.data = this.#module;
    this.img_sky.source = `trial_boss/new_ui/${this.#isKing ? 'night' : 'dusk'}`;
    this.#showBoss(boss);
    this.#showDay();
    if (this.#isKing) this.#showKing();
    else this.#showFears();
    this._updateTrialTimer();
  }

  private _initTabBar(): void {
    const tab = (index: number, text: string, color: string, notice?: number) => ({
      index,
      text,
      background: `trial_boss/new_ui/ui/yewaiboss_btn_${color}`,
      fontFixedColor: '#ffffff',
      notice,
    });
    this.route_tab_bar.onItemSelectCallback = (index) => this.#choose(MODULES[index]!);
    this.route_tab_bar.setData([tab(0, i18n('怪兽入侵'), 'lan'), tab(1, i18n('王级怪兽'), 'hong', NoticeType.ServerBoss)]);
    this.route_tab_bar.setIndex(MODULES.indexOf(this.#module), false);
  }

  #choose(module: Module.TrialBoss | Module.ServerBoss): void {
    if (module === this.#module) return;
    const { allow, ext } = UnlockMgr.Ins.checkPass(module, false);
    if (!allow) {
      PopMgr.Ins.show(ext.tips!);
      return this.route_tab_bar.setIndex(MODULES.indexOf(this.#module), false);
    }
    this.#module = module;
    if (this.#isKing) ServerBossProxy.Ins.GetServerBossInfoRequest();
    this.updateView();
  }

  get #isKing(): boolean {
    return this.#module === Module.ServerBoss;
  }

  get #boss(): BossRow | null {
    return bossRowOf(this.#module);
  }

  #showBoss(boss: BossRow | null): void {
    const creature = boss && creatureOf(boss);
    this.boss_model.source = creature ? HeroDataLoader.of({ code: creature.code }).model : '';
    this.boss_model.playAction(ROLE_ACTION.DJ, true);
    this.lb_name.string = creature?.name ?? i18n('今天没有怪兽');
    for (const node of [this.gp_king, this.gp_life]) node.active = this.#isKing;
    this.gp_fears.active = !this.#isKing && boss !== null;
    this.btn_fight.enabled = boss !== null;
  }

  /** What the player has done today: it stands on the strength tester. */
  #showDay(): void {
    const module = bossModuleOf(this.#module);
    const { maxHurt = 0, times = 0, buyTimes = 0, achieved = 0 } = module.info ?? {};
    const targets = module.targetsOf(this.#boss?.code ?? 0);
    const packs = targets.map((target, index) => Object.assign(new TrailBossRewardPackItemVo(), { target, place: index + 1, isDropped: index < achieved }));
    this.pack_list.dataProvider = packs.reverse();
    this.mercury.height = 30 + (achieved / Math.max(1, targets.length)) * (this.pack_list.node.height - 30);
    this.lb_best.string = maxHurt ? i18n`今日最高伤害 ${NumberFormatUtils.formatNumStyle1(maxHurt)}` : i18n('今天还没有人教训他');
    this.attempts.data = { left: times, most: Math.max(times, BOSS_TRIES.free + buyTimes) };
    this.btn_fight.string = times ? i18n('挑 战') : i18n('购买次数');
  }

  #showFears(): void {
    const fears = fearsOn(serverWeekday(serverTime())).map((profession) => PROFESSION_CONFIG[profession]);
    [this.fear1.source, this.fear2.source] = fears.map(({ handBookIcon }) => handBookIcon) as [string, string];
    this.lb_fears.string = fears.map(({ name }) => i18n(name)).join(' ');
  }

  #showKing(): void {
    const { bossInfo, info, guildInfo } = ServerBossModule.Ins;
    const { life = 1, lifeMax = 1, fallen = 0 } = bossInfo ?? {};
    this.life.init(life, lifeMax);
    this.lb_life.string = `${NumberFormatUtils.formatNumStyle1(life)} / ${NumberFormatUtils.formatNumStyle1(lifeMax)}`;
    this.lb_reign.string = i18n`第${fallen + 1}位国王`;
    this.lb_own.string = i18n`我的伤害\n${NumberFormatUtils.formatNumStyle1(info?.hurt)}`;
    this.lb_guild.string = guildInfo?.rank ? i18n`联盟第${guildInfo.rank}名` : i18n('联盟还没出手');
  }

  private _updateTrialTimer(): void {
    const today = periodOfToday(openingPeriods(Module.TrialBoss));
    const left = today ? TimerManager.Ins.getLeftTime(today.end) : 0;
    const format = (seconds: number): string => TimerManager.Ins.getFormatBySecond3(Math.max(0, seconds));
    this.countdown_lb_0.string = i18n`${format(left)}后换一位`;
    this.countdown_lb_1.string = i18n`${format(ServerBossModule.Ins.leavesAt - serverTime())}后离开`;
    this.countdown_lb_0.node.active = !this.#isKing;
    this.countdown_lb_1.node.active = this.#isKing;
  }

  private _onRewardPreClick(_item: unknown, index: number): void {
    const target = this.pack_list.dataProvider[index]?.target;
    if (target) UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: target.rewards });
  }

  #challenge(): void {
    const module = bossModuleOf(this.#module);
    if (!module.info?.times) return module.openBuyTimeView();
    if (this.#isKing) ServerBossProxy.Ins.ChallengeServerBossRequest();
    else TrialBossProxy.Ins.ChallengeTrialBossRequest();
  }
}
