import { newWorld } from '#client/extension/basecore/Single';
import { beforeEach } from 'vitest';

// The tests of a file share its modules; each begins with managers of its own.
beforeEach(newWorld);
