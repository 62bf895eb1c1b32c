import { UpdateMgr } from '#client/extension/update/UpdateMgr';
import { expect, test, vi } from 'vitest';

test('handlers leave and join during a frame, late ones come last, a failing one stops nobody', () => {
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const ran: string[] = [];
  const handler = (name: string, act = () => {}) => ({
    onUpdate: () => {
      ran.push(name);
      act();
    },
  });
  const removed = handler('removed');
  const joining = handler('joining');
  const leaving = handler('leaving', () => {
    UpdateMgr.Ins.removeUpdateHandler(leaving);
    UpdateMgr.Ins.removeUpdateHandler(removed);
    UpdateMgr.Ins.addUpdateHandler(joining);
    throw new Error('on purpose');
  });
  UpdateMgr.Ins.addLateUpdateHandler({ onLateUpdate: (seconds) => ran.push(`late ${seconds}`) });
  for (const one of [leaving, removed, handler('staying')]) UpdateMgr.Ins.addUpdateHandler(one);

  UpdateMgr.Ins.onLateUpdate(0.5);
  expect(ran.splice(0)).toEqual(['leaving', 'staying', 'late 0.5']);
  UpdateMgr.Ins.onLateUpdate(0.25);
  expect(ran).toEqual(['staying', 'joining', 'late 0.25']);
  expect(errors).toHaveBeenCalledOnce();
  errors.mockRestore();
});
