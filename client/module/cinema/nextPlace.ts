import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { i18n } from '#client/extension/i18n/i18n';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { leadsSomewhere } from '#client/module/common/entites/ways';
import { needsOf } from '#client/rules/unlock';

type Place = { name: string; picture: string; line: string };

/** What a film tells of: the place in town that opens next for the player; when all are open, any of them. */
export function nextPlace(random = Math.random): Place {
  const places = ModuleOpenLO.store.getValues().filter(({ moduleId }) => leadsSomewhere(moduleId));
  const closed = places.filter(({ moduleId }) => !UnlockMgr.Ins.checkPass(moduleId).allow);
  const [next] = closed.sort((one, other) => sectionOf(one) - sectionOf(other));
  const { moduleId, name, pic } = next ?? places[Math.floor(random() * places.length)]!;
  return { name, picture: pic, line: UnlockMgr.Ins.checkPass(moduleId).ext.tips || i18n('大门敞开，等你来玩') };
}

function sectionOf({ moduleId }: ModuleOpenLO): number {
  return needsOf(UnlockLO.get(moduleId)!.condition).find(({ requirement }) => requirement === 'section')?.value ?? Infinity;
}
