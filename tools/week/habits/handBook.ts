/*
 * Claims hand book points kind by kind, and asks for the score's reward only when no kind has
 * pages left to claim. Points come first because the reward depends on bookScore.
 */
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { ActivateHeroArtifactHandbook_HeroArtifact_C2S } from '#client/proxy/proto/HeroArtifactProto';
import { GetHeroStarHandBookPoint_Hero_C2S, GetHeroStarHandBookReward_Hero_C2S } from '#client/proxy/proto/HeroProto';
import { ActivateMagicalHandbook_Magical_C2S } from '#client/proxy/proto/MagicalProto';
import { earnedRewards } from '#client/rules/handBook';
import { isUnlocked } from '#host/game/unlocks';
import { bookScore, handBook } from '#host/module/handBook/book';
import type { Habit } from '#tools/week/Habit';

/**
 * The order here is the order of claiming. The classes all accept the same pages field, so one
 * loop can build any of them.
 */
const CLAIMS = [
  [Kind.EEntityTypeHero, GetHeroStarHandBookPoint_Hero_C2S],
  [Kind.EEntityTypeHeroArtifact, ActivateHeroArtifactHandbook_HeroArtifact_C2S],
  [Kind.EEntityTypeMagical, ActivateMagicalHandbook_Magical_C2S],
] as const;

/** Collects the points of whoever is new in the hand book, and takes what they pay. */
export const collectStamps: Habit = {
  name: 'hand book',
  act(guest) {
    const { player } = guest;
    if (!isUnlocked(player, Module.Hero)) return false;
    const { handBook: all, handBookRewards } = handBook(player);
    for (const [kind, Claim] of CLAIMS) {
      const pages = all.filter(({ type, reached, claimed }) => type === kind && reached > claimed);
      // Claims all new pages of one kind together, each up to what it reached: reached 5 and
      // claimed 3 sends 5. The other kinds wait for a later call.
      if (pages.length) return guest.ask(new Claim({ pages: pages.map(({ family, reached }) => ({ family, claimed: reached })) }));
    }
    const id = earnedRewards(bookScore(player));
    return id > handBookRewards && guest.ask(new GetHeroStarHandBookReward_Hero_C2S({ id }));
  },
};
