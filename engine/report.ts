/** Where the engine tells of failures it survived. The game may put its own log here. */
export const report = {
  error: (message: string, cause?: unknown): void => console.error(message, cause ?? ''),
};
