import { ErrorCode } from '#client/rules/ErrorCode';

/** Thrown by whoever answers a request: nothing changes, and the client gets the code as `err`, with further fields of the reply. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCode, readonly details: object = {}) {
    super(`refused: ${ErrorCode[code]}`);
  }
}

export function demand(condition: unknown, code: ErrorCode): asserts condition {
  if (!condition) throw new Refusal(code);
}

/** Answers a request that no screen of the game sends. */
export function unused(): never {
  throw new Refusal(ErrorCode.BadValue);
}
