import { readConsole } from '#host/console';
import { startHost } from '#host/main';
import { buildContent, buildWeb } from '#tools/build';

const port = Number(process.env.PORT ?? 8080);
await Promise.all([buildContent(), buildWeb()]);
try {
  const host = await startHost({ stateDir: 'state', port, listenOn: process.env.LISTEN_ON, testMode: process.argv.includes('--test-mode') });
  readConsole(host.control);
  console.log(`The game is at ${host.address}`);
} catch (error) {
  if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
  process.exitCode = 1;
}
