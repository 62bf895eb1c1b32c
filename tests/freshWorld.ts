import { beforeEach } from 'vitest';
import { newWorld } from '#client/extension/basecore/Single';

// The tests of a file share its modules; each begins with managers of its own.
beforeEach(newWorld);
