import { AgentConfig } from '#client/core/agent/AgentConfig';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { agreement } from '#client/module/login/agreement';
import { SettingModule } from '#client/module/setting/SettingModule';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';
import { Model } from '#engine/assets/Model';
import { Prefab } from '#engine/assets/Prefab';
import { SpriteFrame } from '#engine/assets/SpriteFrame';

/** The scene with which a newcomer's game begins. */
const OPENING = 'guide/spine/';
const OPENING_SCREEN = 'guide/prefabs/open/guide_open_view';
const AGREEMENT = 'login/prefabs/view/login/notice_board';
/** The home screen's small pictures share a file. */
const HOME = 'hangup/';
/** Who is seen there first. */
const FIRST_MODELS = ['hangup/new_spine/camp/camp', 'model/summoner_1/summoner_1'];

/** A newcomer reads it before he can do anything else: its pictures don't wait behind those of the animals around it. */
export function fetchAgreement(): void {
  if (!agreement.isAccepted) ResourceManager.sInstance.preload([AGREEMENT], Prefab, () => {});
}

/** While somebody reads the agreement, or looks at the start screen, the game goes on loading: first what he needs first. */
export function lookAhead(): void {
  const { sInstance: resources } = ResourceManager;
  const { pictures, models } = assets.manifest;
  const opening = Object.keys(models).filter((path) => path.startsWith(OPENING));
  const home = Object.keys(pictures).find((path) => path.startsWith(HOME) && pictures[path]!.frame);
  const loadOpening = (): void => {
    if (SettingModule.Ins.hasEnterGame) return loadHome();
    resources.preload([OPENING_SCREEN], Prefab, () => {});
    resources.preload(opening, Model, loadHome);
  };
  const loadHome = (): void => resources.preload(home ? [home] : [], SpriteFrame, () => resources.preload(FIRST_MODELS, Model, () => {}));
  if (AgentConfig.Ins.configVer) loadOpening();
  else resources.load(ResPathUtils.getConfigPath(`${ZoneUtils.Ins.getZoneInfo().config}/config`), BufferAsset, loadOpening);
}
