import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { activityKind } from '#host/module/activity/ActivityKind';

/** Only shows what the VIP levels give. */
export const vipPrivilege = activityKind({ codes: [Activity.VipPrivilege], fresh: () => ({}) });
