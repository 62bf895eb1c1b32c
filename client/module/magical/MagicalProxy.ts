import { EntityDataParser } from '#client/core/entity/EntityDataParser';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { BaseProxy } from '#client/extension/socket/BaseProxy';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalDefine } from '#client/proxy/define/MagicalDefine';
import type { Magical_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import type * as Proto from '#client/proxy/proto/MagicalProto';

type Change = { magicals: Iterable<Magical_GameDef_S2C>; gone?: Iterable<string> };

/** Magicals. The caller's value hears when a step is done. */
@RefClass
export class MagicalProxy extends BaseProxy(MagicalDefine) {
  static get Ins() {
    return single(this);
  }

  constructor() {
    super();
    this.hearRefusals('RollbackMagicalPreviewR');
  }

  GetMagicalInfoRResponse({ magicals }: Proto.GetMagicalInfoR_Magical_S2C): void {
    MagicalModule.Ins.updateMagicalByList(magicals);
  }

  MagicalInfoPPush({ magicals, gone }: Proto.MagicalInfoP_Magical_S2C): void {
    MagicalModule.Ins.removeMagicals(gone);
    MagicalModule.Ins.updateMagicalByList(magicals);
  }

  PutOnMagicalRResponse(reply: Proto.PutOnMagicalR_Magical_S2C, args: unknown[]): void {
    this.#changed(reply, args);
  }

  PutDownMagicalRResponse(reply: Proto.PutDownMagicalR_Magical_S2C, args: unknown[]): void {
    this.#changed(reply, args);
  }

  UpGradeMagicalRResponse(reply: Proto.UpGradeMagicalR_Magical_S2C, args: unknown[]): void {
    this.#changed(reply, args);
  }

  UpStarMagicalRResponse(reply: Proto.UpStarMagicalR_Magical_S2C, args: unknown[]): void {
    this.#changed(reply, args);
  }

  EngraveMagicalRResponse(reply: Proto.EngraveMagicalR_Magical_S2C, args: unknown[]): void {
    EntityDataParser.Ins.handleClientRewardAndCost(null, reply.clientCost);
    this.#changed(reply, args);
  }

  RollbackMagicalRResponse(reply: Proto.RollbackMagicalR_Magical_S2C, args: unknown[]): void {
    this.#changed(reply, args);
    EntityDataParser.Ins.handleClientRewardAndCost(reply.clientReward, null);
  }

  /** Also a refused one: the list stays empty then. */
  RollbackMagicalPreviewRResponse(reply: Proto.RollbackMagicalPreviewR_Magical_S2C, [onPreview]: unknown[]): void {
    if (typeof onPreview === 'function') onPreview(reply);
  }

  UpGradeReformMagicalRResponse({ err }: Proto.UpGradeReformMagicalR_Magical_S2C, _args: unknown[], id: number): void {
    this.#refused(err, id);
  }

  UpSectionReformMagicalRResponse({ err }: Proto.UpSectionReformMagicalR_Magical_S2C, _args: unknown[], id: number): void {
    this.#refused(err, id);
  }

  RollbackMagicalReformRResponse({ err }: Proto.RollbackMagicalReformR_Magical_S2C, _args: unknown[], id: number): void {
    this.#refused(err, id);
  }

  RollbackMagicalReformPreviewRResponse({ err }: Proto.RollbackMagicalReformPreviewR_Magical_S2C, _args: unknown[], id: number): void {
    this.#refused(err, id);
  }

  UpstarReformMagicalRResponse({ err }: Proto.UpstarReformMagicalR_Magical_S2C, _args: unknown[], id: number): void {
    this.#refused(err, id);
  }

  #changed({ magicals, gone = [] }: Change, [onDone]: unknown[]): void {
    MagicalModule.Ins.removeMagicals(gone);
    MagicalModule.Ins.updateMagicalByList(magicals);
    if (typeof onDone === 'function') onDone();
  }

  #refused(err: number, id: number): void {
    if (err > 0) this._s.showError(this._m, id, err);
  }

  ActivateMagicalHandbookRResponse({ pages }: Proto.ActivateMagicalHandbookR_Magical_S2C): void {
    HandBookModule.Ins.updatePages(pages);
  }
}
