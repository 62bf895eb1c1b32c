import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { i18n } from '#client/extension/i18n/i18n';
import { Timer } from '#client/extension/time/Timer';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { hangupCache, type UnreportedWin } from '#client/module/hangup/HangupCacheVo';
import { HangUpSystemProxy } from '#client/module/hangup/HangUpSystemProxy';
import { HangupBattleResultView } from '#client/module/hangup/pass/HangupBattleResultView';
import { HangupSectionPassEffect } from '#client/module/hangup/pass/HangupSectionPassEffect';
import { HangupSectionPassView } from '#client/module/hangup/pass/HangupSectionPassView';
import { HomeMoments } from '#client/module/main/HomeMoments';
import { HomeNews } from '#client/module/main/HomeNews';
import { EBattleResult_Battle_Enum, EBattleSide_Battle_Enum } from '#client/proxy/proto/BattleProto';
import type { BattleVo } from '#client/rules/battle/BattleVo';
import type { Progress } from '#client/rules/campaign';

/** In seconds: until the postcard comes, and from the clouds to the report behind them. */
const BEFORE_CARD = 0.1;
const BEHIND_CLOUDS = 0.4;

/**
 * The end of a chapter is celebrated before the campaign goes on. So that nothing that happens meanwhile can take the
 * win away, the device keeps it until the server has confirmed it.
 */
export class VictoryReport {
  /** Of what follows on the panels. */
  readonly #timer = new Timer();
  #lostTo = 0;

  /** Shows the panels, then reports. Where the home screen is hidden it is the other way round. */
  celebrate(win: UnreportedWin, battle: BattleVo): void {
    const isKnown = hangupCache.load().passSectionID === win.sectionId && !HangUpLO.get(win.sectionId + 1);
    hangupCache.save({ passSectionID: win.sectionId, unreportedWin: win });
    // The end of the world is reached once, though its boss comes back for ever.
    if (isKnown) return this.#send(win);
    if (HomeMoments.Ins.isHomeFree) return HomeMoments.Ins.open(() => this.#showPanels(win, battle, () => this.#send(win)));
    this.#send(win);
    HomeMoments.Ins.add(() => this.#showPanels(win, battle, () => {}));
  }

  /** The boss has won: what would help against him. Whoever tries again and again has seen it, and gets to know how near he was. */
  comfort({ sectionId }: Progress, battle: BattleVo): void {
    if (!HomeMoments.Ins.isHomeFree) return;
    const show = (): void => this.#showResult(sectionId, battle);
    if (this.#lostTo === sectionId) return HomeNews.Ins.tell('defeat', { text: i18n`首领还剩${lifeLeft(battle)}%的生命`, open: show });
    this.#lostTo = sectionId;
    HomeMoments.Ins.open(show);
  }

  /** Reports a win that was never confirmed, if the player still stands where he has won it. */
  resume(sectionId: number): boolean {
    const win = hangupCache.load().unreportedWin;
    if (win?.sectionId !== sectionId) return false;
    this.#send(win);
    return true;
  }

  /** The server knows of it, or has gone on without it. */
  forget(): void {
    if (hangupCache.load().unreportedWin) hangupCache.save({ unreportedWin: null });
  }

  /** The player leaves the game: nothing opens any more, but the win goes out. */
  flush(): void {
    this.#timer.stop();
    const win = hangupCache.load().unreportedWin;
    if (win) this.#send(win);
  }

  #send({ sectionId: _sectionId, ...win }: UnreportedWin): void {
    const result = EBattleResult_Battle_Enum.EBattleResultWin;
    HangUpSystemProxy.Ins.DealBattleResultRequest({ result, ...win });
  }

  #showResult(sectionID: number, battleVo: BattleVo): void {
    UIMgr.Ins.open(HangupBattleResultView, UILayerType.View, { sectionID, round: 1, uuid: battleVo.uuid, battleVo });
  }

  #showPanels({ sectionId: sectionID }: UnreportedWin, battleVo: BattleVo, goOn: () => void): void {
    this.#showResult(sectionID, battleVo);
    const change = (): void => {
      UIMgr.Ins.open(HangupSectionPassEffect, UILayerType.Post);
      this.#timer.later(BEHIND_CLOUDS, goOn);
    };
    if (!HangUpChapterLO.get(HangUpLO.get(sectionID)!.chapterID)!.img) return change();
    this.#timer.later(BEFORE_CARD, () => UIMgr.Ins.open(HangupSectionPassView, UILayerType.View, { sectionID, cb: change }));
  }
}

/** Of the enemies, in hundredths. */
export function lifeLeft({ teams, entityLifeResult }: BattleVo): number {
  const foes = teams[EBattleSide_Battle_Enum.EBattleSideDefence - 1]!.entities;
  const left = foes.reduce((sum, { entityId }) => sum + (entityLifeResult.getValue(entityId) ?? 0), 0);
  const whole = foes.reduce((sum, { lifeMax }) => sum + lifeMax, 0);
  return Math.ceil((100 * left) / Math.max(1, whole));
}
