import { CreepLO } from '#client/config/lo/CreepLO';
import type { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { creepsOf } from '#client/rules/guildBoss';

/** Who stands for a boss: the last of his places that somebody takes. */
export function bossHero(boss: GuildTranscriptLO): HeroLO | null {
  return creepsOf(boss).reduce<HeroLO | null>((last, [code]) => HeroLO.get(CreepLO.get(code)?.heroId ?? 0) ?? last, null);
}

export function bossModel(boss: GuildTranscriptLO): string {
  const hero = bossHero(boss);
  return hero ? HeroDataLoader.of({ code: hero.code }).model : '';
}
