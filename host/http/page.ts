/*
 * Holds what the pages of the host share: the shape of a page, escaping, reading a posted answer
 * and sending the finished HTML. A page matches by its `path`, reads a POST with `answerIn` and
 * otherwise hands its contents to `sendPage`, which wraps them in the common head, style and
 * script.
 */
import type { HostParts } from '#host/HostParts';
import { SHIPPED } from '#host/http/pageFont';
import type { Speech } from '#host/http/speech';
import type { IncomingMessage, ServerResponse } from 'node:http';

/** A page that the host itself shows, beside the game. */
export type Page = {
  readonly path: RegExp;
  answer(request: IncomingMessage, response: ServerResponse, parts: HostParts): Promise<void> | void;
};

/**
 * Counted in UTF-16 units, not bytes: 300 still pass, 301 make the answer null.
 */
const LONGEST_ANSWER = 300;

/**
 * Writes the four signs as numeric references, `<` as `&#60;` for instance, which fits text as
 * well as attributes in double quotes.
 */
export const escaped = (text: string): string => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** What its visitor has pressed or typed; null for what is too long to be it. */
export async function answerIn(request: IncomingMessage): Promise<string | null> {
  let answer = '';
  // Setting the encoding makes the stream keep back an unfinished character, so one that is split
  // between two chunks arrives whole.
  for await (const piece of request.setEncoding('utf8')) {
    answer += piece;
    // Checked at each piece, so that a long body is given up early instead of being gathered in
    // memory first.
    if (answer.length > LONGEST_ANSWER) return null;
  }
  return answer;
}

/**
 * `title`, `body`, `script` and `style` go into the page as they are, so the caller escapes what
 * comes from data. `picture` is a path below `/assets/` without its `.webp`.
 */
type Contents = { title: string; body: string; script?: string; scene?: { picture: string; width: number }; style?: string };

/** Nobody but the game may put it into a frame, and it tells no other site where it was. `scene`, a picture of the game, stands on it; `style` changes its looks. */
export function sendPage(response: ServerResponse, { tag, say, font }: Speech, { title, body, script = '', scene, style = '' }: Contents): void {
  response.writeHead(200, {
    'content-type': 'text/html; charset=utf-8',
    'cache-control': 'no-store',
    'referrer-policy': 'no-referrer',
    'content-security-policy':
      "default-src 'none'; style-src 'unsafe-inline' 'self'; font-src 'self' data:; script-src 'unsafe-inline'; connect-src 'self'; img-src 'self'; frame-ancestors 'self'",
  });
  // The page's own script comes last, so it finds the elements of `body` and may call `leave`. In
  // a frame, `leave` posts the answer to the parent, on the same origin only; standing alone, the
  // page replaces its contents with `words`, which are read as HTML. An empty `font` leaves out
  // the style sheet link.
  response.end(`<!doctype html><html lang="${tag}"><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>${font && `<link rel="stylesheet" href="${font}">`}<style>
body{margin:0;min-height:100vh;display:grid;place-content:center;justify-items:center;background:#2b2350cc;font:700 18px/1.6 ${
  SHIPPED.map((name) => `'${name}'`)
},sans-serif;color:#6b4423;text-align:center}
body.alone{background:linear-gradient(#17164c,#43358f 40%,#8a4f98 80%,#5a3470)}
.scene{display:block;max-width:100vw;margin-bottom:-28px;mask:linear-gradient(90deg,#0000,#000 9% 91%,#0000)}
main{position:relative;box-sizing:border-box;width:min(400px,92vw);margin:20px 0;padding:28px 24px 32px;border:4px solid #7b4a24;border-radius:28px;background:linear-gradient(#ffe9c4,#f6cf97);box-shadow:0 8px 0 #7b4a24}
h1{margin:0;font-size:24px;color:#c2501a}h2{margin:20px 0 4px;font-size:20px;color:#c2501a}.price{margin:8px 0;font-size:52px;line-height:1.1}small{font-size:22px}
button,input{box-sizing:border-box;display:block;width:100%;margin-top:14px;padding:14px;border:3px solid #7b4a24;border-radius:18px;font:inherit;font-size:20px;text-align:center}
button{background:#8ecbff;color:#3b2a4a;cursor:pointer}input{background:#fffaf0;color:#6b4423}
.main{background:linear-gradient(#ffe27a,#ffb321)}button:disabled{opacity:.5}
code{display:block;margin:8px 0;padding:10px;border:3px dashed #c2501a;border-radius:14px;background:#fffaf0;font:900 32px/1.3 monospace;letter-spacing:3px;user-select:all}
ul{margin:0;padding:0;list-style:none;text-align:left}li{padding:8px 4px;border-top:2px solid #7b4a2433}time{float:right;margin-left:8px;font-size:14px;opacity:.7}
${style}</style>${scene ? `<img class="scene" src="/assets/${scene.picture}.webp" width="${scene.width}" alt="">` : ''}<main>${body}</main><script>
document.body.classList.toggle('alone', parent === window);
const leave = (answer, words) => {
  if (parent !== window) parent.postMessage(answer, location.origin);
  else document.querySelector('main').innerHTML = '<div class="says"><h1>' + words + '</h1><p>${say('可以回到游戏里去了。')}</p></div>';
};
${script}</script></html>`);
}
