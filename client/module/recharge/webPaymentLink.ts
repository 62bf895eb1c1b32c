import { AgentMgr } from '#client/core/agent/AgentMgr';
import { isWebAddress } from '#client/extension/utils/outsideText';
import type { PaymentSwitchReply } from '#client/proxy/proto/HttpProto';

/** Where to pay in the browser; empty when the platform is to take the payment. It may hold the player's token: no log sees it. */
export function webPaymentLink(reply: PaymentSwitchReply | null): string {
  const { cut_payment_status, payment_url = '', is_inner_pay } = reply?.content ?? {};
  if (reply?.code !== 0 || !cut_payment_status || !isWebAddress(payment_url)) return '';
  if (!is_inner_pay) return payment_url;
  const { access_token, qvgid, selectServer, loginR, loginExtData } = AgentMgr.Ins;
  const values = {
    currency_code: 'USD',
    oauth_token: access_token,
    client_id: qvgid,
    server_id: selectServer?.area ?? '',
    role_id: loginR?.role?.playerId ?? 0,
    did: loginExtData.did ?? '',
  };
  return `${payment_url}?${Object.entries(values).map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`).join('&')}`;
}
