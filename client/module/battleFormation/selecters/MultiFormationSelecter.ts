import { Dictionary } from '#client/extension/basecore/Dictionary';
import { i18n } from '#client/extension/i18n/i18n';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationProxy } from '#client/module/battleFormation/BattleFormationProxy';
import type { IFormationSelecter } from '#client/module/battleFormation/selecters/IFormationSelecter';
import { HeroModule } from '#client/module/hero/HeroModule';
import type { Hero } from '#client/module/hero/types/Hero';
import { BattleFormationHeroInfo_BattleFormation_S2C as Member } from '#client/proxy/proto/BattleFormationProto';
import { FORMATION_PLACES } from '#client/rules/battleFormation';

const PLACES = Array.from({ length: FORMATION_PLACES }, (_, index) => index + 1);

/** A saved team. The server gets it back whole with every change. */
export class MultiFormationSelecter implements IFormationSelecter {
  constructor(readonly teamId: number) {}

  get formation(): Dictionary<string, number> {
    const places = new Dictionary<string, number>();
    for (const { heroUuid, pos } of this.#members) places.add(heroUuid, pos);
    return places;
  }

  get fightCap(): number {
    return BattleFormationModule.Ins.getTeamInfo(this.teamId)?.fightCap ?? 0;
  }

  getHero(uuid: string): Hero | null {
    return BattleFormationModule.Ins.getTrueTeamHeroInfo(this.teamId, uuid);
  }

  tryPutOnHero({ uuid }: Hero, pos?: number): void {
    const others = this.#members.filter((member) => member.pos !== pos);
    if (!pos && others.length === FORMATION_PLACES) return PopMgr.Ins.show(i18n('阵容已满，先请一位宠物下场'));
    const borrower = others.find(({ originalHeroUuid }) => originalHeroUuid === uuid);
    if (!borrower && !pos) return BattleFormationProxy.Ins.PutHeroOnByOneKeyRequest({ teamId: this.teamId, uuid });
    const place = pos ?? PLACES.find((free) => !others.some((member) => member.pos === free))!;
    const join = (team: readonly Member[]): void => this.#change([...team, new Member({ heroUuid: uuid, pos: place, originalHeroUuid: uuid })]);
    if (!borrower) return join(others);
    openView('BattleFormationMapChangePanel', UILayerType.View, {
      lender: HeroModule.Ins.getHero(uuid)!,
      borrower: this.getHero(borrower.heroUuid)!,
      onChange: () => join(others.map((member) => new Member({ ...member, originalHeroUuid: member.heroUuid }))),
    });
  }

  tryPutDownHero({ uuid }: Hero): void {
    this.onHeroPutDown(uuid);
  }

  tryMoveHero(uuid: string, pos: number): void {
    const from = this.formation.getValue(uuid)!;
    const placeOf = (member: Member): number => (member.heroUuid === uuid ? pos : member.pos === pos ? from : member.pos);
    this.#change(this.#members.map((member) => ({ ...member, pos: placeOf(member) })));
  }

  onHeroPutDown(uuid: string): void {
    this.#change(this.#members.filter(({ heroUuid }) => heroUuid !== uuid));
  }

  onHeroHeld(uuid: string): void {
    openView('BattleFormationTeamHeroTrainView', UILayerType.View, { teamId: this.teamId, uuid });
  }

  getHeroListTopWidget(): number {
    return 60;
  }

  isLongClickTipsShow(): boolean {
    return true;
  }

  get #members(): Member[] {
    return BattleFormationModule.Ins.getTeamFormationHeroInfoList(this.teamId);
  }

  #change(members: Member[]): void {
    BattleFormationModule.Ins.changeTeam(this.teamId, members);
  }
}
