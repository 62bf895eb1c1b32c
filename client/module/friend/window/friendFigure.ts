import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import type { BaseInfo_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

/** Who stands for a player: the hero whose head he wears, else his own figure. */
export function friendFigure({ avatar, dermaCode }: Pick<BaseInfo_GameDef_S2C, 'avatar' | 'dermaCode'>): string {
  const hero = /^head_(hero_\d+)/.exec(avatar)?.[1];
  return hero ? ResPathUtils.getModelPath(`${hero}/${hero}`) : SummonerUtils.getSummonerSkinPath(dermaCode || undefined);
}
