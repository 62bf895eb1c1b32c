import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { phaseAt } from '#client/rules/guildWar';
import { DAY_SECONDS } from '#client/rules/serverDate';
import { pauseAfter } from '#host/game/GameServer';
import { lead } from '#host/module/guild/life';
import { hasten } from '#host/module/guildWar/course';
import { matchesIn, seasonOf } from '#host/module/guildWar/war';
import { openFullHost } from '#tests/bench/fullHost';
import { Guest } from '#tests/bench/Guest';
import { processorTime } from '#tests/bench/processorTime';

/** So many guilds meet on a full host. */
const MATCHES = 500;

/** An evening of the guild war, match by match, counted up to a full host; and the longest that anybody waits for a step of it. */
export function benchWar() {
  const { server, close } = openFullHost();
  const { game } = server;
  const { servers } = game.parts;
  for (const { s_id } of servers.all) servers.change(s_id, { openTime: game.clock.now - 60 * DAY_SECONDS });
  new Guest(server, 'ann');
  game.change(() => lead(game.playerOf('ann', 1)!));
  game.change(() => hasten(game, true));
  let [time, worst, round] = [0, 0, 0];
  // The first evening warms up.
  for (let evening = 0; evening < 2; evening++) {
    const inBattle = () => phaseAt(seasonOf(game), game.clock.now).status === Status.Battle;
    const pass = () => {
      game.clock.move(1, 0);
      while (game.tick(1e6), game.isBehind);
    };
    while (inBattle()) pass();
    while (phaseAt(seasonOf(game), game.clock.now + 1).status !== Status.Battle) pass();
    game.clock.move(1, 0);
    [time, worst, round] = [0, 0, phaseAt(seasonOf(game), game.clock.now).roundNum];
    do {
      const start = processorTime();
      game.tick();
      const step = processorTime() - start;
      worst = Math.max(worst, step);
      time += step + pauseAfter(game);
    } while (game.isBehind);
  }
  const matches = matchesIn(game, round);
  close();
  return { warSecondsOf500Matches: Math.round((time / matches.length) * MATCHES / 1000), warMsWorst: Math.round(worst) };
}
