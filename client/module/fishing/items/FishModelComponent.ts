import { FishLO } from '#client/config/lo/FishLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine } from '#client/extension/display/GameSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';

/** A living fish: its data is the code. */
@RefClass
export class FishModelComponent extends BaseComponent<number> {
  loadCompletedHandle: (() => void) | null = null;

  get spine(): GameSpine {
    return this.getComponent(GameSpine)!;
  }

  override setData(code: number): void {
    super.setData(code);
    const model = FishLO.get(code)?.model ?? '';
    this.spine.setLoadCompletedHandle(() => this.loadCompletedHandle?.());
    this.spine.source = model && ResPathUtils.getModelPath(`${model}/${model}`);
  }

  /** It doesn't want to be here. */
  struggle(): void {
    this.spine.play('zhengzha', true);
  }

  override reset(): void {
    this.spine.play('daiji', true);
  }
}
