import { List } from '#client/extension/basecore/List';
import { named } from '#client/extension/basecore/RefDecorator';
import { fishVoOf, type FishVo } from '#client/module/fishing/records';
import type { Fish_Fishing_S2C } from '#client/proxy/proto/FishingProto';

/** The fish that the player has kept. */
export class FishBox {
  fish = new List<FishVo>();
  /** Something has come in since he last looked. */
  hasNews = false;

  fill(fish: Iterable<Fish_Fishing_S2C>): void {
    this.fish = List.fromValues([...fish].map(fishVoOf));
  }

  clear(): void {
    this.fish.clear();
    this.hasNews = false;
  }

  change(added: readonly Fish_Fishing_S2C[], gone: ReadonlySet<string>): void {
    this.fish = List.fromValues([...this.fish.filter(({ uuid }) => !gone.has(uuid)), ...added.map(fishVoOf)]);
    if (added.length) this.hasNews = true;
  }

  find(uuid: string): FishVo | null {
    return this.fish.find((fish) => fish.uuid === uuid) ?? null;
  }

  /** Those in tanks take no room in the box, and can't be sold. */
  get free(): FishVo[] {
    return this.fish.filter(({ uuid }) => !named('FishTankModule')?.ownerOf(uuid));
  }
}
