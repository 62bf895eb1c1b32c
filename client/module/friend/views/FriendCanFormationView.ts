import { ConstLO } from '#client/config/ConstLO';
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { PROFESSION_CONFIG, PROFESSIONS } from '#client/core/constant/hero';
import { PlayerModuleEventType } from '#client/core/constant/moduleEvents';
import { CAN_LEVEL_TO_MODULEID } from '#client/core/constant/social';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { HeroFormationChangePosItemComp } from '#client/module/battleFormation/items/HeroFormationChangePosItemComp';
import { HeroFormationViewHeroItemComponent, type Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import { MainFormationSelecter } from '#client/module/battleFormation/selecters/MainFormationSelecter';
import { MultiFormationSelecter } from '#client/module/battleFormation/selecters/MultiFormationSelecter';
import { FriendModule } from '#client/module/friend/FriendModule';
import { FriendProxy } from '#client/module/friend/FriendProxy';
import { GuardSelecter } from '#client/module/friend/GuardSelecter';
import type { DishAt } from '#client/module/friend/views/FriendCanInfoPanel';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import type { Hero } from '#client/module/hero/types/Hero';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EEntityType_Common_Enum, type MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import type { PublicPlayerInfo_PlayerInfo_S2C } from '#client/proxy/proto/PlayerInfoProto';
import { Node } from '#engine/Node';
import { Widget } from '#engine/Widget';

const { NONE } = TabBarComponent;
const tabPicture = (isOn: boolean): string => ResPathUtils.getCommonTexturePath(`tab/common_bth_cwanniu_0${isOn ? 1 : 2}`);
/** The upper margin of the middle, and how far the middle of the heroes' list lies off that of the screen. */
const [COLLAPSED, EXTENDED] = [{ top: 330, centerY: -290 }, { top: 140, centerY: -100 }];
const FRESH = 10;

/** Two teams across a dish. The player arranges his own for dishes of this level; it guards them later, too. */
@RefClass
export class FriendCanFormationView extends BaseView {
  override skinName = 'friend/prefabs/friendCanFormationView';
  override isOpaque = true;
  @child(HeroFormationChangePosItemComp) accessor formation!: HeroFormationChangePosItemComp;
  @child(HeroFormationChangePosItemComp) accessor gp_enermyFormation!: HeroFormationChangePosItemComp;
  @child(ScrollerListComponent) accessor list_heros!: ScrollerListComponent<Candidate>;
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(GameButton) accessor all_btn!: GameButton;
  @child(GameSprite, 'all_ground') accessor allGround!: GameSprite;
  @child(GameLabel) accessor lb_leftFightCap!: GameLabel;
  @child(GameLabel) accessor lb_rightFightCap!: GameLabel;
  @child(GameLabel) accessor lb_leftHp!: GameLabel;
  @child(GameLabel) accessor lb_rightHp!: GameLabel;
  @child(ListView) accessor left_hero_list!: ListView;
  @child(ListView) accessor right_hero_list!: ListView;
  @child(Node) accessor gp_noEnemy!: Node;
  @child(Node) accessor none_enemy!: Node;
  @child(GameLabel) accessor battle_can_name_lb!: GameLabel;
  @child(GameLabel) accessor lb_btnTip!: GameLabel;
  @child(CommonButtonComponent) accessor btn_capture!: CommonButtonComponent;
  @child(GameButton) accessor btn_extend!: GameButton;
  @child(Node) accessor extend_arrow!: Node;
  @child(Node) accessor gp_boards!: Node;
  @child(Node) accessor gp_middle!: Node;
  @child(Node) accessor bottom!: Node;
  #dish!: DishAt;
  #module!: MODULE_Common_Enum;
  #team!: IFormationSelecter;
  #filter = 0;
  #isExtended = false;

  override init(): void {
    this.list_heros.setItemComponent(HeroFormationViewHeroItemComponent);
    this.list_heros.addItemTouchEvent((_node, index) => this.formation.operateHero(this.list_heros.dataProvider[index]!.hero), this);
    for (const list of [this.left_hero_list, this.right_hero_list]) list.setItemComponent(BaseItem);
    this.gp_enermyFormation.setModelFlipX(true);
  }

  override initRunData(_data: DishAt): void {
    this._initTabBar();
    this.list_heros.dataProvider = [];
    this.#filter = NONE;
  }

  override addEvents(): void {
    const { needs } = this;
    needs.tap(this.btn_capture, this.onBtnCaptureTap);
    needs.tap(this.btn_extend, this.onBtnExtendTap);
    needs.tap(this.all_btn, () => this.filterTabBar.setIndex(NONE, true));
    needs.listen(PlayerModule.Ins, PlayerModuleEventType.onPublicPlayerInfoR, (_type, [card]) => this.onEnemyDataGet(card as PublicPlayerInfo_PlayerInfo_S2C));
    needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.onChangeModuleHeroListDone);
    needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.ModuleTeamInfoUpdate, this._initFormation);
    needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.onChangeModuleHeroListDone);
  }

  override updateView(data: DishAt): void {
    this.#dish = data;
    const { level } = data.canInfo;
    this.#module = CAN_LEVEL_TO_MODULEID[level]!;
    this.battle_can_name_lb.string = FriendCansLO.get(level)!.name;
    this.lb_btnTip.string = i18n`消耗${ConstLO.number('FriendRobCansPower')}点体力`;
    this._initEnermy();
    this._initFormation();
  }

  // --- the own side

  /** The saved team that the player has chosen for dishes of this level; his main formation while he has none. */
  _initFormation(): void {
    const teamId = BattleFormationModule.Ins.getTeamId(this.#module);
    this.#team = teamId ? new MultiFormationSelecter(teamId) : new MainFormationSelecter();
    this.formation.data = this.#team;
    this.#drawTeam();
  }

  onChangeModuleHeroListDone(): void {
    this.formation.updateModels();
    this.#drawTeam();
  }

  #drawTeam(): void {
    this._updateHeroList();
    this._updateLeftHero();
    this._getFightCap();
  }

  get #members(): Hero[] {
    return this.formation.getCurFormationState().formation.getKeys().flatMap((uuid) => this.#team.getHero(uuid) ?? []);
  }

  _updateHeroList(): void {
    const { formation } = this.#team;
    const heroes = inOrder(HeroModule.Ins.heroList).flatMap(({ uuid }) => this.#team.getHero(uuid) ?? []);
    this.list_heros.replaceAll(heroes
      .filter(({ code }) => this.#filter === NONE || HeroLO.get(code)?.profession === this.#filter)
      .map((hero) => ({ hero, isPlaced: formation.contains(hero.uuid) })));
  }

  _updateLeftHero(): void {
    this.left_hero_list.dataProvider = this.#members.map(iconOf);
  }

  _getFightCap(): void {
    this.lb_leftFightCap.string = NumberFormatUtils.formatNumStyle1(this.#team.fightCap);
    this.lb_leftHp.string = lifeOf(this.#members);
  }

  // --- the other side

  _initEnermy(): void {
    const { playerId } = this.#dish.canInfo;
    this.#showGuard([]);
    const known = playerId && PlayerModule.Ins.getPublicPlayerData(playerId, this.#module, FRESH, null, this);
    if (known) this.onEnemyDataGet(known);
  }

  onEnemyDataGet({ baseInfo, heroList }: PublicPlayerInfo_PlayerInfo_S2C): void {
    if (baseInfo.playerId === this.#dish.canInfo.playerId) this.#showGuard(heroList);
  }

  #showGuard(heroes: Iterable<PublicPlayerInfo_PlayerInfo_S2C['heroList'][number]>): void {
    const { playerId } = this.#dish.canInfo;
    const guard = new GuardSelecter(heroes,
      ({ uuid, code, level }) => openView('CommonHeroInfoDetailView', UILayerType.View, { hero: { uuid, code, level }, playerId }));
    this.gp_enermyFormation.data = guard;
    this.right_hero_list.dataProvider = guard.heroes.map(iconOf);
    this.lb_rightFightCap.string = NumberFormatUtils.formatNumStyle1(guard.fightCap);
    this.lb_rightHp.string = lifeOf(guard.heroes);
    for (const node of [this.gp_noEnemy, this.none_enemy]) node.active = !guard.heroes.length;
  }

  onBtnCaptureTap(): void {
    if (!this.#members.length) return PopMgr.Ins.show(i18n('先让宠物上阵吧'));
    if (!FriendModule.Ins.isPowerEnough(ConstLO.number('FriendRobCansPower'))) return;
    const { canInfo: { playerId: holderId, level }, ownerId: playerId } = this.#dish;
    FriendProxy.Ins.CaptureCanRequest({ playerId, holderId, level }, [{ playerId, isFight: true }]);
    this.close();
  }

  // --- who may come along

  _initTabBar(): void {
    this.filterTabBar.canDisselect = true;
    this.filterTabBar.onItemSelectCallback = (index) => this._updateTab(index);
    this.filterTabBar.setData(PROFESSIONS.map((index) => ({
      index,
      icon: PROFESSION_CONFIG[index].tabIcon,
      text: PROFESSION_CONFIG[index].name,
      background: tabPicture(false),
      backgroundSelected: tabPicture(true),
    })));
    this.filterTabBar.setIndex(NONE, false);
    this.allGround.source = tabPicture(true);
  }

  _updateTab(index: number): void {
    this.#filter = index;
    this.allGround.source = tabPicture(index === NONE);
    this._updateHeroList();
  }

  /** More room for the list, less for the two teams. */
  onBtnExtendTap(): void {
    this.#isExtended = !this.#isExtended;
    const { top, centerY } = this.#isExtended ? EXTENDED : COLLAPSED;
    place(this.gp_middle, { top });
    place(this.bottom, { centerY });
    this.gp_boards.active = !this.#isExtended;
    for (const { node } of [this.left_hero_list, this.right_hero_list]) node.active = this.#isExtended;
    this.extend_arrow.angle = this.#isExtended ? 180 : 0;
    this.list_heros.scrollerView.scrollToStart();
  }
}

const iconOf = (hero: Hero): object => ({ type: EEntityType_Common_Enum.EEntityTypeHero, code: hero.code, uuid: hero.uuid, originData: hero });

const lifeOf = (heroes: readonly Hero[]): string =>
  NumberFormatUtils.formatNumStyle1(Math.floor(heroes.reduce((sum, { attr }) => sum + (attr.getValue(EAttrType_Battle_Enum.Life) ?? 0), 0) / 100));

function place(node: Node, edges: Partial<Pick<Widget, 'top' | 'centerY'>>): void {
  const widget = node.getComponent(Widget)!;
  Object.assign(widget, edges);
  widget.align();
}
