/** The colours of the house, for texts. Surfaces bring theirs along. */
export const INK = '#6B4423';
export const SOFT_INK = '#7B532D';
export const OUTLINE = '#3B2A4A';
/** Of captions on buttons, whatever their colour. */
export const BUTTON_OUTLINE = '#5A3413';
export const KIT = 'resources/ui/kit';
