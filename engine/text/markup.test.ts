/*
 * Feeds markup strings to the parser and compares the runs that come out, each a text or picture
 * with the merged span of the tags open around it. The last test passes such runs on to the line
 * breaker, with a measure that counts letters, so no canvas or font is needed.
 */
import { flow } from '#engine/text/flow';
import { escapeMarkup, parseMarkup } from '#engine/text/markup';
import { expect, test } from 'vitest';

/**
 * Holds `>` and both kinds of quote: a value ends only at a quote after which the tag ends or
 * another attribute follows.
 */
const PARAM = '{"type":1,"name":"a>b \'c\'"}';

test.each([
  ['<color=#FFFAC0>再</color>抓', [['再', { color: '#FFFAC0' }], ['抓', {}]]],
  ['<color=79CEFF>无井号</color>', [['无井号', { color: '#79CEFF' }]]],
  ['<outline width = 2  color=#000000 ><color=#00FFe4>甲</color></outline>乙', [
    ['甲', { outline: { color: '#000000', width: 2 }, color: '#00FFe4' }],
    ['乙', {}],
  ]],
  ['<outline color=#000000 width=3>甲</color>乙', [['甲', { outline: { color: '#000000', width: 3 } }], ['乙', {}]]],
  ['<u><color=#ff0000>甲</u>乙</color>丙', [['甲', { underline: true, color: '#ff0000' }], ['乙', { color: '#ff0000' }], ['丙', {}]]],
  ['<size=30>未关闭<color=#fff>甲', [['未关闭', { size: 30 }], ['甲', { size: 30, color: '#fff' }]]],
  [`<on click="onLinkJump" param="${PARAM}">去</on>`, [['去', { link: { handler: 'onLinkJump', param: PARAM } }]]],
  ["<on click='openURL' param='https://a.example/?q=1'>去</on>", [['去', { link: { handler: 'openURL', param: 'https://a.example/?q=1' } }]]],
  ['1 < 2 <heart> <color=#fff', [['1 < 2 <heart> <color=#fff', {}]]],
  ['甲<br/>乙&lt;u&gt;', [['甲\n乙<u>', {}]]],
])('%s', (markup, runs) => {
  expect(parseMarkup(markup)).toEqual((runs as [string, object][]).map(([text, span]) => ({ text, span })));
});

test('pictures stand in the text', () => {
  // The unquoted 26 stops before `/>`, or it would not read as a number.
  expect(parseMarkup('好<img src="chat/new_ui/emoji/bq_icon_expression07" width=26 height=26/>')).toEqual([
    { text: '好', span: {} },
    { image: 'chat/new_ui/emoji/bq_icon_expression07', width: 26, height: 26, span: {} },
  ]);
});

test('what a player writes stays text, inside of attributes too', () => {
  const evil = `<img src='https://x'/>&lt;" onclick='x'>`;
  // Decoding runs once, so `&#38;lt;` comes back as `&lt;`, not as `<`.
  expect(parseMarkup(`<on click="open" param="${escapeMarkup(evil)}">${escapeMarkup(evil)}</on>`)).toEqual([
    { text: evil, span: { link: { handler: 'open', param: evil } } },
  ]);
});

test('lines break between runs like in one text, and a comma stays with its word', () => {
  const runs = parseMarkup('你有<color=#f00>12345</color>，还差<img src="a" width=2 height=2 />很多');
  // 你有 takes 2 and `12345，` 6: together 8 is over 6, so the line breaks.
  const lines = flow(runs, 6, (text, run) => ('text' in run ? text.length : run.width));
  expect(lines.map(({ segments }) => segments.map(({ text, x }) => `${text}@${x}`))).toEqual([
    ['你有@0'],
    ['12345@0', '，@5'],
    ['还差@0', '\uFFFC@2', '很多@4'],
  ]);
});
