/*
 * Measures heroes of one quality by letting every two of them take the same place in otherwise
 * equal teams. For each battle companions are drawn, both teams are built at the same star and
 * level, and a single match is played; the points gathered per hero are then divided by his number
 * of battles. All draws come from one generator in a fixed order, so changing the loops changes
 * the results for a given seed.
 */
import type { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { arranged, heroAt } from '#client/rules/battle/lineup';
import { chosen, seeded, type Random } from '#client/rules/random';
import { heroCode } from '#content/tables/hero/codes';
import { HEROES, type HeroFamily } from '#content/tables/hero/roster';
import { playMatch, type Team } from '#tools/fight/match';

const COMPANIONS = 4;
const LEVEL = 60;
const STAR = 5;

export type Standing = { hero: HeroFamily; winShare: number };

/**
 * How heroes of a quality fare in each other's place: two teams that differ in one hero fight from both sides, over and over
 * with other companions. Half of the battles is the best possible result for everybody.
 */
export function balanceOf(quality: EColorType_Common_Enum, timesPerPair: number, seed: number): Standing[] {
  const random = seeded(seed);
  const peers = HEROES.filter((hero) => hero.quality === quality);
  const wins = new Map(peers.map((hero) => [hero, 0]));
  for (const [index, hero] of peers.entries()) {
    // Starting behind the hero meets each pair once: four peers make six pairs.
    for (const rival of peers.slice(index + 1)) {
      for (let time = 0; time < timesPerPair; time++) {
        const companions = draw(peers.filter((peer) => peer !== hero && peer !== rival), random);
        // The two swap sides every time, so an even `timesPerPair` lets both attack equally often.
        const [first, second] = time % 2 ? [rival, hero] : [hero, rival];
        const score = playMatch(teamOf(first, companions), teamOf(second, companions), { times: 1, seed: seed + time });
        // Each battle gives out one point, halved for a draw; that is why the shares average one
        // half.
        wins.set(first, wins.get(first)! + score.attack + score.draws / 2);
        wins.set(second, wins.get(second)! + score.defence + score.draws / 2);
      }
    }
  }
  // With 10 peers and 100 times per pair, a hero has fought 900 battles.
  const battles = (peers.length - 1) * timesPerPair;
  return peers.map((hero) => ({ hero, winShare: wins.get(hero)! / battles })).sort((a, b) => b.winShare - a.winShare);
}

function draw(peers: HeroFamily[], random: Random): HeroFamily[] {
  const drawn: HeroFamily[] = [];
  // Ends early when the peers run out, so a small quality fights in smaller teams.
  while (drawn.length < COMPANIONS && peers.length > drawn.length) {
    drawn.push(chosen(peers.filter((peer) => !drawn.includes(peer)), random));
  }
  return drawn;
}

function teamOf(hero: HeroFamily, companions: readonly HeroFamily[]): Team {
  return arranged([hero, ...companions].map(({ family }) => heroAt(heroCode(family, STAR), LEVEL)));
}
