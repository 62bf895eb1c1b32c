/*
 * Plays a short level-up effect: the spine animation runs once while a number climbs from 0 to the
 * new level, then both are hidden and the view closes itself. Everything starts in initRunData and
 * is driven by time alone, with no input from the player. The running tween is kept so that
 * removeEvents can stop it.
 */
import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween, type Tween } from '#engine/tween';

/** In seconds: until the number runs, how long it runs, and until all is over. */
const [WAITS, RUNS, SHOWN] = [0.1, 0.2, 0.99];

/** A new level of a pass, for the wink of an eye. */
@RefClass
export class ActView123UpLevelView extends BasePanel {
  override skinName = 'activity/prefabs/views/ActView123UpLevelView';
  @child(GameSpine) accessor spine!: GameSpine;
  @child(GameLabel) accessor num!: GameLabel;
  @child(GameLabel) accessor tips!: GameLabel;
  #run: Tween<Node> | null = null;

  /**
   * The first entry is the level and the third an activity code; the second is skipped. An empty
   * call counts to 0 under the general title.
   */
  override initRunData([level = 0, , code = 0]: number[] = []): void {
    this.num.string = '0';
    this.num.node.active = this.spine.node.active = true;
    this.spine.play('ui_shengjila', false);
    this.tips.string = `${ActivityImgLO.get(code)?.des_title ?? i18n('历练战令')}${i18n('等级达到')}`;
    this.#run = tween(this.num.node).delay(WAITS).drive(RUNS, (part) => (this.num.string = String(Math.round(level * part))), easing.circOut).start();
    // The count ends after 0.1 + 0.2 = 0.3 seconds, so the final number stands still for about
    // 0.69 seconds before the view closes.
    this.needs.later(SHOWN, () => {
      this.num.node.active = this.spine.node.active = false;
      this.close();
    });
  }

  override removeEvents(): void {
    this.#run?.stop();
  }
}
