import { CommonModuleEventType } from '#client/core/constant/moduleEvents';
import { PerformType } from '#client/core/constant/platform';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import type { Listener } from '#client/extension/eventListener/Listener';
import { LoadPriorityType } from '#client/extension/resource/ResourceLoader';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { LoginMgrEventType } from '#client/module/login/LoginMgrEventType';
import { LoginEmptyView } from '#client/module/login/views/LoginEmptyView';
import { UnlockType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Model } from '#engine/assets/Model';

const OPENING_SCENE = 1;
const SCENE_DELAY = 0.4;

/** The home screen stands for the first time: the external mini game, the opening scene and the banner have their moment. */
export function playFirstEntry(road: Listener): void {
  const miniGame = SDKMgr.Ins.getPerformConfig(PerformType.MinGame, 0);
  if (miniGame && miniGame !== '0' && !shell.urlKV.blockGuideGame) openView('MinGameFull', UILayerType.ExtGame);
  const guide = named('GuideModule');
  const models = !guide || guide.hasPlayOpenScene(OPENING_SCENE) ? [] : guide.getOpenSceneResPath(OPENING_SCENE);
  if (!models.length) {
    return shell.loadLaterScreens(() => {
      road.dispatchEvent(LoginMgrEventType.StartGame);
      uncover();
    });
  }
  UIMgr.Ins.getView(LoginEmptyView)?.cover();
  ResourceManager.sInstance.preload(models, Model, () => {
    road.dispatchEvent(LoginMgrEventType.StartGame);
    shell.loadLaterScreens(lookForScreens);
    guide!.playOpenScene(OPENING_SCENE, SCENE_DELAY, () => shell.loadLaterScreens(uncover));
  }, LoadPriorityType.View);
}

/** Buttons are there when their screens are. */
function lookForScreens(): void {
  named('CommonModule')?.dispatchEvent(CommonModuleEventType.UnlockTypeUpdate, [UnlockType_Common_Enum.HangUpSection]);
}

/** What isn't needed to see the home screen is loaded from here on, its music first. */
function uncover(): void {
  AudioMgr.Ins.stopBgm(true);
  UIMgr.Ins.close(LoginEmptyView, true);
  if (Number(SDKMgr.Ins.getPerformConfig(PerformType.ShowFullBanner, 0)) === 1) SDKMgr.Ins.sdk.fullBanner();
}
