import { ConstLO } from '#client/config/ConstLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PoolMgr } from '#client/extension/pool/PoolMgr';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { FishingEventType } from '#client/module/fishing/FishingEnum';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingBoxFish } from '#client/module/fishing/items/FishingBoxFish';
import { byWorth } from '#client/module/fishing/records';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';
import type { Tween } from '#engine/tween';

/** So many swim about where one can see them. */
const SEEN = 12;
const COLUMNS = 3;
const REACH = [-30, 30] as const;

/** The bucket, seen from inside: all that was caught swims here until it is sold or finds a tank. */
@RefClass
export class FishingBoxView extends BaseView {
  override skinName = 'fishing/prefabs/fishingBoxView';
  @child(Node) accessor gp_water!: Node;
  @child(GameLabel) accessor lb_count!: GameLabel;
  @child(Node) accessor gp_nobody!: Node;
  @child(CommonButtonComponent) accessor btn_look!: CommonButtonComponent;
  readonly #fish: FishingBoxFish[] = [];
  readonly #tweens: Tween<Node>[] = [];

  override addEvents(): void {
    this.needs.tap(this.btn_look, () => openView('FishingBoxAttrView'));
    this.needs.listen(FishingModule.Ins, FishingEventType.FishListUpdate, this.updateView);
    this.needs.add(() => this.#empty());
  }

  override updateView(): void {
    const free = FishingModule.Ins.box.free;
    this.#empty();
    this.lb_count.string = `${free.length}/${ConstLO.number('FishingBoxCapacity')}`;
    this.gp_nobody.active = free.length === 0;
    this.btn_look.node.active = FishingModule.Ins.fishList.length > 0;
    this.btn_look.string = i18n('看看都有谁');
    const { width, height } = this.gp_water;
    free.sort(byWorth).slice(0, SEEN).forEach(({ code }, index) => {
      const fish = FishingBoxFish.take(code, this.gp_water);
      // Each has a part of the water to himself.
      const [column, row] = [index % COLUMNS, Math.floor(index / COLUMNS)];
      const [x, y] = [(column + 0.5) * (width / COLUMNS), height - (row + 0.5) * (height / (SEEN / COLUMNS))];
      fish.node.setPosition(x + RandomUtils.getRandomInt(-30, 30), y + RandomUtils.getRandomInt(-30, 30));
      fish.node.scale = RandomUtils.getRandomInt(70, 110) / 100;
      this.#fish.push(fish);
      FishTankModule.Ins.getRandomFish(fish.node, this.gp_water, this.#tweens, REACH);
    });
    FishingModule.Ins.lookIntoBox();
  }

  #empty(): void {
    for (const each of this.#tweens.splice(0)) each.stop();
    for (const fish of this.#fish.splice(0)) PoolMgr.Ins.recover(fish);
  }
}
