import { serverDay } from '#client/rules/serverDate';
import { gameNotice } from '#host/http/notices';
import { escaped, sendPage, type Page } from '#host/http/page';
import { speechFor } from '#host/http/speech';

/** The game puts the player's language in place of `{language}`. */
export const forumAddress = (origin: string): string => `${origin}/forum?lang={language}`;

/** Stands for the game's forum: what has happened in the town, and a gift code that is new each week. */
export const forumPage: Page = {
  path: /^\/forum(?:[/?].*)?$/,
  answer(request, response, { forum, buildDir }) {
    const speech = speechFor(request, buildDir);
    const { say } = speech;
    const news = forum!.news(say).map(({ at, text }) => `<li><time>${serverDay(at).slice(5)}</time>${escaped(text)}</li>`).join('');
    const guide = gameNotice.entries.map(({ title, content }) => `<h2>${escaped(say(title))}</h2><p>${escaped(say(content))}</p>`).join('');
    sendPage(response, speech, {
      title: say('街角茶馆'),
      scene: { picture: 'communityWelfare/new_ui/tea_house', width: 480 },
      body: `<h1>${say('街角茶馆')}</h1><p>${say('小镇的论坛：喝口茶，听听新鲜事。')}</p>
<h2>${say('本周兑换码')}</h2><code>${escaped(forum!.codeOfWeek())}</code><p>${say('在游戏里点头像，再点「礼包码」，输进去就能领。下周一换新的。')}</p>
<h2>${say('镇上的新鲜事')}</h2><ul>${news || `<li>${say('今天还很安静，水刚烧开。')}</li>`}</ul>${guide}`,
    });
  },
};
