/** All screens. Most of them come while the opening scene plays, behind the features: a glob brings its files in the order of their names. */
import.meta.glob(['./features.ts', './module/**/*.ts', '!**/*.test.ts'], { eager: true });
