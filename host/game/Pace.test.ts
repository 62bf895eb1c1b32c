import { Pace } from '#host/game/Pace';
import { expect, onTestFinished, test, vi } from 'vitest';
import { WebSocket } from 'ws';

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

test('who asks for what takes long leaves half of the time to others', () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  let time = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => time);
  const socket = { readyState: WebSocket.OPEN, pause: vi.fn(), resume: vi.fn() };
  let busy = 0;
  const pace = new Pace(socket as unknown as WebSocket, ([work]) => {
    time += work!;
    busy += work!;
  });
  const rest = (ms: number): void => {
    for (const end = time + ms; time < end; time += 10) vi.advanceTimersByTime(10);
  };
  for (let request = 0; request < 2000; request++) pace.take(Buffer.of(25));
  rest(3000);
  const [before, since] = [busy, time];
  rest(10_000);
  expect((busy - before) / (time - since)).toBeCloseTo(0.5, 1);
});
