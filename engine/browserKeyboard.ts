import type { Editing } from '#engine/keyboard';
import type { Stage } from '#engine/Stage';
import { fontOf } from '#engine/text/fonts';

/** Pixels of the page that stay in sight below a field. */
const BELOW = 16;

/** Lays a real field of the page over the node, so that every way of typing works, composed Chinese too. */
export function openBrowserKeyboard(stage: Stage, holder: HTMLElement, editing: Editing): () => void {
  const field = document.createElement(editing.multiline ? 'textarea' : 'input');
  if (field instanceof HTMLInputElement && editing.password) field.type = 'password';
  field.value = editing.text;
  stage.isTyping = true;
  place(field, stage, editing);
  holder.append(field);
  field.focus();
  // A phone's keyboard may take room from the page, or the window may change.
  const room = new ResizeObserver(() => {
    place(field, stage, editing);
    holder.scrollTop = field.offsetTop + field.offsetHeight + BELOW - holder.clientHeight;
  });
  room.observe(holder);
  // Some phones leave the keyboard open when something else is touched.
  const leave = ({ target }: Event): void => {
    if (target !== field) field.blur();
  };
  holder.addEventListener('pointerdown', leave);

  let open = true;
  const end = (confirmed: boolean): void => {
    if (!open) return;
    open = false;
    room.disconnect();
    holder.removeEventListener('pointerdown', leave);
    field.remove();
    holder.scrollTop = 0;
    stage.isTyping = false;
    editing.onEnd(confirmed);
  };
  const change = (): void => {
    const text = editing.onChange(field.value);
    if (text !== field.value) field.value = text;
  };
  field.addEventListener('input', (event) => {
    // A word that is being composed belongs to the player until it is finished.
    if ((event as InputEvent).isComposing) editing.onChange(field.value);
    else change();
  });
  field.addEventListener('compositionend', change);
  field.addEventListener('blur', () => end(false));
  field.addEventListener('keydown', (event) => {
    // While a word is being composed, enter only accepts the word.
    if ((event as KeyboardEvent).key === 'Enter' && !(event as KeyboardEvent).isComposing && !editing.multiline) end(true);
  });
  return () => end(false);
}

function place(field: HTMLElement, stage: Stage, { node, fontSize, bold, color, align, margin, multiline }: Editing): void {
  const corner = node.toWorld({ x: node.left, y: node.top });
  const { x, y, scale } = stage.toPage(corner.x, corner.y);
  Object.assign(field.style, {
    position: 'absolute',
    left: `${x}px`,
    top: `${y}px`,
    width: `${node.width * scale}px`,
    height: `${node.height * scale}px`,
    padding: `${multiline ? 6 * scale : 0}px ${margin * scale}px`,
    font: fontOf({ size: fontSize * scale, bold, italic: false, family: '' }),
    textAlign: align,
    color,
    background: 'transparent',
    border: 'none',
    outline: 'none',
    resize: 'none',
    boxSizing: 'border-box',
    // The page forbids to select anything, and some browsers then don't let anybody type.
    userSelect: 'text',
    webkitUserSelect: 'text',
  });
}
