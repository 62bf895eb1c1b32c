import { MagicalLO } from '#client/config/lo/MagicalLO';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { child } from '#client/extension/prefab/child';
import { BasePanel } from '#client/extension/ui/BasePanel';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { pictureOf } from '#client/module/magical/items/MagicalBigItem';
import { MagicalSelectPanelItem, type MagicalOffer } from '#client/module/magical/items/MagicalSelectPanelItem';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { MagicalModuleEventType } from '#client/module/magical/MagicalModuleEventType';
import type { Magical } from '#client/module/magical/types/Magical';
import { lookForPieces } from '#client/module/magical/utils/lookForPieces';
import { putOn, takeOff, wearerOf } from '#client/module/magical/utils/wear';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** `teamId`: of a saved team. */
export type MagicalSlot = { heroUuid: string; teamId?: number };

/** Seconds, design units. */
const HOVER = [1.1, 10] as const;

/** What a hero may wear: first what he has on, then what lies about, the finest first. */
@RefClass
export class MagicalSelectPanel extends BasePanel {
  override skinName = 'magical/prefabs/magicalSelectPanel';
  @child(ScrollerListComponent) accessor list!: ScrollerListComponent<MagicalOffer>;
  @child(GameSpine) accessor sp_hero!: GameSpine;
  @child(Node) accessor lampLight!: Node;
  @child(GameSprite) accessor companion!: GameSprite;
  @child(GameLabel) accessor companionTips!: GameLabel;
  @child(GameButton) accessor btn_empty!: GameButton;
  #slot: MagicalSlot = { heroUuid: '' };

  override init(): void {
    this.list.setItemComponent(MagicalSelectPanelItem);
    const lamp = this.companion.node;
    const [seconds, height] = HOVER;
    tween(lamp).to(seconds, { y: lamp.y + height }, easing.sineInOut).to(seconds, { y: lamp.y }, easing.sineInOut).repeat(Infinity).start();
  }

  override initRunData(slot: MagicalSlot): void {
    this.#slot = slot;
    const hero = HeroModule.Ins.getHero(slot.heroUuid);
    this.sp_hero.source = hero ? HeroDataLoader.of(hero).model : '';
  }

  override addEvents(): void {
    this.needs.tap(this.btn_empty, lookForPieces);
    this.needs.listen(MagicalModule.Ins, MagicalModuleEventType.MagicalListUpdate, this.updateView);
  }

  override updateView(): void {
    const { heroUuid, teamId = 0 } = this.#slot;
    const worn = teamId ? BattleFormationModule.Ins.getTeamHeroMainMagicalUuid(teamId, heroUuid) : MagicalModule.Ins.getHeroMagical(heroUuid)?.uuid;
    this.#showCompanion(MagicalModule.Ins.getMagical(worn ?? ''));
    const isWorn = ({ uuid }: Magical): boolean => uuid === worn;
    const taken = (magical: Magical): boolean => !teamId && !isWorn(magical) && magical.heroUuid !== '';
    const rank = (magical: Magical): number => Number(isWorn(magical)) * 2 - Number(taken(magical));
    const color = ({ code }: Magical): number => MagicalLO.get(code)!.color;
    const magicals = MagicalModule.Ins.magicals.sort((a, b) => rank(b) - rank(a) || color(b) - color(a) || b.starLevel - a.starLevel || b.level - a.level);
    this.list.replaceAll(magicals.map((magical) => ({
      magical,
      isWorn: isWorn(magical),
      wearer: taken(magical) ? wearerOf(magical) : '',
      choose: () => this.#choose(magical, isWorn(magical)),
    })));
  }

  override onClose(): void {
    stopTweens(this.companion.node);
    this.sp_hero.source = '';
  }

  /** Without a lamp the lane stays dark. */
  #showCompanion(worn: Magical | null): void {
    const row = MagicalLO.get(worn?.code ?? 0);
    this.lampLight.active = this.companion.node.active = row !== null;
    if (row) this.companion.source = pictureOf(row);
    this.companionTips.string = row ? i18n('有它陪着，夜路很亮') : i18n('夜路有点黑，挑一件陪他吧');
  }

  #choose(magical: Magical, isWorn: boolean): void {
    if (isWorn) takeOff(magical, this.#slot);
    else putOn(magical, this.#slot);
    this.close();
  }
}
