import { ConstLO } from '#client/config/ConstLO';
import { NameLO } from '#client/config/lo/NameLO';
import type { RewardTriple } from '#client/config/RewardList';
import { AgentMgr } from '#client/core/agent/AgentMgr';
import { PerformType } from '#client/core/constant/platform';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HttpMgr } from '#client/core/http/HttpMgr';
import { MsgUtils } from '#client/core/utils/MsgUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { ChatModule } from '#client/module/chat/ChatModule';
import type { SensitiveCheckCallback } from '#client/module/chat/checkText';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { ColorCostBtnComponent } from '#client/pieces/button/ColorCostBtnComponent';
import { ChangeName_PlayerInfo_C2S } from '#client/proxy/proto/PlayerInfoProto';
import { isPlayerName, LONGEST_NAME } from '#client/rules/player';
import { Node } from '#engine/Node';
import { TextInput } from '#engine/TextInput';

/** The first name is free, each further one has its price. */
@RefClass
export class ChangeRoleNamePanel extends BasePanel {
  override skinName = 'player/prefabs/view/ModifyRoleNameSkin';
  @child(TextInput) accessor ed_input!: TextInput;
  @child(GameButton) accessor btn_random!: GameButton;
  @child(GameButton) accessor btn_cancel!: GameButton;
  @child(Node) accessor gp_noCreate!: Node;
  @child(Node) accessor gp_created!: Node;
  @child(ColorCostBtnComponent) accessor btn_comfirm!: ColorCostBtnComponent;
  @child(GameButton) accessor btn_comfirm2!: GameButton;

  override init(): void {
    this.ed_input.maxLength = LONGEST_NAME;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_cancel, this.close);
    this.needs.tap(this.btn_random, () => (this.ed_input.string = randomName()));
    this.needs.tap(this.btn_comfirm, this.#payAndConform);
    this.needs.tap(this.btn_comfirm2, this.conformFunc);
  }

  override updateView(): void {
    const isNamed = AgentMgr.Ins.loginGameR?.isCreated === true;
    this.gp_created.active = isNamed;
    this.gp_noCreate.active = !isNamed;
    const [type, code, num] = renameCost()[0]!;
    this.btn_comfirm.cost = { type, code, num };
  }

  conformFunc(): void {
    const name = this.ed_input.string.trim();
    const fault = faultOf(name);
    if (fault) return MsgUtils.addMidMsg(fault);
    PlayerModule.Ins.checkTextVaild(name, () => {
      ChatModule.Ins.sensitiveCheck(name, this.#checked, [new ChangeName_PlayerInfo_C2S({ name })]);
    }, PerformType.CheckTextValid);
  }

  #payAndConform(): void {
    if (EntityDataLoader.Ins.checkEnough(renameCost(), true)) this.conformFunc();
  }

  readonly #checked: SensitiveCheckCallback = (error, passed, _text, [request]) => {
    if (error) PopMgr.Ins.show(i18n('请求失败，请重试'));
    else if (!passed) PopMgr.Ins.show(i18n('存在敏感词汇，修改失败'));
    else PlayerInfoProxy.Ins.ChangeNameRequest(request, [() => this.close()]);
  };
}

function faultOf(name: string): string {
  if (!name) return i18n('请输入角色名字');
  if (!HttpMgr.Ins.checkStrLegal(name, true) || !isPlayerName(name)) return i18n('不能包含特殊字符');
  return name === PlayerModule.Ins.playerInfo?.name ? i18n('该名称已存在') : '';
}

function renameCost(): RewardTriple[] {
  return ConstLO.json<RewardTriple[]>('ChangeNameCost')!;
}

function randomName(): string {
  const rows = NameLO.store.getValues();
  return i18n(rows.getRandom().first) + i18n(rows.getRandom().last);
}
