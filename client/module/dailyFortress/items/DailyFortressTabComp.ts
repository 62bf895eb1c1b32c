import { CreepLO } from '#client/config/lo/CreepLO';
import type { DailyFortressChapterLO } from '#client/config/lo/DailyFortressChapterLO';
import { DailyFortressStageLO } from '#client/config/lo/DailyFortressStageLO';
import { DAY_NAMES } from '#client/core/constant/screen';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { Node } from '#engine/Node';

export interface DailyFortressTabCompVo {
  chapter: DailyFortressChapterLO;
  isOpen: boolean;
  isChosen: boolean;
}

const COLORS: Record<number, [title: string, time: string]> = {
  1: ['#FFDA68', '#FFAC4A'],
  2: ['#6DFAE8', '#5ADCF8'],
  3: ['#BBF88A', '#65E981'],
};
const GATE = 'daily_fortress/new_ui/gate_';

export const daysText = ({ weekNumL }: DailyFortressChapterLO): string => [...weekNumL!].map((day) => i18n(DAY_NAMES[day]!)).join(' ');

/** A gate with its guard. He is awake on his days, and torches burn. */
@RefClass
export class DailyFortressTabComp extends BaseComponent<DailyFortressTabCompVo> {
  @child(GameSprite) accessor chapter_img!: GameSprite;
  @child(RoleSpine) accessor guard!: RoleSpine;
  @child(GameLabel) accessor time_lb!: GameLabel;
  @child(GameLabel) accessor name_lb!: GameLabel;
  @child(Node) accessor choose_img!: Node;
  #isDirty = false;

  override setData(data: DailyFortressTabCompVo): void {
    super.setData(data);
    this.#isDirty = true;
  }

  protected override update(): void {
    if (!this.#isDirty) return;
    this.#isDirty = false;
    const { chapter, isOpen, isChosen } = this._data;
    [this.name_lb.color, this.time_lb.color] = COLORS[chapter.id]!;
    this.name_lb.string = chapter.name;
    this.time_lb.string = daysText(chapter);
    this.chapter_img.source = GATE + (isOpen ? 'open' : 'shut');
    this.choose_img.active = isChosen;
    const last = DailyFortressStageLO.get([...chapter.stages!].at(-1)!)!;
    const [creep] = JSON.parse(last.creep1) as [number];
    this.guard.source = HeroDataLoader.of({ code: CreepLO.get(creep)!.heroId }).model;
    this.guard.paused = !isOpen;
    UIUtils.setBlack(this.guard.node, !isOpen, 0.6);
  }
}
