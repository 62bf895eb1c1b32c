/*
 * Answers the client's questions about servers: which ones an account has used, which ones there
 * are in their groups, and the move to another one. Each request first finds its account through
 * `askerOf`. Both lists then add what that account's role looks like, on a copy, so the shared
 * server records stay as they are.
 */
import type { HttpReply, PlayerServerReply, ServerListReply, ServerRecord } from '#client/proxy/proto/HttpProto';
import type { HostParts } from '#host/HostParts';
import { askerOf } from '#host/http/asker';
import { Refusal, valueOf, type HttpServices } from '#host/http/HttpServices';

/** Which servers there are, and what an account has on them. */
export function addServerService(http: HttpServices, parts: HostParts): void {
  const { accounts, servers, roles } = parts;
  const roleOn = (server: ServerRecord, account: string) => roles.stateOf(account, server.s_id);
  const withRole = (account: string) => (server: ServerRecord): ServerRecord => {
    const role = roleOn(server, account);
    return role ? { ...server, playerList: { power: role.fightCap, head: role.avatar, name: role.name } } : server;
  };

  http.on('server_api', 'get_playerServer', (query): PlayerServerReply => {
    const account = askerOf(parts, query);
    const last = accounts.lastServer(account);
    // The server last chosen counts as Infinity, so it comes first even without a role. With A
    // last chosen, B seen at 30, C at 50 and no role on D, the reply is A, C, B: D's 0 drops out
    // in the filter.
    const lastUse = (server: ServerRecord) => (server.s_id === last ? Infinity : roleOn(server, account)?.lastSeen ?? 0);
    const used = servers.all.filter(lastUse).sort((a, b) => lastUse(b) - lastUse(a));
    return { status: 1, servers: used.map(withRole(account)) };
  });

  http.on('server_api', 'get_AllServerList', (query): ServerListReply => {
    const account = askerOf(parts, query);
    return {
      status: 1,
      groups: servers.groups.map(({ list }) => ({ list: list.map(withRole(account)) })),
      recommended: servers.recommended.map(withRole(account)),
    };
  });

  http.on('server_api', 'set_switchServer', (query): HttpReply => {
    const account = askerOf(parts, query);
    const server = servers.find(Number(valueOf(query, 'unitServer')));
    if (!server) throw new Refusal('服务器不存在');
    accounts.move(account, server.s_id);
    return { status: 1 };
  });
}
