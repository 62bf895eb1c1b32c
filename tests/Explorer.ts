import { SocketMgr } from '#client/extension/socket/SocketMgr';
import type { Connect } from '#client/extension/stream/Connection';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HomeMoments } from '#client/module/main/HomeMoments';
import type { Node, Point } from '#engine/Node';
import { TouchType } from '#engine/Touches';
import { deafButtons } from '#tests/deafButtons';
import type { Game } from '#tests/play';
import { vi } from 'vitest';

/** So many of those that are alike, such as the entries of a menu or a list: on the home screen, one tap from there, and further on. */
const ALIKE = [15, 6, 2];
const LAYERS = [UILayerType.ExtGame, UILayerType.Tooltip, UILayerType.View];
/** In seconds: whoever taps sooner doesn't mean what has just come up, or lay below. */
const GLANCE = 0.45;
/** The testers' tools give and take whatever they are asked for. */
const TOOLS = /test_tools|gm_button/;

/** Where a screen is found: the buttons that lead there from the home screen. */
type Way = readonly string[];

/** What can be touched right now, by its place in the tree. */
function buttons(root: Node, alike: number): Map<string, Node> {
  const { touches } = root.world!;
  const found = new Map<string, Node>();
  const visit = (node: Node, path: string): void => {
    if (!node.active || node.opacity === 0) return;
    if (node.events.has(TouchType.End) && !TOOLS.test(path)) {
      const { x, y } = node.middle;
      const { keeper } = touches.start(2, x, y);
      // Taken away beside everything, a touch does nothing.
      touches.move(2, Infinity, Infinity);
      touches.cancel(2);
      if (keeper === node) found.set(path, node);
    }
    const twins = new Map<string, number>();
    // Closed screens that are kept have the same frame as open ones.
    for (const child of node.children.filter(({ active }) => active)) {
      const number = (twins.get(child.name) ?? 0) + 1;
      twins.set(child.name, number);
      if (number <= alike) visit(child, `${path}/${child.name}${number}`);
    }
  };
  visit(root, '');
  return found;
}

/** The uppermost one. */
export function screen(): string {
  const { Ins: ui } = UIMgr;
  const covering = LAYERS.map((layer) => ui.shownOn(layer).findLast((view) => view.isBlockInputEvents)).find(Boolean);
  return (covering ?? ui.getTopView(UILayerType.FullScreen))?.name ?? '';
}

/** Finds all screens that can be reached by tapping from the home screen on, and all that can be touched there. */
export class Explorer {
  /** Buttons that look alive and hear nothing, wherever they were seen. */
  readonly deaf = new Set<string>();
  /** Seconds that an answer of the host takes. */
  delay = 0;
  readonly #ways = new Map<string, Way>();
  readonly #sent = vi.spyOn(SocketMgr.prototype, 'send');

  constructor(private readonly game: Game) {}

  /** Those that have been found. */
  get screens(): string[] {
    return [...this.#ways.keys()];
  }

  /** Calls back for each button on each screen, with where it is. True asks for another go on the same button. */
  async tryAll(visit: (button: Node, where: string, place: Point) => Promise<boolean>): Promise<void> {
    await this.#enter();
    this.#ways.set(screen(), []);
    for (const [name, way] of this.#ways) {
      await this.#go(way);
      for (const path of screen() === name ? this.#buttons(way.length).keys() : []) {
        for (let isWanted = true; isWanted;) {
          if (screen() !== name) await this.#go(way);
          const button = screen() === name && this.#buttons(way.length).get(path);
          if (!button) break;
          this.#sent.mockClear();
          isWanted = await visit(button, `${name} ${path}`, button.middle);
          for (const each of deafButtons(this.game.node)) this.deaf.add(each);
          if (screen() && !this.#ways.has(screen())) this.#ways.set(screen(), [...way, path]);
        }
      }
    }
  }

  /** Until all is answered and open that has been asked for. */
  async settle(): Promise<void> {
    if (this.#sent.mock.calls.length || LAYERS.some((layer) => UIMgr.Ins.isOpening(layer))) await this.game.pass(this.delay + 0.4);
    this.#sent.mockClear();
  }

  #buttons(depth: number): Map<string, Node> {
    return buttons(this.game.node, ALIKE[Math.min(depth, ALIKE.length - 1)]!);
  }

  async #enter(): Promise<void> {
    const connect = SocketMgr.Ins.transport;
    SocketMgr.Ins.transport = ((address, client) => connect(address, {
      ...client,
      receive: (bytes) => void (this.delay ? TimeMgr.Ins.callLater(this.delay, () => client.receive(bytes)) : client.receive(bytes)),
    })) satisfies Connect;
    await this.game.tap('gp_start');
    await this.game.pass(3);
  }

  async #go(way: Way): Promise<void> {
    const { game } = this;
    HomeMoments.Ins.clear();
    for (const layer of LAYERS) for (const { name } of UIMgr.Ins.shownOn(layer)) UIMgr.Ins.close(name);
    await game.pass(GLANCE);
    // Some buttons end the game.
    if (game.shows('gp_start')) await this.#enter();
    if (screen() !== 'HangUpView') await game.view('MainView').tap('btn_risk');
    for (const [depth, step] of way.entries()) {
      const button = this.#buttons(depth).get(step);
      if (!button) return;
      game.touch(button.middle);
      await game.pass(GLANCE);
      await this.settle();
    }
  }
}
