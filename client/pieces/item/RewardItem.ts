import { COLOR_2_FONT_COLOR } from '#client/core/constant/quality';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { optionalChild } from '#client/extension/prefab/child';
import { EntityComponent } from '#client/pieces/item/EntityComponent';

/** A reward as a line: its icon, and its name with the count in the colour of its quality. */
@RefClass
export class RewardItem extends EntityComponent {
  @optionalChild(GameSprite) accessor icon: GameSprite | null = null;
  @optionalChild(GameRichText) accessor text: GameRichText | null = null;
  /** Draws only while it's seen or in use. */
  private _nodeEnable = false;

  imlp(): void {
    this._nodeEnable = true;
    this.draw();
  }

  recover(): void {
    this._nodeEnable = false;
    this._loader = null;
  }

  protected override onEnable(): void {
    this.imlp();
  }

  protected override onDisable(): void {
    this._nodeEnable = false;
  }

  protected override draw(): void {
    if (!this._nodeEnable) return;
    if (this.icon) this.icon.source = this._loader?.icon ?? '';
    if (this.text) this.text.string = this._loader ? line(this._loader) : '';
  }
}

function line({ name, num, color }: BaseEntityDataLoader): string {
  const count = NumberFormatUtils.formatNumStyle1(num, num >= 0 ? 'x' : '');
  return `<color=${COLOR_2_FONT_COLOR[color]}> ${name} ${count}</color>`;
}
