import type {
  AccountReply, HttpReply, PlayerServerReply, ServerListReply, ServerRecord, ServerRole,
} from '#client/proxy/proto/HttpProto';
import { Refusal, type HttpServices, type Query } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';

/** The platform whose accounts are made at their first login: the page of this host brings its own. */
const PAGE_PLATFORM = 'page';

export function addAccountService(http: HttpServices, { accounts, servers }: HostParts): void {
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

  http.on('server_api', 'get_playerServer', (query): PlayerServerReply => {
    const visited = accounts.serversOf(read(query, 'username'));
    const known = visited.servers.flatMap((id) => servers.find(id) ?? []);
    return { status: 1, servers: withRoles(known, visited.roles) };
  });

  http.on('server_api', 'get_AllServerList', (query): ServerListReply => {
    const { roles } = accounts.serversOf(read(query, 'username'));
    return {
      status: 1,
      groups: servers.groups.map(({ list }) => ({ list: withRoles(list, roles) })),
      recommended: withRoles(servers.recommended, roles),
    };
  });

  http.on('server_api', 'set_switchServer', (query): HttpReply => {
    const server = servers.find(Number(read(query, 'unitServer')));
    if (!server) throw new Refusal('服务器不存在');
    accounts.enterServer(read(query, 'username'), server.s_id);
    return { status: 1 };
  });
}

function withRoles(servers: ServerRecord[], roles: Record<string, ServerRole>): ServerRecord[] {
  return servers.map((server) => ({ ...server, playerList: roles[server.s_id] }));
}

function read(query: Query, name: string): string {
  const value = query.get(name);
  if (!value) throw new Refusal(`${name} is missing`);
  return value;
}
