import { FishLO } from '#client/config/lo/FishLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { logger } from '#client/extension/log/logger';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { RandomUtils } from '#client/extension/utils/RandomUtils';
import { FishingModule } from '#client/module/fishing/FishingModule';
import { FishModelComponent } from '#client/module/fishing/items/FishModelComponent';
import { colorOf, type FishVo } from '#client/module/fishing/records';
import { FishTankModule } from '#client/module/fishTank/FishTankModule';
import type { FishTankFishSwimCmpVo } from '#client/module/fishTank/vos/FishTankVos';
import { Prefab } from '#engine/assets/Prefab';
import { Node } from '#engine/Node';
import type { Tween } from '#engine/tween';
import { instantiate } from '#prefab/instantiate';

const FishNum = 4;
const FishScaleDefault = 0.36;
const RANGE = [-40, 40] as const;

/** A few of those who live in a hero's tank swim about. */
@RefClass
export class FishTankFishSwimCmp extends BaseComponent<FishTankFishSwimCmpVo> {
  @child(Node) accessor fish_tank_gp!: Node;
  readonly #tweens: Tween<Node>[] = [];
  #loadId = 0;
  #isDirty = false;
  /** Whoever swims already isn't disturbed. */
  #codes = '';

  override setData(data: FishTankFishSwimCmpVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const fish = shownFish(this.data);
    const codes = fish.map(({ code }) => code).join();
    if (codes === this.#codes) return;
    this.#clear();
    this.#codes = codes;
    this.#loadId = ResourceManager.sInstance.load('fishing/prefabs/fishModel', Prefab, (error, prefab) => {
      this.#loadId = 0;
      if (error || !prefab) return logger.error('FishModel加载失败');
      for (const { code } of fish) this.#release(instantiate(prefab.root), code);
    });
  }

  protected override onDisable(): void {
    this.#clear();
  }

  #release(node: Node, code: number): void {
    const area = this.fish_tank_gp;
    node.setPosition(RandomUtils.getRandomInt(0, area.width), RandomUtils.getRandomInt(0, area.height));
    const scale = this.data.fishScale || FishScaleDefault;
    node.scale = scale;
    area.addChild(node);
    const figure = node.getComponent(FishModelComponent)!;
    figure.loadCompletedHandle = () => {
      figure.loadCompletedHandle = null;
      node.setSize(node.width * scale, node.height * scale);
      FishTankModule.Ins.getRandomFish(node, area, this.#tweens, RANGE);
    };
    figure.data = code;
  }

  #clear(): void {
    if (this.#loadId) ResourceManager.sInstance.stopLoad(this.#loadId);
    this.#loadId = 0;
    this.#codes = '';
    for (const each of this.#tweens.splice(0)) each.stop();
    this.fish_tank_gp.destroyAllChildren();
  }
}

/** Somebody of each kind in turn, the plainest first: who is precious keeps to the back. */
export function shownFish({ heroUuid, showFish }: FishTankFishSwimCmpVo): FishVo[] {
  const kinds = showFish ? showFish.getValues().map((places) => [...places.getValues()]) : kindsOf(heroUuid);
  for (const fish of kinds) fish.sort((a, b) => colorOf(b.code) - colorOf(a.code));
  const shown: FishVo[] = [];
  while (shown.length < FishNum && kinds.some((fish) => fish.length)) {
    for (const fish of kinds) if (fish.length && shown.length < FishNum) shown.push(fish.pop()!);
  }
  return shown;
}

function kindsOf(heroUuid: string): FishVo[][] {
  const tank = FishTankModule.Ins.getFishTankClientInfoByUuid(heroUuid);
  return [...tank?.fishInfos.getValues() ?? []].map(({ fishInfo = [] }) =>
    fishInfo.flatMap(({ uuid }) => FishingModule.Ins.getFish(uuid) ?? []).filter(({ code }) => FishLO.get(code))
  );
}
