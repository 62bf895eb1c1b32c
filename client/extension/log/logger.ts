/** Where the whole program writes its messages. The remote switch `LogOpen` silences all but errors. */
export const logger = {
  open: true,
  log(...values: unknown[]): void {
    if (logger.open) console.log(...values);
  },
  warn(...values: unknown[]): void {
    if (logger.open) console.warn(...values);
  },
  error(...values: unknown[]): void {
    console.error(...values);
  },
};
