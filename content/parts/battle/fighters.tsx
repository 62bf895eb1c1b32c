import { LIFE_BAR } from '#parts/battle/LifeBar';

const STATES = [
  { name: 'idle', parameter: 'daiji', loop: true, canBreak: true },
  { name: 'run', parameter: 'paobu', loop: true, canBreak: true },
  { name: 'attack', parameter: 'gongji', canBreak: true },
  { name: 'skill', parameter: 'jineng', canBreak: true },
  { name: 'hit', parameter: 'shouji', canBreak: true },
  { name: 'cheer', parameter: 'cheer', canBreak: true },
  { name: 'die', parameter: 'siwang', canBreak: true },
];
/** A blow doesn't stop one who is striking himself. */
const UNSHAKEN = ['attack', 'skill', 'die'];
const MIX = 0.06;

const links = STATES.flatMap((from) => [
  ...STATES.filter((to) => !(to.name === 'hit' && UNSHAKEN.includes(from.name)))
    .map((to) => ({ from: from.name, to: to.name, trigger: to.parameter, mix: MIX })),
  // Who has fallen stays where he lies.
  ...(from.name === 'die' || from.loop ? [] : [{ from: from.name, to: 'idle', mix: MIX * 2 }]),
]);

/** A hero or an enemy on the stage of a battle. */
export const HERO = (
  <node name="battle_entity_model" BattleEntityModel={{ infoPrefab: LIFE_BAR }} BattleBuffEffectList={{}} Fsm={{ states: STATES, links }}>
    <node name="root_bottom" />
    <node name="hit_back" />
    <node name="model" GameSpine={{ defaultAnimation: 'daiji' }} />
    <node name="top" />
  </node>
);

/** Nothing can hurt a summoner or a tap attacker, so nothing floats above them. */
const figure = (name: string) => (
  <node name={name} BattleBaseModel={{}}>
    <node name="model" GameSpine={{ defaultAnimation: 'daiji' }} />
  </node>
);
export const SUMMONER = figure('battle_summoner_model');
export const TORCH = figure('battle_torch_model');
