import { BaseItemType } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { playFinish } from '#client/module/toyTransform/utils/playFinish';
import { HeroStarComponent } from '#client/pieces/item/HeroStarComponent';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import type { ToyRecord } from '#client/rules/heroArtifact';

type Finished = { toyInfo: ToyRecord; closeCb: () => void };

/** The last break-through is done: there is nothing left that the workshop could do for this toy. */
@RefClass
export class ToyTransformFinishView extends BasePanel {
  override skinName = 'toyTransform/prefabs/toyTransformFinishView';
  @child(GameSpine) accessor _spineFinishLabel!: GameSpine;
  @child(GameSpine) accessor _spineStarFly!: GameSpine;
  @child(GameSprite) accessor toyIcon!: GameSprite;
  @child(HeroStarComponent) accessor toyStars!: HeroStarComponent;
  @child(GameLabel) accessor _lbToy!: GameLabel;
  @child(GameButton) accessor btnSure!: GameButton;
  #finished: Finished | null = null;

  override addEvents(): void {
    this.needs.tap(this.btnSure, this._onClickSure);
  }

  override updateView(finished: Finished): void {
    this.#finished = finished;
    this._updateView();
  }

  override onClose(): void {
    this.#finished?.closeCb();
  }

  private _updateView(): void {
    const { uuid, code } = this.#finished!.toyInfo;
    const toy = EntityDataLoader.Ins.getDataLoader({ type: Entity.EEntityTypeHeroArtifact, code, uuid })!;
    playFinish(this._spineFinishLabel, this._spineStarFly, 'biaoti_dachengjinjiang');
    this.toyIcon.source = toy.icon;
    this.toyIcon.node.scale = 2;
    this._lbToy.string = toy.name;
    const { starInfo } = toy.getItemRenderData(BaseItemType.Normal);
    if (starInfo) this.toyStars.data = starInfo;
  }

  private _onClickSure(): void {
    this.close();
  }
}
