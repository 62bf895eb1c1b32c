/*
 * Gives the shared home button its prefab name, nothing more.
 */
import { HomeButton } from '#parts/HomeButton';

export default <HomeButton name="mainButton" />;
