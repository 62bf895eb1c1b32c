import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { kindChoices, rarityChoices } from '#client/module/fishing/choices';
import { FishingEventType, FishingHostSwitchType as Switch } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingHostListItem, type Choice } from '#client/module/fishing/items/FishingHostListItem';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';

/** Where the list drops down, below the button that it belongs to. */
const PLACES: Record<Switch, { x: number; y: number }> = { [Switch.Rarity]: { x: 86, y: 143 }, [Switch.Kind]: { x: 86, y: 83 } };

/** What the rod does while the player is elsewhere. */
@RefClass
export class FishingHostView extends BasePanel {
  override skinName = 'fishing/prefabs/fishingHostView';
  @child(GameButton) accessor btn_rarity!: GameButton;
  @child(GameButton) accessor btn_kind!: GameButton;
  @child(GameLabel) accessor lb_rarity!: GameLabel;
  @child(GameLabel) accessor lb_kind!: GameLabel;
  @child(Node) accessor _node_list_fish_color!: Node;
  @child(ListView) accessor _list_fish_color!: ListView<Choice>;
  @child(CommonButtonComponent) accessor btn_start!: CommonButtonComponent;
  _curClickType = Switch.Rarity;

  override init(): void {
    this._list_fish_color.setItemComponent(FishingHostListItem);
    this._list_fish_color.addItemTouchEvent((_node, index) => this.#choose(this._list_fish_color.dataProvider[index]!.value), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_rarity, this._onBtnRarityClick);
    this.needs.tap(this.btn_kind, this._onBtnTypeClick);
    this.needs.tap(this.btn_start, this.#switch);
    this.needs.listen(FishingModule.Ins, FishingEventType.FishingHostUpdate, this.updateView);
  }

  override updateView(): void {
    this._node_list_fish_color.active = false;
    this.lb_rarity.string = chosenOf(this._colorTypeDataList);
    this.lb_kind.string = chosenOf(this._kineTypeDatatList);
    const { hostFishing, host } = FishingModule.Ins;
    this.btn_start.string = hostFishing ? i18n('收 竿') : i18n('开始自动钓鱼');
    this.btn_start.color = hostFishing ? BTN_COLOR.BLUE : BTN_COLOR.YELLOW;
    this.btn_start.grayEffect.enabled = !host.isUnlocked;
  }

  get _colorTypeDataList(): Choice[] {
    return rarityChoices(FishingModule.Ins.host.setting(Switch.Rarity));
  }

  get _kineTypeDatatList(): Choice[] {
    return kindChoices(FishingModule.Ins.host.setting(Switch.Kind));
  }

  _onBtnRarityClick(): void {
    this.#drop(Switch.Rarity, this._colorTypeDataList);
  }

  _onBtnTypeClick(): void {
    this.#drop(Switch.Kind, this._kineTypeDatatList);
  }

  #drop(type: Switch, choices: readonly Choice[]): void {
    this._curClickType = type;
    const list = this._node_list_fish_color;
    list.active = !list.active;
    if (!list.active) return;
    this._list_fish_color.dataProvider = choices;
    list.setPosition(PLACES[type].x, PLACES[type].y);
  }

  #choose(value: number): void {
    FishingModule.Ins.host.choose(this._curClickType, value);
    this.updateView();
  }

  #switch(): void {
    const { host, hostFishing } = FishingModule.Ins;
    if (!host.isUnlocked) return PopMgr.Ins.show(i18n`钓满${host.unlockTimes}次解锁`);
    FishingModule.Ins.hostFishing = !hostFishing;
    this.close();
  }
}

const chosenOf = (choices: readonly Choice[]): string => choices.find(({ isChosen }) => isChosen)?.text ?? '';
