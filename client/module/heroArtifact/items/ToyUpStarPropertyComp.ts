import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { Node } from '#engine/Node';

/** What a toy gives now, and after its next star. */
export type StarProperty = { lbName: string; lbCurNUm: string; lbupNUm?: string; type?: number; showBg?: boolean; unShowArrow?: boolean };

/** Of a row that names a hero. */
const PAW = 'shuzhi/attr_paw_purple';
const FELT = 'toyMain/new_ui/tailor/felt';

@RefClass
export class ToyUpStarPropertyComp extends BaseComponent<StarProperty | null> {
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameSprite) accessor bg!: GameSprite;
  /** Patches have one, and are as red or blue as it. */
  @optionalChild(GameSprite) accessor sign: GameSprite | null = null;
  @child(Node) accessor arrow!: Node;
  @child(GameLabel) accessor lbName!: GameLabel;
  @child(GameLabel) accessor lbCurNum!: GameLabel;
  @child(GameLabel) accessor lbUpNum!: GameLabel;

  override setData(row: StarProperty | null): void {
    if (!row) return;
    super.setData(row);
    const { lbName, lbCurNUm, lbupNUm, type, showBg = false, unShowArrow = false } = row;
    this.lbName.string = lbName;
    this.lbName.color = type ? GeneralConfig.getAttrColor(type) : '#FFFFFF';
    this.lbCurNum.string = lbCurNUm;
    this.lbUpNum.string = lbupNUm ?? '';
    this.icon.source = '';
    this.bg.enabled = showBg;
    if (this.sign) {
      const sign = type ? GeneralConfig.getAttrIcon(type) : PAW;
      this.sign.source = sign;
      this.bg.source = FELT + sign.slice(sign.lastIndexOf('_'));
    }
    UIUtils.setNodeRenderAble(this.arrow, !unShowArrow);
  }
}
