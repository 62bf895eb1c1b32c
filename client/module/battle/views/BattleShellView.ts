/*
 * Hosts a running battle for one battle type at a time and leaves the battle itself to a
 * controller. updateView creates or keeps the controller and links it to the battle layer; the
 * load callbacks raise and finish the cover. Closing the screen clears the controller, and the end
 * of its battle closes the screen.
 */
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { BattleMgr } from '#client/module/battle/BattleMgr';
import { BattleModule, BattleModuleEventType } from '#client/module/battle/BattleModule';
import { BattleShellController, type BattleShell } from '#client/module/battle/BattleShellController';
import { BattleLoading } from '#client/module/battle/views/BattleLoading';
import type { EBattleType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { Node } from '#engine/Node';

/** The screen of every battle whose mode has none of its own. The battle ends with it. */
@RefClass
export class BattleShellView extends BaseView implements BattleShell {
  override skinName = 'battle/prefabs/view/battle_shell_view';
  override isPlayDefaultCloseSound = false;
  override isOpaque = true;
  override isBlockInputBefore = true;
  override useDefaultAnimation = false;
  override ignoreWidgetTopAdjust = true;
  override ignoreWidgetBottomAdjust = true;
  @child(Node) accessor battle_layer!: Node;
  @child(Node) accessor node_load!: Node;
  readonly #cover = new BattleLoading();
  #controller: BattleShellController | null = null;
  /**
   * Set by the first finished load and not taken back afterwards.
   */
  #isLoaded = false;

  override get isPainted(): boolean {
    // Until the resources are there the view does not count as painted, even if the base class
    // says so.
    return this.#isLoaded && super.isPainted;
  }

  override init(): void {
    this.#cover.init(this.node_load);
  }

  override addEvents(): void {
    this.needs.listen(BattleModule.Ins, BattleModuleEventType.BattleViewClose, (_type, [{ battleType }]) => {
      // Ends of other battle types are ignored, and so is one whose type BattleMgr is still busy
      // with.
      if (battleType === this.#controller?.battleType && !BattleMgr.Ins.isBusy(battleType)) this.close();
    });
  }

  override updateView({ battleType }: { battleType: EBattleType_Battle_Enum }): void {
    const former = this.#controller;
    if (former?.battleType !== battleType) {
      // Set before the former battle ends, whose end would close the screen.
      this.#controller = new BattleShellController(battleType);
      former?.clear(true);
    }
    // Also runs when the type is unchanged: the same controller is then linked again without being
    // cleared.
    this.#controller!.link(this, this.battle_layer);
  }

  override onClose(): void {
    this.#controller?.clear(true);
    this.#controller = null;
    this.#cover.hide();
  }

  onStartLoadResources(): void {
    this.#cover.initRunData();
    this.#cover.show();
  }

  onFinishLoadResources(): void {
    this.#cover.complete();
    this.#isLoaded = true;
  }

  onBattleFrameShow(): void {}
  onBattleFrameHide(): void {}
}
