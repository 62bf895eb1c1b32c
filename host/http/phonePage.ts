import { isPhoneNumber } from '#client/rules/player';
import { answerIn, sendPage, type Page } from '#host/http/page';
import { phoneWords } from '#host/http/phoneWords';

/**
 * Binds a phone to an account. Behind this host there is nobody who could call it: any number will do. The game opens it
 * with the account's `suid` behind a #, which no log ever sees.
 */
export const phonePage: Page = {
  path: /^\/phone(?:\?lang=(\w*))?$/,
  async answer(request, response, { accounts }) {
    if (request.method !== 'POST') return sendPage(response, form(phonePage.path.exec(request.url!)?.[1] ?? ''));
    const [suid = '', phone = ''] = (await answerIn(request))?.split('\n') ?? [];
    const account = accounts.accountOf(suid);
    if (!account) return void response.writeHead(403).end();
    if (!isPhoneNumber(phone)) return void response.writeHead(400).end();
    accounts.bindPhone(account, phone);
    response.writeHead(204).end();
  },
};

function form(language: string): Parameters<typeof sendPage>[1] {
  const words = phoneWords(language);
  return {
    title: words.title,
    language: words.html,
    scene: { picture: 'activity/new_ui/note_postman', width: 400 },
    body: `<h1>${words.title}</h1><p>${words.about}</p>
<input id="phone" inputmode="tel" maxlength="16" placeholder="${words.digits}" aria-label="${words.title}">
<p id="failed" hidden></p><button id="bind" class="main">${words.bind}</button><button id="cancel">${words.cancel}</button>`,
    script: `const words = ${JSON.stringify(words)};\n${SCRIPT}`,
  };
}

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
