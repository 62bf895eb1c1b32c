import { defineConfig } from 'vite';

export default defineConfig({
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
