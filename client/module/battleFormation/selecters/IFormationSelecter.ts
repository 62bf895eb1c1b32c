import type { Dictionary } from '#client/extension/basecore/Dictionary';
import type { Hero } from '#client/module/hero/types/Hero';

/** The rules of one team: who stands in it, and what happens when the player wants it otherwise. */
export interface IFormationSelecter {
  /** The place of each hero, by uuid. */
  readonly formation: Dictionary<string, number>;
  readonly fightCap: number;
  /** As he is in this team. */
  getHero(uuid: string): Hero | null;
  /** On the first free place, or in place of whoever stands at `pos`. */
  tryPutOnHero(hero: Hero, pos?: number): void;
  tryPutDownHero(hero: Hero): void;
  /** He changes places with whoever stands there. */
  tryMoveHero(uuid: string, pos: number): void;
  /** The player has dragged him off the stage, from that place. */
  onHeroPutDown(uuid: string, pos: number): void;
  /** The player keeps his finger on him. */
  onHeroHeld(uuid: string): void;
  onTeamItemClick?(): void;
  getHeroListTopWidget?(): number;
  isLongClickTipsShow?(): boolean;
}
