import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { AbyssMazeHeroProxy } from '#client/module/abyssMaze/AbyssMazeHeroProxy';
import { MineClearanceEventType } from '#client/module/abyssMaze/MineClearanceEventType';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import type { CanyonFormationHeroItemItemVo } from '#client/module/canyon/items/CanyonFormationHeroItemItem';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { MazeEvent } from '#client/rules/abyssMaze/board';
import { attemptCosts } from '#client/rules/attempts';

/** Those who have fallen in the maze: a potion wakes one of them, and diamonds do where there is none. */
@RefClass
export class RiseView extends BasePanel {
  override skinName = 'maze/prefabs/riseView';
  @child(ListView) accessor fallen!: ListView<CanyonFormationHeroItemItemVo>;
  @child(GameLabel) accessor lb_potions!: GameLabel;
  @child(ColorCostBtnComponent) accessor btn_rise!: ColorCostBtnComponent;
  @child(CommonButtonComponent) accessor btn_wait!: CommonButtonComponent;
  #chosen = '';

  override init(): void {
    this.fallen.addItemTouchEvent((_node, index) => this.#choose(this.fallen.dataProvider[index]!.hero.uuid), this);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_wait, this.close);
    this.needs.tap(this.btn_rise, () => void (this.btn_rise.canPay() && AbyssMazeHeroProxy.Ins.RiseRequest({ uuid: this.#chosen })));
    this.needs.listen(MineClearanceModule.Ins, MineClearanceEventType.InfoUpdate, () => (this.#fallen.length ? this.updateView() : this.close()));
  }

  override updateView(): void {
    const { Ins: maze } = MineClearanceModule;
    const potions = maze.toolsLeft(MazeEvent.Potion);
    this.lb_potions.string = potions ? i18n`还有${potions}瓶药水，叫醒一位用一瓶` : i18n('药水用完了');
    const [[type, code, num]] = attemptCosts(Module.AbyssMaze, maze.getModuleData()?.risen ?? 0, 1) as [[number, number, number]];
    this.btn_rise.cost = potions ? null : { type, code, num };
    const chosen = this.#fallen.find(({ hero }) => hero.uuid === this.#chosen) ?? this.#fallen[0];
    this.#choose(chosen?.hero.uuid ?? '');
  }

  get #fallen(): CanyonFormationHeroItemItemVo[] {
    return MineClearanceModule.Ins.travellers.filter(({ life }) => life === 0);
  }

  #choose(uuid: string): void {
    this.#chosen = uuid;
    this.fallen.dataProvider = this.#fallen.map((traveller) => ({ ...traveller, isChosen: traveller.hero.uuid === uuid }));
  }
}
