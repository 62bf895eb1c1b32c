/** The sound of a strike, by the first word of its name. */
const SOUNDS: Record<string, string> = {
  punch: 'Blow', butt: 'Blow', claws: 'Cut', slash: 'Cut', stab: 'Cut', lash: 'Cut', pinch: 'Bite', bite: 'Bite', peck: 'Bite',
  slam: 'Slam', bonk: 'Bonk', splat: 'Splat',
  fire: 'Fire', ice: 'Ice', water: 'Water', wind: 'Wind', sand: 'Wind', leaf: 'Leaf', grow: 'Leaf', light: 'Light', rise: 'Light',
  shadow: 'Shadow', poison: 'Poison', ink: 'Poison', sweet: 'Poison', spark: 'Spark', rock: 'Slam', love: 'Love', sound: 'Song',
  boost: 'Boost', sign: 'Boost', weaken: 'Weaken', daze: 'Weaken', shield: 'Shield', smoke: 'Smoke',
};

export function soundOf(strike: string): string {
  // This one has to be answered first, because its sound does not begin with `Skill_`.
  if (strike === 'cure') return 'Battle_Cure';
  // A name like `slash_big` would count as `slash` and give `Skill_Cut`.
  const sound = SOUNDS[strike.split('_')[0]!];
  // Trees are built while the content loads, so an unknown strike stops the loading there.
  if (!sound) throw new Error(`nobody knows how the strike "${strike}" sounds`);
  return `Skill_${sound}`;
}
