import { AgentMgr } from '#client/core/agent/AgentMgr';
import { GameMgr } from '#client/core/manager/GameMgr';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ListEvent } from '#client/extension/list/ListEvent';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { TipsAnswer } from '#client/module/common/types';
import { avatarPicture } from '#client/module/player/avatar';
import { ServerHealth, type ServerRecord } from '#client/proxy/proto/HttpProto';
import { Node } from '#engine/Node';
import { onTap } from '#engine/tap';
import { escapeMarkup } from '#engine/text/markup';

export interface LoginServerItemData {
  info: ServerRecord;
  /** The name of the server stands before its number. */
  showServer: boolean;
  isSelect: boolean;
}

type ByHealth = Partial<Record<ServerHealth, string>>;
const dot = (number: number): string => `login/new_ui/login/ui/denglu_btn_dian0${number}`;

/** A server, and the player's role there. */
@RefClass
export class LoginServerItem extends BaseComponent<LoginServerItemData> {
  static readonly SERVER_FLAG: ByHealth = {
    [ServerHealth.Full]: dot(1),
    [ServerHealth.Smooth]: dot(2),
    [ServerHealth.New]: dot(2),
    [ServerHealth.Maintenance]: dot(3),
    [ServerHealth.Crowded]: dot(1),
  };
  static readonly SERVER_FLAG_NAME: ByHealth = {
    [ServerHealth.Full]: '爆满',
    [ServerHealth.Smooth]: '流畅',
    [ServerHealth.New]: '新服',
    [ServerHealth.Maintenance]: '维护',
    [ServerHealth.Crowded]: '爆满',
  };
  static readonly SERVER_FLAG_COLOR: ByHealth = {
    [ServerHealth.Full]: '#ec7251',
    [ServerHealth.Smooth]: '#44ec71',
    [ServerHealth.New]: '#44ec71',
    [ServerHealth.Maintenance]: '#7f7f7f',
    [ServerHealth.Crowded]: '#ec7251',
  };

  index = 0;
  @child(GameSprite) accessor img_bg!: GameSprite;
  @child(GameSprite) accessor img_status!: GameSprite;
  @child(GameSprite) accessor img_flag!: GameSprite;
  @child(GameLabel) accessor lb_serverName!: GameLabel;
  @child(GameLabel) accessor lb_status!: GameLabel;
  @child(Node) accessor serverInfoNode!: Node;
  @child(Node) accessor playerHeadNode!: Node;
  @child(GameSprite) accessor playerAvatar!: GameSprite;
  @child(GameLabel) accessor lb_roleName!: GameLabel;
  @child(GameLabel) accessor playerFightCap!: GameLabel;
  #isStarted = false;

  override setData(data: LoginServerItemData): void {
    super.setData(data);
    this._update();
  }

  protected override onLoad(): void {
    this.#isStarted = false;
    onTap(this.node, () => this.onClickServer());
  }

  protected override start(): void {
    this.#isStarted = true;
    this._update();
  }

  onClickServer(): void {
    const { info, isSelect } = this.data;
    if (!info.playerList) return this.switchServer();
    this.onClickPlayer();
    if (!isSelect) this.node.emit(ListEvent.ListItemTouched, this.index, true);
  }

  onClickPlayer(): void {
    this.switchServer();
  }

  /** Before the game the choice is enough; in the game the player goes there with a new start, if he wants to. */
  switchServer(): void {
    const { info } = this.data;
    const agent = AgentMgr.Ins;
    const isSame = agent.selectServer?.s_id === info.s_id;
    UIMgr.Ins.close('LoginServersPanel');
    if (!GameMgr.Ins._inGame) agent.chooseServer(info);
    else if (!isSame)
      named('CommonModule')?.showCommonTip({
        commonTips: info.playerList
          ? i18n`去${info.area}服，用“${escapeMarkup(info.playerList.name)}”继续冒险吗？游戏会重新开始。`
          : i18n`去${info.area}服吗？那里还没有你的角色，会从头开始；这里的角色会留着。`,
        clickCB: ({ type }) => {
          if (type !== TipsAnswer.Confirm) return;
          agent.chooseServer(info);
          agent.tellSwitch(() => GameMgr.Ins.restart());
        },
      });
  }

  _update(): void {
    if (!this.data || !this.#isStarted) return;
    const { info, showServer } = this.data;
    const health = info.s_healthStatus;
    const isSelected = info.s_id === AgentMgr.Ins.selectServer?.s_id;
    this.lb_serverName.string = i18n`${showServer ? `${i18n(info.list_name)} ` : ''}${Number(info.area)}服`;
    this.img_bg.source = ResPathUtils.getCommonTexturePath(`common_frame/common_img_denglukuang0${isSelected ? 2 : 1}`);
    this.img_flag.node.active = health === ServerHealth.New;
    this.img_status.source = LoginServerItem.SERVER_FLAG[health] ?? '';
    this.lb_status.string = i18n(LoginServerItem.SERVER_FLAG_NAME[health] ?? '');
    this.lb_status.color = LoginServerItem.SERVER_FLAG_COLOR[health] ?? '#ffffff';
    this.playerHeadNode.active = info.playerList !== undefined;
    if (!info.playerList) return;
    const { head, name, power = 0 } = info.playerList;
    this.playerAvatar.source = avatarPicture(head);
    this.lb_roleName.string = name;
    this.playerFightCap.string = i18n`战力:${NumberFormatUtils.formatNumStyle1(power)}`;
  }
}
