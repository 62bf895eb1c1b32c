import { findClass } from '#client/extension/basecore/RefDecorator';
import { BaseList } from '#client/extension/list/BaseList';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import type { BaseView } from '#client/extension/ui/BaseView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';
import { RichText } from '#engine/RichText';
import { TextInput } from '#engine/TextInput';

/** Presses a node as soon as the player could. */
export type Finger = (find: () => Node) => Promise<void>;

/** A part of the screen as the player sees it: what is hidden isn't there. Names are those of nodes, or texts. */
export class Part {
  constructor(
    private readonly find: () => Node,
    private readonly finger: Finger,
  ) {}

  get node(): Node {
    return this.find();
  }

  /** A screen by its class name. */
  view(name: string): Part {
    const type = findClass<BaseView>(name);
    if (!type) throw new Error(`No view is called ${name}: it needs @RefClass`);
    const view = UIMgr.Ins.getView(type);
    if (!view?.visible) throw new Error(`${name} isn't open. There is ${this}`);
    return this.#of(view.layerNode);
  }

  part(name: string): Part {
    const node = search(this.node, (each) => each.name === name || textOf(each) === name);
    if (!node) throw new Error(`"${name}" isn't there, but ${this}`);
    return this.#of(node);
  }

  shows(name: string): boolean {
    return search(this.node, (each) => each.name === name || textOf(each)?.includes(name) === true) !== null;
  }

  /** Whether a red point is on it. */
  isMarked(name: string): boolean {
    return this.part(name).shows(NoticeImg.NodeName);
  }

  label(name: string): string {
    const text = textOf(this.part(name).node);
    if (text === null) throw new Error(`"${name}" isn't a text`);
    return text;
  }

  /** The items of a list that are on screen, in their order. */
  items(list: string): Part[] {
    const component = this.part(list).node.getComponent(BaseList);
    if (!component) throw new Error(`"${list}" isn't a list`);
    const nodes = component.dataProvider.map((_, index) => component.getItemByIndex(index));
    return nodes.flatMap((node) => (node?.activeInTree ? this.#of(node) : []));
  }

  /** The item of a list that says something, scrolled to where a finger reaches it. */
  item(list: string, text: string): Part {
    const { node: listed } = this.part(list);
    const component = (listed.getComponent(ScrollerListComponent) ?? listed.getComponent(ListView))!;
    for (const index of component.dataProvider.keys()) {
      component.scrollToIndex(index);
      const node = component.getItemByIndex(index);
      if (node && this.#of(node).shows(text)) return this.#of(node);
    }
    throw new Error(`No item of "${list}" says "${text}"`);
  }

  /** A real touch, and a second for the game to answer it. */
  async tap(name?: string): Promise<void> {
    await this.finger(() => (name === undefined ? this.node : this.part(name).node));
  }

  type(name: string, text: string): void {
    this.part(name).node.getComponent(TextInput)!.type(text);
  }

  /** All texts, the uppermost first. */
  toString(): string {
    const texts: string[] = [];
    search(this.node, (each) => {
      const text = textOf(each);
      if (text) texts.push(`"${text}"`);
      return false;
    });
    return texts.join(', ') || 'nothing to read';
  }

  #of(node: Node): Part {
    return new Part(() => node, this.finger);
  }
}

/** Among the nodes on screen, the uppermost first. */
function search(node: Node, fits: (node: Node) => boolean): Node | null {
  if (!node.activeInTree || node.opacity === 0) return null;
  for (let index = node.children.length - 1; index >= 0; index--) {
    const found = search(node.children[index]!, fits);
    if (found) return found;
  }
  return fits(node) ? node : null;
}

function textOf(node: Node): string | null {
  return (node.getComponent(Label) ?? node.getComponent(RichText))?.string ?? null;
}
