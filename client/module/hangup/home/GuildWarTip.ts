import { named } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { Timer } from '#client/extension/time/Timer';
import { SubView } from '#client/extension/ui/SubView';
import { BTN_ID } from '#client/module/main/MainBtnRow';
import { Node } from '#engine/Node';

/** In seconds: the buttons find their places first. */
const DELAY = 2;
const GROUND = 'guild_war/new_ui/ui_atlas/common_img_kbm';

/** A tag above the guild's button: one can enrol for this evening's war. */
export class GuildWarTip extends SubView {
  #tag: Node | null = null;
  readonly #timer = new Timer();

  override removeEvents(): void {
    this.clear();
  }

  /** `buttonOf`: where a button stands, if it is shown. */
  update(buttonOf: (id: number) => Node | null): void {
    if (!buttonOf(BTN_ID.Guild)) return;
    this.clear();
    if (!named('GuildWarModule')?.canEnroll()) return;
    this.#timer.later(DELAY, () => {
      const button = buttonOf(BTN_ID.Guild);
      if (!button?.isValid) return;
      this.#tag ??= this.#make();
      const { x, y } = this.root.toLocal(button.toWorld({ x: 0, y: 0 }));
      this.#tag.setPosition(x - 22, y + 32);
      this.#tag.active = true;
    });
  }

  clear(): void {
    this.#timer.stop();
    if (this.#tag) this.#tag.active = false;
  }

  #make(): Node {
    const tag = new Node('guild_war_tip');
    const label = new Node('label');
    this.root.addChild(tag);
    tag.addComponent(GameSprite, { source: GROUND });
    tag.addChild(label);
    label.y = -11;
    label.addComponent(GameLabel, { string: i18n('可报名'), fontSize: 17, color: '#FFF777', outlineColor: '#030200', outlineWidth: 2 });
    return tag;
  }
}
