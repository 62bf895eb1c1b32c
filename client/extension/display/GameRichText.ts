import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { authoredText } from '#client/extension/i18n/i18n';
import { PathFont } from '#client/extension/display/text/PathFont';
import { Node } from '#engine/Node';
import { RichText, type PlacedImage } from '#engine/RichText';

declare module '#prefab/vocabulary' {
  interface PrefabComponents {
    GameRichText: GameRichText;
  }
}

/** Every text with colours, links and pictures in it. What players have written goes through `escapeMarkup` first. */
@RefClass
export class GameRichText extends RichText {
  /** Keeps the text as it was written, and the fonts of the device. */
  useSystemFont = false;
  /** The nodes of the pictures in the text, and those that wait for the next one. */
  private useImgs: Node[] = [];
  private unuseImgs: Node[] = [];
  readonly #pathFont = new PathFont(this);

  /** Path of the font, empty for the usual ones. */
  get source(): string {
    return this.#pathFont.source;
  }

  set source(path: string) {
    this.#pathFont.source = path;
  }

  protected override onLoad(): void {
    if (this.useSystemFont) this.source = '';
    else this.string = authoredText(this.string);
    super.onLoad();
  }

  protected override onDestroy(): void {
    this.#pathFont.release();
    for (const node of this.unuseImgs) node.destroy();
  }

  stopLoad(): void {
    this.#pathFont.stopLoad();
  }

  protected override showImages(images: PlacedImage[]): void {
    for (const node of this.useImgs) node.removeFromParent();
    this.unuseImgs.push(...this.useImgs);
    this.useImgs = images.map(({ path, x, y, width, height }) => {
      const node = this.unuseImgs.pop() ?? imageNode();
      node.setSize(width, height);
      node.setPosition(x, y);
      node.getComponent(GameSprite)!.source = path;
      this.node.addChild(node);
      return node;
    });
  }
}

function imageNode(): Node {
  const node = new Node('img');
  node.addComponent(GameSprite, { sizeMode: 'custom' });
  return node;
}
