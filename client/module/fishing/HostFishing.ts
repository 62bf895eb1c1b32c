import { ConstLO } from '#client/config/ConstLO';
import { FishLO } from '#client/config/lo/FishLO';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Timer } from '#client/extension/time/Timer';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { FishingEventType, FishingHostSwitchType as Switch } from '#client/module/fishing/FishingEnum';
import type { FishingModule } from '#client/module/fishing/FishingModule';
import { FishingProxy } from '#client/module/fishing/FishingProxy';
import { byWorth, colorOf } from '#client/module/fishing/records';
import type { Fish_Fishing_S2C } from '#client/proxy/proto/FishingProto';

const SETTINGS = 'FishingHostSettings';
/** Between a catch and the next cast. */
const PAUSE = 0.6;

/** What came up while the rod was left to itself. */
export type HostCatch = { code: number; size: number; isKept: boolean };

/** Fishes by itself, also while the player is elsewhere: keeps what he has chosen, and sells the rest. */
export class HostFishing {
  #isOn = false;
  readonly #next = new Timer();
  /** The colour from which on a fish is kept, and its kind, 0 for any. */
  #settings: Record<Switch, number> = { [Switch.Rarity]: 1, [Switch.Kind]: 0 };
  catches: HostCatch[] = [];

  constructor(private readonly fishing: FishingModule) {}

  load(): void {
    this.#settings = UserCacheMgr.Ins.getData<Record<Switch, number>>(SETTINGS) ?? this.#settings;
  }

  setting(kind: Switch): number {
    return this.#settings[kind];
  }

  choose(kind: Switch, value: number): void {
    this.#settings = { ...this.#settings, [kind]: value };
    UserCacheMgr.Ins.saveData(SETTINGS, this.#settings);
  }

  /** He has fished often enough to let the rod work alone. */
  get isUnlocked(): boolean {
    return (this.fishing.fishingInfo?.fishTimes ?? 0) >= this.unlockTimes;
  }

  get unlockTimes(): number {
    return ConstLO.number('FishingHostUnlockCost');
  }

  get isOn(): boolean {
    return this.#isOn;
  }

  set isOn(isOn: boolean) {
    if (isOn === this.#isOn) return;
    this.#isOn = isOn;
    this.#next.stop();
    if (isOn) {
      this.catches = [];
      if (!this.fishing.waitingFishing) this.next(this.fishing.currentfish);
    }
    this.fishing.dispatchEvent(FishingEventType.FishingHostUpdate);
    if (!isOn) this.report();
  }

  stop(): void {
    this.#isOn = false;
    this.catches = [];
    this.#next.stop();
  }

  /** Puts away what hangs on the hook, and casts again. */
  next(fish: Fish_Fishing_S2C | null): void {
    if (fish?.uuid) this.#putAway(fish);
    this.#next.later(PAUSE, () => void (this.#isOn && this.fishing.startFishing()));
  }

  #putAway({ uuid, code, size }: Fish_Fishing_S2C): void {
    const isWanted = colorOf(code) >= this.setting(Switch.Rarity) && [0, FishLO.get(code)?.type].includes(this.setting(Switch.Kind));
    const free = this.fishing.box.free.sort(byWorth);
    const isFull = free.length >= ConstLO.number('FishingBoxCapacity');
    const worst = isFull ? free.at(-1) : undefined;
    const isKept = isWanted && (!worst || colorOf(worst.code) < colorOf(code));
    this.catches.push({ code, size, isKept });
    if (isKept) FishingProxy.Ins.KeepFishRequest({ swap: worst?.uuid ?? '' });
    else FishingProxy.Ins.SellFishRequest({ uuids: [uuid] }, [{ isSilent: true }]);
  }

  /** Shows what came up, as soon as the player looks. */
  report(): void {
    if (this.#isOn || !this.catches.length || !UIMgr.Ins.isOpen('FishingMainView')) return;
    openView('FishingHostResultView', UILayerType.View, { catches: this.catches });
    this.catches = [];
  }
}
