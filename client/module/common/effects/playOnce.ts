import type { GameSpine } from '#client/extension/display/GameSpine';

/** Shows an effect for as long as it plays. */
export function playOnce(effect: GameSpine, action: string, then?: () => void): void {
  effect.node.active = true;
  effect.playThen(action, () => {
    effect.node.active = false;
    then?.();
  });
}
