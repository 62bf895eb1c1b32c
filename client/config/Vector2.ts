/*
 * Holds two numbers, 0 by default, and reads x before y.
 */
import type { BinaryReader } from '#client/extension/stream/BinaryReader';

export class Vector2 {
  constructor(public x = 0, public y = 0) {}

  static parserData(reader: BinaryReader): Vector2 {
    return new Vector2(reader.readNumber(), reader.readNumber());
  }
}
