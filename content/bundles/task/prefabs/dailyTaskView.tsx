/*
 * Fills the shared task street with the daily sky, points label and runner.
 */
import { TaskStreet } from '#parts/TaskStreet';

export default <TaskStreet name="dailyTaskView" sky="daily" points="日活跃" runner="hero_49" />;
