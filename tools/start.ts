import { readConsole } from '#host/console';
import { startHost } from '#host/main';
import { HostRunsAlready, openAlone } from '#host/onlyHost';
import { buildApart } from '#tools/buildApart';

const { PORT, LISTEN_ON, STATE_DIR = 'state' } = process.env;
const port = Number(PORT ?? 8080);
const [dev, testMode] = [process.argv.includes('--dev'), process.argv.includes('--test-mode')];
try {
  // First of all: two that build at once would write over each other's files.
  const opened = await openAlone(STATE_DIR, testMode);
  // `tsx watch` starts all this again when content or host change: it follows what this process imports.
  if (dev) await (await import('#tools/build')).buildContent();
  const bring = dev ? undefined : await buildApart();
  const host = await startHost({ stateDir: STATE_DIR, opened, testMode, bring, ...(!dev && { port, listenOn: LISTEN_ON }) });
  for (const signal of ['SIGINT', 'SIGTERM'] as const) process.once(signal, () => void host.close().then(() => process.exit()));
  // Under `tsx watch` the terminal belongs to it.
  if (!dev) readConsole(host.control);
  const address = dev ? await addressOfSources(host.address) : host.address;
  console.log(`The game is at ${address}`);
} catch (error) {
  console.error(reasonOf(error as NodeJS.ErrnoException));
  // The builder and the clocks of a host that has half begun would go on for ever.
  process.exit(1);
}

function reasonOf(error: NodeJS.ErrnoException): string | Error {
  if (error instanceof HostRunsAlready) return error.message;
  const another = `Choose another one: PORT=8081 npm start`;
  if (error.code === 'EADDRINUSE') return `Port ${port} is taken. ${another}`;
  if (error.code === 'EACCES') return `Port ${port} isn't for everybody on this machine. ${another}`;
  if (error.code === 'ERR_SOCKET_BAD_PORT') return `There is no port "${PORT}": they go from 0 to 65535. ${another}`;
  return error;
}

async function addressOfSources(host: string): Promise<string> {
  const { serveSources } = await import('#tools/dev');
  return (await serveSources(host, port, LISTEN_ON)).resolvedUrls!.local[0]!;
}
