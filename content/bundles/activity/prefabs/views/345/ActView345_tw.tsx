/*
 * Shows the shared FirstPack part under this view's own name, with its hint switched on.
 */
import { FirstPack } from '#parts/FirstPack';

export default <FirstPack name="ActView345_tw" hint />;
