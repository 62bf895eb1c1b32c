/*
 * Sets up a railway page with its own colours.
 */
import { RailwayPage } from '#parts/hub/Railway';

export default <RailwayPage name="ActView10" colors={['#3F2A7E', '#4A1F5E']} wagon="#FF9A3A" />;
