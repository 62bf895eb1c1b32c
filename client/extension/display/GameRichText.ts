import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameSprite } from '#client/extension/display/GameSprite';
import { WrittenText } from '#client/extension/display/text/WrittenText';
import { Node } from '#engine/Node';
import { RichText, type PlacedImage } from '#engine/RichText';

/** Every text with colours, links and pictures in it. What players have written goes through `escapeMarkup` first. */
@RefClass
export class GameRichText extends WrittenText(RichText) {
  /** The nodes of the pictures in the text, and those that wait for the next one. */
  private useImgs: Node[] = [];
  private unuseImgs: Node[] = [];

  protected override onDestroy(): void {
    super.onDestroy();
    for (const node of this.unuseImgs) node.destroy();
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
