import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { findEntity } from '#client/module/gm/findEntity';
import { GMModule } from '#client/module/gm/GMModule';
import { GMSwitchLangView } from '#client/module/gm/GMSwitchLangView';
import { TestProxy } from '#client/module/gm/TestProxy';
import { BaseItem } from '#client/pieces/item/BaseItem';
import { TextInput } from '#engine/TextInput';

const COMMAND = 'AddRewards';

/** Gives whatever a tester needs, by its name. */
@RefClass
export class GMToolsView extends BasePanel {
  override skinName = 'gm/prefabs/gm_tools';
  @child(TextInput) accessor ed_what!: TextInput;
  @child(TextInput) accessor ed_num!: TextInput;
  @child(BaseItem) accessor base_item!: BaseItem;
  @child(GameLabel) accessor lb_found!: GameLabel;
  @child(GameButton) accessor btn_give!: GameButton;
  @child(GameButton) accessor btn_language!: GameButton;
  #looked = '';

  override initRunData(): void {
    this.ed_what.string = GMModule.Ins.getCommandCache(COMMAND, 'rewards', 'what');
    this.ed_num.string = GMModule.Ins.getCommandCache(COMMAND, 'rewards', 'num') || '100';
    this.#look();
  }

  override addEvents(): void {
    this.needs.tap(this.btn_give, this.#give);
    this.needs.tap(this.btn_language, () => UIMgr.Ins.open(GMSwitchLangView, UILayerType.GM));
    this.needs.every(0.3, () => void (this.ed_what.string !== this.#looked && this.#look()));
  }

  #look(): void {
    this.#looked = this.ed_what.string;
    const found = findEntity(this.#looked);
    const loader = found && EntityDataLoader.Ins.getDataLoader(found);
    this.base_item.loader = loader;
    this.lb_found.string = loader?.name ?? (this.#looked && i18n('找不到'));
  }

  #give(): void {
    const found = findEntity(this.ed_what.string);
    const num = Number(this.ed_num.string);
    if (!found || !Number.isSafeInteger(num) || num <= 0) return PopMgr.Ins.show(i18n('请填写名称和数量'));
    GMModule.Ins.setCommandCache(COMMAND, 'rewards', 'what', this.ed_what.string);
    GMModule.Ins.setCommandCache(COMMAND, 'rewards', 'num', this.ed_num.string);
    const rewards = JSON.stringify([[found.type, found.code, num]]);
    TestProxy.Ins.MakeTestOperRequest({ cmd: COMMAND, extra: JSON.stringify({ rewards }) });
    this.close();
  }
}
