import { sound } from '@pixi/sound';

/** All sounds are Ogg Vorbis. Older iPhones don't know it: they fetch a decoder, and nobody else has to. */
export async function readRecording(data: Uint8Array): Promise<ArrayBuffer | AudioBuffer> {
  if (new Audio().canPlayType('audio/ogg; codecs="vorbis"')) return data.buffer as ArrayBuffer;
  const { OggVorbisDecoderWebWorker } = await import('@wasm-audio-decoders/ogg-vorbis');
  const decoder = new OggVorbisDecoderWebWorker();
  await decoder.ready;
  const { channelData, samplesDecoded, sampleRate } = await decoder.decodeFile(data);
  void decoder.free();
  const buffer = sound.context.audioContext.createBuffer(channelData.length, samplesDecoded, sampleRate);
  channelData.forEach((samples, channel) => buffer.copyToChannel(samples as Float32Array<ArrayBuffer>, channel));
  return buffer;
}
