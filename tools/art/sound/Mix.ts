import { RATE } from '#tools/art/sound/voices';

/** Delay lines of the room, in samples; no two share a divisor. */
const ECHOES = [1123, 1361, 1597, 1811];

/** Two channels that sounds are laid on. */
export class Mix {
  readonly left: Float32Array;
  readonly right: Float32Array;
  private readonly room: Float32Array;

  /** A loop carries what sounds on past its end over to its start. */
  constructor(
    seconds: number,
    private readonly loop: boolean,
  ) {
    const length = Math.round(seconds * RATE);
    this.left = new Float32Array(length);
    this.right = new Float32Array(length);
    this.room = new Float32Array(length);
  }

  /** `side` from -1 to 1; `wet` is the share that the room answers. */
  add(samples: Float32Array, at: number, loud: number, side = 0, wet = 0.2): void {
    const { left, right, room } = this;
    const leftward = loud * Math.sqrt((1 - side) / 2);
    const rightward = loud * Math.sqrt((1 + side) / 2);
    let to = Math.round(at * RATE);
    for (const sample of samples) {
      if (to >= left.length) {
        if (!this.loop) return;
        to -= left.length;
      }
      left[to]! += sample * leftward;
      right[to]! += sample * rightward;
      room[to]! += sample * loud * wet;
      to++;
    }
  }

  /** Adds the room and brings the whole to its final loudness. */
  finish(loudness: number): [left: Float32Array, right: Float32Array] {
    const { left, right, room, loop } = this;
    ECHOES.forEach((size, i) => {
      const line = new Float32Array(size);
      const channel = i % 2 ? right : left;
      let soft = 0;
      let at = 0;
      // The first round only fills the room, so that a loop begins as it ends.
      for (let round = loop ? 0 : 1; round < 2; round++) {
        for (let t = 0; t < room.length; t++) {
          const heard = line[at]!;
          soft += (heard - soft) * 0.4;
          line[at] = room[t]! + soft * 0.78;
          at = at + 1 === size ? 0 : at + 1;
          if (round) channel[t]! += heard * 0.5;
        }
      }
    });
    let peak = 0;
    for (let t = 0; t < left.length; t++) peak = Math.max(peak, Math.abs(left[t]!), Math.abs(right[t]!));
    const gain = peak ? loudness / peak : 0;
    for (let t = 0; t < left.length; t++) {
      left[t]! *= gain;
      right[t]! *= gain;
    }
    return [left, right];
  }
}
