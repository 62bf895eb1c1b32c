import { HeroLO } from '#client/config/lo/HeroLO';
import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import type { ChildState } from '#client/extension/list/childStates';
import { ListItemRenderComponent } from '#client/extension/list/ListItemRenderComponent';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { pictureOf } from '#client/module/magical/items/MagicalBigItem';
import { MagicalUpStarItemSelectPanelItem, type StarFood } from '#client/module/magical/items/MagicalUpStarItemSelectPanelItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import type { Magical } from '#client/module/magical/types/Magical';
import { markOf, uuidOf, type ChosenUnits } from '#client/module/magical/utils/chosenUnits';
import { isSpare } from '#client/module/magical/utils/food';
import { lookForPieces } from '#client/module/magical/utils/lookForPieces';
import { passesFor } from '#client/rules/magical';

export type StoveToFill = {
  chooseMap: ChosenUnits;
  magicalCode: number;
  needNum: number;
  excludeUuid: string;
  onMapUpdate(chosen: ChosenUnits, last: Magical): void;
};

/** What may go into the stove to raise an entry. As soon as there is enough the panel closes. */
@RefClass
export class MagicalUpStarItemSelectPanel extends BasePanel {
  override skinName = 'magical/prefabs/magicalUpStarItemSelectPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<StarFood>;
  /** What lies in the stove, and the places that are still free. */
  @child(ListView) accessor grate!: ListView<string>;
  @child(GameLabel) accessor progress!: GameLabel;
  @child(GameButton) accessor btn_empty!: GameButton;
  #stove!: StoveToFill;
  #chosen: ChosenUnits = {};

  override init(): void {
    this.list.setItemComponent(MagicalUpStarItemSelectPanelItem);
    this.grate.setItemComponent(GrateItem);
  }

  override initRunData(stove: StoveToFill): void {
    this.#stove = stove;
    this.#chosen = { ...stove.chooseMap };
  }

  override addEvents(): void {
    this.needs.tap(this.btn_empty, lookForPieces);
  }

  override updateView(): void {
    const { magicalCode, needNum, excludeUuid } = this.#stove;
    const fitting = MagicalModule.Ins.uuid2MagicalMap.getValues().filter(({ uuid, code }) => uuid !== excludeUuid && passesFor(code, magicalCode));
    fitting.sort((a, b) => Number(isSpare(b)) - Number(isSpare(a)) || b.num - a.num);
    this.list.replaceAll(fitting.map((magical): StarFood => ({
      magical,
      chosen: this.#countOf(magical),
      lock: whyLocked(magical),
      change: (by) => this.#change(magical, by),
    })));
    const fed = Object.keys(this.#chosen).map((mark) => pictureOf(MagicalLO.get(MagicalModule.Ins.getMagical(uuidOf(mark))!.code)!));
    this.grate.dataProvider = Array.from({ length: needNum }, (_, index) => fed[index] ?? '');
    this.progress.string = i18n`已放入 ${fed.length}/${needNum}`;
  }

  #countOf({ uuid }: Magical): number {
    return Object.keys(this.#chosen).filter((mark) => uuidOf(mark) === uuid).length;
  }

  #change(magical: Magical, by: 1 | -1): void {
    const count = this.#countOf(magical);
    if (by > 0) this.#chosen[markOf(magical.uuid, count + 1)] = true;
    else delete this.#chosen[markOf(magical.uuid, count)];
    this.#stove.onMapUpdate({ ...this.#chosen }, magical);
    if (Object.keys(this.#chosen).length >= this.#stove.needNum) this.close();
    else this.updateView();
  }
}

@RefClass
export class GrateItem extends ListItemRenderComponent<string> {
  img_unit(): ChildState {
    return { source: this.data };
  }
}

function whyLocked(magical: Magical): string {
  const wearer = HeroModule.Ins.getHero(magical.heroUuid);
  if (wearer) return i18n`${HeroLO.get(wearer.code)!.name}正戴着它`;
  if (BattleFormationModule.Ins.isWorn(magical.uuid)) return i18n('编队里有宠物戴着它');
  return isSpare(magical) ? '' : i18n('培养过的神器，重生后才能放入');
}
