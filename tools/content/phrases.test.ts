/*
 * Checks the translation of skill descriptions from phrases, first with a handful of made-up
 * phrases and then with the real files against all rows of the skill table.
 */
import { SkillBaseLO } from '#client/config/lo/SkillBaseLO';
import { tables } from '#content/tables/index';
import { readTranslations } from '#tools/content/languages';
import { inPhrases } from '#tools/content/phrases';
import { expect, test } from 'vitest';

test('a gap takes a number or another phrase, and nothing is translated by halves', () => {
  const translate = inPhrases({
    '，': ', ',
    '。': '.',
    '敌人': 'enemy',
    '攻击': 'attack',
    '攻击最高的{0}': 'strongest {0}',
    '使{0}{1}': '{0}: {1}',
    '{0}降低{1}%': '{0} -{1}%',
  });
  expect(translate('使攻击最高的敌人攻击降低12%，攻击降低3%。')).toBe('Strongest enemy: attack -12%, attack -3%.');
  // 速度 is not among the phrases, so the first half is dropped too, though it could be translated.
  expect(translate('使敌人攻击降低12%，速度降低3%。')).toBeUndefined();
});

test.each(['kr', 'ja', 'vi'])('skills do the same in every language: %s', async (language) => {
  const translate = await readTranslations(language);
  const skills = tables.filter(({ table }) => table === SkillBaseLO).flatMap(({ rows }) => rows as SkillBaseLO[]);
  const numbersOf = (text: string): string[] => text.match(/\d+/g) ?? [];
  // A description without a translation passes here. Numbers are compared as runs of digits,
  // whatever their order, and extra ones in the translation go unnoticed.
  const wrong = skills.filter(({ desc }) => {
    const said = translate(desc);
    return said && numbersOf(desc).some((number) => !numbersOf(said).includes(number));
  });
  expect(wrong.map(({ desc }) => desc)).toEqual([]);
});
