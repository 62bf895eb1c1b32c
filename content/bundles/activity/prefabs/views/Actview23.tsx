/*
 * The same race layout as `Actview1023`, with another energy picture.
 */
import { RacePage } from '#parts/Race';

export default <RacePage name="Actview23" energy="shuzhi/item_hot-pepper" />;
