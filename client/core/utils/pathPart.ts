/** Whether a name or version that came from outside may stand in a path. */
export function isPathPart(text: string): boolean {
  return /^[\w.-]+$/.test(text) && !/^\.+$/.test(text);
}
