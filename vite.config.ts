import { defineConfig } from 'vite';

/** Packages that only some need, or that come later. */
const APART = /@fontsource|@wasm-audio-decoders|codec-parser|@eshaz|matter-js/;

export default defineConfig({
  build: {
    outDir: 'build/web',
    assetsDir: 'code',
    chunkSizeWarningLimit: 2000,
    // The engine in a file of its own stays cached when the game changes.
    rolldownOptions: {
      output: { keepNames: true, codeSplitting: { groups: [{ name: 'engine', test: (id) => id.includes('/node_modules/') && !APART.test(id) }] } },
    },
  },
});
