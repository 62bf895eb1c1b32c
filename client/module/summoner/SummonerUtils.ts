import { AvatarLO } from '#client/config/lo/AvatarLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { summonerMaxLevel } from '#client/rules/summoner';

/** What screens and battles ask about any player's summoner. */
export class SummonerUtils {
  /** The name of the worn skin's model, as battles know it. */
  static getSummonerModel(): string {
    return modelOf(SummonerModule.Ins.info?.dermaCode ?? 0);
  }

  /** 0 stands for the look that everybody starts with. */
  static getSummonerSkinPath(dermaCode = SummonerModule.Ins.info?.dermaCode ?? 0): string {
    const model = modelOf(dermaCode);
    return model ? ResPathUtils.getModelPath(`${model}/${model}`) : '';
  }

  static getSectionMaxLevel(section: number): number {
    return summonerMaxLevel(section);
  }
}

function modelOf(dermaCode: number): string {
  const skin = SummonerDermaLO.get(dermaCode) ?? SummonerDermaLO.store.find(({ startDerma }) => startDerma === 1);
  return AvatarLO.get(skin?.code ?? 0)?.model ?? '';
}
