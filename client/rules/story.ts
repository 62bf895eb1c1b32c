/** The lines of a story are numbered from its id × 100 + 1 on. */
const LINES = 100;

export const firstLine = (storyId: number): number => storyId * LINES + 1;
export const storyOfLine = (lineId: number): number => Math.floor(lineId / LINES);
/** What the boss of a chapter and the team have to say to each other. */
export const meetingStory = (chapter: number): number => 100 + chapter;

/** Where a speaker stands: the column `flipX` of his lines. */
export enum StorySide {
  Left,
  Right,
  /** On the wall behind, with the others who watch. */
  Onlooker,
}
