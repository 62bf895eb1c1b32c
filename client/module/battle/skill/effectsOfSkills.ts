/*
 * Walks the behaviour tree of each skill and gathers effect names in a set, so that one shared by
 * several skills is prepared once.
 */
import { CompositeBtNodeVo, type BaseBtNodeVo } from '#client/core/behavior_tree/records';
import { SkillBTDataLoader } from '#client/core/behavior_tree/SkillBTDataLoader';
import { BulletLinearBtNodeVo, EffectActionBtNodeVo } from '#client/module/battle/skill/records';

/** Of critical blows, and of those who fall. */
const FOR_EVERYBODY = ['strike_crit', 'strike_fall'];

/** The names of all effects that these skills show. */
export function effectsOfSkills(skillIds: Iterable<number>): Set<string> {
  // BaseBulletBtNodeParser shows these two by itself, whatever the trees name.
  const names = new Set(FOR_EVERYBODY);
  const collect = (node: BaseBtNodeVo): void => {
    // Separate checks, since a node may carry an effect, a bullet and children together.
    if (node instanceof EffectActionBtNodeVo) names.add(node.Effect);
    if (node instanceof BulletLinearBtNodeVo) names.add(node.Bullet);
    if (node instanceof CompositeBtNodeVo) node.children.forEach(collect);
  };
  for (const id of skillIds) {
    const tree = SkillBTDataLoader.Ins.getTree(id);
    if (tree) collect(tree);
  }
  names.delete('');
  return names;
}
