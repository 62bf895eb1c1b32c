import { ActivityLO } from '#client/config/lo/ActivityLO';
import type { Game } from '#host/game/Game';
import { changesOf } from '#host/module/activity/runs';
import { tellActivities } from '#host/module/activity/tell';

type Change = { code: number; begins?: number | null; lasts?: number; content?: object; server?: number };

/**
 * Lets an activity begin or end for everybody on a server, in seconds from now on: `activity {"code": 407, "begins": -90000, "lasts": 600000}`.
 * With `"begins": null` it doesn't run. `content` takes the place of its configuration. The code alone brings back what its table says.
 */
export function registerActivityCommand(game: Game): void {
  game.parts.control.register('activity', ({ code, begins, lasts = 0, content, server = 1 }: Change) => game.change(() => {
    if (!ActivityLO.get(code)) throw new Error(`no activity ${code}; there are ${ActivityLO.store.getKeys().join(', ')}`);
    const realm = game.realm(server);
    const changes = changesOf(realm);
    const startDt = game.clock.now + (begins ?? 0);
    changes[code] = {
      ...(begins !== undefined && { period: begins === null ? null : { startDt, endDt: lasts && startDt + lasts } }),
      ...(content && { content: JSON.stringify(content) }),
    };
    for (const player of realm.players) tellActivities(player);
    return changes[code];
  }));
}
