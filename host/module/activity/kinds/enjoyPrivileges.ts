import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';
import { activityKind } from '#host/module/activity/ActivityKind';

/** Shows what waits on the community's page; whoever is invited sees it by his VIP level. */
export const enjoyPrivileges = activityKind({ codes: [Activity.EnjoyPrivileges], fresh: () => ({}) });
