import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { HeroDynamicModel } from '#client/module/hero/items/HeroDynamicModel';
import type { Hero } from '#client/module/hero/types/Hero';
import { playFinish } from '#client/module/toyTransform/utils/playFinish';

/** The hero comes out of the cabin, done from head to tail. */
@RefClass
export class HeroTransformFinishView extends BasePanel {
  override skinName = 'heroTransform/prefabs/heroTransformFinishView';
  @child(GameSpine) accessor _spineFinishLabel!: GameSpine;
  @child(GameSpine) accessor _spineStarFly!: GameSpine;
  @child(HeroDynamicModel) accessor _spineHero!: HeroDynamicModel;
  @child(GameLabel) accessor _lbToy!: GameLabel;
  @child(GameButton) accessor btnSure!: GameButton;
  data!: { heroInfo: Hero };

  override addEvents(): void {
    this.needs.tap(this.btnSure, this._onClickSure);
  }

  override updateView(data: { heroInfo: Hero }): void {
    this.data = data;
    this._updateView();
  }

  private _updateView(): void {
    const hero = HeroDataLoader.of(this.data.heroInfo);
    playFinish(this._spineFinishLabel, this._spineStarFly, 'huodechuanshiwanju');
    this._spineHero.model = hero.model;
    this._lbToy.string = hero.name;
  }

  private _onClickSure(): void {
    this.close();
  }
}
