import { FishingExpLO } from '#client/config/lo/FishingExpLO';
import { FishingGroundLO } from '#client/config/lo/FishingGroundLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { FishBreakThroughTaskItem } from '#client/module/fishing/items/FishBreakThroughTaskItem';
import { FishingEquipUpgradeViewLevelAttrItem, type LevelAttr } from '#client/module/fishing/items/FishingEquipUpgradeViewLevelAttrItem';
import { fisherModel } from '#client/module/fishing/views/RodScene';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { levelTaskCodes } from '#client/rules/fishing';
import { Node } from '#engine/Node';

/** How good a fisher somebody is, what comes next, and what he has to show for it. */
@RefClass
export class FishingLevelView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingLevelView';
  @child(GameSpine) accessor fisher!: GameSpine;
  @child(GameLabel) accessor lb_rank!: GameLabel;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(GameLabel) accessor lb_exp!: GameLabel;
  @child(commonProgressBar) accessor exp_bar!: commonProgressBar;
  @child(ListView) accessor list_attr!: ListView<LevelAttr>;
  @child(ListView) accessor list_task!: ListView<number>;
  @child(Node) accessor gp_task!: Node;
  @child(Node) accessor gp_ground!: Node;
  @child(GameSprite) accessor img_ground!: GameSprite;
  @child(GameLabel) accessor lb_ground!: GameLabel;
  @child(CommonButtonComponent) accessor btn_break!: CommonButtonComponent;

  override init(): void {
    this.list_attr.setItemComponent(FishingEquipUpgradeViewLevelAttrItem);
    this.list_task.setItemComponent(FishBreakThroughTaskItem);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_break, () => FishingProxy.Ins.FishingBreakthroughRequest({ fishingLevel: FishingModule.Ins.fishingInfo!.fishingLevel }));
    this.needs.listen(FishingModule.Ins, FishingEventType.FishingInfoUpdate, this.updateView);
  }

  override updateView(): void {
    const fishing = FishingModule.Ins;
    const { fishingLevel, fishingExp } = fishing.fishingInfo!;
    const row = FishingExpLO.get(fishingLevel)!;
    const next = FishingExpLO.get(fishingLevel + 1);
    this.fisher.source = fisherModel();
    this.lb_rank.string = row.name;
    this.lb_level.string = `Lv.${fishingLevel}`;
    this.lb_exp.string = row.exp ? `${fishingExp}/${row.exp}` : i18n('已满级');
    this.exp_bar.curValue = row.exp ? Math.min(fishingExp / row.exp, 1) : 1;
    this.list_attr.dataProvider = row.attr.map(([type, value], index) => ({ type, value, next: next?.attr[index]?.[1] }));
    // The tasks of the level that ends this stretch of the way.
    const gate = FishingExpLO.store.getValues().find(({ level, taskList }) => level >= fishingLevel && taskList !== '');
    this.gp_task.active = gate !== undefined;
    this.list_task.dataProvider = gate ? levelTaskCodes(gate.level) : [];
    const ground = FishingGroundLO.store.getValues().find(({ unlockLevel }) => unlockLevel > fishingLevel);
    this.gp_ground.active = ground !== undefined;
    this.img_ground.source = ground?.icon ?? '';
    this.lb_ground.string = ground ? i18n`${ground.unlockLevel}级去${ground.name}` : '';
    this.btn_break.node.active = gate !== undefined;
    this.btn_break.grayEffect.enabled = !fishing.checkFishingBreakthrough();
    this.btn_break.string = gate?.level === fishingLevel ? i18n('突 破') : i18n`${gate?.level ?? 0}级时突破`;
  }
}
