import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { whyClosed } from '#client/module/common/whyClosed';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { showOffer } from '#client/module/hero/utils/growthOffer';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { StrengthTester } from '#client/module/summoner/items/StrengthTester';
import { SummonerSkillSetComponent } from '#client/module/summoner/items/SummonerSkillSetComponent';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerModuleEventType } from '#client/module/summoner/SummonerModuleEventType';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { summonerAttributeRows } from '#client/module/summoner/utils/summonerAttributes';
import { summonerOffer } from '#client/module/summoner/utils/summonerOffer';
import { SummonerRaiser } from '#client/module/summoner/utils/SummonerRaiser';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { HeroAttrItemComponent, type AttrRow } from '#client/pieces/item/HeroAttrItemComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

const ONE_ROW = 2;
const MARK = { x: 34, y: 40 };

/** The summoner at the fair: his level, what a tap of his does, and the skills that he casts. */
@RefClass
export class SummonerUpLevelSubView extends BaseView {
  override skinName = 'summoner/prefabs/summonerUpLevelSubView';
  @child(ColorCostBtnComponent) accessor upLevelBtn!: ColorCostBtnComponent;
  @child(GameButton) accessor skillSetBtn!: GameButton;
  @child(GameButton) accessor skinBtn!: GameButton;
  @child(GameLabel) accessor summonerLevel!: GameLabel;
  @child(Node) accessor sectionGroup!: Node;
  @child(GameLabel) accessor summonerSection!: GameLabel;
  @child(GameLabel) accessor damageNum!: GameLabel;
  @child(ListView) accessor normalAttrList!: ListView<AttrRow>;
  @child(ListView) accessor specialattrList!: ListView<AttrRow>;
  @child(Node) accessor prizes!: Node;
  @child(Node) accessor maxLevelTips!: Node;
  @child(SummonerSkillSetComponent, 'castSlots') accessor castSlots!: SummonerSkillSetComponent;
  @child(Node) accessor cantOperateTips!: Node;
  @child(GameLabel) accessor lb_locked!: GameLabel;
  @child(Node) accessor dragTip!: Node;
  @child(GameLabel) accessor owned!: GameLabel;
  @child(HeroDynamicModel, 'model') accessor model!: HeroDynamicModel;
  @child(StrengthTester, 'tester') accessor tester!: StrengthTester;
  /** The skills take the room of half the attributes. */
  private _isDestinyShow = false;

  override init(): void {
    this.normalAttrList.setItemComponent(HeroAttrItemComponent);
    this.specialattrList.setItemComponent(HeroAttrItemComponent);
    new SummonerRaiser(this.upLevelBtn, () => {
      this.model.pose();
      this.tester.ring();
    });
  }

  override addEvents(): void {
    this.needs.tap(this.skillSetBtn, () => openView('SummonerBattleSkillSetPanel'));
    this.needs.tap(this.skinBtn, () => openView('SummonerSkinSubView'));
    redPoint(this.needs, NoticeType.Summoner_Skin, this.skinBtn.node, MARK);
    this.needs.listen(SummonerModule.Ins, SummonerModuleEventType.SummonerInfoUpdate, this._updateSummonerInfo);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.#showOffer);
  }

  override updateView(): void {
    this._updateSummonerInfo();
  }

  private _updateSummonerInfo(): void {
    const { level = 0, sectionLevel = 0, destiny = 0 } = SummonerModule.Ins.info ?? {};
    this.model.model = SummonerUtils.getSummonerSkinPath();
    this.skinBtn.node.active = !whyClosed(Module.SummonerDerma, 'SummonerSkinSubView');
    this.tester.data = {
      level,
      from: sectionLevel ? SummonerUtils.getSectionMaxLevel(sectionLevel - 1) : 0,
      to: SummonerUtils.getSectionMaxLevel(sectionLevel),
    };
    this.summonerLevel.string = String(level);
    this.sectionGroup.active = sectionLevel !== 0;
    this.summonerSection.string = `+${sectionLevel}`;
    this.damageNum.string = i18n`点击伤害${SummonerModule.Ins.clickAttack}`;
    this._isDestinyShow = UnlockMgr.Ins.checkPass(Module.SummonerDestiny).allow;
    const [list, other] = this._isDestinyShow ? [this.specialattrList, this.normalAttrList] : [this.normalAttrList, this.specialattrList];
    list.node.active = true;
    other.node.active = false;
    list.dataProvider = summonerAttributeRows(level, sectionLevel, HangUpModule.Ins.clickAttackAddAttr);
    this.prizes.active = list.dataProvider.length <= ONE_ROW;
    this.#showSkills(destiny);
    this.#showOffer();
  }

  #showSkills(destiny: number): void {
    const { length } = SummonerModule.Ins.learnedSkills(destiny);
    const hasSkills = length > 0;
    this.castSlots.node.active = hasSkills;
    // There is nothing to choose from as long as he knows only one.
    this.skillSetBtn.node.active = this.dragTip.active = length > 1;
    this.cantOperateTips.active = !hasSkills;
    this.lb_locked.string = whyClosed(Module.SummonerDestiny, 'SummonerMainPanel') || i18n('在训练手册里学会技能后解锁');
    this.castSlots.data = SummonerModule.Ins.battleSkillMap;
  }

  #showOffer(): void {
    const offer = summonerOffer();
    showOffer(this.upLevelBtn, offer);
    this.maxLevelTips.active = offer === null;
    const cost = offer?.cost[0];
    this.owned.node.active = cost !== undefined;
    const { hasNum = 0 } = cost ? EntityDataLoader.Ins.getDataLoaderByTypeCode(cost[0], cost[1])! : {};
    this.owned.string = i18n`拥有 ${NumberFormatUtils.formatBrief(hasNum)}`;
  }
}
