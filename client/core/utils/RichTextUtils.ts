/** The marks that put a look around a text. */
export enum RichTextLabelType {
  Color = 'color',
  Size = 'size',
}

/** Writes the markup of rich texts. What players have written is escaped before it gets here. */
export class RichTextUtils {
  static getText(text: string, fontSize: number, color: string): string {
    const sized = RichTextUtils.decorateLabel(RichTextLabelType.Size, text, [fontSize]);
    return RichTextUtils.decorateLabel(RichTextLabelType.Color, sized, [color]);
  }

  static getImage(sprite: string, align: string, width: number, height: number): string {
    return `<img src='${sprite}' align=${align} width=${width} height=${height} />`;
  }

  static decorateLabel(kind: RichTextLabelType, text: string, parameters: readonly (string | number)[]): string {
    return `<${kind}=${parameters.join(' ')}>${text}</${kind}>`;
  }
}
