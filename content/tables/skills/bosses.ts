import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { self } from '#content/tables/skills/aims';
import { more } from '#content/tables/skills/buffs';
import { atRoundEnd, passive } from '#content/tables/skills/conditions';
import { give } from '#content/tables/skills/effects';
import { WHOLE_BATTLE, type Skill } from '#content/tables/skills/sketch';

/** Of those whom one fights for damage: gentle at first, and nobody outlasts them. */
export const RAGE: Skill = passive('越打越火大', 'enrage_red', atRoundEnd, give(self, more(Attr.Atk, 40, WHOLE_BATTLE, 30)));
