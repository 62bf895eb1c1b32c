/*
 * Checks which form of a particle `withParticles` picks after Hangul, digits and Latin letters,
 * across quotes and colour tags, and that a particle without a word before it stays.
 */
import { withParticles } from '#client/extension/i18n/particles';
import { expect, test } from 'vitest';

test.each([
  ['여우을(를) 만났어요', '여우를 만났어요'],
  ['달님이(가) 귤와(과) 왔어요', '달님이 귤과 왔어요'],
  ['서울(으)로, 부산(으)로, 제주(으)로', '서울로, 부산으로, 제주로'],
  ['‘별빛 해안’(으)로 가요', '‘별빛 해안’으로 가요'],
  ['<color=#FF0000>황금</color>은(는) <color=#FF0000>뼈다귀</color>(이)에요', '<color=#FF0000>황금</color>은 <color=#FF0000>뼈다귀</color>에요'],
  ['경험치 100을(를), 5을(를), 7(으)로', '경험치 100을, 5를, 7로'],
  ['Momo은(는) Rin와(과) 놀아요', 'Momo는 Rin과 놀아요'],
  ['은(는) 앞에 말이 없어요 (1/3)', '은(는) 앞에 말이 없어요 (1/3)'],
])('%s', (text, said) => expect(withParticles(text)).toBe(said));
