import type { Node } from '#engine/Node';

/** What a field that is being edited looks like and wants to hear. */
export interface Editing {
  node: Node;
  text: string;
  fontSize: number;
  color: string;
  password: boolean;
  multiline: boolean;
  maxLength: number;
  onChange(text: string): void;
  /** `confirmed`: by the enter key. */
  onEnd(confirmed: boolean): void;
}

/** Where typed text comes from: a field of the page in the browser, the test itself elsewhere. Gives back how to end it. */
export const keyboard = {
  open: (_editing: Editing): (() => void) => () => {},
};
