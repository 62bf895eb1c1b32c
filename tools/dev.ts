import { createServer, type ViteDevServer } from 'vite';

/** Sources, and what Vite itself serves. All else is the host's. */
const SOURCES = '$|\\?|@|client/|engine/|node_modules/';

/** Serves the game from its sources, in front of the host: the page reloads when one of them changes. */
export async function serveSources(host: string, port: number, listenOn?: string): Promise<ViteDevServer> {
  const server = await createServer({
    logLevel: 'warn',
    server: {
      host: listenOn,
      port,
      strictPort: true,
      proxy: { [`^/(?!${SOURCES})`]: { target: host, ws: true } },
      // Not the whole checkout: the players and the keys of the host may lie there.
      fs: { allow: ['client', 'engine', 'node_modules'] },
    },
  });
  return server.listen();
}
