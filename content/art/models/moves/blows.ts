export interface Blow {
  seconds: number;
  /** When it hits. */
  hit: number;
  /** How far the body leaps forward. */
  reach: number;
}

/** The same for everybody: the trees of skills and the battle screen count on these moments. */
export const BLOWS = {
  gongji: { seconds: 0.72, hit: 0.3, reach: 38 },
  gongji2: { seconds: 0.64, hit: 0.26, reach: 26 },
  gongji3: { seconds: 0.8, hit: 0.36, reach: 44 },
  jineng: { seconds: 1.1, hit: 0.7, reach: 26 },
} satisfies Record<string, Blow>;
