import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';

/** The player himself speaks in the clothes that he wears. */
const CAPTAIN = 'summoner_1';

export const speakerModel = (
  npcUrl: string,
): string => (npcUrl === CAPTAIN ? SummonerUtils.getSummonerSkinPath() : ResPathUtils.getModelPath(`${npcUrl}/${npcUrl}`));
