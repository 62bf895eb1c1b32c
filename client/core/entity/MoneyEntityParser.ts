/*
 * Books money by adding rewards to the wallet's balance and subtracting costs, both through one
 * helper.
 */
import { BaseEntityParser, type ServerEntry } from '#client/core/entity/BaseEntityParser';
import { RegisterEntityParser } from '#client/core/entity/RegisterEntityParser';
import { named } from '#client/extension/basecore/RefDecorator';
import { EEntityType_Common_Enum } from '#client/proxy/proto/CommonProto';

/** The only place where money changes after the login: the server's balance pushes are not booked. */
@RegisterEntityParser(EEntityType_Common_Enum.EEntityTypeMoney)
export class MoneyEntityParser extends BaseEntityParser {
  protected override addReward({ code = 0, num = 0 }: ServerEntry): void {
    this.#add(code, num);
  }

  protected override takeCost({ code = 0, num = 0 }: ServerEntry): void {
    this.#add(code, -num);
  }

  #add(code: number, num: number): void {
    const wallet = named('WalletModule');
    // Sets the new total, not the difference: with 100 held, a cost of 30 writes 70. Without a
    // wallet the arguments aren't evaluated either.
    wallet?.setCurrency(code, wallet.getCurrency(code) + num);
  }
}
