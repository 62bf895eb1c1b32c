import type { Session } from '#host/game/Session';
import { startHost } from '#host/main';
import type { TrialBattle } from '#host/module/battle/battles';
import { buildApart } from '#tools/buildApart';
import { createInterface } from 'node:readline';

const { PORT = '8090' } = process.env;
/** Beside the players of `npm start`. */
const STATE = 'build/watch';
/** After a player came in, until his home screen is there. */
const READY_MS = 2500;
const LOOK_MS = 500;

/** Opens a game of its own: whoever comes in sees these teams fight, and again with each Enter in the terminal. */
export async function watchFight(battle: TrialBattle): Promise<void> {
  const host = await startHost({ stateDir: STATE, port: Number(PORT), testMode: true, bring: await buildApart() });
  const known = new Set<Session>();
  const show = ({ player }: Session): void =>
    void host.control.run('battle', { ...battle, account: player.state.account }).catch((error: Error) => console.error(error.message));
  setInterval(() => {
    for (const session of host.game.game.sessions) {
      if (!known.has(session)) setTimeout(show, READY_MS, session);
      known.add(session);
    }
  }, LOOK_MS);
  createInterface(process.stdin).on('line', () => host.game.game.sessions.forEach(show));
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void host.close().then(() => process.exit()));
  console.log(`The battle is at ${host.address}. Enter shows it again.`);
}
