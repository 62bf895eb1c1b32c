import { SummonerEmojiLO } from '#client/config/lo/SummonerEmojiLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { SubView } from '#client/extension/ui/SubView';
import { HangupTorchBattleDebug } from '#client/module/battle/debug/HangupTorchBattleDebug';
import { HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { NoticeType } from '#client/module/notice/NoticeType';
import { redPoint } from '#client/module/notice/redPoint';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { Node } from '#engine/Node';

/** Seconds between two shots of the preview. */
const PAUSE = 0.25;

/** The emoji that flies with every shot, tried out on a dummy. */
export class HangupTorchSubView2 extends SubView {
  @child(GameSprite) accessor img_cur!: GameSprite;
  @child(GameLabel) accessor lb_cur_name!: GameLabel;
  @child(Node) accessor emojiitem!: Node;
  @child(GameButton) accessor btn_info!: GameButton;
  @child(CommonButtonComponent) accessor btnEmoji!: CommonButtonComponent;
  @child(HangupTorchBattleDebug, 'main') accessor stage!: HangupTorchBattleDebug;
  private _usingCode = 0;
  private _isInit = false;

  override initRunData(): void {
    this.uppdateData();
  }

  override addEvents(): void {
    if (!this._isInit) this.initModel();
    const { node } = this.btnEmoji;
    redPoint(this.needs, NoticeType.HangupEmojiLock, node, { x: node.width / 2 - 10, y: node.height / 2 - 8 });
    this.needs.listen(HangUpModule.Ins, Event.EmojiChanged, this.uppdateData);
    this.needs.listen(HangUpModule.Ins, Event.EmojiActiveInfoChanged, this.uppdateData);
    this.needs.tap(this.btnEmoji, this.openView);
    this.needs.tap(this.btn_info, this.openAttrView);
    this.needs.every(PAUSE, () => this.attack());
  }

  uppdateData(): void {
    this._usingCode = HangUpModule.Ins.hangupInfo?.emoji ?? 0;
    this.updateDescPart();
  }

  updateDescPart(): void {
    const emoji = SummonerEmojiLO.get(this._usingCode);
    this.emojiitem.active = emoji !== null;
    this.img_cur.source = emoji ? ResPathUtils.getShuzhiPath(emoji.icon) : '';
    this.lb_cur_name.string = emoji?.jumpName ?? i18n('未选择表情包');
  }

  initModel(): void {
    this.stage.procressBattle();
    this._isInit = true;
  }

  attack(): void {
    const emoji = SummonerEmojiLO.get(this._usingCode);
    this.stage.attack(emoji?.Bullet_effect ?? '', emoji?.Strike_effect ?? '');
  }

  openView(): void {
    openView('HangupTorchEmojiListView');
  }

  openAttrView(): void {
    openView('HangupEmojiAttrDetailView');
  }

  clear(): void {
    if (this._isInit) this.stage.clear();
    this._isInit = false;
  }
}
