import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { SummonerDestinyLO } from '#client/config/lo/SummonerDestinyLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { SkillDetailPanel } from '#client/module/heroSkill/SkillDetailPanel';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { DestinyLearner } from '#client/module/summoner/utils/DestinyLearner';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import type { SkillData } from '#client/pieces/item/SkillItemComponent';
import { Node } from '#engine/Node';

/** What the summoner learns at a place of his training book, with the button that learns it. */
@RefClass
export class SummonerSkillDetailPanel extends SkillDetailPanel {
  override skinName = 'summoner/prefabs/summonerSkillDetailPanel';
  @child(ListView) accessor attrList!: ListView<AttrRow>;
  @child(Node) accessor btnGroup!: Node;
  @child(ColorCostBtnComponent) accessor activeBtn!: ColorCostBtnComponent;
  readonly #learner = new DestinyLearner();
  #id = 0;

  override init(): void {
    this.attrList.setItemComponent(HeroAttrItemComponent);
  }

  override addEvents(): void {
    this.needs.tap(this.activeBtn, () => this.#learner.learn(this.#id, () => this.close()));
  }

  override updateView({ id = 0 }: SkillData & { id?: number }): void {
    this.#id = id;
    const node = SummonerDestinyLO.get(id)!;
    const code = node.desSkill![0]!;
    const isLearned = id <= (SummonerModule.Ins.info?.destiny ?? 0);
    this._updateBaseInfo(SkillBaseLO.get(code)!);
    this.skillItem.data = { code, unlock: isLearned, showSkillType: false };
    this.unlockTxt.node.active = false;
    this.attrList.dataProvider = node.baseAttr.map(([type, value]) => ({ type, value, valuePrefix: '+', toFixed: 2 }));
    this.btnGroup.active = !isLearned;
    if (!isLearned) DestinyLearner.showOn(this.activeBtn, node);
  }
}
