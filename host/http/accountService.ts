/*
 * Opens accounts over HTTP: registering and logging in share one path that checks the name, asks
 * an allowance of the sender's address, then has `Accounts` register or check the secret. Two
 * allowances, kept for as long as the service lives, count new accounts and wrong secrets apart.
 */
import { ReplyStatus, type AccountReply } from '#client/proxy/proto/HttpProto';
import { Accounts } from '#host/Accounts';
import type { HostParts } from '#host/HostParts';
import { Allowance } from '#host/http/Allowance';
import { Refusal, valueOf, type HttpServices, type Query } from '#host/http/HttpServices';

/** The platform whose accounts are made at their first login: the page of this host brings its own. */
const PAGE_PLATFORM = 'page';
const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

export function addAccountService(http: HttpServices, { accounts }: HostParts): void {
  const newAccounts = new Allowance(100, DAY);
  const wrongSecrets = new Allowance(20, 10 * MINUTE);

  const demandLeft = (allowance: Allowance, from: string): void => {
    if (!allowance.isLeft(from)) throw new Refusal('点击频繁， 请稍后重试');
  };

  const open = (query: Query, from: string, mayBeNew: boolean, refusal: string): AccountReply => {
    const [name, secret] = [valueOf(query, 'username'), valueOf(query, 'token')];
    if (!Accounts.isName(name)) throw new Refusal('账号只能用字母、数字和 _ . @ -', ReplyStatus.BadName);
    const isNew = !accounts.has(name);
    if (isNew && !mayBeNew) throw new Refusal('账号不存在', ReplyStatus.NoSuchAccount);
    const allowance = isNew ? newAccounts : wrongSecrets;
    // Asked before the secret is looked at, so an address that has used up its guesses can't learn
    // whether the next one is right.
    demandLeft(allowance, from);
    const isOpen = isNew ? accounts.register(name, secret) : accounts.check(name, secret);
    // Counts a new account that was made (true, true) or a known one whose secret was wrong
    // (false, false). A right login costs nothing.
    if (isNew === isOpen) allowance.take(from);
    if (!isOpen) throw new Refusal(refusal, ReplyStatus.WrongPassword);
    return { status: ReplyStatus.Done, token: accounts.tokenOf(name), suid: accounts.suidOf(name), channel: 'local' };
  };

  http.on('login_api', 'register', (query, from) => open(query, from, true, '账号已存在'));
  http.on('login_api', 'login', (query, from) => open(query, from, query.get('cch_id') === PAGE_PLATFORM, '密码错误'));
}
