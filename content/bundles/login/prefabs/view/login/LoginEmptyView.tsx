/*
 * A named screen with no content of its own.
 */
import { Screen } from '#parts/Screen';

export default <Screen name="LoginEmptyView" />;
