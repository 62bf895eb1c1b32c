import { SummonerUpSectionLO } from '#client/config/lo/SummonerUpSectionLO';
import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { CommonModule } from '#client/module/common/CommonModule';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import { HeroUpgradeAttrItem, type BeforeAndAfter } from '#client/module/hero/items/HeroUpgradeAttrItem';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerProxy } from '#client/module/summoner/SummonerProxy';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { sectionChanges } from '#client/module/summoner/utils/sectionChanges';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** What the summoner's next section brings, and what it costs. */
@RefClass
export class SummonerUpSectionPanel extends BasePanel {
  override skinName = 'hero/prefabs/heroUpSectionView';
  @child(GameLabel, 'lb_title') accessor title!: GameLabel;
  @child(ColorCostBtnComponent) accessor upSectionButton!: ColorCostBtnComponent;
  @child(ListView) accessor attrs!: ListView<BeforeAndAfter>;
  @child(GameSprite) accessor img_medal!: GameSprite;
  @child(HeroDynamicModel) accessor heroDynamicModel!: HeroDynamicModel;

  override init(): void {
    this.attrs.setItemComponent(HeroUpgradeAttrItem);
    this.title.string = i18n('主人升阶');
    // A section of his teaches no skill.
    this.ResBase.getNode('skill_node').active = false;
  }

  override addEvents(): void {
    this.needs.tap(this.upSectionButton, this._onClickUpSecBtn);
    this.needs.listen(CommonModule.Ins, CommonModuleEventType.ItemAccessJump, this.close);
  }

  override updateView(): void {
    const { sectionLevel } = SummonerModule.Ins.info!;
    this.heroDynamicModel.model = SummonerUtils.getSummonerSkinPath();
    this.attrs.dataProvider = sectionChanges(sectionLevel + 1);
    const [type, code, num] = this.#costs[0]!;
    this.upSectionButton.cost = { type, code, num };
    this.img_medal.source = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)!.icon;
  }

  get #costs() {
    return SummonerUpSectionLO.get(SummonerModule.Ins.info!.sectionLevel)!.costs.triples;
  }

  private _onClickUpSecBtn(): void {
    if (!UnlockMgr.Ins.checkPass(Module.SummonerUpSection, true).allow) return;
    if (!EntityDataLoader.Ins.checkEnough(this.#costs, true, EntityGetWayType.Panel)) return;
    SummonerProxy.Ins.SummonerUpSectionRequest([() => {
      this.close();
      openView('SummonerUpSectionSuccessView');
    }]);
  }
}
