/*
 * Puts a drum podium into the shared arena sheet, themed for night.
 */
import { themed } from '#content/parts/themed';
import { ArenaSheet } from '#parts/Arena';
import { Podium } from '#parts/Podium';

export default themed('night', <ArenaSheet name="localSeasonArenaSubView">
  <Podium make="drums" y={-200} scale={0.94} />
</ArenaSheet>);
