/*
 * Main screen of the claw machine. The two grab buttons open the dialog that sends the grab; the
 * result comes back as an event of ToyMakerModule and goes to #play. With skipping on, the rewards
 * open at once; otherwise the screen is locked, ClawShow runs, and its last callback unlocks the
 * screen and opens the rewards. During the show a tap on the blocking node hurries it, and the
 * close tap is ignored. Updates of the module or the bag redraw the token costs, and those of the
 * module the star jar too.
 */
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import type { ItemLO } from '#client/config/lo/ItemLO';
import type { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { BagModuleEventType } from '#client/module/bag/BagModuleEventType';
import { CommonRewardPreviewView } from '#client/module/common/entites/CommonRewardPreviewView';
import { helpButton } from '#client/module/common/help/helpButton';
import { CommonIconWithNumComponent } from '#client/module/common/items/CommonIconWithNumComponent';
import { ResourceBarComponent } from '#client/module/common/items/ResourceBarComponent';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { mark } from '#client/module/notice/mark';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { ClawShow } from '#client/module/toyMaker/ClawShow';
import { ToyMakerEventType, ToyMakerModule, tokenOf, type Grabbed } from '#client/module/toyMaker/ToyMakerModule';
import { ToyMakerAsks } from '#client/module/toyMaker/views/ToyMakerPropView';
import { EEntityType_Common_Enum as Entity, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { EPropertyType_Property_Enum as Property } from '#client/proxy/proto/PropertyProto';
import { grabsUntilSure, MOST_GRABS, starsOf, ToyMakerType } from '#client/rules/toyMaker';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { Toggle, TOGGLED } from '#engine/Toggle';
import { stopTweens, tween } from '#engine/tween';

/**
 * Keyed by the machine, which a finished grab reports as its code.
 */
const BACKS = { [ToyMakerType.Normal]: 'toyMaker/bg/wanjun_img_putong02', [ToyMakerType.Senior]: 'toyMaker/bg/wanjun_img_gaoji02' };
/**
 * Height of the star filling when the jar is full; updateGrade scales it down for fewer stars.
 */
const JAR_HEIGHT = 86;
const SKIPPING = 'toyMaker/skip';

/** The toy shop: a claw machine that takes two kinds of tokens. */
@RefClass
export class ToyMakerView extends BaseView {
  override skinName = 'toyMaker/prefabs/view/toyMakerView';
  override isOpaque = true;
  @child(GameButton) accessor btn_common!: GameButton;
  @child(GameButton) accessor btn_special!: GameButton;
  @child(CommonIconWithNumComponent) accessor ciw_cost_1!: CommonIconWithNumComponent;
  @child(CommonIconWithNumComponent) accessor ciw_cost_2!: CommonIconWithNumComponent;
  @child(GameRichText) accessor rt_sure!: GameRichText;
  @child(GameButton) accessor btn_preview!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  @child(GameButton) accessor btn_jar!: GameButton;
  @child(GameLabel) accessor lb_jar!: GameLabel;
  @child(Node) accessor gp_stars!: Node;
  @child(ResourceBarComponent) accessor resourceBar!: ResourceBarComponent;
  @child(GameButton) accessor btn_enter_1!: GameButton;
  @child(Toggle) accessor toggle_skip!: Toggle;
  @child(GameSprite) accessor img_back!: GameSprite;
  @child(GameSpine) accessor sp_machine!: GameSpine;
  @child(GameSpine) accessor sp_pop!: GameSpine;
  @child(GameSprite) accessor img_burst!: GameSprite;
  @child(Node) accessor gp_pop!: Node;
  @child(Node) accessor gp_drift!: Node;
  @child(Node) accessor block_node!: Node;
  /**
   * True while the claw show runs. Only #setPlaying writes it, which keeps it in step with
   * block_node.
   */
  private _isPlaySpine = false;
  #show!: ClawShow;

  override init(): void {
    // The show gets the whole view to work with. It has to exist before initRunData, #play and
    // onClose, which use it without a check.
    this.#show = new ClawShow(this);
  }

  override initRunData(): void {
    this.gp_pop.active = false;
    // Each opening starts unlocked, in whatever state the last show ended.
    this.#setPlaying(false);
    this.toggle_skip.isChecked = this.#isSkipping;
    this.updateCommonBtn();
    this.updateSpecialBtn();
    this.updateCost();
    this.updateGrade();
    this.#show.wait();
    AudioMgr.Ins.playBgm(AudioConfig.StoreBgm);
  }

  override addEvents(): void {
    this.needs.tap(this.btn_common, () => this.#choose(ToyMakerType.Normal));
    this.needs.tap(this.btn_special, () => this.#choose(ToyMakerType.Senior));
    this.needs.tap(this.btn_preview, () => openView('ToyMakerPreView'));
    helpButton(this.needs, this.btn_help, Module.ToyMaker);
    this.needs.tap(this.btn_jar, this.#openJar);
    this.needs.tap(this.btn_enter_1, this.#visitPetShop);
    this.needs.listen(ToyMakerModule.Ins, ToyMakerEventType.toyMaker, (_type, [grabbed]) => this.#play(grabbed));
    this.needs.listen(ToyMakerModule.Ins, ToyMakerEventType.InfoUpdate, this.#updateInfo);
    this.needs.listen(BagModule.Ins, BagModuleEventType.Update, this.updateItem);
    this.needs.add(onTap(this.block_node, () => this.#show.hurry()));
    // The choice outlives the view: it is saved on each toggle, and initRunData sets the toggle
    // from it at the next opening.
    this.needs.on(this.toggle_skip.node, TOGGLED, (isSkipping: boolean) => UserCacheMgr.Ins.saveData(SKIPPING, isSkipping));
    redPoint(this.needs, NoticeType.gashapon1, this.btn_enter_1.node, { x: 150, y: 40 });
  }

  override onClose(): void {
    this.#show.stop();
    // A full jar shakes in an endless tween, which nothing else would end once the view is closed.
    stopTweens(this.btn_jar.node);
    // The pet shop next door has the same music.
    if (!UIMgr.Ins.isOpen('GashaponMainView')) AudioMgr.Ins.stopBgm(true);
  }

  /** What the claw is bringing up is seen first. */
  override onCloseTap(): void {
    if (!this._isPlaySpine) this.close();
  }

  updateCommonBtn(): void {
    const { type, code } = tokenOf(ToyMakerType.Normal);
    // The button shows the price of a single grab; the real number is chosen in the dialog.
    this.ciw_cost_1.data = [type, code, 1];
  }

  updateSpecialBtn(): void {
    const { type, code } = tokenOf(ToyMakerType.Senior);
    this.ciw_cost_2.data = [type, code, 1];
  }

  updateCost(): void {
    const tokens = [tokenOf(ToyMakerType.Normal), tokenOf(ToyMakerType.Senior)];
    const diamonds = [Entity.EEntityTypeMoney, Property.EPropertyTypeDiamond, true] as const;
    // The loader is fetched on the tap and not here, so the bar holds only a callback for each
    // token.
    const buyable = tokens.map(({ type, code }) => [type, code, () => this.showBuyView(EntityDataLoader.Ins.getDataLoader({ type, code, num: 1 })!)] as const);
    this.resourceBar.setData({ data: [diamonds, ...buyable], gap: 12 });
    const left = grabsUntilSure(ToyMakerModule.Ins.getSpecialInfo()?.hTimes ?? 0);
    this.rt_sure.string =
      i18n`<outline color=#000000  width=3><color=#fffac0>再高级抓取${left}次，必得</color><size=30><color=#FDED69>橙色玩具及以上</color></size></outline>`;
    // This method also runs on each bag update, so the red point is refreshed whenever the number
    // of tokens may have changed.
    ToyMakerModule.Ins.updateRedPoint();
  }

  updateItem(): void {
    this.updateCost();
  }

  /** The jar that the grabs fill. */
  updateGrade(): void {
    const { stars, room, isFull } = ToyMakerModule.Ins.starJar;
    // More stars than the jar has room for are not shown: 130 of 100 reads 100/100.
    this.lb_jar.string = `${Math.min(stars, room)}/${room}`;
    const jar = this.btn_jar.node;
    mark(jar, isFull, { x: 40, y: 44 });
    // This method runs again on each update. Without the stop a second shake would start on top of
    // the first.
    stopTweens(jar);
    stopTweens(this.gp_stars);
    // Capped like the label: 50 stars in a jar for 100 fill 43 of the 86 units, and 130 stars fill
    // 86.
    tween(this.gp_stars).to(0.3, { height: JAR_HEIGHT * Math.min(1, stars / room) }).start();
    // A shake that was stopped midway leaves the jar tilted, so it is set upright before a new one
    // may start.
    jar.angle = 0;
    // One round takes about a second and a half: four swings of 0.08 s and a pause of 1.2 s.
    if (isFull) tween(jar).to(0.08, { angle: 6 }).to(0.08, { angle: -6 }).to(0.08, { angle: 4 }).to(0.08, { angle: 0 }).delay(1.2).repeat(Infinity).start();
  }

  #updateInfo(): void {
    this.updateCost();
    this.updateGrade();
  }

  /** Without a token the player is offered some. */
  #choose(toyMakerType: ToyMakerType): void {
    const type = tokenOf(toyMakerType).hasNum > 0 ? ToyMakerAsks.Grab : ToyMakerAsks.Exchange;
    openView('ToyMakerPropView', UILayerType.View, { type, toyMakerType });
  }

  /** What the shop always has can be bought on the spot. */
  showBuyView(loader: BaseEntityDataLoader): void {
    // A config without goodsId, or no config at all, makes the tap on a token do nothing.
    if ((loader.config as ItemLO | null)?.goodsId) loader.showBuyView();
  }

  /**
   * Only a full jar is opened, and the module does that. Before that, the tap shows the rewards as
   * a preview.
   */
  #openJar(): void {
    const { isFull, rewards } = ToyMakerModule.Ins.starJar;
    if (isFull) ToyMakerModule.Ins.openJar();
    else UIMgr.Ins.open(CommonRewardPreviewView, UILayerType.View, { entityList: rewards });
  }

  #visitPetShop(): void {
    // Opened before this view closes, so that onClose can find it open and leave the music
    // running.
    openView('GashaponMainView');
    this.close();
  }

  /**
   * The cost is redrawn at once in both cases. The jar follows at once only when skipping;
   * otherwise it waits for the callback given to throwStars, so that it does not fill ahead of the
   * stars.
   */
  #play(grabbed: Grabbed): void {
    this.img_back.source = BACKS[grabbed.code];
    this.updateCost();
    if (this.#isSkipping) {
      this.updateGrade();
      return this.#showRewards(grabbed);
    }
    this.#setPlaying(true);
    // A toy that is not in the table counts as colour 0.
    const color = HeroArtifactLO.get(grabbed.bingo)?.color ?? 0;
    const isIntroduced = HeroArtifactModule.Ins.isWorthShowing(grabbed.bingo);
    // The stars are reckoned from the number of items in the reward, not from the number that was
    // asked for.
    const stars = starsOf(grabbed.code, grabbed.clientReward.items.length);
    this.#show.grab(color, !isIntroduced, () => this.#show.throwStars(stars, this.btn_jar.node, () => this.updateGrade()), () => {
      // Unlocked before the rewards open, so that the player finds a usable screen when he comes
      // back from them.
      this.#setPlaying(false);
      this.#showRewards(grabbed);
    });
  }

  #setPlaying(isPlaying: boolean): void {
    // Flag and node change in one assignment; if they parted, the view could refuse to close with
    // nothing to tap.
    this._isPlaySpine = this.block_node.active = isPlaying;
  }

  #showRewards({ code, clientReward }: Grabbed): void {
    // hasNum is what is left as the rewards open. With no token left, the reward view gets no
    // buttons for another grab.
    const { type, code: token, hasNum } = tokenOf(code);
    const cost = { type, code: token };
    openView('CommonRewardView', UILayerType.View, {
      entityList: EntityDataParser.Ins.getRewardFromSClientReward(clientReward).rewardList,
      mulConfig: hasNum > 0
        ? {
          getTip1: () => i18n('再抓1次'),
          // The big round is offered only if the tokens cover it in full; with one fewer than
          // MOST_GRABS there is just the single grab.
          getTip2: () => (hasNum >= MOST_GRABS ? i18n('再抓10次') : null),
          getCost1: () => cost,
          getCost2: () => cost,
          confirmHandle: (times: number) => {
            // The reward view goes first, because the result of the next grab opens it again
            // through #play.
            UIMgr.Ins.close('CommonRewardView');
            ToyMakerModule.Ins.grab(code, times);
          },
        }
        : undefined,
    });
  }

  get #isSkipping(): boolean {
    // A player who has never touched the toggle sees the show.
    return UserCacheMgr.Ins.getData<boolean>(SKIPPING) ?? false;
  }
}
