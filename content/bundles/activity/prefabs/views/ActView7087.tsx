/*
 * Fills the shared days page with cakes on a pale blue cloth.
 */
import { DaysPage } from '#parts/hub/DayTable';

export default <DaysPage name="ActView7087" colors={['#1F3A6E', '#3A1F5A']} dish="cake" cloth="#8FB8FF" />;
