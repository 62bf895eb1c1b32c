import type { Node } from '#engine/Node';

/** What a field that is being edited looks like and wants to hear. */
export interface Editing {
  node: Node;
  text: string;
  fontSize: number;
  bold: boolean;
  color: string;
  align: 'left' | 'center' | 'right';
  /** Between the edge of the node and the text. */
  margin: number;
  password: boolean;
  multiline: boolean;
  maxLength: number;
  /** Gives back what becomes of the text: it may be too long, or hold what doesn't belong there. */
  onChange(text: string): string;
  /** `confirmed`: by the enter key. */
  onEnd(confirmed: boolean): void;
}

/** Where typed text comes from: a field of the page in the browser, the test itself elsewhere. Gives back how to end it. */
export const keyboard = {
  open: (_editing: Editing): () => void => () => {},
};
