import { clock } from '#client/extension/time/clock';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { onTestFinished, vi } from 'vitest';

const deviceTime = clock.now;
/** In ms, between whole ones too. */
let time = 0;

/** Stops the clock, for client and host alike, until the test has ended; `passTime` moves it on. */
export function stopClock(at = '2024-03-04T12:00:00+08:00'): void {
  if (vi.isFakeTimers()) return;
  vi.useFakeTimers({ toFake: ['Date'] });
  setClock(Date.parse(at));
  onTestFinished(() => {
    clock.now = deviceTime;
    vi.useRealTimers();
  });
}

function setClock(moment: number): void {
  time = moment;
  clock.now = () => Math.floor(time);
  vi.setSystemTime(time);
}

/** Until everything has arrived that takes no time: loads, and what client and host have sent each other in memory. */
export function settled(): Promise<void> {
  return new Promise((resolve) => setImmediate(resolve));
}

/** Lets the time pass in frames of 1/60 s, or without any frame, as in a hidden tab. */
export function passTime(seconds: number, { hidden = false } = {}): void {
  const start = time;
  const frames = hidden ? 1 : Math.round(seconds * 60);
  for (let frame = 1; frame <= frames; frame++) {
    setClock(start + (seconds * 1000 * frame) / frames);
    if (!hidden) UpdateMgr.Ins.onLateUpdate(1 / 60);
  }
}
