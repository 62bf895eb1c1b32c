/*
 * Fills the shared goods page with parcels, starting from top 112.
 */
import { GoodsPage } from '#parts/hub/GiftCase';

export default <GoodsPage name="ActView6" colors={['#7E2A4E', '#3E1640']} kind="parcel" top={112} />;
