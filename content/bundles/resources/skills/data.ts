import { skillLooks } from '#content/tables/skills/skills';

/** How every skill looks, for the trees that battles run. */
export default skillLooks;
