import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BattleFormationModule } from '#client/module/battleFormation/BattleFormationModule';
import { RuneModule } from '#client/module/rune/RuneModule';
import { RuneSelectView, type RuneSlotToFill } from '#client/module/rune/views/RuneSelectView';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';
import { RUNE_SLOTS } from '#client/rules/rune';

/** The runes for a slot of a hero in a saved team: all that the player has, but for those that the team uses. */
@RefClass
export class BattleFormationRuneSelectView extends RuneSelectView {
  declare protected slot: RuneSlotToFill & { teamId: number };

  override initRunData(slot: RuneSlotToFill & { teamId: number }): void {
    super.initRunData(slot);
  }

  protected override get worn(): Rune_GameDef_S2C | null {
    const rune = this.#worn[this.slot.pos - 1];
    return rune?.code ? rune : null;
  }

  protected override get free(): Rune_GameDef_S2C[] {
    const used = [...(BattleFormationModule.Ins.getTeamInfo(this.slot.teamId)?.runeList ?? [])].map(({ code }) => code);
    const codes = new Set(RuneModule.Ins.runeList.map(({ code }) => code));
    return [...codes].flatMap((code) => {
      const all = RuneModule.Ins.runeList.filter((rune) => rune.code === code);
      const num = all.reduce((sum, rune) => sum + rune.num, 0) - used.filter((other) => other === code).length;
      return num > 0 ? [{ ...all[0]!, heroUuid: '', num }] : [];
    });
  }

  protected override putOn({ uuid }: Rune_GameDef_S2C): void {
    this.#set(uuid);
  }

  protected override putDown(): void {
    this.#set('');
  }

  get #worn(): Rune_GameDef_S2C[] {
    return BattleFormationModule.Ins.getTeamRunes(this.slot.teamId, this.slot.heroUuid);
  }

  #set(uuid: string): void {
    const { teamId, heroUuid, pos } = this.slot;
    const uuids = Array.from({ length: RUNE_SLOTS }, (_, index) => this.#worn[index]?.uuid ?? '');
    BattleFormationModule.Ins.wearRunes(teamId, heroUuid, uuids.with(pos - 1, uuid));
  }
}
