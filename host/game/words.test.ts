import { screened } from '#host/game/words';
import { expect, test } from 'vitest';

test.each([
  ['你这个傻\u200B逼', '你这个***'],
  ['代\u00AD\u2060 ·\uFE0F充', '*******'],
  ['F\u200Du\u034Fc.k!', '*******!'],
  ['Scunthorpe 的👨\u200D👩\u200D👧一家', 'Scunthorpe 的👨\u200D👩\u200D👧一家'],
])('others read "%s" as "%s"', (written, read) => {
  expect(screened(written)).toBe(read);
});
