import { anyEnemy, enemies, frontEnemy, strongestEnemy, weakestEnemy } from '#content/tables/skills/aims';
import { burn, chance, less, stun } from '#content/tables/skills/buffs';
import { hit, skill } from '#content/tables/skills/effects';
import { rains, shoots, throws } from '#content/tables/skills/looks';
import type { Skill } from '#content/tables/skills/sketch';
import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';

/** The player's tap and what each turret adds to it, from `AI_TORCH_ENTITY_SKILL_ID` on. Their effects have their numbers. */
export const TAP_SKILLS: Skill[] = [
  skill('点一下', 'click_yellow', shoots('light'), hit(frontEnemy(1), 100)),
  skill('饭团弹', 'rice-cooker_orange', throws('rice-ball'), hit(anyEnemy(1), 150)),
  skill('热狗连发', 'hot-dog_red', throws('hot-dog'), hit(anyEnemy(2), 110)),
  skill('拉面水炮', 'noodles_yellow', throws('steaming-bowl', 'water'), hit(strongestEnemy(1), 200, chance(20, less(EAttrType_Battle_Enum.Speed, 10, 1)))),
  skill('披萨飞盘', 'pizza-slice_orange', throws('pizza'), hit(anyEnemy(3), 120)),
  skill('大锅炮弹', 'cauldron_dark', throws('pot-of-food', 'fire'), hit(weakestEnemy(1), 350, chance(20, stun(1)))),
  skill('蛋糕礼炮', 'cake-slice_red', rains('shortcake', 'sweet'), hit(enemies, 130, burn(20, 1))),
];
