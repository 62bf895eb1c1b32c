/*
 * Shows a help page as a panel, with sections taken from the config table by module id or handed
 * in by the caller. The run data is read twice: initRunData keeps the point that playOpening
 * starts from, and updateView picks the sections, which updateContent flattens into one list of
 * rules. A tap on touchNode closes the panel, and so does the opening of another screen.
 */
import { ModuleHelpLO } from '#client/config/lo/ModuleHelpLO';
import type { HelpSection } from '#client/config/lo/shapes';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { lowList } from '#client/extension/list/lowList';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { isOtherScreen } from '#client/extension/ui/isOtherScreen';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { CommonRulerHelperComp, type Rule } from '#client/module/common/help/CommonRulerHelperComp';
import { easing } from '#engine/easing';
import type { Point } from '#engine/Node';
import { tween } from '#engine/tween';

/** The page of a module, of an activity (its code + 100000), or any other one as `content`. */
export type HelpPage = {
  moduleId?: number;
  content?: readonly HelpSection[];
  /** Of the button that asked for it, in the world: the page comes out of it. */
  worldPos?: Point;
};

const FLIGHT = 0.16;

/** What the "?" of a screen explains. */
@RefClass
export class CommonRulerHelperView extends BasePanel {
  override skinName = 'resources/prefabs/view/common/commonRuleHelperView';
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ListView) accessor list!: ListView<Rule>;
  @child(GameButton) accessor touchNode!: GameButton;
  #origin: Point | null = null;

  override init(): void {
    this.list.setItemComponent(CommonRulerHelperComp);
    lowList(this.list);
  }

  override addEvents(): void {
    this.needs.tap(this.touchNode, this.close);
    this.needs.listen(UIMgr.Ins, UIEventType.Open, this._onViewOpenHandler);
  }

  /** Out of the button that was pressed. */
  override playOpening(done: () => void): void {
    const from = this.#origin;
    if (from) {
      // The point is in world coordinates, but the root is placed in those of its parent, so it
      // has to be converted first.
      const { x, y } = this.root.parent!.toLocal(from);
      this.root.setPosition(x, y);
      // The flight runs beside the usual opening and nobody waits for it: done goes to super
      // alone.
      tween(this.root).to(FLIGHT, { x: 0, y: 0 }, easing.quadOut).start();
    }
    super.playOpening(done);
  }

  override initRunData({ worldPos }: HelpPage): void {
    // Without a point this is null, and playOpening leaves out the flight.
    this.#origin = worldPos ?? null;
  }

  override updateView({ moduleId, content = [] }: HelpPage): void {
    this.lb_title.string = i18n('说 明');
    // A moduleId wins over content, and 0 counts as none. A module without a row gives undefined
    // and so brings the message below, while an empty content is a valid page with no rules.
    const page = moduleId ? ModuleHelpLO.get(moduleId)?.content : content;
    if (!page) PopMgr.Ins.show(i18n('找不到对应说明配置'));
    this.updateContent(page ?? []);
  }

  updateContent(page: readonly HelpSection[]): void {
    // Numbers start again at 1 in each section: sections of two and three items give 1, 2, 1, 2,
    // 3, and the rows numbered 1 carry the title. A section without items gives no row, so its
    // title does not appear either.
    this.list.dataProvider = page.flatMap(({ title, items }) => items.map((text, index) => ({ heading: index ? '' : title, number: index + 1, text })));
  }

  /** Whatever comes next has the player's attention. */
  private _onViewOpenHandler(_type: unknown, [name]: string[]): void {
    if (isOtherScreen(name!, this)) this.close();
  }
}
