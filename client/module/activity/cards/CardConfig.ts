import type { ViewClass } from '#client/extension/ui/UIMgr';
import type { ActConfig, ActivityHooks } from '#client/module/activity/ActivityConfig';
import { cardOf, dueCard, isCardDue } from '#client/module/activity/cards/cardState';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import type { CardCode } from '#client/rules/cards';

/** What all cards have in common. */
export abstract class CardConfig implements ActConfig<CardCode> {
  abstract view: ViewClass;
  moduleInfo: ActivityHooks<CardCode> = {
    noticeFunc: (code) => this.noticeFunc(code),
    claims: dueCard,
    afterDataUpdate: (code) => this.afterDataUpdate(code),
  };
  #ran = false;

  noticeFunc(code: CardCode): boolean {
    return isCardDue(code);
  }

  afterDataUpdate(code: CardCode): void {
    // The list of cards stands for all of them.
    for (const each of [code, Activity.WholeLifeCard]) NoticeMgr.Ins.updateNotice(NoticeType.makeActivityType(each), each);
    const runs = cardOf(code)?.runs ?? false;
    if (runs !== this.#ran) this.askForPerks();
    this.#ran = runs;
  }

  /** The card has begun, or has ended: what it adds to is asked for anew. */
  protected askForPerks(): void {
    HangUpSystemProxy.Ins.GetHangUpInfoRequest();
  }
}
