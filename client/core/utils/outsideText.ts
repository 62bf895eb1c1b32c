// What may be done with a text that came from outside.

/** It may stand in a path: a name or a version. */
export function isPathPart(text: string): boolean {
  return /^[\w.-]+$/.test(text) && !/^\.+$/.test(text);
}

/** It may be opened or loaded as an address. */
export function isWebAddress(text: string): boolean {
  return /^https?:\/\/[^\s/]\S*$/i.test(text);
}
