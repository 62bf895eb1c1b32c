import { AgentConfig } from '#client/AgentConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { SettingModule } from '#client/module/setting/SettingModule';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';
import { Model } from '#engine/assets/Model';
import { SpriteFrame } from '#engine/assets/SpriteFrame';

/** The scene with which a newcomer's game begins. */
const OPENING = 'guide/spine/';
/** The home screen's small pictures share a file. */
const HOME = 'hangup/';
/** Who is seen there first. */
const FIRST_MODELS = ['hangup/new_spine/camp/camp', 'model/summoner_1/summoner_1'];

/** While somebody reads the agreement, or looks at the start screen, the game goes on loading: first what he needs first. */
export function lookAhead(): void {
  const { sInstance: resources } = ResourceManager;
  const { pictures, models } = assets.manifest;
  const opening = Object.keys(models).filter((path) => path.startsWith(OPENING));
  const home = Object.keys(pictures).find((path) => path.startsWith(HOME) && pictures[path]!.frame);
  const loadOpening = (): void => resources.preload(SettingModule.Ins.hasEnterGame ? [] : opening, Model, loadHome);
  const loadHome = (): void => resources.preload(home ? [home] : [], SpriteFrame, () => resources.preload(FIRST_MODELS, Model, () => {}));
  if (AgentConfig.Ins.configVer) loadOpening();
  else resources.load(ResPathUtils.getConfigPath(`${ZoneUtils.Ins.getZoneInfo().config}/config`), BufferAsset, loadOpening);
}
