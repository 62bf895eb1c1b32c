/*
 * Sets up the shared day table page with bento dishes.
 */
import { DaysPage } from '#parts/hub/DayTable';

export default <DaysPage name="ActView31" colors={['#7A3A6A', '#3A1A4E']} dish="bento" cloth="#FFF3DC" />;
