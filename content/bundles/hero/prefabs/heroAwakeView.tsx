/*
 * Builds the awakening sheet under this name, titled 基础技能.
 */
import { AwakeningSheet } from '#parts/Growth';

export default <AwakeningSheet name="heroAwakeView" title="基础技能" />;
