/*
 * Dresses the shared flight for one activity with a skin, two bullet pictures and a dancer whose
 * animation follows the game. The base class does the flying and calls the hooks overridden here.
 * Its play runs resetData and then gameStart_fly, so the dancer is put on the ROLE_ACTION.DJ loop
 * and at once on wudao; its rest runs resetData alone and leaves her on the first loop.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSpine, MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { ROLE_ACTION } from '#client/extension/display/RoleSpine';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { FlyMoonView } from '#client/module/activity/games/flight/FlyMoonView';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** Whose look decides how finely the dancer is drawn. */
const LOOK = 10501;
const DANCER = 'YDN_skin_01/YDN_skin_01';

/** The flight of the lantern festival: somebody dances beside it for as long as it lasts. */
@RefClass
export class ActView6017 extends FlyMoonView {
  override readonly actCode = Activity.Activity6017;
  override readonly bulletIcon1 = 'activity/new_ui/Lantern/entrance/6017/qlxr_img_xigua1';
  override readonly bulletIcon2 = 'activity/new_ui/Lantern/entrance/6017/qlxr_img_xigua2';
  override skinName = 'activity/prefabs/views/lantern/ActView6017';
  heroDynamicModel!: GameSpine;

  /**
   * Looks the model up once. The hooks below use it without a check, so init has to run before
   * them.
   */
  override init(): void {
    super.init();
    this.heroDynamicModel = this.root.find('heroDynamicModel')!.getComponent(GameSpine)!;
  }

  override initRunData(): void {
    // If there is no entry for LOOK, the comparison fails and the normal quality is taken.
    this.heroDynamicModel.qualityLevel = AvatarLO.get(LOOK)?.isMulTex === 1 ? MODEL_QUALITY.HIGH : MODEL_QUALITY.NORMAL;
    this.heroDynamicModel.source = ResPathUtils.getModelPath(DANCER);
    this.heroDynamicModel.play(ROLE_ACTION.DJ, true);
  }

  override gameStart_fly(): void {
    super.gameStart_fly();
    this.heroDynamicModel.play('wudao', true);
  }

  override resetData(): void {
    super.resetData();
    this.heroDynamicModel.play(ROLE_ACTION.DJ, true);
  }
}

@RegisterActConfig(Activity.Activity6017)
export class ActConfig6017 implements ActConfig {
  view = ActView6017;
  standsAlone = true;
}
