/*
 * Gives `RacePage` its name and energy picture; the layout is shared.
 */
import { RacePage } from '#parts/Race';

export default <RacePage name="Actview1023" energy="shuzhi/item_wood" />;
