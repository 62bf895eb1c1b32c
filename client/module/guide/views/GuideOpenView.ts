import { GuidePlotLO } from '#client/config/lo/GuidePlotLO';
import { DeviceUtils } from '#client/core/utils/DeviceUtils';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { openingModel } from '#client/module/guide/openingModel';
import { Node } from '#engine/Node';
import { tween } from '#engine/tween';
import { Widget } from '#engine/Widget';
import { clone } from '#prefab/instantiate';

const ACTION = 'kaichang';
/** Seconds between two animations. */
const PAUSE = 1;
const FADE = 0.3;
const CAPTION_SIZE = 200;

/** `callback` is called once, when the player has seen or skipped it all. */
type Opening = { names: string[]; callback: () => void };

/** Plays the animations of an opening scene, with the captions that appear on their bones. */
@RefClass
export class GuideOpenView extends BaseView {
  override skinName = 'guide/prefabs/open/guide_open_view';
  override isBlockInputEvents = false;
  override isPlayDefaultCloseSound = false;
  @child(GameSpine) accessor spine!: GameSpine;
  @child(GameButton) accessor bg_shell!: GameButton;
  @child(GameButton) accessor lb_skip!: GameButton;
  @child(Node) accessor lb_temple!: Node;
  @child(Node) accessor lb_next_tips!: Node;
  private _names: string[] = [];
  private _cb: (() => void) | null = null;
  private _curIdx = 0;
  private _isEnd = false;
  private lbNodes: Node[] = [];

  override init(): void {
    this.lb_skip.node.getComponent(Widget)!.top! += DeviceUtils.Ins.statusBarHeight;
    this.lb_temple.active = false;
  }

  override initRunData({ names, callback }: Opening): void {
    this._names = names;
    this._cb = callback;
    this._curIdx = 0;
    AudioMgr.Ins.playBgm(AudioConfig.OpeningBgm);
    this.#playNext();
  }

  override addEvents(): void {
    this.needs.tap(this.bg_shell, () => this._isEnd && this.#end());
    this.needs.tap(this.lb_skip, this.#end);
  }

  override onClose(): void {
    AudioMgr.Ins.stopBgm(true);
  }

  #end(): void {
    const callback = this._cb;
    this._cb = null;
    this.close();
    callback?.();
  }

  #playNext(): void {
    const name = this._names[this._curIdx];
    this._isEnd = name === undefined;
    this.lb_next_tips.active = this._isEnd;
    if (name !== undefined) this.#play(name);
  }

  #play(name: string): void {
    const { spine } = this;
    spine.destroyAllAttachedNodes();
    this.lbNodes = [];
    spine.setEventListener((_track, { stringValue }) => this.#onEvent(name, stringValue));
    spine.source = openingModel(name);
    spine.playThen(ACTION, () => {
      this._curIdx++;
      this.needs.later(PAUSE, () => this.#playNext());
    });
  }

  /** "a_cx" shows the caption of the bone a, "a_xs" takes it away. */
  #onEvent(animation: string, event: string): void {
    const [bone = '', kind] = event.split('_');
    const place = this.spine.findBone(bone);
    if (!place) return;
    if (kind === 'cx') this.#showCaption(animation, bone, place);
    else if (kind === 'xs' && place.children[0]) tween(place.children[0]).to(FADE, { opacity: 0 }).start();
  }

  #showCaption(animation: string, bone: string, place: Node): void {
    const row = GuidePlotLO.store.find(({ name, node }) => name === animation && node === bone);
    const [width, height] = row?.size ?? [];
    const caption = clone(this.lb_temple);
    caption.active = true;
    // Its size on screen doesn't follow that of the bone.
    caption.scale = 1 / (place.scaleX || 1);
    caption.setSize(width || CAPTION_SIZE, height || CAPTION_SIZE);
    place.addChild(caption);
    caption.getComponent(GameLabel)!.string = row?.desc ?? '';
    caption.opacity = 0;
    tween(caption).to(FADE, { opacity: 255 }).start();
    this.lbNodes.push(caption);
  }
}
