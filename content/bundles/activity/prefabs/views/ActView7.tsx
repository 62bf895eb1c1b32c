/*
 * Fills the shared railway page with purple grounds and a blue wagon.
 */
import { RailwayPage } from '#parts/hub/Railway';

export default <RailwayPage name="ActView7" colors={['#5A1F52', '#33255E']} wagon="#3D8FE0" />;
