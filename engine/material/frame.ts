import { Matrix, UniformGroup } from 'pixi.js';

/** What every material knows of the frame that is being drawn. */
export const frame = new UniformGroup({
  pageToWorld: { value: new Matrix(), type: 'mat3x3<f32>' },
  seconds: { value: 0, type: 'f32' },
});

/** Numbers lose their small digits as they grow; once an hour, moving light jumps. */
const LONGEST = 3600;

export function showTime(milliseconds: number): void {
  frame.uniforms.seconds = (milliseconds / 1000) % LONGEST;
}
