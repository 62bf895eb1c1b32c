import type { List } from '#client/extension/basecore/List';

/** Chance for what is only seen. What counts is drawn by the rules, from a seed. */
export class RandomUtils {
  static getRandomNumber(min: number, max: number): number {
    return min + Math.random() * (max - min);
  }

  /** Both ends included. */
  static getRandomInt(min: number, max: number): number {
    return min + Math.floor(Math.random() * (max - min + 1));
  }

  static getRandomListElm<T>(list: List<T>): T {
    return list.getRandom();
  }
}
