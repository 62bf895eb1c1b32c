/*
 * Covers links, pictures and layout of rich text on a real screen. Links are tested with simulated
 * touches that travel from the text through a link event to a component, which calls a method by
 * the name in the markup. The last test compares node sizes and picture nodes before and after the
 * text changes.
 */
import { GameRichText } from '#client/extension/display/GameRichText';
import { GameRichTextEvent } from '#client/extension/display/GameRichTextEvent';
import { GameRichTextTouchHelper } from '#client/extension/display/GameRichTextTouchHelper';
import { linkHandler } from '#client/extension/display/text/linkHandler';
import { shell } from '#client/extension/shell/shell';
import { Screen } from '#tests/Screen';
import { beforeEach, expect, test } from 'vitest';

let screen: Screen;
let text: GameRichText;

beforeEach(() => {
  screen = new Screen();
  text = screen.add(GameRichText, { fontSize: 20 });
});

/** A tap on the first character. */
function tap(): void {
  const { left, top } = text.node;
  // At font size 20 a character is 20 wide, so 10 in from the left and 10 down hits its middle.
  screen.world.touches.start(1, left + 10, top - 10);
  screen.world.touches.end(1, left + 10, top - 10);
}

test('a link calls only what its target offers to links', () => {
  const calls: unknown[] = [];
  class Panel {
    @linkHandler
    onLinkJump(_touch: unknown, param: string) {
      calls.push(param);
    }
    close() {
      calls.push('closed');
    }
  }
  GameRichTextEvent.createRichTextCallback(text.node, new Panel());
  text.string = '<on click="onLinkJump" param="{"id":7}">前往</on>';
  tap();
  text.string = '<on click="close">前往</on>';
  tap();
  // With no link in the text, the tap calls nothing.
  text.string = '前往';
  tap();
  expect(calls).toEqual(['{"id":7}']);
});

test.each([
  ['https://news.example/1', ['https://news.example/1']],
  ['javascript:alert(1)', []],
  ['', []],
])('an address opens in the browser only when it is one: %s', (address, opened) => {
  // The shell is shared, so its function is replaced for the tap and put back before the
  // expectation, which might throw.
  const former = shell.openWindow;
  const calls: string[] = [];
  shell.openWindow = (url) => calls.push(url);
  text.node.addComponent(GameRichTextTouchHelper);
  text.string = `<on click="openUrl" param="${address}">公告</on>`;
  tap();
  shell.openWindow = former;
  expect(calls).toEqual(opened);
});

test('pictures in the text are used again, and a hidden text waits until it is seen', () => {
  text.string = '<img src="emoji" width=26 height=26 /><img src="emoji" />';
  const nodes = [...text.node.children];
  // The second picture gives no size and comes out at 20, the same as the font size.
  expect(nodes.map(({ width }) => width)).toEqual([26, 20]);
  text.string = '哈<img src="emoji" width=30 />';
  // The old nodes go into a pool and the new picture takes one from there instead of creating
  // another.
  expect(nodes).toContain(text.node.children[0]);
  const size = (): number[] => [text.node.width, text.node.height].map(Math.round);
  // The character takes 20 and the picture 30, which makes 50.
  expect(size()).toEqual([50, 30]);

  text.node.active = false;
  text.string = '四个汉字';
  // The new text is set but not laid out while the node is inactive, so the old size stays.
  expect(size()).toEqual([50, 30]);
  text.node.active = true;
  // Four characters of 20 make 80.
  expect(size()).toEqual([80, 25]);
});
