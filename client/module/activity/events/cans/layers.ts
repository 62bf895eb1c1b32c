/** The shelves, from the lowest on. */
export enum Act340CanType {
  LOW = 1,
  MID,
  HIGH,
}

const UI = 'activity/new_ui/340/auto/zdpd_img_d';

export const FloorConfig: Record<Act340CanType, string> = {
  [Act340CanType.LOW]: '寻春山',
  [Act340CanType.MID]: '长春园',
  [Act340CanType.HIGH]: '寒衣林',
};

/** How a can of each shelf looks asleep, when a ball flies, and behind the blow, and how it bursts. */
export const CanConfig: Record<Act340CanType, { whole: string; afraid: string; broken: string; burst: string }> = {
  [Act340CanType.LOW]: { whole: `${UI}l1`, afraid: `${UI}l3`, broken: `${UI}l2`, burst: 'ui_zadan_lan' },
  [Act340CanType.MID]: { whole: `${UI}c1`, afraid: `${UI}c3`, broken: `${UI}c2`, burst: 'ui_zadan_cheng' },
  [Act340CanType.HIGH]: { whole: `${UI}j1`, afraid: `${UI}j3`, broken: `${UI}j2`, burst: 'ui_zadan_jin' },
};
