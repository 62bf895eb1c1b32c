/*
 * Gathers the scenes under their names and turns them into one flat table of pictures, with a
 * folder path for each scene.
 */
import { under } from '#content/art/draw/compose';
import type { Picture } from '#content/art/draw/Picture';
import { abyss } from '#content/art/places/abyss';
import { arena } from '#content/art/places/arena';
import { canyon } from '#content/art/places/canyon';
import { house } from '#content/art/places/house';
import { kitchen } from '#content/art/places/kitchen';
import { picturesOf } from '#content/art/places/Place';
import { rooftops } from '#content/art/places/rooftops';
import { room } from '#content/art/places/room';
import { waterline } from '#content/art/places/waterline';

/**
 * The keys become folder names in the paths below, so renaming one moves its pictures.
 */
export const PLACES = { room, canyon, waterline, rooftops, house, arena, kitchen, abyss };
export type PlaceName = keyof typeof PLACES;

/**
 * Object.keys yields plain strings, hence the cast. Object.assign would let a later picture
 * replace an earlier one under the same key.
 */
export const PLACE_PICTURES: Record<string, Picture> = Object.assign(
  {},
  ...(Object.keys(PLACES) as PlaceName[]).map((name) => under(`resources/ui/places/${name}/`, picturesOf(PLACES[name]))),
);
