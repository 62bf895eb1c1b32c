import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { HeroModule } from '#client/module/hero/HeroModule';
import { BattleFormationInfo_BattleFormation_S2C } from '#client/proxy/proto/BattleFormationProto';
import { Hero_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { loadContent } from '#tools/content/load';
import { beforeAll, beforeEach, expect, test } from 'vitest';

const [DOG, PIG, FOX] = [41004001, 41004701, 41000101];
const TEAM = 2;

beforeAll(loadContent);
beforeEach(() => HeroModule.Ins.addHeroes([
  { uuid: 'dog', code: DOG, level: 10, sectionLevel: 0, pos: 1 },
  { uuid: 'pig', code: PIG, level: 30, sectionLevel: 1, pos: 0 },
  { uuid: 'fox', code: FOX, level: 50, sectionLevel: 2, pos: 2 },
]));

const team = (...heroes: [uuid: string, code: number, originalUuid?: string][]) =>
  new BattleFormationInfo_BattleFormation_S2C({
    teamId: TEAM,
    heroList: heroes.map(([uuid, code, originalUuid], index) => new Hero_GameDef_S2C({ uuid, code, originalUuid, pos: index + 1 })),
  });
const shown = (uuid: string) => BattleFormationModule.Ins.getTrueTeamHeroInfo(TEAM, uuid);

test('a hero shows the growth that he has in the team', () => {
  const { Ins } = BattleFormationModule;
  expect(shown('fox')).toMatchObject({ level: 50, pos: 2 });
  Ins.updateTeamFormationInfo(team(['copy1', DOG, 'pig'], ['copy2', PIG, 'dog'], ['copy3', FOX]));
  expect(shown('copy1')).toMatchObject({ originalUuid: 'pig' });
  // The dog shows the pig's growth and the pig the dog's: the way ends where it would begin again.
  expect(shown('dog')).toMatchObject({ uuid: 'dog', code: DOG, level: 30, sectionLevel: 1, pos: 0 });
  Ins.updateTeamFormationInfo(team(['copy1', DOG, 'dog']));
  expect(shown('dog')).toMatchObject({ level: 10, pos: 0 });
  expect(Ins.getMainHeroBySubType(TEAM, 1)).toBe('');
});

test('a team is sent back as it stands, and each change is heard of once', () => {
  const { Ins } = BattleFormationModule;
  let told = 0;
  Ins.addListener(BattleFormationModuleEventType.TeamInfoUpdate, () => void told++, null);
  Ins.initTeams([team(['copy1', DOG, 'dog'], ['pig', PIG]), team()]);
  Ins.updateTeamFormationInfo(team(['copy1', DOG, 'dog'], ['pig', PIG]));
  Ins.updateTeamFormationInfo(new BattleFormationInfo_BattleFormation_S2C({ teamId: 0 }));
  expect(told).toBe(2);
  expect(Ins.getTeamFormationHeroInfoList(TEAM).map(({ heroUuid, pos, originalHeroUuid }) => [heroUuid, pos, originalHeroUuid]))
    .toEqual([['copy1', 1, 'dog'], ['pig', 2, 'pig']]);
});
