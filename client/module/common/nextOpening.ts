import { ModuleOpenLO } from '#client/config/lo/ModuleOpenLO';
import { UnlockLO } from '#client/config/lo/UnlockLO';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { leadsSomewhere } from '#client/module/common/entites/ways';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { PET_SLOTS } from '#client/rules/friendPet';
import { STAGE_SECTIONS } from '#client/rules/heroTransform';
import { needsOf } from '#client/rules/unlock';

type Opening = { row: ModuleOpenLO; section: number };

/** Features that have more to offer further on: the next stage of the laundry, a room for one more pet. */
const GROWING: readonly [module: Module, sections: readonly number[]][] = [[Module.HeroTransform, STAGE_SECTIONS], [Module.FriendHome, PET_SLOTS]];

/** Behind which section a feature opens; Infinity where something else opens it. */
const sectionOf = ({ moduleId }: ModuleOpenLO): number =>
  needsOf(UnlockLO.get(moduleId)?.condition ?? []).find(({ requirement }) => requirement === 'section')?.value ?? Infinity;

/** What opens next for the player on his way; null when everything is open. */
export function nextOpening(): Opening | null {
  const present = named('HangUpModule')?.challengeInfo?.sectionId ?? 1;
  const rows = ModuleOpenLO.store.getValues().filter(({ moduleId }) => leadsSomewhere(moduleId));
  const closed = rows.filter(({ moduleId }) => !UnlockMgr.Ins.checkPass(moduleId).allow).map((row): Opening => ({ row, section: sectionOf(row) }));
  const growing = GROWING.flatMap(([module, sections]): Opening[] => {
    const row = rows.find(({ moduleId }) => moduleId === module);
    return row ? sections.filter((section) => section >= present).map((section) => ({ row, section })) : [];
  });
  const [next] = [...closed, ...growing].sort((one, other) => one.section - other.section);
  return next ?? null;
}
