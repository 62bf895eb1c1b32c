import type {
  AccountReply, HttpReply, PlayerServerReply, ServerListReply, ServerRecord,
} from '#client/proxy/proto/HttpProto';
import { playerKey, type PlayerState } from '#host/game/Player';
import { Refusal, type HttpServices, type Query } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';

/** The platform whose accounts are made at their first login: the page of this host brings its own. */
const PAGE_PLATFORM = 'page';

export function addAccountService(http: HttpServices, { accounts, servers, store }: HostParts): void {
  const reply = (name: string): AccountReply => ({ status: 1, token: accounts.tokenOf(name), channel: 'local' });

  http.on('login_api', 'register', (query) => {
    const name = read(query, 'username');
    if (!accounts.register(name, read(query, 'token'))) throw new Refusal('账号已存在');
    return reply(name);
  });

  http.on('login_api', 'login', (query) => {
    const [name, secret] = [read(query, 'username'), read(query, 'token')];
    const known = query.get('cch_id') === PAGE_PLATFORM ? accounts.register(name, secret) : accounts.check(name, secret);
    if (!known) throw new Refusal('账号或密码错误');
    return reply(name);
  });

  const roleOn = (server: ServerRecord, account: string) => store.read<PlayerState>(playerKey(account, server.s_id));
  const withRole = (account: string) => (server: ServerRecord): ServerRecord => {
    const role = roleOn(server, account);
    return role ? { ...server, playerList: { power: role.fightCap, head: role.avatar, name: role.name } } : server;
  };

  http.on('server_api', 'get_playerServer', (query): PlayerServerReply => {
    const account = read(query, 'username');
    const moved = accounts.movedTo(account);
    const lastUse = (server: ServerRecord) =>
      Math.max(roleOn(server, account)?.lastSeen ?? 0, moved?.server === server.s_id ? moved.at : 0);
    const used = servers.all.filter(lastUse).sort((a, b) => lastUse(b) - lastUse(a));
    return { status: 1, servers: used.map(withRole(account)) };
  });

  http.on('server_api', 'get_AllServerList', (query): ServerListReply => {
    const account = read(query, 'username');
    return {
      status: 1,
      groups: servers.groups.map(({ list }) => ({ list: list.map(withRole(account)) })),
      recommended: servers.recommended.map(withRole(account)),
    };
  });

  http.on('server_api', 'set_switchServer', (query): HttpReply => {
    const server = servers.find(Number(read(query, 'unitServer')));
    if (!server) throw new Refusal('服务器不存在');
    accounts.move(read(query, 'username'), server.s_id);
    return { status: 1 };
  });
}

function read(query: Query, name: string): string {
  const value = query.get(name);
  if (!value) throw new Refusal(`${name} is missing`);
  return value;
}
