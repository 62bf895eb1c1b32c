const PACKED = 1;
const LONG_HEADER = 2;
const MARK = 64;
/** The last bytes of a block are never part of a match. */
const LITERAL_END = 11;
/** No match makes more of its bytes than this; a header that promises more is damaged. */
const MOST_GROWTH = 86;

type Match = { length: number; from: number; read: number };

/** Unpacks QuickLZ blocks of the levels 1 and 3. */
export class QuickLZ {
  /** Refuses content of more than `mostBytes`. */
  static decompress(block: Uint8Array, mostBytes = Infinity): Uint8Array {
    const view = new DataView(block.buffer, block.byteOffset, block.byteLength);
    const header = block[0]! & LONG_HEADER ? 9 : 3;
    if (block.length < header || !(block[0]! & MARK)) throw damaged('no header');
    const packedLength = header === 9 ? view.getUint32(1, true) : block[1]!;
    const length = header === 9 ? view.getUint32(5, true) : block[2]!;
    if (packedLength !== block.length) throw damaged(`${block.length} bytes in place of ${packedLength}`);
    if (length > mostBytes) throw damaged(`${length} bytes are more than ${mostBytes}`);
    if (!(block[0]! & PACKED)) {
      if (length !== block.length - header) throw damaged('wrong length');
      return block.subarray(header);
    }
    if (length > packedLength * MOST_GROWTH) throw damaged(`${length} bytes can't come out of ${packedLength}`);
    const level = (block[0]! >> 2) & 3;
    if (level !== 1 && level !== 3) throw damaged(`unknown level ${level}`);
    return unpack(block, header, new Uint8Array(length), level === 1 ? new HashedMatches() : new FarMatches());
  }

  /** A block that holds the content as it is. */
  static store(content: Uint8Array): Uint8Array {
    const block = new Uint8Array(9 + content.length);
    const view = new DataView(block.buffer);
    block[0] = MARK | LONG_HEADER;
    view.setUint32(1, block.length, true);
    view.setUint32(5, content.length, true);
    block.set(content, 9);
    return block;
  }
}

function unpack(block: Uint8Array, start: number, out: Uint8Array, matches: HashedMatches | FarMatches): Uint8Array {
  const matchesEnd = out.length - LITERAL_END;
  const match: Match = { length: 0, from: 0, read: 0 };
  let source = start;
  let control = 1;
  let position = 0;
  while (position < out.length) {
    if (control === 1) {
      if (source + 4 > block.length) throw damaged('cut');
      control = position > matchesEnd ? 0x80000000 : word(block, source);
      source += 4;
    }
    const isMatch = control & 1 && position <= matchesEnd;
    control >>>= 1;
    if (isMatch) {
      matches.read(word(block, source), position, match);
      source += match.read;
      const end = position + match.length;
      if (source > block.length || match.from < 0 || match.from >= position || end > out.length) throw damaged('wrong match');
      for (let from = match.from, to = position; to < end;) out[to++] = out[from++]!;
      matches.afterMatch(out, position, end);
      position = end;
    } else {
      if (source >= block.length) throw damaged('cut');
      out[position++] = block[source++]!;
      matches.afterLiteral(out, position);
    }
  }
  return out;
}

/** Level 3: a match says how far back it starts. */
class FarMatches {
  read(code: number, position: number, match: Match): void {
    let back: number;
    if ((code & 3) === 0) {
      back = (code & 0xff) >> 2;
      match.length = 3;
      match.read = 1;
    } else if ((code & 2) === 0) {
      back = (code & 0xffff) >> 2;
      match.length = 3;
      match.read = 2;
    } else if ((code & 1) === 0) {
      back = (code & 0xffff) >> 6;
      match.length = ((code >> 2) & 15) + 3;
      match.read = 2;
    } else if ((code & 127) !== 3) {
      back = (code >> 7) & 0x1ffff;
      match.length = ((code >> 2) & 31) + 2;
      match.read = 3;
    } else {
      back = code >>> 15;
      match.length = ((code >> 7) & 255) + 3;
      match.read = 4;
    }
    match.from = position - back;
  }

  afterLiteral(): void {}
  afterMatch(): void {}
}

/** Level 1: a match names the hash of three bytes; both sides remember where these stood last. */
class HashedMatches {
  readonly #places = new Int32Array(4096).fill(-1);
  #next = 0;

  read(code: number, _position: number, match: Match): void {
    match.from = this.#places[(code >> 4) & 4095]!;
    match.length = code & 15 ? (code & 15) + 2 : (code >> 16) & 255;
    match.read = code & 15 ? 2 : 3;
  }

  afterLiteral(out: Uint8Array, position: number): void {
    this.#enterUpTo(out, position - 3);
  }

  afterMatch(out: Uint8Array, start: number, end: number): void {
    this.#enterUpTo(out, start);
    this.#next = end;
  }

  #enterUpTo(out: Uint8Array, last: number): void {
    for (; this.#next <= last; this.#next++) {
      const at = this.#next;
      const bytes = out[at]! | (out[at + 1]! << 8) | (out[at + 2]! << 16);
      this.#places[((bytes >> 12) ^ bytes) & 4095] = at;
    }
  }
}

/** Four bytes, little endian; those past the end read as 0. */
function word(bytes: Uint8Array, at: number): number {
  return (bytes[at]! | (bytes[at + 1]! << 8) | (bytes[at + 2]! << 16) | (bytes[at + 3]! << 24)) >>> 0;
}

function damaged(reason: string): Error {
  return new Error(`damaged QuickLZ block: ${reason}`);
}
