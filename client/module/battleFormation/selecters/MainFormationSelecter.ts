import { Dictionary } from '#client/extension/basecore/Dictionary';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import type { Hero } from '#client/module/hero/types/Hero';

/** The player's own formation, which fights in the campaign. */
export class MainFormationSelecter implements IFormationSelecter {
  get formation(): Dictionary<string, number> {
    const places = new Dictionary<string, number>();
    HeroModule.Ins.uuidListOnPos.forEach((uuid, index) => uuid && places.add(uuid, index + 1));
    return places;
  }

  get fightCap(): number {
    return this.formation.getKeys().reduce((sum, uuid) => sum + this.getHero(uuid)!.fightCap, 0);
  }

  getHero(uuid: string): Hero | null {
    return HeroModule.Ins.getHero(uuid);
  }

  tryPutOnHero({ uuid }: Hero, pos = HeroModule.Ins.uuidListOnPos.indexOf('') + 1): void {
    if (pos) HeroProxy.Ins.HeroPutOnRequest({ uuid, pos });
    else PopMgr.Ins.show(i18n('阵容已满，先请一位宠物下场'));
  }

  tryPutDownHero({ uuid }: Hero): void {
    HeroProxy.Ins.HeroPutDownRequest({ uuid });
  }

  tryMoveHero(uuid: string, pos: number): void {
    HeroProxy.Ins.HeroChangeFormationRequest({ uuid, pos });
  }

  onHeroPutDown(uuid: string): void {
    HeroProxy.Ins.HeroPutDownRequest({ uuid });
  }

  onHeroHeld(uuid: string): void {
    openView('HeroQuickTrainView', UILayerType.View, { uuid });
  }
}
