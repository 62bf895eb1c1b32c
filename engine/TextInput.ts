import { Component } from '#engine/Component';
import { keyboard } from '#engine/keyboard';
import { Label } from '#engine/Label';
import { onTap } from '#engine/tap';
import { component } from '#prefab/instantiate';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    TextInput: TextInput;
  }
}

/** Told by the node: a change and the end with the text, the end also with whether the enter key made it. */
export const InputEvent = { Began: 'editing-began', Changed: 'text-changed', Ended: 'editing-ended' } as const;

/** A field to type into. Its child "text" shows what is there, its child "placeholder" what belongs there. */
@component
export class TextInput extends Component {
  maxLength = 0;
  password = false;
  multiline = false;
  #text = '';
  #endTap = (): void => {};
  #endEditing: (() => void) | null = null;

  get string(): string {
    return this.#text;
  }

  set string(text: string) {
    this.#text = this.maxLength > 0 ? [...text].slice(0, this.maxLength).join('') : text;
    this.#show();
  }

  get isEditing(): boolean {
    return this.#endEditing !== null;
  }

  protected override onEnable(): void {
    this.#endTap = onTap(this.node, () => this.focus());
    this.#show();
  }

  protected override onDisable(): void {
    this.#endTap();
    this.blur();
  }

  focus(): void {
    if (this.isEditing) return;
    const label = this.#label('text');
    this.node.emit(InputEvent.Began);
    this.#endEditing = keyboard.open({
      node: this.node,
      text: this.#text,
      fontSize: label?.fontSize ?? 24,
      bold: label?.bold ?? false,
      color: label?.color ?? '#000000',
      align: label?.align ?? 'left',
      margin: label?.align === 'left' ? label.node.x + label.node.left - this.node.left : 12,
      password: this.password,
      multiline: this.multiline,
      maxLength: this.maxLength,
      onChange: (text) => {
        this.type(text);
        return this.#text;
      },
      onEnd: (confirmed) => {
        this.#endEditing = null;
        this.#show();
        this.node.emit(InputEvent.Ended, this.#text, confirmed);
      },
    });
    this.#show();
  }

  blur(): void {
    this.#endEditing?.();
  }

  /** What the player has typed so far. */
  type(text: string): void {
    this.string = text;
    this.node.emit(InputEvent.Changed, this.#text);
  }

  #show(): void {
    const [text, placeholder] = [this.#label('text'), this.#label('placeholder')];
    if (text) {
      text.string = this.password ? '•'.repeat([...this.#text].length) : this.#text;
      // The page's own field shows the text while it is being edited.
      text.node.active = !this.isEditing;
    }
    if (placeholder) placeholder.node.active = !this.#text && !this.isEditing;
  }

  #label(name: string): Label | null {
    return this.node.getChildByName(name)?.getComponent(Label) ?? null;
  }
}
