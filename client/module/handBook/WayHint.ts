import type { WayLO } from '#client/config/lo/WayLO';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import type { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { takeWay, whyWayClosed } from '#client/module/common/entites/ways';
import { whereToFind } from '#client/module/handBook/bookLook';
import type { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';

/** Says where something that is missing can be found, and leads there. */
export class WayHint {
  #way?: WayLO;

  constructor(private readonly label: GameLabel, private readonly button: CommonButtonComponent) {}

  show(entity: EntityReference, isOwned: boolean): void {
    const { text, way } = whereToFind(entity);
    this.#way = way;
    this.label.string = isOwned ? i18n('已经收进图鉴') : i18n`哪里能找到：${text}`;
    this.button.node.active = !isOwned && way !== undefined;
  }

  /** `leave` closes the screen behind the player. */
  go(leave: () => void): void {
    const reason = whyWayClosed(this.#way!);
    if (reason) return PopMgr.Ins.show(reason);
    leave();
    takeWay(this.#way!);
  }
}
