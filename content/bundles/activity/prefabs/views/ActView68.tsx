/*
 * Fills the shared days page with steamers on a red cloth.
 */
import { DaysPage } from '#parts/hub/DayTable';

export default <DaysPage name="ActView68" colors={['#3A1F5E', '#5A1F3A']} dish="steamer" cloth="#E8505A" />;
