/**
 * Types the plain JavaScript `listNames` for callers written in TypeScript.
 */
export function listNames(): void;
