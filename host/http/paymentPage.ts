import { answerIn, escaped, sendPage, type Page } from '#host/http/page';

export const paymentAddress = (origin: string, id: string): string => `${origin}/pay/${id}`;

/** The page on which an order is paid, or not. Only what is pressed there settles it. */
export const paymentPage: Page = {
  path: /^\/pay\/([\w-]+)(?:\?.*)?$/,
  async answer(request, response, { till }) {
    const id = paymentPage.path.exec(request.url!)![1]!;
    if (request.method === 'POST') {
      const answer = await answerIn(request);
      if (answer !== 'paid' && answer !== 'cancelled') return void response.writeHead(400).end();
      const isSettled = till!.settle(id, answer === 'paid');
      return void response.writeHead(isSettled || answer === 'cancelled' ? 204 : 410).end();
    }
    const bill = till!.find(id);
    const body = bill
      ? `<h1>${escaped(bill.name)}</h1><p class="price">${bill.price}<small> 元</small></p>
       <p>镇上的收银台只收假钱：<b>不会真的扣款。</b></p>
       <button id="paid" class="main">确认支付</button><button id="cancelled">取消</button>`
      : '<h1>订单已关闭</h1><p>它已经付过、取消或过期了，这里不会再收钱。</p><button id="cancelled">返回</button>';
    sendPage(response, { title: '小镇收银台', body: `${body}<p id="failed" hidden>没有连上收银台，请再试一次</p>`, script: SCRIPT });
  },
};

const SCRIPT = `for (const button of document.querySelectorAll('button')) button.onclick = async () => {
  const buttons = document.querySelectorAll('button');
  buttons.forEach((each) => (each.disabled = true));
  try {
    const { ok, status } = await fetch(location.pathname, { method: 'POST', body: button.id });
    if (status === 410) return location.reload();
    if (!ok) throw new Error();
    leave(button.id, button.id === 'paid' ? '支付成功' : '已取消');
  } catch {
    buttons.forEach((each) => (each.disabled = false));
    document.getElementById('failed').hidden = false;
  }
};
`;
