import { play } from '#tests/play';
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const LANGUAGES = ['ja', 'kr', 'vi'];
const translations = LANGUAGES.map(
  (language) => JSON.parse(readFileSync(`content/lang/${language}.json`, 'utf8')) as Record<string, string>,
);
const placeholders = (text: string): string[] => (text.match(/\{\d\}/g) ?? []).sort();

test('all languages translate the same texts, with the same values in them', () => {
  const [first] = translations;
  for (const texts of translations) {
    expect(Object.keys(texts).sort()).toEqual(Object.keys(first!).sort());
    expect(Object.entries(texts).filter(([source, text]) => `${placeholders(source)}` !== `${placeholders(text)}`)).toEqual([]);
  }
});

/** From the agreement into the game, to the player's card and another name; then from the start screen to the servers. */
const FIRST_STEPS = ['btn_reject', 'btn_sure', 'playerHead', 'btn_changeName', 'btn_comfirm2', 'btn_random', 'btn_comfirm2', 'btn_kefu'];
const SECOND_START = ['btn_16age', 'btn_close', 'user_btn', 'login_btn', 'btn_close', 'Node_server'];

test.each(['KR', 'SEA'])('nobody needs to read Chinese on the first screens: zone %s', async (zone) => {
  const game = await play({ agent: { zone } });
  const seen: string[] = [String(game)];
  const follow = async (buttons: string[]): Promise<void> => {
    for (const button of buttons) {
      await game.tap(button);
      seen.push(String(game));
    }
  };
  await follow(FIRST_STEPS);
  await game.reload();
  await follow(SECOND_START);
  const texts = new Set([...seen.join(', ').split('", "'), ...game.messages]);
  expect([...texts].filter((text) => /\p{Script=Han}/u.test(text))).toEqual([]);
});
