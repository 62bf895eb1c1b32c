/*
 * Checks that `layers` splits markup in paint order, repeats the enclosing groups around every
 * piece and drops pieces that paint nothing.
 */
import { expect, test } from 'vitest';
import { layers } from '#content/art/figures/layers';

test('a face comes off its head, and each layer stays where it was', () => {
  const drawing =
    '<path d="1"/><g transform="a"><g filter="f"><path d="2"/></g><g class="eyes"><g><path d="3"/></g></g><path d="4"/></g><path d="5"/>';
  expect(layers(drawing)).toEqual([
    { part: null, body: '<path d="1"/><g transform="a"><g filter="f"><path d="2"/></g></g>' },
    { part: 'eyes', body: '<g transform="a"><g class="eyes"><g><path d="3"/></g></g></g>' },
    { part: null, body: '<g transform="a"><path d="4"/></g><path d="5"/>' },
  ]);
  // Nothing but `g` tags in here, so no cut yields a layer.
  expect(layers('<g><g class="mouth"></g></g>')).toEqual([]);
});
