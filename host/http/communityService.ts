/*
 * Answers two requests that go through the asker's account: one redeems a gift code in the forum
 * for a player on a server, the other tells whether a phone is bound.
 */
import { CodeResult } from '#client/rules/community';
import type { HostParts } from '#host/HostParts';
import { askerOf } from '#host/http/asker';
import { valueOf, type HttpServices } from '#host/http/HttpServices';

/** What players do beside the game: gift codes, and a phone that belongs to the account. */
export function addCommunityService(http: HttpServices, parts: HostParts): void {
  const { accounts } = parts;

  http.on('exchange_api', 'get_code', (query): { success: CodeResult } => {
    const [server, player] = [valueOf(query, 'area'), valueOf(query, 'player_id')].map(Number) as [number, number];
    return { success: parts.forum!.redeem(askerOf(parts, query), server, player, query.get('code_id') ?? '') };
  });

  http.on('game_api', 'Vrek_checkUserApi', (query) => {
    const account = accounts.accountOf(query.get('user_id') ?? '');
    if (!account) return { code: 1 };
    // An empty phone number means that none is bound; `tmp_account` is its exact opposite.
    const bound = accounts.phoneOf(account) !== '';
    return { code: 0, content: { bound, tmp_account: !bound } };
  });
}
