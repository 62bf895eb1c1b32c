/*
 * Logs an account in, or registers it, over HTTP and writes the outcome into the shared
 * AgentState. Both ways build a parameter list, sign it and send it; the answer then leads to
 * success, to another try or to a failure event. The parameter object doubles as the identity of
 * the attempt, so answers to an earlier one are dropped. The login host has to be known from
 * AgentConfig before either is called.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { AgentEventType } from '#client/core/agent/AgentEventType';
import type { AgentState } from '#client/core/agent/AgentState';
import { localAccounts } from '#client/core/agent/localAccounts';
import { SocketStatusType } from '#client/core/agent/SocketStatusType';
import { GameHttp, GameHttpMethodType } from '#client/core/http/GameHttp';
import { HostType } from '#client/core/http/HostType';
import { HttpMgr, httpParameters, type HttpParameters } from '#client/core/http/HttpMgr';
import { parseReply, readReply, refusalText } from '#client/core/http/readReply';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { Timer } from '#client/extension/time/Timer';
import { ReplyStatus, type AccountReply } from '#client/proxy/proto/HttpProto';

/**
 * Counts all requests of one attempt, the first included: the counter goes 3, 2, 1 and fails on
 * reaching 0, so there are at most two repeats.
 */
const TRIES = 3;
const RETRY_SECONDS = 1;

/** Shows an account to the account server. A newer login ends an older one. */
export class AccountLogin {
  /**
   * Compared by reference, so each attempt needs a parameter object of its own, even for the same
   * account.
   */
  #latest: HttpParameters | null = null;
  readonly #retry = new Timer();

  constructor(private readonly agent: AgentState) {}

  register(account: string): void {
    this.#send(account, this.#credentials('register', account));
  }

  login(account: string): void {
    const { agent, loginChannelType } = AgentConfig.Ins;
    const { _cch_id, _app_id } = this.agent;
    const { username = '', timestamp = '', suidSignStr = '' } = this.agent._loginExtData;
    const parameters = this.#credentials('login', account);
    if (_cch_id) parameters.add('cch_id', _cch_id);
    if (_app_id) parameters.add('app_id', _app_id);
    parameters.add('channelType', String(loginChannelType));
    // The service gets these as one JSON text; the defaults above keep the three login fields in
    // it as empty strings when they are unset.
    parameters.add('ext', JSON.stringify({ suid: this.agent.suid, username, timestamp, suidSignStr }));
    // Sent only when set; AgentConfig.updateAgent sets it to 1 for a launch handed over during the
    // run.
    if (agent?.skipSdk !== undefined) parameters.add('skipSdk', String(agent.skipSdk));
    this.#send(account, parameters);
  }

  #credentials(action: string, account: string): HttpParameters {
    return httpParameters({
      action,
      username: account,
      password: account,
      game_uin: account,
      token: this.agent._sdkToken,
      os_code: this.agent._osCode,
      platform: AgentConfig.Ins.AGENT_CODE,
    });
  }

  #send(account: string, parameters: HttpParameters): void {
    // The signature is calculated from the parameters as they stand, so it has to be added last.
    // Repeats send the same signed list again.
    parameters.add('sign', GameHttp.Ins.calSign(parameters, GameHttpMethodType.Get));
    // Stops a repeat that an earlier attempt still has waiting; its answer under way is caught by
    // the comparison with #latest.
    this.#retry.stop();
    this.#latest = parameters;
    this.agent._loginPhpTryTimes = TRIES;
    SDKMgr.Ins.nodeRecord(ReportType.RequirePhpLogin);
    this.#ask(account, parameters);
  }

  #ask(account: string, parameters: HttpParameters): void {
    const answered = (error: string, text: string | null) => {
      // This has to come before anything touches the try counter, which a newer attempt has
      // already reset for itself.
      if (parameters !== this.#latest) return;
      const reply = readReply<AccountReply>(error, text);
      // An answer that can't be parsed, or has no status, counts as Refused. A status above Done
      // is final and fails at once; the others are tried again while tries are left.
      const status = parseReply<AccountReply>(text)?.status ?? ReplyStatus.Refused;
      if (reply) this.#accepted(account, reply);
      else if (status > ReplyStatus.Done) this.#failed(text, status);
      else if (--this.agent._loginPhpTryTimes > 0) {
        this.#retry.later(RETRY_SECONDS, () => this.#ask(account, parameters));
      } else this.#failed(text, status);
    };
    HttpMgr.Ins.get(AgentConfig.Ins.getHost(HostType.Login)!, answered, parameters);
  }

  /**
   * Fills in account, token and channel before it tells the login manager, so that the handler
   * finds them set. A channel from a later launch wins over the one in the reply.
   */
  #accepted(account: string, reply: AccountReply): void {
    const { agent } = this;
    agent._account = account;
    agent._tokenFromPhp = reply.token;
    if (reply.suid) agent._loginExtData = { ...agent._loginExtData, suid: reply.suid };
    agent._channel = agent._channelTemp || reply.channel;
    agent.loginStatus = SocketStatusType.PHP_LOGIN_SUCCESS;
    if (!AgentConfig.Ins.useThirdSystem) localAccounts.remember(account, agent._sdkToken);
    UserCacheMgr.Ins.login(account);
    named('LoginMgr')?.phpLoginSuccessHandler();
  }

  /** Listeners get the service's answer as `status`. */
  #failed(text: string | null, status: ReplyStatus): void {
    SDKMgr.Ins.nodeRecord(ReportType.PhpLoginFail);
    // A new account can be made then: whoever has asked offers it.
    if (status !== ReplyStatus.NoSuchAccount) PopMgr.Ins.show(i18n(refusalText(text) || '登录失败，请重试'));
    this.agent.dispatchEvent(AgentEventType.LoginLoginError, { errorCode: 0, status });
  }
}
