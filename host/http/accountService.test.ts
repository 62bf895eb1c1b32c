/*
 * Plays two addresses, `thief` and `home`, against the account service through signed requests.
 * `ask` turns a reply into its refusal text, or `in` where there is none. The steps build on each
 * other: the guesses, accounts and requests counted for `thief` carry over to later lines, and
 * only the moved clock brings his guesses back.
 */
import { gameServices } from '#host/http/gameServices';
import { hostParts } from '#tests/hostParts';
import { signed } from '#tests/signed';
import { expect, test, vi } from 'vitest';

test('an address may guess secrets and make accounts only so often, and others are not held up', async () => {
  const parts = hostParts();
  const send = signed(parts, gameServices(parts));
  const ask = async (action: string, username: string, token: string, from: string) =>
    (await send('login_api', { action, username, token }, from)).message ?? 'in';

  // The 20 wrong guesses below use up the allowance of `thief`, so even the right secret is
  // refused.
  expect(await ask('register', 'ann', 'right', 'home')).toBe('in');
  for (let i = 0; i < 20; i++) expect(await ask('login', 'ann', `guess ${i}`, 'thief')).toBe('密码错误');
  expect(await ask('login', 'ann', 'right', 'thief')).toBe('点击频繁， 请稍后重试');
  expect(await ask('login', 'ann', 'right', 'home')).toBe('in');
  vi.setSystemTime(Date.now() + 601_000);
  expect(await ask('login', 'ann', 'right', 'thief')).toBe('in');

  for (let i = 0; i < 100; i++) expect(await ask('register', `bot${i}`, 'x', 'thief')).toBe('in');
  expect(await ask('register', 'bot100', 'x', 'thief')).toBe('点击频繁， 请稍后重试');
  expect(await ask('register', 'bot99', 'x', 'thief')).toBe('in');

  for (let i = 0; i < 1200; i++) await ask('login', 'bot1', 'x', 'thief');
  expect(await ask('login', 'bot1', 'x', 'thief')).toBe('too many requests');
  expect(await ask('login', 'ann', 'right', 'home')).toBe('in');
});
