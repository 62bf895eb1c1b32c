import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { HomeNews, HomeNewsEvent, type News } from '#client/module/main/HomeNews';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { stopTweens, tween } from '#engine/tween';

/** In seconds, without those in which something lies over it. */
const STAY = 10;
const AWAY = 40;
const PICTURE = 'shuzhi/item_party-popper';

/** One line of news after the other; a tap leads to what it tells about. */
export class NewsRibbon extends SubView {
  @child(GameLabel) accessor lb_news!: GameLabel;
  @child(GameSprite) accessor img_news!: GameSprite;
  #shown: News | null = null;
  #left = 0;
  #y = 0;

  override init(node: Node): void {
    super.init(node);
    this.#y = node.y;
    onTap(node, () => {
      const news = this.#shown;
      if (!news) return;
      HomeNews.Ins.said(news);
      news.open();
    });
  }

  /** News come with the next second: where a feature opens the guide is there by then, and tells it himself. */
  override addEvents(): void {
    this.needs.listen(HomeNews.Ins, HomeNewsEvent.Changed, () => void (this.#shown && this.#tell()));
    this.needs.every(1, () => {
      if (this.#shown && HomeMoments.Ins.isHomeFree && --this.#left <= 0) HomeNews.Ins.said(this.#shown);
      this.#tell();
    });
    this.#tell();
  }

  override removeEvents(): void {
    this.#clear();
  }

  #tell(): void {
    const next = UIMgr.Ins.isOpen('GuideView') ? null : HomeNews.Ins.next;
    if (next === this.#shown) return;
    const { root } = this;
    UIMgr.Ins.stirs(root);
    this.#clear();
    if (!next) return;
    this.#shown = next;
    this.#left = STAY;
    this.lb_news.string = next.text;
    this.img_news.source = next.picture ?? PICTURE;
    root.active = true;
    Object.assign(root, { y: this.#y + AWAY, opacity: 0 });
    tween(root).to(0.25, { y: this.#y, opacity: 255 }, easing.backOut).start();
  }

  #clear(): void {
    stopTweens(this.root);
    this.root.active = false;
    this.#shown = null;
  }
}
