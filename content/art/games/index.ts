import type { Picture } from '#content/art/draw/Picture';
import { ANIMAL_BOARD } from '#content/art/games/board';
import { DRAGON_DANCE } from '#content/art/games/dragon';
import { LANTERN_FLIGHT } from '#content/art/games/flight';
import { GAME_FRAME } from '#content/art/games/frame';
import { GARDEN } from '#content/art/games/garden';
import { PILLOWS } from '#content/art/games/pillows';
import { GAME_HALL } from '#content/art/games/hall';
import { LAST_TRAM } from '#content/art/games/lastTram';
import { TICKETS } from '#content/art/games/tickets';

/** What the small games are played with. */
export const GAME_PICTURES: Record<string, Picture> = { ...GAME_FRAME, ...GAME_HALL, ...TICKETS, ...DRAGON_DANCE, ...GARDEN, ...LAST_TRAM, ...PILLOWS, ...ANIMAL_BOARD, ...LANTERN_FLIGHT };
