import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { GameHallEventType, GameHallModule } from '#client/module/gameHall/GameHallModule';
import { MiniGameProxy } from '#client/module/gameHall/MiniGameProxy';
import { offerForAd } from '#client/module/gameHall/offerForAd';
import { EMiniGameType_Common_Enum as Game } from '#client/proxy/proto/CommonProto';
import { Match3Act } from '#client/rules/runs/match3/Match3';

const ITEMS: { readonly [act: number]: readonly [picture: string, what: string] } = {
  [Match3Act.PutOut]: ['out', '请三位乘客先下车，在车顶上等一会儿'],
  [Match3Act.Undo]: ['undo', '让刚上车的乘客回到原来的位置'],
  [Match3Act.Shuffle]: ['shuffle', '还在等车的乘客换换位置'],
};

/** A helping item for who has none left. */
@RefClass
export class MiniGameMatch3ItemTipsPanel extends BasePanel {
  override skinName = 'miniGameMatch3/prefabs/miniGameMatch3ItemTipsPanel';
  @child(GameSprite) accessor icon!: GameSprite;
  @child(GameLabel) accessor lb_what!: GameLabel;
  @child(GameButton) accessor btn_get_ad!: GameButton;
  @child(GameButton) accessor btn_get_share!: GameButton;
  @child(GameButton) accessor btn_cancel!: GameButton;

  override updateView({ act, got }: { act: Match3Act; got: () => void }): void {
    const [picture, what] = ITEMS[act]!;
    this.icon.source = `miniGameMatch3/ui/${picture}`;
    this.lb_what.string = i18n(what);
    const before = GameHallModule.Ins.itemsFor(Game.Match3);
    const offer = offerForAd(this.needs, 'match3UseItem', () => MiniGameProxy.Ins.GetMiniGameRecordRequest({ itemFor: Game.Match3 }));
    this.needs.tap(this.btn_get_ad, offer);
    this.needs.tap(this.btn_get_share, offer);
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.listen(GameHallModule.Ins, GameHallEventType.RecordsUpdate, () => {
      if (GameHallModule.Ins.itemsFor(Game.Match3) <= before) return;
      this.close();
      got();
    });
  }
}
