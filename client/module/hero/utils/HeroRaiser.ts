import type { ColorCostBtnComponent } from '#client/component/button/ColorCostBtnComponent';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { EntityGetWayType } from '#client/core/entity/EntityGetWayType';
import { UnlockMgr } from '#client/core/manager/UnlockMgr';
import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { BtnEventType } from '#client/extension/components/GameBtn/BtnEventType';
import { LongTouchEventType } from '#client/extension/components/GameBtn/LongTouchEventType';
import { LongTouchButtonComponent } from '#client/extension/game/LongTouchButtonComponent';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { Hero } from '#client/module/hero/types/Hero';
import { growthOffer } from '#client/module/hero/utils/growthOffer';
import { OneAtATime } from '#client/module/hero/utils/OneAtATime';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { HeroProxy } from '#client/proxy/proxy/HeroProxy';

/**
 * Carries out what a hero's growth button offers. Who keeps it pressed raises the hero as long as he can pay, up to the
 * end of the section.
 */
export class HeroRaiser {
  readonly #request = new OneAtATime();

  constructor(
    button: ColorCostBtnComponent,
    private readonly current: () => Hero | null,
    private readonly onRaised: () => void,
  ) {
    const long = button.getComponent(LongTouchButtonComponent)!;
    button.addListener(BtnEventType.OnTouchTap, () => !long.wasLong && this.#press(), this);
    long.addListener(LongTouchEventType.OnTouching, this.#hold, this);
  }

  #press(): void {
    const hero = this.current();
    const offer = hero && growthOffer(hero);
    if (!offer) return;
    if (!offer.levels) openView('HeroUpSectionView', UILayerType.View, { uuid: hero.uuid });
    else if (UnlockMgr.Ins.checkPass(Module.HeroUpGrade, true).allow
      && EntityDataLoader.Ins.checkEnough(offer.cost, true, EntityGetWayType.Panel)) this.#raise(hero, offer.levels);
  }

  #hold(): void {
    const hero = this.current();
    const offer = hero && growthOffer(hero);
    if (offer?.levels && EntityDataLoader.Ins.checkEnough(offer.cost)) this.#raise(hero!, offer.levels);
  }

  #raise({ uuid, level }: Hero, levels: number): void {
    this.#request.ask(() => HeroProxy.Ins.HeroUpGradeRequest({ uuid, level, levels }, [() => {
      this.#request.answered();
      AudioMgr.Ins.playSound(AudioConfig.UI_Leve_Up);
      this.onRaised();
    }]));
  }
}
