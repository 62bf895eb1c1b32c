import LongestFirst from '#tests/LongestFirst';
import { listNames } from '#tools/names';
import { defineConfig } from 'vitest/config';

// The game's days are the server's, UTC+8; here the device agrees with it.
process.env.TZ = 'Asia/Shanghai';
listNames();

/** Screens run in the same process, one file after the other. */
const withoutBrowser = {
  isolate: false,
  // What one test spies on, the next one finds as it is.
  restoreMocks: true,
  // Only to end what hangs: a busy machine may be twenty times slower.
  testTimeout: 120_000,
  hookTimeout: 120_000,
  // In this order. PixiJS wants to know that there is no browser before anything imports it.
  setupFiles: ['tests/freshGlobals.ts', 'engine/headless.ts', 'tests/freshWorld.ts'],
  sequence: { setupFiles: 'list' as const },
};

export default defineConfig({
  test: {
    sequence: { sequencer: LongestFirst },
    // What hasn't changed since the last run isn't translated again.
    experimental: { fsModuleCache: true },
    // Features that are still to come are told of once in every start of the game.
    onConsoleLog: (text) => !text.includes('is not part of this build'),
    reporters: ['default', './tests/closingLine.ts'],
    projects: [
      {
        extends: true,
        test: { name: 'game', include: ['**/*.test.{ts,tsx}'], exclude: ['**/*.browser.test.{ts,tsx}', 'node_modules', 'build'], ...withoutBrowser },
      },
      // A walk through all screens in other languages; npm test leaves it out.
      { extends: true, test: { name: 'texts', include: ['tests/texts/*.walk.ts'], ...withoutBrowser, testTimeout: 900_000 } },
      // What takes minutes to measure; npm test leaves it out, too.
      { extends: true, test: { name: 'measures', include: ['tests/measures/*.walk.ts'], ...withoutBrowser } },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['tests/browser/*.browser.test.{ts,tsx}'],
          globalSetup: 'tests/browser/buildGame.ts',
          testTimeout: 240_000,
          hookTimeout: 240_000,
          // Each has a browser that computes its WebGL, so they come after the others and a few at a time.
          maxWorkers: 3,
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
