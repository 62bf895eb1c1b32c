/*
 * Gives the shared shop window its own name and title.
 */
import { ShopWindow } from '#parts/ShopWindow';

export default <ShopWindow name="ActView2_ja" ownTitle="首充特惠" />;
