import { answerIn, escaped, sendPage, type Page } from '#host/http/page';
import { speechFor, type Say } from '#host/http/speech';
import type { Bill } from '#host/Till';

export const paymentAddress = (origin: string, id: string): string => `${origin}/pay/${id}?lang={language}`;

/** The page on which an order is paid, or not. Only what is pressed there settles it. */
export const paymentPage: Page = {
  path: /^\/pay\/([\w-]+)(?:\?.*)?$/,
  async answer(request, response, { till, buildDir }) {
    const id = paymentPage.path.exec(request.url!)![1]!;
    if (request.method === 'POST') {
      const answer = await answerIn(request);
      if (answer !== 'paid' && answer !== 'cancelled') return void response.writeHead(400).end();
      const isSettled = till!.settle(id, answer === 'paid');
      return void response.writeHead(isSettled || answer === 'cancelled' ? 204 : 410).end();
    }
    const speech = speechFor(request, buildDir);
    const { say } = speech;
    const words = { paid: say('支付成功'), cancelled: say('已取消') };
    sendPage(response, speech, {
      title: say('小镇收银台'),
      body: `${bodyFor(till!.find(id), say)}<p id="failed" hidden>${say('没有连上收银台，请再试一次')}</p>`,
      script: `const words = ${JSON.stringify(words)};\n${SCRIPT}`,
    });
  },
};

function bodyFor(bill: Bill | null, say: Say): string {
  if (!bill) {
    return `<h1>${say('订单已关闭')}</h1><p>${say('它已经付过、取消或过期了，这里不会再收钱。')}</p><button id="cancelled">${say('返回')}</button>`;
  }
  return `<h1>${escaped(say(bill.name))}</h1><p class="price">${say('{0}<small> 元</small>', bill.price)}</p>
<p>${say('镇上的收银台只收假钱：<b>不会真的扣款。</b>')}</p>
<button id="paid" class="main">${say('确认支付')}</button><button id="cancelled">${say('取消')}</button>`;
}

const SCRIPT = `for (const button of document.querySelectorAll('button')) button.onclick = async () => {
  const buttons = document.querySelectorAll('button');
  buttons.forEach((each) => (each.disabled = true));
  try {
    const { ok, status } = await fetch(location.pathname, { method: 'POST', body: button.id });
    if (status === 410) return location.reload();
    if (!ok) throw new Error();
    leave(button.id, words[button.id]);
  } catch {
    buttons.forEach((each) => (each.disabled = false));
    document.getElementById('failed').hidden = false;
  }
};
`;
