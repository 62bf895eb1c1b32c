import { readFrame } from '#client/extension/stream/Frame';
import { Link } from '#client/extension/stream/Link';
import { expect, test } from 'vitest';

const empty = { module: 1, message: 1, answers: 0, payload: new Uint8Array() };

test('an old connection may still deliver what the new one has repeated', () => {
  const [here, there] = [new Link(), new Link()];
  const frames = [1, 2].map(() => readFrame(here.write(empty).bytes));
  expect(there.take(frames[0]!)).toBe(true);
  expect(there.take(frames[0]!)).toBe(false);
  expect(() => there.take({ ...frames[1]!, number: 3 })).toThrow('frame 3 follows 1');
  expect(there.take(frames[1]!)).toBe(true);

  const answer = readFrame(there.write(empty).bytes);
  here.take(answer);
  expect([here.kept.length, here.keptBytes]).toEqual([0, 0]);
  expect(() => here.take({ ...answer, received: 9 })).toThrow('frame 9 is confirmed, 2 were sent');
});
