/** An empty list may arrive as an empty object. */
export const listOf = <T>(value: readonly T[] | undefined): T[] => (Array.isArray(value) ? value : []);
