import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Bill } from '#host/Till';
import type { HostParts } from '#host/HostParts';

const PATH = /^\/pay\/([\w-]+)(?:\?.*)?$/;
const LONGEST_ANSWER = 100;

export const paymentAddress = (origin: string, id: string): string => `${origin}/pay/${id}`;
export const isPayment = ({ url = '' }: IncomingMessage): boolean => PATH.test(url);

/** The page on which an order is paid, or not. Only what is pressed there settles it. */
export async function answerPayment(request: IncomingMessage, response: ServerResponse, { till }: HostParts): Promise<void> {
  const id = PATH.exec(request.url!)![1]!;
  if (request.method === 'POST') {
    let answer = '';
    for await (const piece of request.setEncoding('utf8')) {
      answer += piece;
      if (answer.length > LONGEST_ANSWER) return void response.writeHead(413).end();
    }
    if (answer !== 'paid' && answer !== 'cancelled') return void response.writeHead(400).end();
    const isSettled = till!.settle(id, answer === 'paid');
    return void response.writeHead(isSettled || answer === 'cancelled' ? 204 : 410).end();
  }
  response.writeHead(200, {
    'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store', 'referrer-policy': 'no-referrer',
    'content-security-policy': "default-src 'none'; style-src 'unsafe-inline'; script-src 'unsafe-inline'; connect-src 'self'; frame-ancestors 'self'",
  });
  response.end(page(till!.find(id)));
}

const escaped = (text: string): string => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function page(bill: Bill | null): string {
  const content = bill
    ? `<h1>${escaped(bill.name)}</h1><p class="price">${bill.price}<small> 元</small></p>
       <p>镇上的收银台只收假钱：<b>不会真的扣款。</b></p>
       <button id="paid">确认支付</button><button id="cancelled">取消</button>`
    : '<h1>订单已关闭</h1><p>它已经付过、取消或过期了，这里不会再收钱。</p><button id="cancelled">返回</button>';
  return `<!doctype html><html lang="zh-Hans"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>小镇收银台</title><style>
body{margin:0;min-height:100vh;display:grid;place-items:center;background:#2b2350cc;font:700 18px/1.6 sans-serif;color:#6b4423;text-align:center}
main{width:min(340px,84vw);padding:28px 24px 32px;border:4px solid #7b4a24;border-radius:28px;background:linear-gradient(#ffe9c4,#f6cf97);box-shadow:0 8px 0 #7b4a24}
h1{margin:0;font-size:24px;color:#c2501a}.price{margin:8px 0;font-size:52px;line-height:1.1}small{font-size:22px}
button{display:block;width:100%;margin-top:14px;padding:14px;border:3px solid #7b4a24;border-radius:18px;background:#8ecbff;font:inherit;font-size:20px;color:#3b2a4a;cursor:pointer}
#paid{background:linear-gradient(#ffe27a,#ffb321)}button:disabled{opacity:.5}
</style><main>${content}<p id="failed" hidden>没有连上收银台，请再试一次</p></main><script>
for (const button of document.querySelectorAll('button')) button.onclick = async () => {
  const buttons = document.querySelectorAll('button');
  buttons.forEach((each) => (each.disabled = true));
  try {
    const { ok, status } = await fetch(location.pathname, { method: 'POST', body: button.id });
    if (status === 410) return location.reload();
    if (!ok) throw new Error();
    if (parent !== window) parent.postMessage(button.id, location.origin);
    else document.querySelector('main').innerHTML = '<h1>' + (button.id === 'paid' ? '支付成功' : '已取消') + '</h1><p>可以回到游戏里去了。</p>';
  } catch {
    buttons.forEach((each) => (each.disabled = false));
    document.getElementById('failed').hidden = false;
  }
};
</script></html>`;
}
