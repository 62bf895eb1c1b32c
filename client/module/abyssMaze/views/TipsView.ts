import { AbyssMazeConditionLO } from '#client/config/lo/AbyssMazeConditionLO';
import { AbyssMazeEventLO } from '#client/config/lo/AbyssMazeEventLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { openView } from '#client/extension/ui/openView';
import { AbyssMazeProxy } from '#client/module/abyssMaze/AbyssMazeProxy';
import type { MineProspectVo } from '#client/module/abyssMaze/items/MineProspectItem';
import { MineClearanceEventType } from '#client/module/abyssMaze/MineClearanceEventType';
import { MineClearanceModule } from '#client/module/abyssMaze/MineClearanceModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import type { ScoutR_AbyssMaze_S2C } from '#client/proxy/proto/AbyssMazeProto';
import { isGuard, MazeEvent } from '#client/rules/abyssMaze/board';
import { Node } from '#engine/Node';

/** A stone with a guard or the gate, or a tool that needs no stone. */
export type TipsViewData = { at?: number; tool?: MazeEvent };

/** What something in the maze is and what it will cost, before one decides. */
@RefClass
export class TipsView extends BasePanel {
  override skinName = 'maze/prefabs/tipsView';
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameLabel) accessor lb_name!: GameLabel;
  @child(GameLabel) accessor lb_desc!: GameLabel;
  @child(GameLabel) accessor lb_cost!: GameLabel;
  @child(Node) accessor gp_prospect!: Node;
  @child(ListView) accessor prospects!: ListView<MineProspectVo>;
  @child(CommonButtonComponent) accessor btn_bomb!: CommonButtonComponent;
  @child(CommonButtonComponent) accessor btn_ok!: CommonButtonComponent;
  #at = 0;
  #type: MazeEvent = MazeEvent.Nothing;

  override addEvents(): void {
    this.needs.tap(this.btn_bomb, () => this.#do(() => AbyssMazeProxy.Ins.UseToolRequest({ tool: MazeEvent.Bomb, at: this.#at })));
    this.needs.tap(this.btn_ok, () => this.#do(() => this.#decide()));
    this.needs.listen(MineClearanceModule.Ins, MineClearanceEventType.Scouted, (_event, [prospect]) => this.#foresee(prospect));
  }

  override updateView({ at = 0, tool }: TipsViewData): void {
    const { Ins: maze } = MineClearanceModule;
    const row = AbyssMazeEventLO.get(tool ?? maze.stoneAt(at)!.event)!;
    const { floor, keys } = maze.getModuleData()!;
    this.#at = at;
    this.#type = row.type;
    const picture = row.icon.includes('/') ? row.icon : ResPathUtils.getShuzhiPath(row.icon);
    this.icon.source = row.type === MazeEvent.Gate ? `maze/ui/gate_${Math.min(keys, 3)}` : picture;
    this.lb_name.string = row.name;
    this.lb_desc.string = row.desc;
    const hasGuard = isGuard(row.type);
    const missing = AbyssMazeConditionLO.get(floor)!.keys - keys;
    this.gp_prospect.active = hasGuard;
    this.btn_bomb.node.active = hasGuard && maze.toolsLeft(MazeEvent.Bomb) > 0;
    this.btn_ok.node.active = row.type !== MazeEvent.Gate || missing <= 0;
    this.btn_ok.string = hasGuard ? i18n('挑 战') : row.type === MazeEvent.Gate ? i18n('下一层') : i18n('喝 下');
    this.lb_cost.string = row.type !== MazeEvent.Gate ? '' : missing > 0 ? i18n`还差${missing}把钥匙` : i18n('没翻开的宝箱会留在这一层');
    this.prospects.dataProvider = [];
    if (hasGuard) AbyssMazeProxy.Ins.ScoutRequest({ at });
  }

  #foresee({ isWon, prospects }: ScoutR_AbyssMaze_S2C): void {
    const lives = new Map([...prospects].map(({ uuid, life }) => [uuid, life]));
    this.lb_cost.string = isWon ? i18n('打得过，打完大概剩这么多生命') : i18n('现在打不过他');
    this.prospects.dataProvider = MineClearanceModule.Ins.travellers.map((traveller) => ({
      ...traveller,
      after: (lives.get(traveller.hero.uuid) ?? 0) / 1000,
    }));
  }

  #do(action: () => void): void {
    this.close();
    action();
  }

  #decide(): void {
    if (this.#type === MazeEvent.Gate) AbyssMazeProxy.Ins.OpenGateRequest();
    else if (this.#type === MazeEvent.Potion) AbyssMazeProxy.Ins.UseToolRequest({ tool: MazeEvent.Potion, at: 0 });
    else if (MineClearanceModule.Ins.travellers.every(({ life }) => !life)) openView('RiseView');
    else AbyssMazeProxy.Ins.StrikeRequest({ at: this.#at });
  }
}
