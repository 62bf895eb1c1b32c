import { contentText, ownTextOf, previewOf } from '#client/module/mail/mailText';
import { EEntityType_Common_Enum as Entity } from '#client/proxy/proto/CommonProto';
import { EMailType_Mail_Enum as Kind, EMailValueType_Mail_Enum as Value, MailInfo_Mail_S2C } from '#client/proxy/proto/MailProto';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

const link = (text: string, address: string) => `<u><color=79CEFF><on click='openURL' param='"${address}"'>${text}</on></color></u>`;
const GOLD = [Entity.EEntityTypeMoney, 2, 3];

test.each([
  ['${0}，${1}，${0}', [[Value.EMailValueTypeText, '甲'], null], ' 甲，${1}，${0}'],
  ['Với ${0}!', [[Value.EMailValueTypeText, 'Mực']], 'Với Mực!'],
  ['得到${0}', [[Value.EMailValueTypeCode, [GOLD, GOLD]]], '得到<color=#79CEFF> 金币</color> x3<color=#79CEFF> 金币</color> x3'],
  ['${0}来过', [[Value.EMailValueTypeCommon, ['<b>[a](//b)', 0, Entity.EEntityTypePlayer]]], ' &#60;b&#62;&#91;a](//b)来过'],
  ['&lt;b&gt;看[这里](http://a/(b))和[那里] (http://c)', [], `<b>看${link('这里', 'http://a/(b)')}和${link('那里', 'http://c')} `],
  ['![图](x)[一[二]三](y)', [], `![图](x)${link('一[二]三', 'y')}`],
  ['[断了(http://a) [好的](http://b)', [], '[断了(http://a) [好的](http://b)'],
])('%s', (template, values, text) => {
  expect(contentText(Kind.EMailTypeSystem, JSON.stringify(values), template)).toBe(text);
});

test('what a player has written means nothing but itself', () => {
  expect(contentText(Kind.EMailTypePersonalMessage, '[]', '<color=#ff0000>x</color>')).toBe('&#60;color=#ff0000&#62;x&#60;/color&#62;');
  expect(contentText(Kind.EMailTypePersonalMessage, '[]', '[领奖](https://example.com)')).toBe('[领奖](https://example.com)');
});

test('a spoiled letter is empty, and an unknown kind is reported', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect([contentText(999, '[]', ''), contentText(Kind.EMailTypeSystem, '', '文')]).toEqual(['', '']);
  expect(log.mock.calls).toEqual([['未找到 key=999 邮件配置'], ['propertys解析错误： ']]);
  expect(['["a\\\\\'b&#039;"]', '{', '[]'].map((content) => ownTextOf(new MailInfo_Mail_S2C({ content })))).toEqual(["a'b'", '', '']);
});

test.each([[30, 30], [31, 33]])('of %i characters the preview shows %i', (length, shown) => {
  const letter = { key: Kind.EMailTypeSystem, propertys: '[]', content: JSON.stringify([`<b>${'灯'.repeat(length)}</b>`]) };
  expect(previewOf(new MailInfo_Mail_S2C({ ...letter, attachs: '{}' })).length).toBe(shown);
  expect(previewOf(new MailInfo_Mail_S2C({ ...letter, attachs: '[[1,2,3]]' }))).toBe('');
});
