import { vi } from 'vitest';

// Test files share a process and the modules that they load, so that the game loads only once. What a file left in the
// hands of others is taken back.
vi.useRealTimers();
vi.unstubAllGlobals();
vi.unstubAllEnvs();
