/*
 * Sets up the shared goods page with basket styling and green colours.
 */
import { GoodsPage } from '#parts/hub/GiftCase';

export default <GoodsPage name="ActView3028" colors={['#2E6A4A', '#123A2E']} kind="basket" keeper="hero_50" />;
