import { beforeEach } from 'vitest';
import { newWorld } from '#client/extension/basecore/Single';

// All tests share one process; each begins with managers and modules of its own.
beforeEach(newWorld);
