import type { Picture } from '#content/art/draw/Picture';
import { DRAGON_DANCE } from '#content/art/games/dragon';
import { GAME_FRAME } from '#content/art/games/frame';

/** What the small games are played with. */
export const GAME_PICTURES: Record<string, Picture> = { ...GAME_FRAME, ...DRAGON_DANCE };
