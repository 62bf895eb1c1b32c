import { ErrorCode } from '#client/rules/ErrorCode';

/** Thrown by whoever answers a request: nothing changes, and the client gets the code as `err`. */
export class Refusal extends Error {
  constructor(readonly code: ErrorCode) {
    super(`refused: ${ErrorCode[code]}`);
  }
}

export function demand(condition: unknown, code: ErrorCode): asserts condition {
  if (!condition) throw new Refusal(code);
}
