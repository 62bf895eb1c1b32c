/** The kinds of goods that aren't sold by an activity, as the service numbers them: diamonds, and vouchers for other goods. */
export const DIAMOND_PACKS = 1010;
export const VOUCHER_PACKS = 1011;

/** The item that pays for other goods, 1 元 each. */
export const VOUCHER = 30001101;
