import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import type { ToyChoice } from '#client/module/toyTransform/items/ToyTransformSelectViewItem';
import { copyKeys } from '#client/module/toyTransform/utils/copies';
import { ToyTransformUtil } from '#client/module/toyTransform/utils/ToyTransformUtil';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import type { HeroArtifact_GameDef_S2C as Toy } from '#client/proxy/proto/GameDefProto';
import { isFood, nextBreakThrough } from '#client/rules/heroArtifact';
import { Node } from '#engine/Node';

/** With `toyInfo`: the toys that its break-through takes, as copy keys; else the one to transform. */
export type ToySelection = {
  isShowAll: boolean;
  toyInfo?: Toy;
  selectedUuids?: readonly string[];
  confirmSelect?: (keys: readonly string[]) => void;
  cb?: (toy: Toy) => void;
};

const COLOR_NAMES: Record<number, string> = { 3: '蓝色', 4: '紫色', 5: '橙色', 6: '红色', 7: '红色专属', 8: '金色' };

/** Where the list is. */
const [ABOVE_BUTTON, DOWN_TO_THE_RIM] = [{ height: 730, y: 6 }, { height: 826, y: -42 }];

/** Chooses a toy, or those that another one swallows. */
@RefClass
export class ToyTransformSelectView extends BasePanel {
  override skinName = 'toyTransform/prefabs/toyTransformSelectView';
  @child(GameButton) accessor btnSure!: GameButton;
  @child(GameButton) accessor btn_empty!: GameButton;
  @child(Node) accessor btnNode!: Node;
  @child(GameLabel) accessor labelTip!: GameLabel;
  @child(ScrollerListComponent, 'ScrollView') accessor toys!: ScrollerListComponent<ToyChoice>;
  private _curSelectUuids: string[] = [];
  #selection: ToySelection = { isShowAll: true };

  override addEvents(): void {
    this.needs.tap(this.btnSure, this.#confirm);
    this.needs.tap(this.btn_empty, () => {
      this.close();
      JumpMgr.Ins.jumpTo(Module.ToyMaker);
    });
  }

  override updateView(selection: ToySelection): void {
    this.#selection = selection;
    this._curSelectUuids = [...(selection.selectedUuids ?? [])];
    this._updateShow();
  }

  private _updateShow(): void {
    const { toyInfo } = this.#selection;
    this.btnNode.active = toyInfo !== undefined;
    Object.assign(this.toys.node, toyInfo ? ABOVE_BUTTON : DOWN_TO_THE_RIM);
    this.labelTip.string = i18n('谁来看医生？');
    const step = toyInfo && ToyTransformUtil._getUpSectionConfig(toyInfo, true);
    if (step) {
      const [color, stars, num] = step.costs[0]!;
      this.labelTip.string = i18n`需放入${stars}星${i18n(COLOR_NAMES[color]!)}品质玩具：${this._curSelectUuids.length}/${num}`;
    }
    const choices = toyInfo ? this.#food(toyInfo) : this.#patients();
    this.toys.replaceAll(choices.map((choice, index) => ({ ...choice, index, color: HeroArtifactLO.get(choice.toyInfo.code)!.color })));
  }

  /** Every toy of a record by itself. */
  #food(eater: Toy): Omit<ToyChoice, 'index' | 'color'>[] {
    const step = nextBreakThrough(eater);
    const food = HeroArtifactModule.Ins.spareToys.filter((toy) => step !== null && isFood(toy.code, step));
    return food.flatMap((toyInfo) => copyKeys(toyInfo).map((fakeUuid) => ({
      toyInfo,
      fakeUuid,
      canSelect: true,
      selected: this._curSelectUuids.includes(fakeUuid),
      cb: () => this.#toggle(fakeUuid),
    })));
  }

  /** Who is done needs no doctor. */
  #patients(): Omit<ToyChoice, 'index' | 'color'>[] {
    const choose = (toy: Toy): void => {
      this.close();
      this.#selection.cb?.(toy);
    };
    const starsOf = ({ code }: Toy): number => HeroArtifactLO.get(code)!.color * 10 + HeroArtifactLO.get(code)!.sectionLevel;
    return HeroArtifactModule.Ins.artifactList.filter((toy) => nextBreakThrough(toy))
      .sort((a, b) => b.level - a.level || Number(Boolean(b.heroUuid)) - Number(Boolean(a.heroUuid)) || starsOf(b) - starsOf(a))
      .map((toyInfo) => ({ toyInfo, fakeUuid: toyInfo.uuid, canSelect: true, cb: choose }));
  }

  #toggle(key: string): void {
    const needed = nextBreakThrough(this.#selection.toyInfo!)!.costs[0]![2];
    if (this._curSelectUuids.includes(key)) this._curSelectUuids = this._curSelectUuids.filter((chosen) => chosen !== key);
    else if (this._curSelectUuids.length < needed) this._curSelectUuids.push(key);
    this._updateShow();
  }

  #confirm(): void {
    this.close();
    this.#selection.confirmSelect?.(this._curSelectUuids);
  }
}
