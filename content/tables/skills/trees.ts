import {
  ESkillActionType_Battle_Enum as Action, ETargetType_Battle_Enum as Side, SkillEffectType_Battle_Enum as Kind,
} from '#client/proxy/proto/BattleProto';
import { EffectLayerBtType } from '#client/rules/battle/EffectLayerBtType';
import { BLOWS } from '#content/art/models/moves/blows';
import { atOnce, inTurn, node, wait, type TreeNode } from '#content/tables/skills/nodes';
import { EVERYBODY, type Effect, type Look, type Skill } from '#content/tables/skills/sketch';
import { soundOf } from '#content/tables/skills/soundOf';
import { usualLook } from '#content/tables/skills/usualLook';

type Way = { seconds: number; Height?: number; Gap?: number };
/** How one gets to whom one hits: in which time, how high, and where one stands then (behind them where it is negative). */
const WAYS: Record<NonNullable<Look['go']>, Way> = {
  run: { seconds: 0.2 },
  leap: { seconds: 0.38, Height: 130 },
  dive: { seconds: 0.45, Height: 330 },
  charge: { seconds: 0.24, Gap: -50 },
  sneak: { seconds: 0.04 },
};
/** Who sneaks is there so long before his blow. */
const SURPRISE = 0.2;
const FLIGHT = { thrown: 0.3, straight: 0.22, beam: 0.12, fallen: 0.3, tapped: 0.12 };
const PAUSE = 0.14;
const WAY_HOME = 0.2;
/** Between the blows of a skill that repeats itself. */
const BEAT = 0.15;
/** What covers everybody is seen so much earlier than its blows. */
const LEAD = 0.2;
/** How fast they strike. Passive skills are quick: others wait. */
const PACE = { [Action.Normal]: 1, [Action.Action]: 1.25, [Action.Passive]: 1.5 };

/** The tree that shows a skill. */
export function treeOf(skill: Skill, action: Action): TreeNode {
  const { effects } = skill;
  /** What the look belongs to; other effects that do the same share it. */
  const main = effects.find(isBlow) ?? effects[0]!;
  const look = skill.look ?? usualLook(main);
  const seen = (effect: Effect): TreeNode =>
    blow(skill, effect, effect.kind === main.kind ? look : usualLook(effect));
  const isPassive = action === Action.Passive;
  if (isPassive && !isBlow(main)) return inTurn(...effects.map(seen));
  const movement = action === Action.Action ? 'jineng' : look.go ? 'gongji' : 'gongji2';
  // What he does for his own side after a blow waits until he is back among them.
  const later = isBlow(main) ? effects.filter(({ aim }) => aim.side !== Side.Enemy) : [];
  const now = effects.filter((effect) => !later.includes(effect)).map(seen);
  return inTurn(
    node('EntityStartBtNodeVo'),
    ...(action === Action.Action ? [node('PlayYellSkillBtNodeVo'), gather()] : []),
    ...(isSeries(skill) && !isPassive ? [node('RecordHitBtNodeVo', { IsRecord: true })] : []),
    strikingOut(look.go, numberOf(skill, main), movement, PACE[action]),
    ...(skill.times ? [atOnce(inTurn(...now), again(skill.times - 1))] : now),
    wait(PAUSE),
    node('EntityEndBtNodeVo'),
    ...(later.length ? [wait(WAY_HOME), ...later.map(seen)] : []),
  );
}

/** Of the player's tap and his turret: it is there as soon as the finger, many times a second. */
export function tapTree(skill: Skill): TreeNode {
  const shots = skill.effects.map((effect) => {
    const shot = blow(skill, effect, skill.look ?? usualLook(effect));
    return { ...shot, LaunchSound: '', Sound: 'Battle_Hit', FlyTime: FLIGHT.tapped };
  });
  return atOnce(node('PlayActionBtNodeVo', { Action: 'gongji2', TimeScale: 2 }), ...shots);
}

const isBlow = ({ kind }: Effect): boolean => kind === Kind.Hurt;

/** One blow on one enemy is nothing to count. */
function isSeries({ times = 1, effects }: Skill): boolean {
  const blows = effects.filter(isBlow);
  return times > 1 || blows.length > 1 || blows.some(({ aim }) => aim.search === EVERYBODY || aim.count > 1);
}

/** By which the nodes know the steps of an effect; 0 means all. */
const numberOf = ({ effects }: Skill, effect: Effect): number => (effects.length > 1 ? effects.indexOf(effect) + 1 : 0);

/** A skill that repeats itself strikes out with each blow, if only in haste. */
const again = (times: number): TreeNode =>
  inTurn(...Array<TreeNode>(times).fill(node('PlayActionBtNodeVo', { Action: 'gongji2', TimeScale: BLOWS.gongji2.hit / BEAT, Duration: BEAT })));

function gather(): TreeNode {
  return node('EffectActionBtNodeVo', { Effect: 'strike_gather', Sound: 'Battle_Skill', Duration: 0.28 });
}

/** Where he comes down. */
const dust = (): TreeNode => node('EffectActionBtNodeVo', { Effect: 'strike_dust', EffectOffset: { x: 0, y: 0 } });

/** The movement up to its blow. The way to the target lies within it, so that he arrives with the blow. */
function strikingOut(go: Look['go'], AffectId: number, movement: keyof typeof BLOWS, pace: number): TreeNode {
  const blow = BLOWS[movement].hit / pace;
  const strike = node('PlayActionBtNodeVo', { Action: movement, ...(pace !== 1 && { TimeScale: pace }), Duration: blow });
  if (!go) return strike;
  const { seconds, ...where } = WAYS[go];
  const Duration = Math.min(seconds, blow);
  const way = node('MoveToBtNodeVo', { AffectId, Duration, ...where });
  const ghost = node('LeaveGhostBtNodeVo', { Action: movement });
  if (go !== 'sneak') return atOnce(strike, inTurn(wait(blow - Duration), ghost, way, ...(where.Height ? [dust()] : [])));
  const smoke = node('EffectActionBtNodeVo', { Effect: 'strike_smoke', Sound: 'Skill_Smoke' });
  // He steps out of it: it lies behind him.
  const rest = node('EffectActionBtNodeVo', { Effect: 'strike_smoke', Sound: 'Skill_Smoke', Layer: EffectLayerBtType.Bottom });
  return atOnce(strike, inTurn(wait(Math.max(0, blow - SURPRISE)), smoke, way, rest));
}

/** One effect of the skill, on all whom it hits. */
function blow(skill: Skill, effect: Effect, { strike, bullet, bow, falls, over, weight = 0, up }: Look): TreeNode {
  const { times = 1 } = skill;
  const fields = {
    AffectId: numberOf(skill, effect),
    Effect: `strike_${strike}`,
    Sound: soundOf(strike),
    ...(times > 1 && { OneByOne: true, TriggerInterval: BEAT }),
    ...(isBlow(effect) && !up && { HitBack: 16 + 14 * weight }),
    ...(weight > 1 && { Shake: 4 * weight }),
    ...(up && { HitFly: 90 }),
    Duration: 0.1,
  };
  if (bullet) {
    const kind = falls ? 'fallen' : bow ? 'thrown' : bullet.startsWith('beam_') ? 'beam' : 'straight';
    return node('BulletLinearBtNodeVo', {
      ...fields,
      Bullet: `bullet_${bullet}`,
      LaunchSound: 'Skill_Throw',
      ...(bow && { Bow: bow }),
      ...(falls && { FromSky: true }),
      FlyTime: FLIGHT[kind],
    });
  }
  if (!over) return node('BaseBulletBtNodeVo', fields);
  const all = node('EffectActionBtNodeVo', { Effect: `strike_${over}`, AffectId: fields.AffectId, Place: 2 });
  return inTurn(all, node('BaseBulletBtNodeVo', { ...fields, Delay: LEAD }));
}
