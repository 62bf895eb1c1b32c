import type { HttpReply, PlayerServerReply, ServerListReply, ServerRecord } from '#client/proxy/proto/HttpProto';
import { Refusal, valueOf, type HttpServices, type Query } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';

/** Which servers there are, and what an account has on them. */
export function addServerService(http: HttpServices, { accounts, servers, roles }: HostParts): void {
  const roleOn = (server: ServerRecord, account: string) => roles.stateOf(account, server.s_id);
  const withRole = (account: string) => (server: ServerRecord): ServerRecord => {
    const role = roleOn(server, account);
    return role ? { ...server, playerList: { power: role.fightCap, head: role.avatar, name: role.name } } : server;
  };

  /** Every page can sign a request: only the token proves whose it is. */
  const accountOf = (query: Query): string => {
    const account = valueOf(query, 'username');
    if (!accounts.isToken(account, valueOf(query, 'token'))) throw new Refusal('请先登录');
    return account;
  };

  http.on('server_api', 'get_playerServer', (query): PlayerServerReply => {
    const account = accountOf(query);
    const last = accounts.lastServer(account);
    const lastUse = (server: ServerRecord) => (server.s_id === last ? Infinity : roleOn(server, account)?.lastSeen ?? 0);
    const used = servers.all.filter(lastUse).sort((a, b) => lastUse(b) - lastUse(a));
    return { status: 1, servers: used.map(withRole(account)) };
  });

  http.on('server_api', 'get_AllServerList', (query): ServerListReply => {
    const account = accountOf(query);
    return {
      status: 1,
      groups: servers.groups.map(({ list }) => ({ list: list.map(withRole(account)) })),
      recommended: servers.recommended.map(withRole(account)),
    };
  });

  http.on('server_api', 'set_switchServer', (query): HttpReply => {
    const account = accountOf(query);
    const server = servers.find(Number(valueOf(query, 'unitServer')));
    if (!server) throw new Refusal('服务器不存在');
    accounts.move(account, server.s_id);
    return { status: 1 };
  });
}
