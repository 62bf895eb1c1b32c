/** Every node that the data of skills can name. A new one adds its line here. */
import '#client/core/behavior_tree/ActionBtNodeParser';
import '#client/core/behavior_tree/CompositeBtNodeParser';
import '#client/module/battle/skill/nodes/BaseBulletBtNodeParser';
import '#client/module/battle/skill/nodes/BulletLinearBtNodeParser';
import '#client/module/battle/skill/nodes/EffectActionBtNodeParser';
import '#client/module/battle/skill/nodes/EntityEndNodeParser';
import '#client/module/battle/skill/nodes/EntityStartBtNodeParser';
import '#client/module/battle/skill/nodes/HasSkillEffectBtNodeParser';
import '#client/module/battle/skill/nodes/LeaveGhostBtNodeParser';
import '#client/module/battle/skill/nodes/MoveToBtNodeParser';
import '#client/module/battle/skill/nodes/PlayActionBtNodeParser';
import '#client/module/battle/skill/nodes/PlayYellSkillBtNodeParser';
import '#client/module/battle/skill/nodes/RecordHitBtNodeParser';
