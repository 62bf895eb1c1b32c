import { Timer } from '#client/extension/time/Timer';
import type { Needs } from '#client/extension/ui/Needs';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import {
  BagMenuState,
  CampaignMenuState,
  CrystalMenuState,
  EquipmentMenuState,
  HeroMenuState,
  RiskMenuState,
  type MenuState,
} from '#client/module/main/menuStates';

/** The screens of the bottom menu, of which one is always there. */
export class MainScreens {
  /** The one that the player has chosen. */
  chosen = 0;
  readonly #screens: ReadonlyMap<number, MenuState> = new Map(
    [RiskMenuState, HeroMenuState, EquipmentMenuState, CrystalMenuState, BagMenuState, CampaignMenuState]
      .map((type) => new type()).map((screen) => [screen.id, screen]),
  );
  readonly #wayBack = new Timer();

  start(needs: Needs): void {
    needs.listen(UIMgr.Ins, UIEventType.Close, () => this.#screenClosed());
    needs.add(() => this.#wayBack.stop());
  }

  get(id: number): MenuState | null {
    return this.#screens.get(id) ?? null;
  }

  /** Also back from a mode that was opened there. With `force` to one that is locked, too. */
  goTo(id: number, force: boolean): void {
    const screen = this.get(id);
    if (!screen || (!force && ((id === this.chosen && this.#isInFront(screen)) || screen.isLock()))) return;
    this.chosen = id;
    screen.open();
  }

  #isInFront({ view }: MenuState): boolean {
    return UIMgr.Ins.isOpening(UILayerType.FullScreen) || UIMgr.Ins.getTopView(UILayerType.FullScreen)?.name === view;
  }

  /** Whoever leaves a mode finds the main screen from which he came, unless another one follows. */
  #screenClosed(): void {
    this.#wayBack.later(0, () => {
      if (UIMgr.Ins.isLayerFree(UILayerType.FullScreen)) this.get(this.chosen)?.open();
    });
  }
}
