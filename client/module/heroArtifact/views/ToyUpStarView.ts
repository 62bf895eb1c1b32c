import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { RewardTriple } from '#client/config/RewardList';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { HeroArtifactEventType, HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { HeroArtifactProxy } from '#client/module/heroArtifact/HeroArtifactProxy';
import type { ToyCost } from '#client/module/heroArtifact/items/ToyCostItem';
import type { StarProperty } from '#client/module/heroArtifact/items/ToyUpStarPropertyComp';
import { shownSkills, skillChange, starRows } from '#client/module/heroArtifact/starRows';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { SkillItemComponent, type SkillData } from '#client/pieces/item/SkillItemComponent';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { toyStarCosts, type ToyRecord } from '#client/rules/heroArtifact';
import { Node } from '#engine/Node';

/** The next star of a toy: what it changes, and what it takes. At the last star all that the toy has become. */
@RefClass
export class ToyUpStarView extends BasePanel {
  override skinName = 'toyMain/prefabs/view/toyUpStarView';
  @child(Node) accessor frame!: Node;
  @child(BaseItem) accessor bigItem!: BaseItem;
  @child(GameSprite) accessor img_toy!: GameSprite;
  /** The next star, and the thread that goes into it. */
  @child(Node) accessor gp_sewn!: Node;
  @child(Node) accessor gp_thread!: Node;
  @child(Node) accessor twoStarView!: Node;
  @child(Node) accessor topView!: Node;
  @child(Node) accessor lbTop!: Node;
  @child(HeroStarComponent) accessor starBefore!: HeroStarComponent;
  @child(HeroStarComponent) accessor starAfter!: HeroStarComponent;
  @child(HeroStarComponent) accessor starTop!: HeroStarComponent;
  @child(ListView) accessor listProperty!: ListView<StarProperty>;
  @child(Node) accessor skillView!: Node;
  @child(SkillItemComponent) accessor skillBefore!: SkillItemComponent;
  @child(SkillItemComponent) accessor skillAfter!: SkillItemComponent;
  @child(ListView) accessor listSkill!: ListView<SkillData>;
  @child(ListView) accessor listCost!: ListView<ToyCost>;
  @child(CommonButtonComponent) accessor btnUpStar!: CommonButtonComponent;
  private readonly _viewHeight = 720;
  private readonly _skillHeiht = 105;
  private readonly _propertyHeigt = 50;
  private _toyInfo: ToyRecord | null = null;
  private _uuid = '';
  private _code = 0;
  private _toyMainList = new List<StarProperty>();

  override initRunData({ toyInfo }: { toyInfo: ToyRecord }): void {
    this._toyInfo = toyInfo;
    this._uuid = toyInfo.uuid;
    this._code = toyInfo.code;
    const toy = HeroArtifactLO.get(this._code)!;
    const next = HeroArtifactLO.get(toy.nextCode);
    this.bigItem.data = { type: Entity.EEntityTypeHeroArtifact, code: this._code };
    this.img_toy.source = ResPathUtils.getShuzhiPath(toy.iconBig);
    this.twoStarView.active = this.gp_sewn.active = this.gp_thread.active = next !== null;
    this.topView.active = this.lbTop.active = next === null;
    this._toyMainList = List.fromValues(starRows(toy, next));
    this.listProperty.dataProvider = this._toyMainList;
    this.listCost.dataProvider = next ? (toyStarCosts(this._code) ?? []).map((cost) => this.#costItem(cost)) : [];
    this.btnUpStar.node.active = next !== null;
    const showsSkill = next ? this.#showNextStar(toy, next) : this.#showTop(toy);
    const rows = this._propertyHeigt * (this._toyMainList.length - 1);
    this.frame.height = this.root.height = this._viewHeight + rows + (next ? 40 : -80) - (showsSkill ? 0 : this._skillHeiht);
  }

  override addEvents(): void {
    this.needs.tap(this.btnUpStar, this.#rise);
    this.needs.listen(HeroArtifactModule.Ins, HeroArtifactEventType.ArtifactListUpdate, this.#refresh);
  }

  #showNextStar(toy: HeroArtifactLO, next: HeroArtifactLO): boolean {
    this.starBefore.data = toy.sectionLevel;
    this.starAfter.data = next.sectionLevel;
    const change = skillChange(toy, next);
    this.skillView.active = change !== null;
    this.listSkill.node.active = false;
    if (change) {
      this.skillBefore.data = { code: change.before, showSkillType: false };
      this.skillAfter.data = { code: change.after, showSkillType: false };
    }
    return change !== null;
  }

  #showTop(toy: HeroArtifactLO): boolean {
    this.starTop.data = toy.sectionLevel;
    const skills = shownSkills(toy);
    this.skillView.active = false;
    this.listSkill.node.active = skills.length > 0;
    this.listSkill.dataProvider = skills.map((code) => ({ code, showSkillType: false }));
    return skills.length > 0;
  }

  /** Only toys that nobody wears or has transformed can be spent, and not the toy itself. */
  #costItem(typeCodeNum: RewardTriple): ToyCost {
    const [type, code] = typeCodeNum;
    const toys = HeroArtifactModule.Ins.artifactList;
    const owned = toys.filter((toy) => toy.code === code).reduce((sum, { num }) => sum + num, 0);
    const haveNumOffset = type === Entity.EEntityTypeHeroArtifact ? HeroArtifactModule.Ins.toysToRaise(code, this._toyInfo!) - owned : 0;
    return { typeCodeNum, showBackground: true, showHave: true, haveNumOffset };
  }

  #rise(): void {
    const toyInfo = this._toyInfo!;
    if (!UnlockMgr.Ins.checkPass(Module.HeroArtifactUpStar, true).allow) return;
    const missing = HeroArtifactModule.Ins.missingToRaise(toyInfo);
    if (missing) return void openView('ItemDetailView', UILayerType.View, missing);
    const mainList = this._toyMainList;
    HeroArtifactProxy.Ins.UpStarHeroArtifactRequest({ uuid: this._uuid }, [(risen: ToyRecord) => {
      const before = this._uuid;
      this._uuid = risen.uuid;
      HeroArtifactModule.Ins.dispatchEvent(HeroArtifactEventType.ToyUpStar, before, risen.uuid);
      if (!this.visible) return;
      this.#refresh();
      openView('ToyUpStarSuccessView', UILayerType.View, { toyInfo, mainList });
    }]);
  }

  /** The toy may have gone into another one. */
  #refresh(): void {
    const toyInfo = HeroArtifactModule.Ins.getArtifact(this._uuid);
    if (toyInfo) this.initRunData({ toyInfo });
  }
}
