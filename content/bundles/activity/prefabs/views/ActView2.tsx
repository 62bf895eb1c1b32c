/*
 * Gives the shared shop window its name here.
 */
import { ShopWindow } from '#parts/ShopWindow';

export default <ShopWindow name="ActView2" />;
