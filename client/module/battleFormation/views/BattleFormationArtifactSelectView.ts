import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { BattleFormationModuleEventType } from '#client/module/battleFormation/BattleFormationModuleEventType';
import { ToySelectView } from '#client/module/heroArtifact/views/ToySelectView';
import type { ToyRecord } from '#client/rules/heroArtifact';

/** The toy that a hero takes along in a saved team. */
@RefClass
export class BattleFormationArtifactSelectView extends ToySelectView {
  #teamId = 0;

  override initRunData({ heroUuid, teamId }: { heroUuid: string; teamId: number }): void {
    this.#teamId = teamId;
    super.initRunData({ heroUuid });
  }

  override addEvents(): void {
    super.addEvents();
    this.needs.listen(BattleFormationModule.Ins, BattleFormationModuleEventType.TeamInfoUpdate, this.updateView);
  }

  protected override isWorn({ uuid }: ToyRecord): boolean {
    return BattleFormationModule.Ins.getTeamArtifacrt(this.#teamId, uuid, this.heroUuid) !== undefined;
  }

  protected override wearerOf(toy: ToyRecord): string {
    if (this.isWorn(toy)) return this.heroUuid;
    return BattleFormationModule.Ins.getTeamInfo(this.#teamId)?.heroArtifactList.find(({ uuid }) => uuid === toy.uuid)?.heroUuid ?? '';
  }

  protected override putOn({ uuid, num }: ToyRecord): void {
    BattleFormationModule.Ins.wear(this.#teamId, this.heroUuid, 'heroArtifactUuids', uuid, num);
    this.close();
  }

  protected override takeOff(): void {
    BattleFormationModule.Ins.wear(this.#teamId, this.heroUuid, 'heroArtifactUuids', '');
    this.close();
  }
}
