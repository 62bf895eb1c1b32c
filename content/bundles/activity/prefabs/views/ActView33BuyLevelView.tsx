/*
 * Opens the shared level purchase panel under its own name.
 */
import { BuyLevelsPanel } from '#parts/Passes';

export default <BuyLevelsPanel name="ActView33BuyLevelView" />;
