/** What the eyes of a figure do. */
export type Mood = 'calm' | 'keen' | 'wink' | 'happy' | 'fierce' | 'hurt' | 'closed' | 'out';

/** The moods that movements ask for. */
export const MOODS = ['closed', 'happy', 'fierce', 'hurt', 'out'] as const satisfies Mood[];
/** The mouths that movements ask for; everybody can make them in his own way. */
export const MOUTHS = ['grin', 'shout', 'ow', 'flat'] as const;

export interface Face {
  mood: Mood;
  /** One of `MOUTHS`, or one that lies at ease. */
  mouth: string;
}

/** Marks what a face acts with: models exchange it while they move (`layers.ts`). */
export const acting = (part: 'eyes' | 'mouth', body: string) => `<g class="${part}">${body}</g>`;

/** Takes the marks away: the face of somebody who only looks on. */
export const frozen = (markup: string) => markup.replace(/ class="(?:eyes|mouth)"/g, '');
