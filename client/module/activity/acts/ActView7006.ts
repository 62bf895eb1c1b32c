import { RefClass } from '#client/extension/basecore/RefDecorator';
import { RegisterActConfig, type ActConfig } from '#client/module/activity/ActivityConfig';
import { ActView41 } from '#client/module/activity/acts/ActView41';
import { giftRows, type GiftRow } from '#client/module/activity/base/giftRows';
import { freeGifts } from '#client/module/activity/base/notices';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

/** A gift that can be bought so often counts as unlimited. */
const ENDLESS = 999;

/** Gifts of a festival; all of them stand there, whoever looks. */
@RefClass
export class ActView7006 extends ActView41 {
  override getDataList(): GiftRow[] {
    if (!this.info || !this.data) return [];
    const rowOf = (row: GiftRow): GiftRow => (row.max! >= ENDLESS ? { ...row, max: 0, key: '' } : row);
    return giftRows(this.info, this.data, (row) => this.onBtnTap(row), { checksConditions: false, rowOf });
  }
}

@RegisterActConfig(Activity.TimeLimitGift7006)
export class ActConfig7006 implements ActConfig {
  view = ActView7006;
  moduleInfo = { claims: freeGifts };
}
