/*
 * Wraps the shared shop window under a separate node name.
 */
import { ShopWindow } from '#parts/ShopWindow';

export default <ShopWindow name="ActView2_kr" ownTitle="首充特惠" />;
