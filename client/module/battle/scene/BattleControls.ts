import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import type { BattleMain } from '#client/module/battle/scene/BattleMain';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BATTLE_MAX_SPEED_RATE } from '#client/rules/battle/BattleClientDef';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    BattleControls: BattleControls;
  }
}

/** The player's choice holds for all his battles. */
const SPEED = 'BattleSpeed';

/** The buttons with which the player hurries a battle, skips it, or lets it rest. */
@RefClass
export class BattleControls extends Component {
  main!: BattleMain;
  @child(GameButton) accessor btn_speed!: GameButton;
  @child(GameButton) accessor btn_skip!: GameButton;
  @child(GameButton) accessor btn_pause!: GameButton;
  @child(GameLabel) accessor lb_speed!: GameLabel;
  @child(Node) accessor img_pause!: Node;
  @child(Node) accessor img_play!: Node;

  /** As fast as the last battle. */
  get savedSpeed(): number {
    return Math.min(UserCacheMgr.Ins.getData<number>(SPEED) ?? this.main._speed, BATTLE_MAX_SPEED_RATE);
  }

  /** Shows what the battle does. */
  redraw(): void {
    this.lb_speed.string = `×${this.main._speed}`;
    this.img_pause.active = !this.main.paused;
    this.img_play.active = this.main.paused;
  }

  protected override onLoad(): void {
    this.btn_speed.addListener(BtnEventType.OnTouchTap, this.#changeSpeed, this);
    this.btn_skip.addListener(BtnEventType.OnTouchTap, this.#skip, this);
    this.btn_pause.addListener(BtnEventType.OnTouchTap, this.#pause, this);
  }

  #changeSpeed(): void {
    if (!isOpen(MODULE_Common_Enum.FightSpeed)) return;
    const speed = (this.main._speed % BATTLE_MAX_SPEED_RATE) + 1;
    this.main.setTimeScale(speed);
    UserCacheMgr.Ins.saveData(SPEED, speed);
    this.redraw();
  }

  #skip(): void {
    if (isOpen(MODULE_Common_Enum.FightSkip)) this.main.skip();
  }

  #pause(): void {
    this.main.pause();
    this.redraw();
  }
}

function isOpen(module: MODULE_Common_Enum): boolean {
  return UnlockMgr.Ins.checkPass(module, true).allow;
}
