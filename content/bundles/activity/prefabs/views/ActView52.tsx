/*
 * Fills the shared railway page with blue grounds and a red wagon.
 */
import { RailwayPage } from '#parts/hub/Railway';

export default <RailwayPage name="ActView52" colors={['#14466A', '#1E2F6A']} wagon="#E0483E" />;
