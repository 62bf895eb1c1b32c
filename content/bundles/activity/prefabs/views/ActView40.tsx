/*
 * Fills the shared railway page with green grounds and a green wagon.
 */
import { RailwayPage } from '#parts/hub/Railway';

export default <RailwayPage name="ActView40" colors={['#1F5A4E', '#14344E']} wagon="#7AC943" />;
