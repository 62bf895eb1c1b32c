/*
 * Shows skin details with the shared wardrobe, adding only a root name.
 */
import { Wardrobe } from '#parts/Wardrobe';

export default <Wardrobe name="handBookSkinDetailView" />;
