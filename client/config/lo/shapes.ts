/** An attribute list holds these; the types are `EAttrType_Battle_Enum`. */
export type AttrPair = readonly [type: number, value: number];

/** Who stands where, and how strong. */
export type CreepPlace = readonly [position: number, creep: number, level: number];

/** A heading of a help page and the paragraphs below it. */
export type HelpSection = { title: string; items: string[] };
