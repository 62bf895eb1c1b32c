import { heroCode } from '#content/tables/hero/codes';
import { grant } from '#host/game/booking';
import { atHome } from '#tests/bench/atHome';
import { stepTimes } from '#tests/bench/stepTimes';

const TEAM = [40, 53, 47, 55, 39];
/** Its waves are full, and nobody is quickly done there. */
const SECTION = 44;
const FRAMES = 400;

/** Script for a frame of the home screen while two full teams fight on it, without the drawing. */
export const benchHome = () => atHome(async (visit) => {
  const { game } = visit.host.game;
  game.change(() => {
    const { player } = game.sessions[0]!;
    grant(player, TEAM.map((family) => [2, heroCode(family), 1]));
    player.state.riskLayer = SECTION;
  });
  await visit.page.reload();
  await visit.press('开始');
  await visit.shows(`第${SECTION}关`);
  const times = await visit.page.evaluate(stepTimes, FRAMES);
  return { homeScriptMsPerFrame: Math.round(times[FRAMES / 2]! * 100) / 100 };
});
