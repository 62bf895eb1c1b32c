/*
 * Runs in a worker thread and answers each job with an encoded Ogg file and its length in seconds.
 * A job is rendered to one or two channels, encoded and posted back within a single synchronous
 * handler, so jobs can share one encoder without mixing.
 */
import { SONGS } from '#content/art/music/songs';
import { SOUNDS } from '#content/art/music/sounds';
import { babble } from '#tools/art/sound/babble';
import { playSong, playSound } from '#tools/art/sound/play';
import { RATE } from '#tools/art/sound/voices';
import { parentPort } from 'node:worker_threads';
import { createOggEncoder } from 'wasm-media-encoders';

/** What a worker is asked for, and what it answers. */
export type SoundJob = { kind: 'song' | 'sound'; name: string } | { kind: 'voice'; seed: number };
export interface SoundResult {
  data: Uint8Array;
  seconds: number;
}

/**
 * The number of arrays is the number of channels: voices are mono, songs and sounds stereo.
 */
function render(job: SoundJob): Float32Array[] {
  if (job.kind === 'voice') return [babble(job.seed)];
  return job.kind === 'song' ? playSong(SONGS[job.name]!) : playSound(SOUNDS[job.name]!);
}

const encoder = await createOggEncoder();

parentPort!.on('message', (job: SoundJob) => {
  const channels = render(job);
  // Configured anew for each job, because the number of channels changes between them.
  encoder.configure({ channels: channels.length as 1 | 2, sampleRate: RATE, vbrQuality: 0 });
  // `Buffer.from` copies the first piece before `finalize` runs, as the encoder may reuse its
  // memory. `finalize` gives the rest of the file.
  const data = Buffer.concat([Buffer.from(encoder.encode(channels as [Float32Array])), Buffer.from(encoder.finalize())]);
  parentPort!.postMessage({ data, seconds: channels[0]!.length / RATE } satisfies SoundResult);
});
