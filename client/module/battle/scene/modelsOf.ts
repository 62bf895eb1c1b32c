/*
 * Collects the paths of the models of a battle's fighters, of each team's summoner and of the
 * entities that the client adds.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { modelPath } from '#client/module/battle/scene/modelPath';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';

/** The models that a battle shows from its beginning, so that nobody pops in. */
export function modelsOf({ teams, aiEntitys }: BattleVo): string[] {
  const fighters = teams.flatMap(({ entities }) => entities.map(({ code, dermaCode }) => lookOf(code, dermaCode)?.model));
  const summoners = teams.map(({ destiny }) => destiny && AvatarLO.get(destiny.dermaCode)?.model);
  const added = aiEntitys.map(({ model }) => model);
  // A fighter without a known look and a team without a summoner leave a gap, which is dropped; a
  // model that several share is named once.
  const names = new Set([...fighters, ...summoners, ...added].filter((name) => !!name));
  return [...names].map((name) => modelPath(name!));
}
