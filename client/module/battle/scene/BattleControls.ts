import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { child } from '#client/extension/prefab/child';
import type { BattleMain } from '#client/module/battle/scene/BattleMain';
import { isWalkover } from '#client/module/battle/walkover';
import { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { BATTLE_MAX_SPEED_RATE } from '#client/rules/battle/BattleClientDef';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';

/** The player's choice holds for all his battles. */
const SPEED = 'BattleSpeed';
/** Of battles of these types he only reads the results, until he pauses one. */
export const SKIPPED = 'SkippedBattles';
const [GLANCE, MOMENT] = [2.5, 1];

/** The buttons with which the player hurries a battle, skips it, or lets it rest. */
@RefClass
export class BattleControls extends Component {
  main!: BattleMain;
  @child(GameButton) accessor btn_speed!: GameButton;
  @child(GameButton) accessor btn_skip!: GameButton;
  @child(Node) accessor img_skips!: Node;
  @child(GameButton) accessor btn_pause!: GameButton;
  @child(GameLabel) accessor lb_speed!: GameLabel;
  @child(Node) accessor img_pause!: Node;
  @child(Node) accessor img_play!: Node;
  readonly #seen = new WeakSet<BattleVo>();
  /** Seconds until a battle is skipped as usual. */
  #glance = 0;

  /** As fast as the last battle. */
  get savedSpeed(): number {
    return Math.min(UserCacheMgr.Ins.getData<number>(SPEED) ?? this.main._speed, BATTLE_MAX_SPEED_RATE);
  }

  /** Whoever has a battle played once more wants to see it. */
  begin(battle: BattleVo): void {
    this.#glance = this.#seen.has(battle) ? 0 : isWalkover(battle) ? MOMENT : skipped().includes(battle.battleType) ? GLANCE : 0;
    this.#seen.add(battle);
    this.redraw();
  }

  /** Shows what the battle does. */
  redraw(): void {
    this.lb_speed.string = `×${this.main._speed}`;
    this.img_pause.active = !this.main.paused;
    this.img_play.active = this.main.paused;
    this.img_skips.active = this.#glance > 0;
  }

  protected override onLoad(): void {
    this.btn_speed.onTap(this.#changeSpeed, this);
    this.btn_skip.onTap(this.#skip, this);
    this.btn_pause.onTap(this.#pause, this);
  }

  protected override update(dt: number): void {
    if (!this.#glance) return;
    this.#glance = Math.max(0, this.#glance - dt);
    if (!this.#glance) this.main.skip();
  }

  #changeSpeed(): void {
    if (!isOpen(MODULE_Common_Enum.FightSpeed)) return;
    const speed = (this.main._speed % BATTLE_MAX_SPEED_RATE) + 1;
    this.main.setTimeScale(speed);
    UserCacheMgr.Ins.saveData(SPEED, speed);
    this.redraw();
  }

  #skip(): void {
    if (!isOpen(MODULE_Common_Enum.FightSkip)) return;
    this.#glance = 0;
    this.main.skip();
    this.#remember(true);
    this.redraw();
  }

  #remember(isSkipped: boolean): void {
    const battleType = this.main.battleStatus.battleType!;
    // A record is opened to be seen.
    if (battleType === EBattleType_Battle_Enum.EBattleTypeBattleBack) return;
    UserCacheMgr.Ins.saveData(SKIPPED, [...skipped().filter((type) => type !== battleType), ...(isSkipped ? [battleType] : [])]);
  }

  /** Whoever stops a battle that would skip itself wants to watch this kind again. */
  #pause(): void {
    if (this.#glance) this.#remember(false);
    this.#glance = 0;
    this.main.pause();
    this.redraw();
  }
}

const skipped = (): number[] => UserCacheMgr.Ins.getData<number[]>(SKIPPED) ?? [];

function isOpen(module: MODULE_Common_Enum): boolean {
  return UnlockMgr.Ins.checkPass(module, true).allow;
}
