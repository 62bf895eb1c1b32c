/** All screens. Most of them come while the opening scene plays. */
import '#client/features';

import.meta.glob(['./module/**/*.ts', '!**/*.test.ts'], { eager: true });
