/*
 * Serves the form for binding a phone and takes what it posts. The form's script reads the `suid`
 * from the address and sends it with the number; the POST finds the account by it, checks the
 * number and binds it, answering with bare statuses that the script turns into words.
 */
import { isPhoneNumber } from '#client/rules/player';
import { answerIn, sendPage, type Page } from '#host/http/page';
import { speechFor, type Speech } from '#host/http/speech';

/**
 * Binds a phone to an account. Behind this host there is nobody who could call it: any number will do. The game opens it
 * with the account's `suid` behind a #, which no log ever sees.
 */
export const phonePage: Page = {
  path: /^\/phone(?:\?.*)?$/,
  async answer(request, response, { accounts, buildDir }) {
    if (request.method !== 'POST') {
      const speech = speechFor(request, buildDir);
      return sendPage(response, speech, form(speech));
    }
    // The body is the `suid`, a line break and the number. One that is too long leaves both empty,
    // just as an empty body does.
    const [suid = '', phone = ''] = (await answerIn(request))?.split('\n') ?? [];
    const account = accounts.accountOf(suid);
    // The account is checked before the number, so 403 wins where both are wrong; the script shows
    // `unknown` for it and `malformed` for 400.
    if (!account) return void response.writeHead(403).end();
    if (!isPhoneNumber(phone)) return void response.writeHead(400).end();
    accounts.bindPhone(account, phone);
    response.writeHead(204).end();
  },
};

function form({ say }: Speech): Parameters<typeof sendPage>[2] {
  const title = say('绑定手机');
  const words = {
    bound: say('绑定成功'),
    cancelled: say('已取消'),
    malformed: say('号码要有 8 到 15 位数字'),
    unknown: say('请回到游戏里重新打开这一页'),
    unreachable: say('没有连上小镇，请再试一次'),
  };
  return {
    title,
    scene: { picture: 'activity/new_ui/note_postman', width: 400 },
    body: `<h1>${title}</h1><p>${say('镇上的电话还没通：<b>随便编一个号码就行</b>，没有人会打过来，也不会发短信。')}</p>
<input id="phone" inputmode="tel" maxlength="16" placeholder="${say('8 到 15 位数字')}" aria-label="${title}">
<p id="failed" hidden></p><button id="bind" class="main">${say('绑 定')}</button><button id="cancel">${say('取消')}</button>`,
    script: `const words = ${JSON.stringify(words)};\n${SCRIPT}`,
  };
}

/**
 * The doubled backslash leaves `\n` in the script that is sent; a single one would put a real line
 * break inside the quotes and break it. `decodeURIComponent` stands inside the `try`, so a
 * malformed hash is reported as `unreachable`.
 */
const SCRIPT = `const [phone, failed, bind] = ['phone', 'failed', 'bind'].map((id) => document.getElementById(id));
const say = (text) => { failed.hidden = false; failed.textContent = text; };
document.getElementById('cancel').onclick = () => leave('cancelled', words.cancelled);
bind.onclick = async () => {
  bind.disabled = true;
  try {
    const { status } = await fetch('/phone', { method: 'POST', body: decodeURIComponent(location.hash.slice(1)) + '\\n' + phone.value.trim() });
    if (status === 204) return leave('bound', words.bound);
    say(status === 400 ? words.malformed : words.unknown);
  } catch {
    say(words.unreachable);
  }
  bind.disabled = false;
};
`;
