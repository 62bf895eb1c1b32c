/*
 * Answers for runes, whose level on the icon belongs to the kind and not to the owned piece. The
 * row of the code supplies it, while the rune module supplies the owned entry and the count.
 */
import { RuneLO } from '#client/config/lo/RuneLO';
import type { BaseItemType } from '#client/core/constant/screen';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import type { BaseItemRenderData } from '#client/core/entity/BaseItemRenderData';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import type { Rune_GameDef_S2C } from '#client/proxy/proto/GameDefProto';

type Owned = Partial<Rune_GameDef_S2C> & { level?: number };

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeRune)
export class RuneDataLoader extends BaseEntityDataLoader<RuneLO, Owned> {
  protected override findOwned(uuid: string): Owned | null {
    return named('RuneModule')?.getRuneByUuid(uuid) ?? null;
  }

  override get config(): RuneLO | null {
    return RuneLO.get(this.code);
  }

  override get hasNum(): number {
    // Adds up the entries of this code; one without a number adds 0, and without the module the
    // sum is 0.
    const same = (named('RuneModule')?.runeList ?? []).filter(({ code }) => code === this.code);
    return same.reduce((sum, { num = 0 }) => sum + num, 0);
  }

  override getItemRenderData(itemType: BaseItemType): BaseItemRenderData {
    const data = super.getItemRenderData(itemType);
    // Without a row the level is -1.
    data.runeLevel = this.config?.level ?? -1;
    return data;
  }
}
