import { readConsole } from '#host/console';
import { startHost } from '#host/main';
import { HostRunsAlready } from '#host/onlyHost';
import { buildContent, buildWeb } from '#tools/build';

const { PORT, LISTEN_ON, STATE_DIR = 'state' } = process.env;
const port = Number(PORT ?? 8080);
await Promise.all([buildContent(), buildWeb()]);
try {
  const host = await startHost({ stateDir: STATE_DIR, port, listenOn: LISTEN_ON, testMode: process.argv.includes('--test-mode') });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void host.close().then(() => process.exit()));
  readConsole(host.control);
  console.log(`The game is at ${host.address}`);
} catch (error) {
  if (error instanceof HostRunsAlready) console.error(error.message);
  else if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') {
    console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
  } else throw error;
  process.exitCode = 1;
}
