/*
 * Shows an order and takes the decision on it. A GET looks the bill up in the till and draws
 * either the goods with two buttons or a notice that the order is closed. The script posts the id
 * of the pressed button to the same path, the POST settles the order, and the status that comes
 * back decides whether the page leaves, reloads or asks for another try.
 */
import { answerIn, escaped, sendPage, type Page } from '#host/http/page';
import { speechFor, type Say } from '#host/http/speech';
import type { Bill } from '#host/Till';

/**
 * The id goes in unencoded, so it must consist of letters, digits, `_` and `-`, or the page's
 * `path` won't match it.
 */
export const paymentAddress = (origin: string, id: string): string => `${origin}/pay/${id}?lang={language}`;

/** The page on which an order is paid, or not. Only what is pressed there settles it. */
export const paymentPage: Page = {
  path: /^\/pay\/([\w-]+)(?:\?.*)?$/,
  async answer(request, response, { till, buildDir }) {
    // Relies on the request having been chosen by this same `path`, hence no check for null:
    // `/pay/ab-1?lang=ja` gives `ab-1`.
    const id = paymentPage.path.exec(request.url!)![1]!;
    if (request.method === 'POST') {
      const answer = await answerIn(request);
      // The two words are the ids of the buttons; a body that is too long comes as null and ends
      // here too.
      if (answer !== 'paid' && answer !== 'cancelled') return void response.writeHead(400).end();
      const isSettled = till!.settle(id, answer === 'paid');
      // Paying an order that the till doesn't settle gives 410, on which the script reloads.
      // Cancelling gives 204 whatever the till says, since the player wants to leave in either
      // case.
      return void response.writeHead(isSettled || answer === 'cancelled' ? 204 : 410).end();
    }
    const speech = speechFor(request, buildDir);
    const { say } = speech;
    // The keys must match the button ids, because the script looks up its parting words with
    // `words[button.id]`.
    const words = { paid: say('支付成功'), cancelled: say('已取消') };
    sendPage(response, speech, {
      title: say('小镇收银台'),
      style: STYLE,
      body: `<h2>${say('小镇收银台')}</h2>${bodyFor(till!.find(id), say)}<p id="failed" hidden>${say('没有连上收银台，请再试一次')}</p>`,
      script: `const words = ${JSON.stringify(words)};\n${SCRIPT}`,
    });
  },
};

function bodyFor(bill: Bill | null, say: Say): string {
  // The lone button keeps the id `cancelled`, so going back posts a cancellation and leaves by the
  // usual path. Being the only button, it is also centred by the `button:only-of-type` rule.
  if (!bill) {
    return `<div class="says"><h1>${say('订单已关闭')}</h1><p>${say('它已经付过、取消或过期了，这里不会再收钱。')}</p></div><button id="cancelled">${
      say('返回')
    }</button>`;
  }
  // The name of the goods is data and gets escaped; the phrases carry markup such as `<b>` and
  // must not be.
  return `<div class="says"><p>${say('镇上的收银台只收假钱：<b>不会真的扣款。</b>')}</p></div>
<p class="goods">${escaped(say(bill.name))}</p><p class="price">${say('{0}<small> 元</small>', bill.price)}</p>
<button id="cancelled">${say('取消')}</button><button id="paid" class="main">${say('确认支付')}</button>`;
}

/** All lies on a picture of 720 × 1280, as large as the window allows; --u is one of its units. */
const STYLE = `body{--u:min(100vw/720,100vh/1280)}
main{width:calc(720*var(--u));height:calc(1280*var(--u));margin:0;padding:0;border:0;border-radius:0;box-shadow:none;background:url(/assets/recharge/new_ui/till.webp) center/100% 100%;font-size:calc(27*var(--u));line-height:1.4;isolation:isolate}
main>*{position:absolute;margin:0;box-sizing:border-box}
h2,.goods,button{color:#fff;paint-order:stroke fill;-webkit-text-stroke:calc(9*var(--u)) #5a2a0a}
h2{left:calc(150*var(--u));width:calc(420*var(--u));top:calc(18*var(--u));padding:calc(8*var(--u));border:calc(5*var(--u)) solid #7a2e12;border-radius:calc(26*var(--u));background:linear-gradient(#ffb06a,#f0662b);box-shadow:0 calc(6*var(--u)) 0 #6a240a;font-size:calc(42*var(--u));line-height:1.25}
h2::before{content:'';position:absolute;z-index:-1;inset:calc(22*var(--u)) calc(-48*var(--u)) calc(-8*var(--u));background:#ac4a1f;clip-path:polygon(0 0,100% 0,96% 50%,100% 100%,0 100%,4% 50%)}
.says{right:calc(18*var(--u));top:calc(122*var(--u));width:calc(420*var(--u));min-height:calc(120*var(--u));display:grid;place-content:center;padding:calc(14*var(--u)) calc(22*var(--u));border:calc(4*var(--u)) solid #3b2236;border-radius:calc(24*var(--u));background:#fffaf0}
.says::after{content:'';position:absolute;left:calc(40*var(--u));bottom:calc(-30*var(--u));width:calc(44*var(--u));height:calc(44*var(--u));border:solid #3b2236;border-width:0 0 calc(4*var(--u)) calc(4*var(--u));background:#fffaf0;transform:skewY(-38deg);clip-path:polygon(0 24%,100% 60%,100% 100%,0 100%)}
.says h1{font-size:calc(30*var(--u))}.says p{margin:0}.says b{color:#c4350f}
.goods{left:calc(34*var(--u));width:calc(284*var(--u));top:calc(616*var(--u));height:calc(70*var(--u));display:grid;place-content:center;color:#fff6c8;font-size:calc(36*var(--u));line-height:1}
.price{left:calc(370*var(--u));width:calc(300*var(--u));top:calc(328*var(--u));height:calc(104*var(--u));color:#d9301f;font-size:calc(88*var(--u));line-height:calc(104*var(--u))}small{font-size:calc(40*var(--u))}
button{top:calc(1072*var(--u));height:calc(100*var(--u));left:calc(102*var(--u));width:calc(210*var(--u));padding:0;border:calc(5*var(--u)) solid #24609e;border-radius:calc(28*var(--u));background:linear-gradient(#a4e4ff,#3d9ff0);box-shadow:inset 0 calc(4*var(--u)) 0 #fff9,0 calc(6*var(--u)) 0 #174878;font-size:calc(36*var(--u));white-space:nowrap;-webkit-text-stroke-color:#174878}
button:only-of-type{left:calc(255*var(--u))}
.main{left:calc(330*var(--u));width:calc(288*var(--u));border-color:#9c5a12;background:linear-gradient(#ffec8f,#ffb321);box-shadow:inset 0 calc(4*var(--u)) 0 #fff9,0 calc(6*var(--u)) 0 #7e4508;font-size:calc(41*var(--u));-webkit-text-stroke-color:#7e4508}
#failed{left:calc(60*var(--u));width:calc(600*var(--u));top:calc(1186*var(--u));padding:calc(8*var(--u));border-radius:calc(18*var(--u));background:#fffaf0;color:#b02a08}
`;

/**
 * Posts to `location.pathname`, which drops the query, while the reload after 410 keeps it and
 * with it the language. Both buttons are disabled during the request, so a double press can't send
 * two decisions. Other failures, a 400 or a lost connection, end in `catch`, which enables them
 * again and shows the message. After success they stay disabled.
 */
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
