import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';

/** A page of the rank window. It lies over the window's frame, whose button can still be tapped. */
export abstract class RankPage extends BaseView {
  override isBlockInputEvents = false;
  @child(GameLabel) accessor lb_title!: GameLabel;
}
