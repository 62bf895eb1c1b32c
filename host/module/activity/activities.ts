import type { ActivityKind } from '#host/module/activity/ActivityKind';
import { enjoyPrivileges } from '#host/module/activity/kinds/enjoyPrivileges';
import { vipPrivilege } from '#host/module/activity/kinds/vipPrivilege';

/** How the activities work. A new one adds its line. */
export const activities: readonly ActivityKind[] = [
  enjoyPrivileges,
  vipPrivilege,
];
