import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import type { Node } from '#engine/Node';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '#engine/screen';
import { ScrollView } from '#engine/ScrollView';
import { Sprite } from '#engine/Sprite';
import { TouchType } from '#engine/Touches';

const LAYERS = [UILayerType.FullScreen, UILayerType.Menu, UILayerType.View, UILayerType.Tooltip, UILayerType.ExtGame];
const TAPS = [BtnEventType.OnTouchTap, BtnEventType.OnTouchEnd, BtnEventType.OnTouchStart, BtnEventType.OnTouchReleaseOutSide];
/** The ground on which the words of a button stand; smaller and larger ones are signs and boards. */
const GROUND = /\/btn_(?!grey|small)/;
const [LOWEST, HIGHEST] = [60, 120];

/** What looks alive on the screen, but does nothing when it is tapped in its middle: the path of each. */
export function deafButtons(root: Node): string[] {
  const views = LAYERS.flatMap((layer) => UIMgr.Ins.shownOn(layer)).map(({ layerNode }) => layerNode);
  const viewOf = (node: Node): Node | undefined => views.findLast((view) => node.liesIn(view));
  const { touches } = root.world!;
  const deaf: string[] = [];
  const visit = (node: Node): void => {
    if (!node.active || node.opacity === 0) return;
    if (!views.includes(node) && looksAlive(node) && isSeen(node)) {
      const { x, y } = node.middle;
      const { keeper } = touches.start(2, x, y);
      // Taken away beside everything, a touch does nothing.
      touches.move(2, Infinity, Infinity);
      touches.cancel(2);
      const isCovered = keeper && (viewOf(keeper) !== viewOf(node) || (!node.liesIn(keeper) && fillsScreen(keeper)));
      if (!isCovered && !hears(keeper, node, views)) deaf.push(node.path);
    }
    node.children.forEach(visit);
  };
  visit(root);
  return deaf;
}

/** Drawn as a button, or made to be one. Entries of lists are buttons only where somebody listens. */
function looksAlive(node: Node): boolean {
  if (node.getComponent(GrayEffect)?.enabled) return false;
  if (GROUND.test(node.getComponent(Sprite)?.source ?? '') && node.height >= LOWEST && node.height <= HIGHEST) return true;
  const button = node.getComponent(GameButton);
  if (button) return node.name !== 'item' || isHeard(button);
  return node.events.has(TouchType.End) && !node.events.has(TouchType.Start);
}

/** As a game's lobby does, until the game begins. */
const fillsScreen = ({ width, height }: Node): boolean => width >= DESIGN_WIDTH && height >= DESIGN_HEIGHT;

function isSeen(node: Node): boolean {
  const { middle } = node;
  for (let each: Node | null = node; each; each = each.parent) if (each.clipsTouch && !each.contains(middle)) return false;
  return Math.abs(middle.x) < DESIGN_WIDTH / 2 && Math.abs(middle.y) < DESIGN_HEIGHT / 2;
}

/** Whoever keeps the touch does something with it. What lies over the button, such as an open menu, covers it. */
function hears(keeper: Node | null, node: Node, grounds: readonly Node[]): boolean {
  if (keeper && keeper !== node && keeper.liesIn(node)) return true;
  // Screens keep touches only to hide what lies beneath.
  if (!keeper?.events.has(TouchType.End) || grounds.includes(keeper)) return false;
  if (keeper.getComponent(ScrollView)) return false;
  const button = node.liesIn(keeper) && keeper.getComponent(GameButton);
  return !button || isHeard(button);
}

function isHeard(button: GameButton): boolean {
  if (TAPS.some((event) => button.isHeard(event))) return true;
  // Others may listen to the same node.
  button.enabled = false;
  const isHeardBeside = button.node.events.has(TouchType.End);
  button.enabled = true;
  return isHeardBeside;
}
