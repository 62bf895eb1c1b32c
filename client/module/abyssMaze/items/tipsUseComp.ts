import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import type { MazeEvent } from '#client/rules/abyssMaze/board';

/** Says where a chosen tool can be used. It gets the tool; 0 for none. */
@RefClass
export class tipsUseComp extends BaseComponent<MazeEvent | 0> {
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameLabel) accessor lb_use!: GameLabel;

  override setData(tool: MazeEvent | 0): void {
    super.setData(tool);
    this.node.active = tool > 0;
    if (!tool) return;
    const { icon, name } = AbyssMazeEventLO.get(tool)!;
    this.icon.source = icon;
    this.lb_use.string = i18n`${name}用在哪块石板上？`;
  }
}
