/*
 * Gives the shared panel for buying levels its name here.
 */
import { BuyLevelsPanel } from '#parts/Passes';

export default <BuyLevelsPanel name="ActView123BuyLevelView" />;
