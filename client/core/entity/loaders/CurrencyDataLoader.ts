/*
 * Answers for currencies and experience, which share one table and are therefore found by type and
 * code together. The amount comes from the wallet, plus that of a second currency which the row
 * may name.
 */
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { BaseEntityDataLoader } from '#client/core/entity/BaseEntityDataLoader';
import { RegisterEntityLoader } from '#client/core/entity/EntityDataLoader';
import { named, RefClass } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

@RefClass
@RegisterEntityLoader(Kind.EEntityTypeMoney)
export class CurrencyDataLoader extends BaseEntityDataLoader<PropertyColorLO> {
  #row: PropertyColorLO | null = null;

  override get config(): PropertyColorLO {
    // The row is kept once found, so a loader must not change its code after the first read.
    this.#row ??= PropertyColorLO.find(this.type, this.code);
    if (!this.#row) throw new Error(`货币配置不存在 code: ${this.code}`);
    return this.#row;
  }

  override get hasNum(): number {
    // Without a wallet the answer is 0 before the row is read, so an unknown code doesn't throw
    // here.
    const wallet = named('WalletModule');
    if (!wallet) return 0;
    const { re_code } = this.config;
    return wallet.getCurrency(this.code) + (re_code ? wallet.getCurrency(re_code) : 0);
  }
}

/** Kinds of experience stand in the same table. Nobody owns them: they are spent on levels at once. */
@RefClass
@RegisterEntityLoader(Kind.EEntityTypeExp)
export class ExpDataLoader extends CurrencyDataLoader {
  override get hasNum(): number {
    return 0;
  }
}
