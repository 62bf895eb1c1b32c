import { readConsole } from '#host/console';
import { startHost } from '#host/main';
import { HostRunsAlready } from '#host/onlyHost';
import { buildContent, buildWeb } from '#tools/build';
import { serveSources } from '#tools/dev';

const { PORT, LISTEN_ON, STATE_DIR = 'state' } = process.env;
const port = Number(PORT ?? 8080);
const [dev, testMode] = ['--dev', '--test-mode'].map((option) => process.argv.includes(option));
await Promise.all([buildContent(), !dev && buildWeb()]);
try {
  const host = await startHost({ stateDir: STATE_DIR, testMode, ...(!dev && { port, listenOn: LISTEN_ON }) });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void host.close().then(() => process.exit()));
  // Under `tsx watch`, which starts all this again when content or host change, the terminal belongs to it.
  if (!dev) readConsole(host.control);
  const address = dev ? (await serveSources(host.address, port, LISTEN_ON)).resolvedUrls!.local[0] : host.address;
  console.log(`The game is at ${address}`);
} catch (error) {
  if (error instanceof HostRunsAlready) console.error(error.message);
  else if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') {
    console.error(`Port ${port} is taken. Choose another one: PORT=${port + 1} npm start`);
  } else throw error;
  process.exitCode = 1;
}
