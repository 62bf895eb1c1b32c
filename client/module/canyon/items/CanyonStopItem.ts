import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';

export interface CanyonStopItemVo {
  stage: number;
  state: 'passed' | 'here' | 'ahead';
  /** Of the boss who waits there; empty for none. */
  boss: string;
}

/** A stone on the way to the next boss. */
@RefClass
export class CanyonStopItem extends BaseComponent<CanyonStopItemVo> {
  @child(GameSprite) accessor stone!: GameSprite;
  @child(GameSprite) accessor boss!: GameSprite;
  @child(GameLabel) accessor lb_number!: GameLabel;

  override setData(data: CanyonStopItemVo): void {
    super.setData(data);
    this.stone.source = `canyon/new_ui/stone_${data.state}`;
    this.boss.source = data.boss ? ResPathUtils.getShuzhiPath(data.boss) : '';
    this.lb_number.string = data.state === 'passed' || data.boss ? '' : String(data.stage);
  }
}
