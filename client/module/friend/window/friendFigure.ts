import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';

/** Who stands for a player: the hero whose head he wears, else his own figure. */
export function friendFigure({ avatar, dermaCode }: { avatar: string; dermaCode?: number }): string {
  const hero = /^head_(hero_\d+)/.exec(avatar)?.[1];
  return hero ? ResPathUtils.getModelPath(`${hero}/${hero}`) : SummonerUtils.getSummonerSkinPath(dermaCode || undefined);
}
