import { onTestFinished } from 'vitest';
import { clock } from '#client/extension/time/clock';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';

const deviceTime = clock.now;

/** Stops the clock of the client at a moment, until the test has ended; `passTime` moves it on. */
export function stopClock(at = '2024-03-04T12:00:00+08:00'): void {
  const time = Date.parse(at);
  clock.now = () => time;
  onTestFinished(() => {
    clock.now = deviceTime;
  });
}

/** Lets the time pass in frames of 1/60 s, or without any frame, as in a hidden tab. */
export function passTime(seconds: number, { hidden = false } = {}): void {
  const start = clock.now();
  const frames = hidden ? 1 : Math.round(seconds * 60);
  for (let frame = 1; frame <= frames; frame++) {
    clock.now = () => start + (seconds * 1000 * frame) / frames;
    if (!hidden) UpdateMgr.Ins.onLateUpdate(1 / 60);
  }
}
