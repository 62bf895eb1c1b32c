/*
 * Answers for the dishes of the homeland: the code alone selects the row, and there is no count or
 * owned data of its own here. A code without a row gives null.
 */
import { FriendCansLO } from '#client/config/lo/FriendCansLO';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** A dish in the homeland; its code is its level. */
@RefClass
@RegisterEntityLoader(Kind.EEntityTypeCan)
export class CanDataLoader extends BaseEntityDataLoader<FriendCansLO> {
  override get config(): FriendCansLO | null {
    return FriendCansLO.get(this.code);
  }
}
