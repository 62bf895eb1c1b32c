/*
 * Offers the shared skill sheet as a prefab of its own.
 */
import { SkillSheet } from '#parts/Growth';

export default <SkillSheet name="skillDetailPanel" />;
