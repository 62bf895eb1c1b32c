/*
 * Pins the signed text and its MD5 digest against fixed values.
 */
import { signature, textToSign } from '#client/rules/signature';
import { expect, test } from 'vitest';

test('a signature covers all parameters by key, as they are', () => {
  const parameters: [string, string][] = [['username', 'u'], ['action', 'login']];
  expect(signature(parameters, '0123456789abcdef0123456789abcdef' + 'demo')).toBe('efa9fa54f591f232903d0ee127f10833');

  // Keys sort by code unit, so `Z` comes before small letters; an empty value keeps its `=`.
  const others: [string, string][] = [['product_id', '1 2&3'], ['platform', ''], ['playerID', '小明'], ['os_code', '5'], ['Z', '%']];
  expect(textToSign(others)).toBe('Z=%&os_code=5&platform=&playerID=小明&product_id=1 2&3');
});
