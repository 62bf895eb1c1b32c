import { expect, test } from 'vitest';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { signature } from '#client/rules/signature';
import { gameServices } from '#host/http/gameServices';
import { hostParts } from '#tests/hostParts';

test('steps that the game has are counted, invented ones leave nothing behind', async () => {
  const parts = hostParts();
  const services = gameServices(parts);
  const steps = [ReportType.InitGame, ReportType.InitGame, 123_456, '__proto__', 1.5].map((type) => ({ type }));
  const query = Object.entries({ action: 'nodeRecord', steps: JSON.stringify(steps) });
  const sign = signature(query, parts.settings.signKey + parts.settings.project);
  const reply = await services.answer(new URL(`http://host/game_center_api?${new URLSearchParams([...query, ['sign', sign]])}`), 'home');
  expect(reply!.body).toEqual({ status: 1 });
  expect(parts.store.texts('steps')).toEqual([{ id: String(ReportType.InitGame), value: '2' }]);
});
