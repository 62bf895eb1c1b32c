// The host's modules come before the game's, and are none of them.
import { hostApart, lead } from '#tests/texts/hostApart';

import { ActivityImgLO } from '#client/config/lo/ActivityImgLO';
import { JumpMgr } from '#client/core/manager/JumpMgr';
import { findClass } from '#client/extension/basecore/RefDecorator';
import { BaseView } from '#client/extension/ui/BaseView';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { DiskAssets } from '#engine/headless/DiskAssets';
import { Label } from '#engine/Label';
import type { Node } from '#engine/Node';
import { TouchType } from '#engine/Touches';
import { ContentAssets } from '#tests/ContentAssets';
import { play } from '#tests/play';
import { foreignTo } from '#tests/texts/foreign';
import { loadContent } from '#tools/content/load';
import { buildTables } from '#tools/content/tables';
import { GlobalFonts } from '@napi-rs/canvas';
import { fileURLToPath } from 'node:url';
import { Text } from 'pixi.js';
import { beforeAll, expect, test } from 'vitest';

/** Buttons that look alike, as those of a list do, are pressed so often. */
const ALIKE = 3;
/** From where a walk begins, so many screens are opened behind each other. */
const DEPTH = 2;
/** What lies behind a menu, and what only members of a guild see. */
const BEHIND = ['MailMainPanel', 'ChatView', 'GuildMainView', 'GuildLogView', 'GuildTranscriptMainView'] as const;
/** The first words of a letter. */
const PREVIEW = /gp_letter\/lb_content$/;
const WAY_BACK = /close|exit|logout|switch/i;

const below = (node: Node): Node[] => [node, ...node.children.flatMap(below)];
const labelOf = (node: Node): Label | undefined => node.components.find((component) => component instanceof Label);
const drawnIn = (node: Node): string => node.view.children.find((child): child is Text => child instanceof Text && child.visible)?.text ?? '';

/** What is cut, and what is still Chinese. */
function faultsIn(screen: Node, foreign: RegExp): string[] {
  return below(screen).flatMap((node): string[] => {
    const place = node.path.split('/').slice(-4).join('/');
    const said = node.activeInTree ? labelOf(node)?.string ?? '' : '';
    const drawn = said && drawnIn(node);
    if (drawn.endsWith('…') && !/(…|\.\.\.)$/.test(said) && !PREVIEW.test(place)) return [`no room for "${said}" in ${place}`];
    return foreign.test(drawn) ? [`not translated: "${drawn}" in ${place}`] : [];
  });
}

/** As players get it, with all that is put together from phrases. */
function useBuiltTranslations(): void {
  const { bytes } = ContentAssets.prototype;
  ContentAssets.prototype.bytes = function(this: ContentAssets, address: string) {
    return (address.includes('/lang_') ? DiskAssets.prototype.bytes : bytes).call(this, address);
  };
}

/** Letters that tests have no font for are measured as wide as they are high. */
function useFonts(): void {
  for (const [family, file] of [['Roboto', 'sc/files/noto-sans-sc-vietnamese'], ['Noto Sans KR', 'kr/files/noto-sans-kr-korean']] as const) {
    for (const weight of [400, 700]) {
      GlobalFonts.registerFromPath(fileURLToPath(import.meta.resolve(`@fontsource/noto-sans-${file}-${weight}-normal.woff2`)), family);
    }
  }
}

beforeAll(async () => {
  useFonts();
  await buildTables();
  loadContent();
  useBuiltTranslations();
});

test.each([['vi', 'SEA'], ['ja', 'JA'], ['kr', 'KR']])('somebody who presses everything can read all of it: %s', async (language, zone) => {
  const game = await play({ account: 'late game', agent: { zone }, host: hostApart });
  await game.tap('gp_start');
  await game.pass(3);
  const foreign = foreignTo(language);
  const faults: Record<string, Set<string>> = {};
  const opened: string[] = [];
  UIMgr.Ins.addListener(UIEventType.Open, (_type, [view]) => void opened.push(view), opened);
  const pressed = new Map<string, number>();

  const look = (view: string): Node | null => {
    const root = UIMgr.Ins.getView(findClass<BaseView>(view)!)?.root ?? null;
    for (const fault of root ? faultsIn(root, foreign) : []) (faults[view] ??= new Set()).add(fault.replace(/\d+/g, '0'));
    return root;
  };
  /** Does something, looks at whatever opens, and closes it. */
  const follow = async (step: () => void, depth: number): Promise<void> => {
    const known = opened.length;
    step();
    await game.pass(0.7);
    const fresh = [...new Set(opened.slice(known))];
    for (const view of fresh) await walk(view, depth);
    for (const view of fresh.reverse()) UIMgr.Ins.close(view, true);
    await game.pass(0.1);
  };
  const walk = async (view: string, depth: number): Promise<void> => {
    const root = look(view);
    if (!root || !depth) return;
    for (const node of below(root).filter((each) => each.events.has(TouchType.Start) && !WAY_BACK.test(each.name))) {
      const place = `${view} ${node.path.replace(/\d+/g, '')}`;
      const times = pressed.get(place) ?? 0;
      if (times >= ALIKE || !node.isValid || !node.activeInTree) continue;
      pressed.set(place, times + 1);
      await follow(() => game.touch(node.middle), depth - 1);
      look(view);
    }
  };

  for (const { id, entrance } of ActivityImgLO.store.getValues()) {
    if (entrance) await follow(() => openView('ActEntranceView', UILayerType.View, { entrance, activityCode: id }), DEPTH);
  }
  for (const module of Object.values(Module)) {
    if (typeof module === 'number' && JumpMgr.Ins.leadsTo(module)) await follow(() => JumpMgr.Ins.jumpTo(module), DEPTH);
  }
  await walk('MainView', DEPTH);
  await walk('HangUpView', DEPTH);
  const { game: town } = game.player;
  town.change(() => lead(game.player));
  await game.pass(1);
  for (const view of BEHIND) await follow(() => openView(view, UILayerType.View), DEPTH);
  for (const message of game.messages.filter((text) => foreign.test(text))) (faults['a message'] ??= new Set()).add(`not translated: "${message}"`);
  // Many taps in a wrong moment are refused, which is no matter here.
  game.errors.length = 0;
  expect(Object.fromEntries(Object.entries(faults).map(([view, found]) => [view, [...found]]))).toEqual({});
});
