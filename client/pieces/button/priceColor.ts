import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';

const [ENOUGH, SHORT] = ['#ffffff', '#ff0000'];

/** A price turns red while the player has less. */
export const priceColor = (type: number, code: number, num: number, short = SHORT): string =>
  (EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)?.hasNum ?? 0) < num ? short : ENOUGH;
