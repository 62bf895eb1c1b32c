import {
  ESkillActionType_Battle_Enum as Action, ETargetType_Battle_Enum as Side, SkillEffectType_Battle_Enum as Kind,
} from '#client/proxy/proto/BattleProto';
import { BattleAIBuffParserMgr } from '#client/rules/battle/BattleAIBuffParserMgr';
import { BLOWS } from '#content/art/models/moves/blows';
import { shoots, slashes } from '#content/tables/skills/looks';
import { atOnce, inTurn, node, wait, type TreeNode } from '#content/tables/skills/nodes';
import type { Effect, Look, Skill } from '#content/tables/skills/sketch';


/** Seconds: the way to the target by how one gets there, the flight of what is thrown, and the pause after a blow. */
const WAY = { run: 0.2, leap: 0.32, charge: 0.22, sneak: 0.14 };
const FLIGHT = 0.24;
const FALL = 0.3;
const PAUSE = 0.14;
/** Between the blows of a skill that repeats itself. */
const BEAT = 0.15;
/** Passive skills are quick: others wait. */
const HURRY = 1.5;

/** The tree that shows a skill. */
export function treeOf(skill: Skill, action: Action): TreeNode {
  const look = skill.look ?? usualLook(skill.effects[0]!);
  const isPassive = action === Action.Passive;
  const strikes = skill.effects.some(isAttack);
  if (isPassive && !strikes) return inTurn(...skill.effects.map((effect, index) => blow(skill, look, effect, index)));
  const movement = action === Action.Action ? 'jineng' : look.go ? 'gongji' : 'gongji2';
  const pace = isPassive ? HURRY : 1;
  return inTurn(
    node('EntityStartBtNodeVo'),
    ...(action === Action.Action ? [node('PlayYellSkillBtNodeVo'), gather()] : []),
    ...(isPassive ? [] : [node('RecordHitBtNodeVo', { IsRecord: true })]),
    ...(look.go ? [approach(look.go, skill, pace)] : []),
    node('PlayActionBtNodeVo', { Action: movement, TimeScale: pace, Duration: BLOWS[movement].hit / pace }),
    ...skill.effects.map((effect, index) => blow(skill, look, effect, index)),
    wait(PAUSE),
    node('EntityEndBtNodeVo'),
  );
}

const isAttack = ({ aim }: Effect): boolean => aim.side === Side.Enemy;

function gather(): TreeNode {
  return node('EffectActionBtNodeVo', { Effect: 'strike_gather', Sound: 'Battle_Skill', Duration: 0.3 });
}

function approach(go: NonNullable<Look['go']>, skill: Skill, pace: number): TreeNode {
  const AffectId = skill.effects.findIndex(isAttack) + 1;
  return atOnce(
    node('PlayActionBtNodeVo', { Action: 'paobu2' }),
    node('MoveToBtNodeVo', { AffectId, Duration: WAY[go] / pace, Height: go === 'leap' ? 120 : 0, Gap: go === 'charge' ? -60 : 100 }),
  );
}

/** One effect of the skill, on all whom it hits. */
function blow({ effects, times = 1 }: Skill, look: Look, effect: Effect, index: number): TreeNode {
  const shown = isAttack(effect) === isAttack(effects[0]!) ? look : usualLook(effect);
  const fields = {
    AffectId: effects.length > 1 ? index + 1 : 0,
    Effect: `strike_${shown.strike}`,
    ...(times > 1 && { OneByOne: true, TriggerInterval: BEAT }),
    ...(shown.weight && isAttack(effect) && { HitBack: 14 * shown.weight, Shake: shown.weight > 1 ? 4 * shown.weight : 0 }),
    Duration: 0.1,
  };
  if (shown.bullet) {
    return node('BulletLinearBtNodeVo', {
      ...fields,
      Bullet: `bullet_${shown.bullet}`,
      ...(shown.bow && { Bow: shown.bow }),
      ...(shown.falls && { FromSky: true }),
      FlyTime: shown.falls ? FALL : FLIGHT,
    });
  }
  if (!shown.over) return node('BaseBulletBtNodeVo', fields);
  const all = node('EffectActionBtNodeVo', { Effect: `strike_${shown.over}`, AffectId: fields.AffectId, Place: 2 });
  return inTurn(all, node('BaseBulletBtNodeVo', { ...fields, Delay: 0.2 }));
}

/** Of an effect for which the designer named no look. */
function usualLook({ kind, aim, buffs }: Effect): Look {
  if (kind === Kind.Hurt) return aim.count === 1 ? slashes : shoots('light');
  if (kind === Kind.Cure) return { strike: 'cure' };
  if (kind === Kind.Call || kind === Kind.Revive) return { strike: 'rise' };
  return { strike: buffs.some(({ kind: buff }) => BattleAIBuffParserMgr.get(buff).harmful) ? 'weaken' : 'boost' };
}
