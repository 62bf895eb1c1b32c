/*
 * Builds an awakening sheet under this name, passing no title.
 */
import { AwakeningSheet } from '#parts/Growth';

export default <AwakeningSheet name="heroSkillAwakeDetail" />;
