import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { i18n } from '#client/extension/i18n/i18n';
import { leadsSomewhere } from '#client/module/common/entites/ways';
import { nextOpening } from '#client/module/common/nextOpening';

type Place = { name: string; picture: string; line: string };

/** What a film tells of: the place in town that opens next for the player; when all are open, any of them. */
export function nextPlace(random = Math.random): Place {
  const places = ModuleOpenLO.store.getValues().filter(({ moduleId }) => leadsSomewhere(moduleId));
  const { moduleId, name, pic } = nextOpening()?.row ?? places[Math.floor(random() * places.length)]!;
  return { name, picture: pic, line: UnlockMgr.Ins.checkPass(moduleId).ext.tips || i18n('大门敞开，等你来玩') };
}
