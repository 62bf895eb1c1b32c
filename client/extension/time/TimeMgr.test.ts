import { TimeMgr } from '#client/extension/time/TimeMgr';
import { Timer } from '#client/extension/time/Timer';
import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { passTime, stopClock } from '#tests/time';
import { beforeEach, expect, test, vi } from 'vitest';

beforeEach(() => stopClock());

test('an interval first runs after one interval and keeps its pace', () => {
  const tick = vi.fn();
  const id = TimeMgr.Ins.callInterval(1, tick);
  passTime(3.5);
  expect(tick).toHaveBeenCalledTimes(3);

  TimeMgr.Ins.remove(id);
  passTime(2);
  expect(tick).toHaveBeenCalledTimes(3);
});

test('after a hidden tab each due timer runs once, the earliest first, and intervals go on', () => {
  const ran: string[] = [];
  TimeMgr.Ins.callLater(20, () => ran.push('second'));
  TimeMgr.Ins.callLater(10, () => ran.push('first'));
  TimeMgr.Ins.callInterval(1, () => ran.push('tick'));
  passTime(30, { hidden: true });
  passTime(0.5);
  expect(ran).toEqual(['tick', 'first', 'second']);
  passTime(0.6);
  expect(ran.at(-1)).toBe('tick');
  expect(ran).toHaveLength(4);
});

test('a callback may remove itself and others, start new timers and fail', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const ran: string[] = [];
  const own = TimeMgr.Ins.callInterval(1, () => {
    ran.push('own');
    TimeMgr.Ins.remove(own);
    TimeMgr.Ins.remove(other);
    TimeMgr.Ins.callLater(0, () => ran.push('new'));
    throw new Error('on purpose');
  });
  const other = TimeMgr.Ins.callLater(1, () => ran.push('other'));
  TimeMgr.Ins.callLater(1, () => ran.push('last'));
  passTime(1.01);
  TimeMgr.Ins.remove(0);
  expect(ran).toEqual(['own', 'last']);
  passTime(2);
  expect(ran).toEqual(['own', 'last', 'new']);
  expect(errors).toHaveBeenCalledOnce();
  errors.mockRestore();
});

test('callFew never runs in the frame that asks for it', () => {
  const ran: number[] = [];
  const handler = {
    onUpdate() {
      UpdateMgr.Ins.removeUpdateHandler(handler);
      TimeMgr.Ins.callFew(() => ran.push(UpdateMgr.Ins.frame));
    },
  };
  // The timers are served later in the same frame.
  UpdateMgr.Ins.addUpdateHandler(handler);
  void TimeMgr.Ins;
  passTime(0.1);
  expect(ran).toEqual([1]);
});

test('a timer ends with the component that owns it', () => {
  const [tick, owner] = [vi.fn(), { isValid: true }];
  TimeMgr.Ins.callInterval(1, tick, owner);
  passTime(1.1);
  owner.isValid = false;
  passTime(2);
  expect(tick).toHaveBeenCalledOnce();
});

test('a timer does only what it was set to last', () => {
  const ran: string[] = [];
  const timer = new Timer();
  timer.later(1, () => ran.push('first'));
  timer.later(2, () => ran.push(timer.isSet ? 'too early' : 'second'));
  passTime(2.1);
  timer.every(1, () => ran.push('tick'));
  passTime(1.1);
  timer.stop();
  passTime(2);
  expect([ran, timer.isSet]).toEqual([['second', 'tick'], false]);
});
