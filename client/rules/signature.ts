import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The text that a request's signature covers: all parameters by key, values as they are, not percent-encoded. */
export function textToSign(parameters: Iterable<readonly [string, string]>): string {
  return [...parameters]
    .sort(([a], [b]) => (a < b ? -1 : a > b ? 1 : 0))
    .map(([key, value]) => `${key}=${value}`)
    .join('&');
}

export function signature(parameters: Iterable<readonly [string, string]>, key: string): string {
  return bytesToHex(md5(utf8ToBytes(textToSign(parameters) + key)));
}
