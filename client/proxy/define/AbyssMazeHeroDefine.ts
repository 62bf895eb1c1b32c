import { defineModule } from '#client/extension/stream/defineModule';
import {
  ChangePlaces_AbyssMazeHero_C2S, ChangePlacesR_AbyssMazeHero_S2C, Rise_AbyssMazeHero_C2S, RiseR_AbyssMazeHero_S2C,
} from '#client/proxy/proto/AbyssMazeHeroProto';

export const AbyssMazeHeroDefine = defineModule(151, {
  ChangePlaces_AbyssMazeHero_C2S,
  ChangePlacesR_AbyssMazeHero_S2C,
  Rise_AbyssMazeHero_C2S,
  RiseR_AbyssMazeHero_S2C,
});
