/*
 * Checks that the zone follows the first wish that the game speaks: `zh-TW` before `ja` stays
 * GLOBAL, while an `en-US` in front is passed over.
 */
import { launchScript } from '#host/launch';
import { hostParts } from '#tests/hostParts';
import { expect, test } from 'vitest';

test.each([
  ['en-US,ko-KR;q=0.9,zh-TW;q=0.8', 'KR'],
  ['fr-FR, vi;q=0.7', 'SEA'],
  ['ja', 'JA'],
  ['zh-TW,ja;q=0.5', 'GLOBAL'],
  ['en-US,en;q=0.9', 'GLOBAL'],
  ['', 'GLOBAL'],
])('a browser that asks for "%s" is at home in %s', (languages, zone) => {
  expect(launchScript('http://host', hostParts().settings, false, languages)).toContain(`"zone":"${zone}"`);
});
