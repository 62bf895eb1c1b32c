import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { countUp } from '#client/extension/moments/countUp';
import { jump } from '#client/extension/moments/jump';
import { child } from '#client/extension/prefab/child';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleShellView } from '#client/module/battle/views/BattleShellView';
import { BossEventType, creatureOf, type BossTarget } from '#client/module/boss/BossModule';
import { bossModuleOf } from '#client/module/boss/bossModuleOf';
import { parcelAt } from '#client/module/boss/items/TrailBossRewardPackItem';
import { ServerBossModule } from '#client/module/boss/ServerBossModule';
import { TrialBossModule } from '#client/module/boss/TrialBossModule';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { targetsPassed } from '#client/rules/boss';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween, type Tween } from '#engine/tween';

/** How far the puck can rise. */
const POLE = 510;
/** So many parcels are in sight above the puck. */
const IN_SIGHT = 2;

/** A boss's battle beside a strength tester: what the team deals drives the puck up, and the parcels that it passes drop into the cart. */
@RefClass
export class TrialBossBattleShellView extends BattleShellView {
  override skinName = 'trial_boss/prefabs/view/trial_boss_battle_shell_view';
  readonly originPos = [280, 160] as const;
  readonly targetPos = [290, 0] as const;
  @child(GameLabel) accessor lb_damage!: GameLabel;
  @child(GameLabel) accessor lb_boss!: GameLabel;
  @child(GameLabel) accessor lb_best!: GameLabel;
  @child(GameSprite) accessor boss_avatar!: GameSprite;
  @child(Node) accessor mercury!: Node;
  @child(Node) accessor puck!: Node;
  @child(Node) accessor marks!: Node;
  @child(Node) accessor cart!: Node;
  @child(GameLabel) accessor lb_count!: GameLabel;
  @child(GameSprite) accessor falling!: GameSprite;
  private readonly _twList = new List<Tween<Node>>();
  private readonly _boxList = new List<BossTarget>();
  private _damageValueSection: number[] = [];
  private _allDamage = 0;
  private _boxPopNum = 0;
  /** Parcels that have dropped earlier today; they are gone. */
  private _boxNum = 0;

  override addEvents(): void {
    super.addEvents();
    for (const module of [TrialBossModule.Ins, ServerBossModule.Ins]) {
      this.needs.listen(module, BossEventType.Hurt, (_type, [value]) => this.#strike(this._allDamage + value));
    }
    // Whoever skips the fight sees all of it at once, too.
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.CustomResultView, (_type, [{ battleType, uuid }]) => {
      const { battleUuid, hurt } = bossModuleOf(battleType);
      if (uuid === battleUuid) this.#strike(hurt);
    });
  }

  override updateView({ battleType }: { battleType: EBattleType_Battle_Enum }): void {
    super.updateView({ battleType });
    const module = bossModuleOf(battleType);
    const { before } = module;
    const boss = TrialBossModule.Ins.curBossCfg;
    const targets = boss ? module.targetsOf(boss.code) : [];
    this._boxList.splice(0, Infinity, ...targets);
    this._damageValueSection = targets.map(({ hurt }) => hurt);
    this._allDamage = this._boxPopNum = 0;
    this._boxNum = before?.achieved ?? 0;
    this.lb_boss.string = (boss && creatureOf(boss)?.name) ?? '';
    this.lb_best.string = NumberFormatUtils.formatNumStyle1(before?.maxHurt);
    this.boss_avatar.source = boss ? ResPathUtils.getShuzhiPath(boss.bossAvatar) : '';
    this.lb_damage.string = '0';
    this.falling.node.active = false;
    this.#draw(0);
  }

  override onClose(): void {
    for (const each of this._twList.splice(0)) each.stop();
    super.onClose();
  }

  #strike(damage: number): void {
    if (damage <= this._allDamage) return;
    countUp(this.lb_damage, this._allDamage, damage, (value) => NumberFormatUtils.formatNumStyle1(value));
    this._allDamage = damage;
    const passed = targetsPassed(this._boxList, damage);
    if (passed > this._boxNum + this._boxPopNum) this.#drop(passed - this._boxNum - this._boxPopNum);
    this.#draw(0.25);
  }

  /** The puck stands between the marks of the targets, as far as the damage has come from one to the next. */
  #draw(seconds: number): void {
    const sections = this._damageValueSection;
    const passed = targetsPassed(this._boxList, this._allDamage);
    const [from, to] = [sections[passed - 1] ?? 0, sections[passed] ?? Infinity];
    const part = (passed + (to < Infinity ? (this._allDamage - from) / (to - from) : 0)) / Math.max(1, sections.length);
    const height = Math.min(1, part) * POLE;
    this.#run(tween(this.mercury).to(seconds, { height: height + 24 }, easing.cubicOut));
    this.#run(tween(this.puck).to(seconds, { y: this.mercury.y + height }, easing.backOut));
    const next = Math.max(passed, this._boxNum);
    this.marks.children.forEach((mark, index) => {
      const place = next + index;
      mark.active = index < IN_SIGHT && place < sections.length;
      if (!mark.active) return;
      mark.y = this.mercury.y + ((place + 1) / sections.length) * POLE;
      mark.find('parcel')!.getComponent(GameSprite)!.source = parcelAt(place + 1);
      mark.find('lb_hurt')!.getComponent(GameLabel)!.string = NumberFormatUtils.formatNumStyle1(sections[place]);
    });
    this.lb_count.string = this._boxPopNum ? `×${this._boxPopNum}` : '';
  }

  #drop(count: number): void {
    this._boxPopNum += count;
    const { node } = this.falling;
    this.falling.source = parcelAt(this._boxNum + this._boxPopNum);
    stopTweens(node);
    node.active = true;
    Object.assign(node, { x: this.originPos[0], y: this.originPos[1], scale: 1.3, angle: 0 });
    this.#run(
      tween(node).to(0.12, { scale: 0.95 }).to(0.34, { x: this.targetPos[0], y: this.targetPos[1], angle: -200, scale: 0.7 }, easing.quadIn).call(() => {
        node.active = false;
        jump(this.cart);
      }),
    );
  }

  #run(each: Tween<Node>): void {
    this._twList.push(each.start());
    const done = this._twList.filter(({ isRunning }) => isRunning);
    this._twList.splice(0, Infinity, ...done);
  }
}
