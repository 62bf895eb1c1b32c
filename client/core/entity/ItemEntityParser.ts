/*
 * Books items by passing gains and costs to the bag module, and also announces gains as node
 * record events.
 */
import { BaseEntityParser, type ServerEntry } from '#client/core/entity/BaseEntityParser';
import { RegisterEntityParser } from '#client/core/entity/RegisterEntityParser';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { NodeRecordMgr } from '#client/core/nodeRecord/NodeRecordMgr';
import { named } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

@RegisterEntityParser(EEntityType_Common_Enum.EEntityTypeItem)
export class ItemEntityParser extends BaseEntityParser {
  /**
   * With no bag module the entry is not stored, yet the event still goes out.
   */
  protected override addReward(entry: ServerEntry): void {
    named('BagModule')?.addItem(entry);
    NodeRecordMgr.Ins.dispatchEvent(NodeRecordEventType.AddItem, entry);
  }

  /**
   * Costs raise no node record event here.
   */
  protected override takeCost(entry: ServerEntry): void {
    named('BagModule')?.removeItem(entry);
  }
}
