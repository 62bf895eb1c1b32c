import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BaseView } from '#client/extension/ui/BaseView';
import { GuildModule } from '#client/module/guild/GuildModule';

/** The full screens of the guild. */
export abstract class GuildBaseView extends BaseView {
  override useDefaultAnimation = false;
  override isOpaque = true;
  readonly isForMembers: boolean = true;
  protected readonly guild = GuildModule.Ins;
}

export abstract class GuildBasePanel extends BasePanel {
  /** It closes when the player leaves his guild. */
  readonly isForMembers: boolean = true;
  protected readonly guild = GuildModule.Ins;
}

export const isForMembers = (view: BaseView): boolean => (view instanceof GuildBaseView || view instanceof GuildBasePanel) && view.isForMembers;

/** A sign over the ground of its flag. */
export function showFlag(sign: GameSprite, ground: GameSprite, { avatar, icon }: { avatar: string; icon: string }): void {
  sign.source = avatar && ResPathUtils.getShuzhiPath(avatar);
  ground.source = icon && ResPathUtils.getShuzhiPath(icon);
}
