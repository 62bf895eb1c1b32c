import { BasePanel } from '#client/extension/ui/BasePanel';

/** A panel that fills the screen: nothing is to be seen or tapped beside it. */
export abstract class ScreenPanel extends BasePanel {
  override darkAlpha = 0;
  override isClickMaskerToClose = false;
  override isOpaque = true;
}
