import { sdkMgr } from '#client/core/byName';
import type { NodeRecordEvents, NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import type { Listener } from '#client/extension/eventListener/Listener';

export type MilestoneHub = Listener<NodeRecordEvents>;

/** Makes the class that turns one kind of milestone into reports. */
export function recordEvent<K extends NodeRecordEventType>(type: K, record: (...values: NodeRecordEvents[K]) => void) {
  return class {
    init(hub: MilestoneHub): void {
      hub.addListener(type, this.doRecord, this);
    }

    doRecord(_type: K, values: NodeRecordEvents[K]): void {
      record(...values);
    }
  };
}

/** Only some numbers have a step of their own: `level_20`, but not `level_21`. */
export function reportIfKnown(step: string): void {
  const type = (ReportType as unknown as Record<string, ReportType | undefined>)[step];
  if (type !== undefined) sdkMgr().nodeRecord(type);
}
