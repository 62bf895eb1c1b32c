/*
 * Answers for two kinds of entity with one class, since both find their row in the avatar table by
 * code. A skin's icon is the row's `avatar3` and its colour the row's `dermaColor`; without a row
 * they are empty and 0.
 */
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** Skins, of heroes and of the summoner. */
@RefClass
@RegisterEntityLoader(Kind.EEntityTypeDerma)
@RegisterEntityLoader(Kind.EEntityTypeSummonerDerma)
export class DermaDataLoader extends BaseEntityDataLoader<AvatarLO> {
  override get config(): AvatarLO | null {
    return AvatarLO.get(this.code);
  }

  override get originIcon(): string {
    return this.config?.avatar3 ?? '';
  }

  override get color(): number {
    return this.config?.dermaColor ?? 0;
  }
}
