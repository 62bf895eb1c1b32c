import type { NodeProperties } from '#prefab/vocabulary';

const MOST = [0, 1, 2, 3, 4];

/** The stars of a hero, a toy or a magical; the screen gives them `data`. */
export function Stars({ name = 'heroStart', size = 26, ...place }: NodeProperties & { size?: number }) {
  return (
    <node name={name} {...place} HeroStarComponent={{}}>
      {MOST.map((number) => <node name={`star${number}`} width={size} height={size} GameSprite={{}} />)}
    </node>
  );
}
