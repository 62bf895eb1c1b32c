/*
 * Gives the shared pass offer panel its node name, nothing more.
 */
import { PassOfferPanel } from '#parts/Passes';

export default <PassOfferPanel name="ActView5Reward" />;
