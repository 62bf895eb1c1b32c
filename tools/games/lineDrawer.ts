/*
 * Draws random lines around the dogs of a goat map and tries out whether a line wins there. Lines
 * are flat lists, x and y in turn, and all three functions rely on that.
 */
import type { Random } from '#client/rules/random';
import { Entity, type GoatMap } from '#client/rules/runs/goat/GoatMap';
import { SaveGoatManager } from '#client/rules/runs/goat/SaveGoatManager';

/** A line that somebody might draw who knows where the dogs are, and no more: an arch, or almost a ring. */
export function anyLine({ things }: GoatMap, random: Random): number[] {
  const dogs = things.filter(({ entity }) => entity === Entity.Dog);
  // Centred between the dogs, up to 25 off to either side.
  const middle = dogs.reduce((sum, { x }) => sum + x, 0) / dogs.length + (random() - 0.5) * 50;
  const reach = Math.max(...dogs.map(({ x }) => Math.abs(x - middle)));
  const isRing = random() < 0.45;
  const [width, height] = [reach + 70 + random() * 90, 70 + random() * 130];
  const low = dogs[0]!.y + (isRing ? (random() - 0.5) * 40 : -50 + random() * 70);
  const from = isRing ? -90 + (random() - 0.5) * 180 : -20 + random() * 50;
  const turn = isRing ? 250 + random() * 110 : 110 + random() * 110;
  const side = random() < 0.5 ? 1 : -1;
  // 25 points make 24 equal parts of the turn, so the last one lies exactly at its end.
  return Array.from({ length: 25 }, (_, index) => {
    const angle = ((from + (turn * index) / 24) * Math.PI) / 180;
    return [Math.round(middle + side * Math.cos(angle) * width), Math.round(low + Math.sin(angle) * height)];
  }).flat();
}

/**
 * Even places hold x, so the line moves sideways and keeps its height.
 */
export const shifted = (line: readonly number[], by: number): number[] => line.map((value, index) => (index % 2 ? value : value + by));

export function saves(map: GoatMap, line: readonly number[]): boolean {
  const game = new SaveGoatManager(map);
  game.act(line.length ? line : [0]);
  while (!game.isOver) game.step();
  return game.hasWon;
}
