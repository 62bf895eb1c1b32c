import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { leadsSomewhere } from '#client/module/common/entites/ways';
import { needsOf } from '#client/rules/unlock';

/** Behind which section a feature opens; Infinity where something else opens it. */
const sectionOf = ({ moduleId }: ModuleOpenLO): number =>
  needsOf(UnlockLO.get(moduleId)?.condition ?? []).find(({ requirement }) => requirement === 'section')?.value ?? Infinity;

/** What opens next for the player on his way; null when everything is open. */
export function nextOpening(): { row: ModuleOpenLO; section: number } | null {
  const closed = ModuleOpenLO.store.getValues().filter(({ moduleId }) => leadsSomewhere(moduleId) && !UnlockMgr.Ins.checkPass(moduleId).allow);
  const [next] = closed.map((row) => ({ row, section: sectionOf(row) })).sort((one, other) => one.section - other.section);
  return next ?? null;
}
