import { MagicalLO } from '#client/config/lo/MagicalLO';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { child } from '#client/extension/component/child';
import { GameButton } from '#client/extension/components/GameBtn/GameButton';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { MagicalSelectPanelItem, type MagicalOffer } from '#client/module/magical/items/MagicalSelectPanelItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import type { Magical } from '#client/module/magical/types/Magical';
import { putOn, takeOff, wearerOf } from '#client/module/magical/utils/wear';

/** `teamId`: of a saved team. */
export type MagicalSlot = { heroUuid: string; teamId?: number };

/** What a hero may wear: first what he has on, then what lies about, the finest first. */
@RefClass
export class MagicalSelectPanel extends BasePanel {
  override skinName = 'magical/prefabs/magicalSelectPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<MagicalOffer>;
  @child(GameButton) accessor btn_close!: GameButton;
  #slot: MagicalSlot = { heroUuid: '' };

  override init(): void {
    this.list.setItemComponent(MagicalSelectPanelItem);
  }

  override initRunData(slot: MagicalSlot): void {
    this.#slot = slot;
  }

  override addEvents(): void {
    this.needs.tap(this.btn_close, this.close);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.updateView);
  }

  override updateView(): void {
    const { heroUuid, teamId = 0 } = this.#slot;
    const worn = teamId ? BattleFormationModule.Ins.getTeamHeroMainMagicalUuid(teamId, heroUuid) : MagicalModule.Ins.getHeroMagical(heroUuid)?.uuid;
    const isWorn = ({ uuid }: Magical): boolean => uuid === worn;
    const taken = (magical: Magical): boolean => !teamId && !isWorn(magical) && magical.heroUuid !== '';
    const rank = (magical: Magical): number => Number(isWorn(magical)) * 2 - Number(taken(magical));
    const color = ({ code }: Magical): number => MagicalLO.get(code)!.color;
    const artifacts = MagicalModule.Ins.artifacts.sort((a, b) =>
      rank(b) - rank(a) || color(b) - color(a) || b.starLevel - a.starLevel || b.level - a.level);
    this.list.replaceAll(artifacts.map((magical) => ({
      magical, isWorn: isWorn(magical), wearer: taken(magical) ? wearerOf(magical) : '', choose: () => this.#choose(magical, isWorn(magical)),
    })));
  }

  #choose(magical: Magical, isWorn: boolean): void {
    if (isWorn) takeOff(magical, this.#slot);
    else putOn(magical, this.#slot);
    this.close();
  }
}

declare module '#client/extension/basecore/ByName' { interface ByName { MagicalSelectPanel: MagicalSelectPanel } }
