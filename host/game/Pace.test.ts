import { WebSocket } from 'ws';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Pace } from '#host/game/Pace';

test('who asks faster than anybody plays has to wait, and loses nothing', () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] });
  onTestFinished(() => void vi.useRealTimers());
  const socket = { readyState: WebSocket.OPEN, pause: vi.fn(), resume: vi.fn() };
  const passed: number[] = [];
  const pace = new Pace(socket as unknown as WebSocket, ([number]) => passed.push(number!));
  const sent = Array.from({ length: 320 }, (_, i) => i % 256);
  for (const number of sent) pace.take(Buffer.of(number));
  expect(passed).toHaveLength(300);
  expect(socket.pause).toHaveBeenCalled();

  vi.advanceTimersByTime(200);
  expect(passed.length).toBeLessThan(315);
  vi.advanceTimersByTime(500);
  expect(passed).toEqual(sent);
  expect(socket.resume).toHaveBeenCalled();
});
