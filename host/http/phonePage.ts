import { isPhoneNumber } from '#client/rules/player';
import { answerIn, sendPage, type Page } from '#host/http/page';

/**
 * Binds a phone to an account. Behind this host there is nobody who could call it: any number will do. The game opens it
 * with the account's `suid` behind a #, which no log ever sees.
 */
export const phonePage: Page = {
  path: /^\/phone$/,
  async answer(request, response, { accounts }) {
    if (request.method !== 'POST') return sendPage(response, { title: '绑定手机', scene: { picture: 'shuzhi/bust_hero_28', width: 220 }, body: BODY, script: SCRIPT });
    const [suid = '', phone = ''] = (await answerIn(request))?.split('\n') ?? [];
    const account = accounts.accountOf(suid);
    if (!account) return void response.writeHead(403).end();
    if (!isPhoneNumber(phone)) return void response.writeHead(400).end();
    accounts.bindPhone(account, phone);
    response.writeHead(204).end();
  },
};

const BODY = `<h1>绑定手机</h1>
<p>镇上的电话还没通：<b>随便编一个号码就行</b>，没有人会打过来，也不会发短信。</p>
<input id="phone" inputmode="tel" maxlength="16" placeholder="8 到 15 位数字" aria-label="手机号码">
<p id="failed" hidden></p><button id="bind" class="main">绑 定</button><button id="cancel">取消</button>`;

const SCRIPT = `const [phone, failed, bind] = ['phone', 'failed', 'bind'].map((id) => document.getElementById(id));
const say = (text) => { failed.hidden = false; failed.textContent = text; };
document.getElementById('cancel').onclick = () => leave('cancelled', '已取消');
bind.onclick = async () => {
  bind.disabled = true;
  try {
    const { status } = await fetch('/phone', { method: 'POST', body: decodeURIComponent(location.hash.slice(1)) + '\\n' + phone.value.trim() });
    if (status === 204) return leave('bound', '绑定成功');
    say(status === 400 ? '号码要有 8 到 15 位数字' : '请回到游戏里重新打开这一页');
  } catch {
    say('没有连上小镇，请再试一次');
  }
  bind.disabled = false;
};
`;
