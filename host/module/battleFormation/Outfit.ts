/**
 * What a hero wears in a saved team, in place of his everyday things: uuids of toy and magical, and the codes of the
 * runes in his slots, 0 for an empty one.
 */
export type Outfit = { readonly toy: string; readonly magical: string; readonly runes: readonly number[] };
