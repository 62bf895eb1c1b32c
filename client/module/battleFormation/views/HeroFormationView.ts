import { HeroLO } from '#client/config/lo/HeroLO';
import { PROFESSION_CONFIG, PROFESSIONS } from '#client/core/constant/hero';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { BattleFormationUtil } from '#client/module/battleFormation/BattleFormationUtil';
import { heroesToCome } from '#client/module/battleFormation/heroesToCome';
import { HeroFormationChangePosItemComp } from '#client/module/battleFormation/items/HeroFormationChangePosItemComp';
import { HeroFormationViewHeroItemComponent, type Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import { HeroFormationViewMultiTeamItem, type TeamTab } from '#client/module/battleFormation/items/HeroFormationViewMultiTeamItem';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import { MainFormationSelecter } from '#client/module/battleFormation/selecters/MainFormationSelecter';
import { MultiFormationSelecter } from '#client/module/battleFormation/selecters/MultiFormationSelecter';
import { helpButton } from '#client/module/common/help/helpButton';
import { HeroModule } from '#client/module/hero/HeroModule';
import { EHeroEventType } from '#client/module/hero/types/EHeroEventType';
import { inOrder } from '#client/module/hero/utils/heroOrder';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { SAVED_TEAMS } from '#client/rules/battleFormation';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';
import { Widget } from '#engine/Widget';

/** `moduleId`: the game mode for which the team is edited. */
export type FormationToEdit = { moduleId?: Module; notShowUseBtn?: boolean };

const { NONE } = TabBarComponent;
/** Above the hero list, and above everything below the stage. */
const [LIST_TOP, GROUP_TOP] = [19, 562];
/** How far all moves down for the tabs of the teams. */
const TABS = 58;

/** The team stands on the stage as for a group photo; below it waits everybody else. */
@RefClass
export class HeroFormationView extends BaseView {
  override skinName = 'hero/prefabs/heroFormationView';
  override isOpaque = true;
  @child(GameButton) accessor helpBtn!: GameButton;
  @child(Node) accessor stage!: Node;
  @child(Node) accessor middle!: Node;
  @child(ListView) accessor teamTabs!: ListView<TeamTab>;
  @child(HeroFormationChangePosItemComp, 'board') accessor _formationComp!: HeroFormationChangePosItemComp;
  @child(GameLabel) accessor fightNum!: GameLabel;
  @child(GameLabel) accessor fightGain!: GameLabel;
  @child(TabBarComponent) accessor filterTabBar!: TabBarComponent;
  @child(ScrollerListComponent) accessor heroList!: ScrollerListComponent<Candidate>;
  @child(CommonButtonComponent, 'useFormationBtn') accessor _useFormationBtn!: CommonButtonComponent;
  @child(GameLabel, 'longClickTips') accessor _longClickTipsLabel!: GameLabel;
  private _curTeamId = 0;
  private _selecterMap = new Map<number, IFormationSelecter>();
  private _curSelecter!: IFormationSelecter;
  private _multiTeamList: TeamTab[] = [];
  private _curFilterIndex = NONE;
  #moduleId: Module | undefined;
  #notShowUseBtn = false;
  /** Who waits below the stage; nobody changes his place there while the team changes. */
  #candidates: string[] = [];
  #fightCap = 0;

  override init(): void {
    this._selecterMap.set(0, new MainFormationSelecter());
    for (let teamId = 1; teamId <= SAVED_TEAMS; teamId++) this._selecterMap.set(teamId, new MultiFormationSelecter(teamId));
    this.teamTabs.setItemComponent(HeroFormationViewMultiTeamItem);
    this.heroList.setItemComponent(HeroFormationViewHeroItemComponent);
    this.heroList.addItemTouchEvent((_node, index) => this.#choose(this.heroList.dataProvider[index]!), this);
    this.filterTabBar.canDisselect = true;
    this.filterTabBar.onItemSelectCallback = (index) => this._onFilterSelect(index);
    this.filterTabBar.setData(PROFESSIONS.map((index) => ({ index, icon: PROFESSION_CONFIG[index].tabIcon, text: PROFESSION_CONFIG[index].name })));
  }

  override initRunData(data?: FormationToEdit | null): void {
    this.#moduleId = data?.moduleId;
    this.#notShowUseBtn = data?.notShowUseBtn === true;
  }

  override addEvents(): void {
    helpButton(this.needs, this.helpBtn, Module.BattleFormation);
    this.needs.tap(this._useFormationBtn, this.#use);
    this.needs.listen(HeroModule.Ins, EHeroEventType.HeroListUpdate, this.#teamChanged);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.#teamChanged);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.ModuleTeamInfoUpdate, this.#choiceChanged);
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.RefreshModels, () => this._formationComp.updateModels());
  }

  override updateView(): void {
    this.#layOut();
    this.#drawTabs();
    this._onMultiTeamItemClick(this.#chosenTeam, true);
    BattleFormationModule.Ins.refresh();
  }

  /** The tabs only take room once the player has a team to change to. */
  #layOut(): void {
    const hasTeams = BattleFormationUtil.isTeamUnlock(1);
    const shift = hasTeams ? TABS : 0;
    this.teamTabs.node.active = hasTeams;
    place(this.stage, shift);
    place(this.middle, GROUP_TOP + shift);
  }

  /** Of the game mode; the main formation where there is none. */
  get #chosenTeam(): number {
    return this.#moduleId === undefined ? 0 : BattleFormationModule.Ins.getTeamId(this.#moduleId);
  }

  // --- teams

  #drawTabs(): void {
    this._multiTeamList = [...this._selecterMap.keys()].map((teamId) => ({
      teamId,
      teamName: BattleFormationModule.Ins.getTeamName(teamId),
      selected: teamId === this._curTeamId,
      isCurTeam: this.#moduleId !== undefined && teamId === this.#chosenTeam,
      onClick: (id) => this._onMultiTeamItemClick(id),
    }));
    this.teamTabs.dataProvider = this._multiTeamList;
  }

  private _onMultiTeamItemClick(teamId: number, force = false): void {
    if (!BattleFormationUtil.isTeamUnlock(teamId, true) || (teamId === this._curTeamId && !force)) return;
    this.#markTab(this._curTeamId, false);
    this._curTeamId = teamId;
    this.#markTab(teamId, true);
    const selecter = (this._curSelecter = this._selecterMap.get(teamId)!);
    this._formationComp.data = selecter;
    this._curFilterIndex = NONE;
    this.filterTabBar.setIndex(NONE, false);
    this.#showPower(false);
    this.#showUseButton();
    selecter.onTeamItemClick?.();
    this.#showList();
    this._longClickTipsLabel.node.active = selecter.isLongClickTipsShow?.() === true;
  }

  #markTab(teamId: number, selected: boolean): void {
    const tab = this._multiTeamList[teamId]!;
    tab.selected = selected;
    this.teamTabs.updateOneItem(teamId, tab);
  }

  #showUseButton(): void {
    this._useFormationBtn.node.active = this.#moduleId !== undefined && this.#chosenTeam !== this._curTeamId && !this.#notShowUseBtn;
  }

  #use(): void {
    if (this._curSelecter.formation.length) BattleFormationModule.Ins.chooseTeam(this.#moduleId!, this._curTeamId);
    else PopMgr.Ins.show(i18n('先让宠物上阵吧'));
  }

  #choiceChanged(): void {
    this.#drawTabs();
    this.#showUseButton();
  }

  #teamChanged(): void {
    this.#drawTabs();
    this._formationComp.updateModels();
    this.#showPower(true);
    this.#drawCandidates();
  }

  // --- fight power

  /** `isChange`: of the same team, so that the player sees what he has won. */
  #showPower(isChange: boolean): void {
    const { fightCap } = this._curSelecter;
    const gain = isChange ? fightCap - this.#fightCap : 0;
    this.#fightCap = fightCap;
    this.fightNum.string = NumberFormatUtils.formatNumStyle1(fightCap);
    const { node } = this.fightGain;
    if (isChange && !gain) return;
    stopTweens(node);
    node.opacity = 0;
    if (gain <= 0) return;
    this.fightGain.string = NumberFormatUtils.formatNumStyle1(gain, '+');
    node.y = -10;
    tween(node).to(0.25, { y: 6, opacity: 255 }, easing.backOut).delay(1.6).to(0.4, { opacity: 0 }).start();
  }

  // --- who may come along

  private _onFilterSelect(index: number): void {
    if (index === this._curFilterIndex) return;
    this._curFilterIndex = index;
    this.#drawCandidates();
    this.heroList.scrollerView.scrollToStart();
  }

  #showList(): void {
    const widget = this.heroList.node.getComponent(Widget)!;
    widget.top = this._curSelecter.getHeroListTopWidget?.() ?? LIST_TOP;
    widget.align();
    this.#candidates = inOrder(HeroModule.Ins.heroList).map(({ uuid }) => uuid);
    this.#drawCandidates();
    this.heroList.scrollerView.scrollToStart();
  }

  #choose({ hero, isToCome }: Candidate): void {
    if (isToCome) PopMgr.Ins.show(i18n('还没有认识他，去宠物店看看吧'));
    else this._formationComp.operateHero(hero);
  }

  /** The player's own heroes, and the shadows of those whom he may still meet. */
  #drawCandidates(): void {
    const { formation } = this._curSelecter;
    const own = this.#candidates.flatMap((uuid) => this._curSelecter.getHero(uuid) ?? []);
    const all = [...own.map((hero): Candidate => ({ hero, isPlaced: formation.contains(hero.uuid) })), ...heroesToCome()];
    this.heroList.replaceAll(all.filter(({ hero }) => this._curFilterIndex === NONE || HeroLO.get(hero.code)?.profession === this._curFilterIndex));
  }
}

function place(node: Node, top: number): void {
  const widget = node.getComponent(Widget)!;
  widget.top = top;
  widget.align();
}
