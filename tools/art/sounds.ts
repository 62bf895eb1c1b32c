/*
 * Builds the audio files for songs, sounds and hero voices and returns a table from asset key to
 * file and length. Each job goes through the ledger together with a text of what it depends on,
 * and the function handed along has a crew of workers make the sound. All jobs are started at
 * once, and the crew is dismissed when the last is done.
 */
import { SONGS } from '#content/art/music/songs';
import { SOUNDS } from '#content/art/music/sounds';
import { hash } from '#content/art/pictures/words';
import { HEROES } from '#content/tables/hero/roster';
import type { SoundInfo } from '#engine/assets/Manifest';
import { Crew } from '#tools/art/Crew';
import type { Ledger } from '#tools/art/Ledger';
import type { SoundJob, SoundResult } from '#tools/art/sound/worker';
import { createHash } from 'node:crypto';
import { readdir, readFile } from 'node:fs/promises';

const ROOT = 'resources/audio';
/** Voice lines lie in a folder for each language; the animals say the same in all of them. */
const LANGUAGES = ['yueyu', 'guoyu', 'kr', 'ja'];
const LINES = [1, 2];

/** All that the sound of a job depends on beside its score. */
async function instruments(): Promise<string> {
  // Hashes the source of everything in the sound folder, so a change to any instrument changes the
  // text for every sound. Sorting keeps the hash independent of the order in which the folder is
  // listed.
  const folder = new URL('./sound/', import.meta.url);
  const sources = await Promise.all((await readdir(folder)).sort().map((file) => readFile(new URL(file, folder), 'utf8')));
  return createHash('sha1').update(sources.join('')).digest('hex');
}

export async function buildSounds(ledger: Ledger): Promise<Record<string, SoundInfo>> {
  const studio = new Crew<SoundJob, SoundResult>('./sound/worker.ts');
  const made = await instruments();
  const sounds: Record<string, SoundInfo> = {};
  const build = async (keys: string[], file: string, score: unknown, job: SoundJob) => {
    const seconds = await ledger.measured(`${file}.ogg`, JSON.stringify([made, score]), async () => {
      const { data, seconds: length } = await studio.make(job);
      return { data, measure: length };
    });
    // Several keys may point to one file: a voice is made once and listed for all four languages.
    for (const key of keys) sounds[key] = { file: `${file}.ogg`, seconds };
  };
  const song = (name: string) => build([`${ROOT}/bgm/${name}`], `${ROOT}/bgm/${name}`, SONGS[name], { kind: 'song', name });
  const sound = (name: string) => build([`${ROOT}/sound/common/${name}`], `${ROOT}/sound/common/${name}`, SOUNDS[name], { kind: 'sound', name });
  const voice = (name: string) => {
    // `babble` takes a remainder of the seed for its base pitch; a negative seed would push that
    // pitch below its range.
    const seed = Math.abs(hash(name));
    return build(
      LANGUAGES.map((language) => `${ROOT}/sound/voices/${language}/${name}`),
      `${ROOT}/sound/voices/${name}`,
      seed,
      { kind: 'voice', seed },
    );
  };
  await Promise.all([
    ...Object.keys(SONGS).map(song),
    ...Object.keys(SOUNDS).map(sound),
    ...HEROES.flatMap(({ family }) => LINES.map((line) => voice(`hero_${family}_${line}`))),
  ]);
  await studio.dismiss();
  // Jobs finish in any order, so sorting by key makes the result the same each time.
  return Object.fromEntries(Object.entries(sounds).sort(([a], [b]) => (a < b ? -1 : 1)));
}
