import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import type { Magical } from '#client/module/magical/types/Magical';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** For whatever shows the icon of an owned magical. */
export const magicalEntity = (magical: Magical): EntityReference => ({
  type: EEntityType_Common_Enum.EEntityTypeMagical,
  code: magical.code,
  uuid: magical.uuid,
  originData: magical,
});
