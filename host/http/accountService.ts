import type { AccountReply } from '#client/proxy/proto/HttpProto';
import { Refusal, valueOf, type HttpServices } from '#host/http/HttpServices';
import type { HostParts } from '#host/HostParts';

/** The platform whose accounts are made at their first login: the page of this host brings its own. */
const PAGE_PLATFORM = 'page';

export function addAccountService(http: HttpServices, { accounts }: HostParts): void {
  const reply = (name: string): AccountReply => ({ status: 1, token: accounts.tokenOf(name), channel: 'local' });

  http.on('login_api', 'register', (query) => {
    const name = valueOf(query, 'username');
    if (!accounts.register(name, valueOf(query, 'token'))) throw new Refusal('账号已存在');
    return reply(name);
  });

  http.on('login_api', 'login', (query) => {
    const [name, secret] = [valueOf(query, 'username'), valueOf(query, 'token')];
    const known = query.get('cch_id') === PAGE_PLATFORM ? accounts.register(name, secret) : accounts.check(name, secret);
    if (!known) throw new Refusal('账号或密码错误');
    return reply(name);
  });
}
