import type { Entity } from '#client/config/RewardList';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { useTime } from '#client/module/gameHall/useTime';
import { Node } from '#engine/Node';

export interface GameResult {
  hasWon: boolean;
  /** In tenths of a second. */
  time?: number;
  rewards?: readonly Entity[];
  again(): void;
  /** The next level, where there is one. */
  next?(): void;
  /** Whoever goes neither on nor back into it leaves the game. */
  leave(): void;
}

/** How a level has ended: those who cheer do it one after the other, those who have lost sleep over it. */
@RefClass
export class MiniGameResultView extends BasePanel {
  override skinName = 'gameHall/prefabs/miniGameResultView';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(Node) accessor gp_crowd!: Node;
  @child(GameLabel) accessor lb_time!: GameLabel;
  @child(Node) accessor gp_rewards!: Node;
  @child(ListView) accessor list_rewards!: ListView<Entity>;
  @child(GameButton) accessor btn_again!: GameButton;
  @child(GameButton) accessor btn_next!: GameButton;
  #leave: (() => void) | null = null;

  override updateView({ hasWon, time, rewards = [], again, next, leave }: GameResult): void {
    this.#leave = leave;
    const go = (where: () => void): void => {
      this.#leave = null;
      this.close();
      where();
    };
    this.needs.tap(this.btn_again, () => go(again));
    if (next) this.needs.tap(this.btn_next, () => go(next));
    this.lb_title.string = i18n(hasWon ? '挑战成功' : '挑战失败');
    this.lb_time.node.active = time !== undefined;
    this.lb_time.string = i18n`用时 ${useTime(time ?? 0)}`;
    this.gp_rewards.active = rewards.length > 0;
    this.list_rewards.dataProvider = rewards;
    this.btn_next.node.active = next !== undefined;
    AudioMgr.Ins.playSound(hasWon ? AudioConfig.Battle_Win : AudioConfig.Battle_Fail);
    this.gp_crowd.getComponentsInChildren(GameSpine).forEach((spine, place) => {
      spine.play(hasWon ? 'daiji' : 'shuijiao', true);
      if (hasWon) this.needs.later(0.2 + place * 0.08, () => spine.play('cheer', true));
    });
  }

  override onClose(): void {
    this.#leave?.();
    this.#leave = null;
  }
}
