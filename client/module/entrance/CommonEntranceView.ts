import { JumpMgr } from '#client/core/manager/JumpMgr';
import { TimerManager, TimerManagerEventType } from '#client/core/manager/TimerManager';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BaseView } from '#client/extension/ui/BaseView';
import { DailyFortressEventType as RuinsNews } from '#client/module/dailyFortress/DailyFortressEventType';
import { CommonEntranceComponent } from '#client/module/entrance/CommonEntranceComponent';
import type { EntranceConfigInterface } from '#client/module/entrance/EntranceConfigInterface';
import { today } from '#client/module/entrance/openingPeriods';
import { EntranceToConfig, offeredModes } from '#client/module/entrance/PveEntranceConfig';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { RankEventType } from '#client/module/ranking/RankEventType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { Node } from '#engine/Node';

/** A storey of the street is as high as a house with its pavement; on tall screens there is air between them. */
const [STOREY, AIRY] = [259, 330];
/** From the edge of the screen to the lowest pavement, and what the title needs. */
const [MENU, TITLE] = [132, 112];
const STOREYS = 4;
const [LEFT, RIGHT] = [-178, 178];

/** The modes that the player can choose from: a street in which each is a house. */
@RefClass
export class CommonEntranceView extends BaseView {
  override skinName = 'entrance/prefabs/view/commonEntranceView';
  override isOpaque = true;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(ListView) accessor list!: ListView<EntranceConfigInterface>;
  @child(CommonButtonComponent) accessor btn_qualifying!: CommonButtonComponent;
  @child(Node) accessor gp_pavements!: Node;
  /** Until ranked matches have their house. */
  @child(Node) accessor img_site!: Node;
  /** The weekday for which the street is drawn. */
  #day = 0;

  override init(): void {
    this.list.setItemComponent(CommonEntranceComponent);
  }

  override addEvents(): void {
    const { node } = this.btn_qualifying;
    this.needs.tap(this.btn_qualifying, () => JumpMgr.Ins.jumpTo(Module.Qualifying));
    redPoint(this.needs, NoticeType.Qualifying, node);
    const ranks = named('RankModule');
    this.needs.listen(TimerManager.Ins, TimerManagerEventType.CheckEntranceTime, () => void (today() !== this.#day && this.updateView()));
    // Where none are kept there is nothing to draw, and drawing would ask again.
    if (ranks) this.needs.listen(ranks, RankEventType.GetRankList, (_type, [, list]) => void (list && this.updateView()));
    const ruins = named('DailyFortressModule');
    if (ruins) { for (const news of [RuinsNews.InfoRenewed, RuinsNews.TimesChanged]) this.needs.listen(ruins, news, this.updateView); }
  }

  override updateView(): void {
    this.#day = today();
    this.lb_title.string = i18n(EntranceToConfig.Pve.titleStr);
    const modes = offeredModes();
    this.list.dataProvider = modes;
    const storey = Math.max(STOREY, Math.min(AIRY, (this.root.height - MENU - TITLE) / STOREYS));
    const foot = (floor: number): number => (STOREYS - 1 - floor) * storey;
    this.gp_pavements.children.forEach((pavement, floor) => (pavement.y = foot(floor)));
    // The tower takes two storeys.
    const hasTower = modes[0]?.moduleId === Module.Champion;
    const places = Array.from({ length: STOREYS * 2 }, (_, place) => ({ x: place % 2 ? RIGHT : LEFT, floor: Math.floor(place / 2) }));
    const free = hasTower ? [places[2]!, places[1]!, ...places.slice(3)] : places;
    modes.forEach((_, index) => this.list.getItemByIndex(index)!.setPosition(free[index]!.x, foot(free[index]!.floor)));
    const { node } = this.btn_qualifying;
    const last = free[modes.length]!;
    node.setPosition(last.x, foot(last.floor));
    this.img_site.setPosition(node.x, node.y);
    node.active = named('QualifyingModule')?.isShowEntrance === true && UnlockMgr.Ins.checkPass(Module.Qualifying, false).allow;
    this.img_site.active = !node.active;
  }
}
