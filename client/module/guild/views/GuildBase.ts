import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BaseView } from '#client/extension/ui/BaseView';
import { GuildModule } from '#client/module/guild/GuildModule';
import { EGuildPositionType_Guild_Enum as Position } from '#client/proxy/proto/GuildProto';

const isMember = (position: Position): boolean => position > Position.EGuildPositionTypeNone;

/** The full screens of the guild. */
export abstract class GuildBaseView extends BaseView {
  override useDefaultAnimation = false;
  override isOpaque = true;
  isOpenTo = isMember;
  protected readonly guild = GuildModule.Ins;
}

export abstract class GuildBasePanel extends BasePanel {
  /** It closes once the player's position is one that has no business there. */
  isOpenTo = isMember;
  protected readonly guild = GuildModule.Ins;
}

export const isClosedTo = (position: Position) => (view: BaseView): boolean =>
  (view instanceof GuildBaseView || view instanceof GuildBasePanel) && !view.isOpenTo(position);

/** A sign over the ground of its flag. */
export function showFlag(sign: GameSprite, ground: GameSprite, { avatar, icon }: { avatar: string; icon: string }): void {
  sign.source = avatar && ResPathUtils.getShuzhiPath(avatar);
  ground.source = icon && ResPathUtils.getShuzhiPath(icon);
}
