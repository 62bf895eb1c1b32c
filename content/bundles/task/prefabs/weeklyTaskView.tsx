/*
 * Fills the shared task street with the weekly sky, points label and runner.
 */
import { TaskStreet } from '#parts/TaskStreet';

export default <TaskStreet name="weeklyTaskView" sky="weekly" points="周活跃" runner="hero_53" />;
