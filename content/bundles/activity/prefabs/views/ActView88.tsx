/*
 * Fills the shared goods page with jewels on purple grounds.
 */
import { GoodsPage } from '#parts/hub/GiftCase';

export default <GoodsPage name="ActView88" colors={['#5A1F5E', '#2A1248']} kind="jewels" />;
