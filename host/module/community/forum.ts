/*
 * Ties one game to the `Forum` interface: news of all realms, the code of the week, and redeeming
 * for an account.
 */
import { CodeResult } from '#client/rules/community';
import type { Forum } from '#host/Forum';
import type { Game } from '#host/game/Game';
import { latestNews } from '#host/module/chat/news';
import { codeOfWeek, redeem } from '#host/module/community/giftCodes';

const SHOWN_NEWS = 12;

export const forumOf = (game: Game): Forum => ({
  // Twelve from each realm are enough to find the twelve newest of all once they are sorted
  // together.
  news: (say) => game.change(() => game.realms.flatMap((realm) => latestNews(realm, SHOWN_NEWS, say))).sort((a, b) => b.at - a.at).slice(0, SHOWN_NEWS),
  codeOfWeek: () => codeOfWeek(game),
  redeem(account, serverId, playerId, code) {
    const player = game.playerOf(account, serverId);
    // A player id that isn't the account's own ends here, before a try is counted.
    return player?.id === playerId ? game.change(() => redeem(player, code)) : CodeResult.Unknown;
  },
});
