import { readdirSync, readFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** Of `client/features.ts`: all but the modules, and the screens of these folders. */
const LATER = /^import '#client\/(module\/(?!(?:activity|battle|common|gm|guide|hangup|login|main|notice|player|story)\/)\w+\/.*(?:View2?|Panel))';$/;
const BUNDLE = '\0later-screens';

/** Most screens come in a file of their own, while the opening scene plays: the first minutes don't wait for them, however many there are. */
function laterScreens(): Plugin {
  const folder = `${import.meta.dirname}/client`;
  // They hear when the player comes in, which a later file would miss.
  const modules = () => readdirSync(`${folder}/module`, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.ts') && readFileSync(`${folder}/module/${file}`, 'utf8').includes('\n@MVCRegister\n'));
  const later = () => readFileSync(`${folder}/features.ts`, 'utf8').split('\n').flatMap((line) => LATER.exec(line)?.[1] ?? []);
  return {
    name: 'later-screens',
    enforce: 'pre',
    transform(code, id) {
      if (id.endsWith('/client/laterScreens.ts')) return `export const loadLaterScreens = () => import('${BUNDLE.slice(1)}');`;
      if (!id.endsWith('/client/features.ts')) return null;
      return [...modules().map((file) => `import '#client/module/${file.slice(0, -'.ts'.length)}';`), ...code.split('\n').filter((line) => !LATER.test(line))].join('\n');
    },
    resolveId: (id) => (id === BUNDLE.slice(1) ? BUNDLE : null),
    load: (id) => (id === BUNDLE ? later().map((path) => `import '${folder}/${path}.ts';`).join('\n') : null),
  };
}

export default defineConfig({
  plugins: [laterScreens()],
  build: {
    outDir: 'build/web',
    assetsDir: 'code',
    chunkSizeWarningLimit: 2000,
    // The engine in a file of its own stays cached when the game changes.
    rolldownOptions: {
      output: { keepNames: true, codeSplitting: { groups: [{ name: 'engine', test: /node_modules\/(?!@fontsource)/ }] } },
    },
  },
});
