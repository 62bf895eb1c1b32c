import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { needsOf } from '#client/rules/unlock';

/** The features that ask for a level, the lowest first. */
export function levelOpenings(): { id: number; name: string; level: number }[] {
  const rows = UnlockLO.store.getValues().flatMap(({ id, condition }) => {
    const need = needsOf(condition).find(({ requirement }) => requirement === 'level');
    const module = ModuleOpenLO.get(id);
    return need && module && JumpMgr.Ins.leadsTo(id) ? [{ id, name: module.name, level: need.value }] : [];
  });
  return rows.sort((one, other) => one.level - other.level);
}

/** Whether the way from one level to the other has opened something. */
export function opensBetween(oldLevel: number, newLevel: number): boolean {
  return levelOpenings().some(({ id, level }) => level > oldLevel && level <= newLevel && UnlockMgr.Ins.checkPass(id).allow);
}
