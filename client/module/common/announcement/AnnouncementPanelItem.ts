import { EncodeUtils } from '#client/core/utils/EncodeUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Timer } from '#client/extension/time/Timer';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';

export interface AnnouncementEntry {
  titleSrc: string;
  bgSrc: string;
  desc: string;
}

/** The text has been laid out after this time. */
const LAYOUT_SECONDS = 0.2;
const MOVE_SECONDS = 0.3;
const BEYOND = 50;

/** One announcement; its arrow rolls the text up. */
@RefClass
export class AnnouncementPanelItem extends BaseComponent<AnnouncementEntry> {
  @child(Node) accessor gp_title!: Node;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(GameSprite) accessor img_title!: GameSprite;
  @child(GameRichText) accessor lb_content!: GameRichText;
  @child(Node) accessor btn_dropDown!: Node;
  #isExpanded = true;
  #move: Tween<Node> | null = null;
  readonly #layout = new Timer(this);

  override setData(entry: AnnouncementEntry): void {
    super.setData(entry);
    this.gp_title.active = entry.titleSrc !== '';
    this.lb_title.string = entry.titleSrc;
    this.img_title.source = entry.bgSrc;
    this.img_title.node.active = entry.bgSrc !== '';
    this.lb_content.string = `\n${EncodeUtils.decodeWebStr(entry.desc)}\n`;
    this.#layout.later(LAYOUT_SECONDS, () => (this.#frame.height = this.lb_content.node.height));
  }

  protected override onEnable(): void {
    this.needs.on(this.btn_dropDown, TouchType.Start, this.#press);
    this.needs.on(this.btn_dropDown, TouchType.End, this.#toggle);
  }

  protected override onDisable(): void {
    this.#move?.stop();
  }

  /** It shows only what of the text lies inside it. */
  get #frame(): Node {
    return this.lb_content.node.parent!;
  }

  #press(touch: Touch): void {
    touch.keep();
  }

  #toggle(): void {
    this.#isExpanded = !this.#isExpanded;
    const text = this.lb_content.node;
    if (this.#isExpanded) this.#frame.active = true;
    this.btn_dropDown.scaleY = this.#isExpanded ? 1 : -1;
    this.#move?.stop();
    this.#move = tween(text)
      .to(MOVE_SECONDS, { y: this.#isExpanded ? 0 : text.height + BEYOND }, easing.backInOut)
      .call(() => (this.#frame.active = this.#isExpanded))
      .start();
  }
}
