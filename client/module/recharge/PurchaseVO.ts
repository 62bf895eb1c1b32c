/** A purchase on its way. */
export class PurchaseVO {
  orderID = '';
  orderDt = 0;
  sdkExt = '';
  prepare_id = '';

  constructor(
    /** The id of the goods. */
    readonly itemId: number,
    readonly itemPrice: number,
    readonly serverId: number,
    /** Of what is bought, such as the row of an activity. */
    readonly code: string,
    readonly name: string,
  ) {}
}
