/*
 * Sets up a goods page with parcels and its colours.
 */
import { GoodsPage } from '#parts/hub/GiftCase';

export default <GoodsPage name="ActView130" colors={['#2A3A8E', '#2A1A5E']} kind="parcel" />;
