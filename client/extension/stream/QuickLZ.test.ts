import { QuickLZ } from '#client/extension/stream/QuickLZ';
import fc from 'fast-check';
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';

const sample = (name: string): Uint8Array => readFileSync(new URL(`samples/${name}.qlz`, import.meta.url));

test.each([
  ['short', 'a short header', 'cfd59c9698cd2d7188da332716a53069'],
  ['text', 'matches of every form', '14ed3bc1d4993c04bf066051b426199b'],
  ['runs', 'matches that overlap themselves', '605b67057e839ac11a252ac6bb8b38ba'],
  ['noise', 'stored unpacked', '9aad8f32f9c3883a2d551a5a4280c5a3'],
])('unpacks "%s": %s', (name, _what, md5) => {
  for (const level of ['level1', 'level3']) {
    const content = QuickLZ.decompress(sample(`${name}.${level}`));
    expect(createHash('md5').update(content).digest('hex'), level).toBe(md5);
  }
});

describe('a damaged block', () => {
  test.each([
    ['empty', () => new Uint8Array()],
    ['cut', () => sample('text.level3').subarray(0, 2000)],
    ['promising 4 GB', () => Uint8Array.from(sample('text.level3')).fill(0xff, 5, 9)],
    ['larger than allowed', () => QuickLZ.store(new Uint8Array(20_001))],
  ])('is refused: %s', (_name, block) => {
    expect(() => QuickLZ.decompress(block(), 20_000)).toThrow('damaged QuickLZ block');
  });

  test('never ends in anything but content of the promised length or that error', () => {
    const blocks = fc.constantFrom('text.level1', 'text.level3', 'runs.level1', 'short.level3');
    const changes = fc.array(fc.record({ at: fc.nat(), byte: fc.nat(255) }), { minLength: 1, maxLength: 8 });
    fc.assert(
      fc.property(blocks, changes, (name, damage) => {
        const block = Uint8Array.from(sample(name));
        for (const { at, byte } of damage) block[at % block.length] = byte;
        try {
          const length = block[0]! & 2 ? new DataView(block.buffer).getUint32(5, true) : block[2];
          expect(QuickLZ.decompress(block).length).toBe(length);
        } catch (error) {
          expect((error as Error).message).toContain('damaged QuickLZ block');
        }
      }),
      { numRuns: 1000 },
    );
  });
});
