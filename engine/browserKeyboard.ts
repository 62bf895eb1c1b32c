import type { Editing } from '#engine/keyboard';
import type { Stage } from '#engine/Stage';

/** Lays a real field of the page over the node, so that every way of typing works, composed Chinese too. */
export function openBrowserKeyboard(stage: Stage, holder: HTMLElement, editing: Editing): () => void {
  const field = document.createElement(editing.multiline ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement && editing.password) field.type = 'password';
  field.value = editing.text;
  if (editing.maxLength > 0) field.maxLength = editing.maxLength;
  place(field, stage, editing);
  holder.append(field);
  field.focus();

  let open = true;
  const end = (confirmed: boolean): void => {
    if (!open) return;
    open = false;
    field.remove();
    editing.onEnd(confirmed);
  };
  field.addEventListener('input', () => editing.onChange(field.value));
  field.addEventListener('blur', () => end(false));
  field.addEventListener('keydown', (event) => {
    // While a word is being composed, enter only accepts the word.
    if ((event as KeyboardEvent).key === 'Enter' && !(event as KeyboardEvent).isComposing && !editing.multiline) end(true);
  });
  return () => end(false);
}

function place(field: HTMLElement, stage: Stage, { node, fontSize, color, multiline }: Editing): void {
  const corner = node.toWorld({ x: node.left, y: node.top });
  const { x, y, scale } = stage.toPage(corner.x, corner.y);
  Object.assign(field.style, {
    position: 'absolute',
    left: `${x}px`,
    top: `${y}px`,
    width: `${node.width * scale}px`,
    height: `${node.height * scale}px`,
    padding: multiline ? `${6 * scale}px ${12 * scale}px` : `0 ${12 * scale}px`,
    font: `bold ${fontSize * scale}px sans-serif`,
    color,
    background: 'transparent',
    border: 'none',
    outline: 'none',
    resize: 'none',
    boxSizing: 'border-box',
  });
}
