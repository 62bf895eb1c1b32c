import { vi } from 'vitest';

// Test files share a process, so that PixiJS loads only once. Of the game's own modules each file gets new ones, and
// with them all that a module keeps; what a file left in the hands of others is taken back.
vi.resetModules();
vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
