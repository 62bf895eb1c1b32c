import { buildContent, buildWeb } from '#tools/build';

/** Browser tests play the built game: it has to be that of the sources as they are now. */
export default async function buildGame(): Promise<void> {
  // `npm test` has just built it.
  if (process.env.npm_lifecycle_event !== 'test') await Promise.all([buildContent(), buildWeb()]);
}
