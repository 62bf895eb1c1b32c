/*
 * Checks the red points from the outside: the tests register checks and links with `NoticeMgr`,
 * bind nodes, and then read the mark among the children of each node. Binding draws at once, while
 * a later change of state needs a call that leads to a redraw. The cases cover the ids, the links
 * between parents and children, failing checks, locked features and the life of the mark node.
 */
import { UnlockMgr, UnlockResult } from '#client/core/manager/UnlockMgr';
import { logger } from '#client/extension/log/logger';
import { CommonModule } from '#client/module/common/CommonModule';
import { NoticeImg, type NoticeValue } from '#client/module/notice/NoticeImg';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum } from '#client/proxy/proto/CommonProto';
import { Label } from '#engine/Label';
import { Node } from '#engine/Node';
import { Screen } from '#tests/Screen';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

let screen: Screen;

beforeEach(() => {
  screen = new Screen();
});
afterEach(() => vi.restoreAllMocks());

const notices = () => NoticeMgr.Ins;
const marks = (node: Node) => node.children.filter(({ name }) => name === NoticeImg.NodeName);
/**
 * A mark that is off stays on its node as an inactive child, so finding one is not enough.
 */
const isMarked = (node: Node) => marks(node).some(({ active }) => active);

function button(): Node {
  const node = screen.node();
  node.setSize(90, 90);
  return node;
}

function shown(id: number): Node {
  const node = button();
  notices().addNoticeListener(id, node);
  return node;
}

test('every named red point is an id of its own', () => {
  // The counter is a numeric static too and equals the last id given out, so it would pass for a
  // duplicate; its value is left out.
  const ids = Object.values(NoticeType).filter((value) => typeof value === 'number' && value !== NoticeType.__id__);
  expect(new Set(ids).size).toBe(ids.length);
  expect([NoticeType.Hero_Upgrade_And_Upsection_Formation, NoticeType.getName(NoticeType.Qualifying)]).toEqual([1, 'ArenaMain']);
  // The number moves when a line is put in above this constant, which would shift the ids that
  // follow. A line added at the very end leaves it at 194.
  expect(NoticeType.ACT_1407_ENTRANCE, 'a new red point goes to the end').toBe(194);
  // Asking twice for the same game must give the same id, not a second one.
  const game = NoticeType.makeMiniGameType(5);
  expect([NoticeType.makeMiniGameType(5), NoticeType.getName(game)]).toEqual([game, 'MINIGAME5']);
});

test('a menu follows what lies below it, over all levels', () => {
  const state = { arena: true, server: false };
  notices().registerCB(NoticeType.seasonArena, () => state.arena, null);
  notices().registerCB(NoticeType.ServerArena, () => state.server, null);
  notices().setChildType(NoticeType.ArenaMain, [NoticeType.seasonArena]);
  // The second call adds to the children of the first; were they replaced, `seasonArena` could no
  // longer light the menu.
  notices().setChildType(NoticeType.ArenaMain, [NoticeType.ServerArena]);
  notices().setChildType(NoticeType.CampaignMenu, NoticeType.ArenaMain);
  const [menu, arena] = [shown(NoticeType.CampaignMenu), shown(NoticeType.ArenaMain)];
  expect([isMarked(menu), isMarked(arena)]).toEqual([true, true]);

  state.arena = false;
  // Only the lowest id is updated; the change has to climb through `ArenaMain` to `CampaignMenu`.
  notices().updateNotice(NoticeType.seasonArena);
  expect([isMarked(menu), isMarked(arena)]).toEqual([false, false]);

  state.server = true;
  notices().updateNotice(NoticeType.ServerArena);
  // This cuts the menu from its children, so it goes out although `ArenaMain` is still on.
  notices().removeCB(NoticeType.CampaignMenu);
  expect([isMarked(menu), isMarked(arena)]).toEqual([false, true]);
});

test('all go out when the player leaves, also on a screen that stays, and burn again for whoever comes', () => {
  const enter = () => notices().registerCB(NoticeType.MailMain, () => true, null);
  notices().setChildType(NoticeType.HangupLeftBottomBtn, NoticeType.MailMain);
  enter();
  const menu = shown(NoticeType.HangupLeftBottomBtn);
  // The link from parent to child outlives this call, which is why the menu can burn again below
  // without another `setChildType`.
  notices().forgetChecks();
  expect(isMarked(menu)).toBe(false);
  enter();
  // Registering a check draws nothing by itself; the update does.
  notices().updateNotice(NoticeType.MailMain);
  expect(isMarked(menu)).toBe(true);
});

test('a check may answer with a count, with nothing, or fail', () => {
  // The check that throws below gets logged, and this keeps the error out of the test output.
  vi.spyOn(logger, 'error').mockReturnValue();
  let answer: () => NoticeValue | null = () => 3;
  notices().registerCB(NoticeType.MailMain, () => answer(), null);
  const node = button();
  notices().addNoticeListener(NoticeType.MailMain, node, { showNum: true, x: 10, y: 20, scale: 2 });
  const [mark] = marks(node);
  expect(mark).toMatchObject({ x: 10, y: 20, scale: 2, active: true });
  expect(mark!.find(NoticeImg.NodeLabelName)!.getComponent(Label)!.string).toBe('3');
  for (const off of [() => 0, () => null, () => {
    throw new Error('no data yet');
  }]) {
    // Each round starts from a lit mark, so that going out is a real change and not a leftover of
    // the round before.
    answer = () => true;
    notices().updateNotice(NoticeType.MailMain);
    expect(isMarked(node)).toBe(true);
    answer = off;
    notices().updateNotice(NoticeType.MailMain);
    expect(isMarked(node)).toBe(false);
  }
});

test('nothing waits in a locked feature, and nobody asks it; it shows as soon as the feature opens', () => {
  let isOpen = false;
  // The mock reads `isOpen` at each call, so setting the variable later opens the feature.
  vi.spyOn(UnlockMgr.prototype, 'checkPass').mockImplementation((id) => Object.assign(new UnlockResult(id), { allow: isOpen }));
  const check = vi.fn(() => true);
  notices().registerCB(NoticeType.Friend, check, null, MODULE_Common_Enum.Friend);
  notices().registerCB(NoticeType.Friend_Gift, () => true, null);
  // The child is on all the while, yet a locked parent does not look at its children either.
  notices().setChildType(NoticeType.Friend, NoticeType.Friend_Gift);
  const node = shown(NoticeType.Friend);
  expect([isMarked(node), check.mock.calls.length]).toEqual([false, 0]);
  isOpen = true;
  // There is no `updateNotice` for the id here: the call into the common module has to bring about
  // the redraw.
  CommonModule.Ins.updateWaitShowModuleByType([]);
  expect(isMarked(node)).toBe(true);
});

test('a node keeps one mark, whoever asks for it and however often', () => {
  const node = button();
  notices().registerCB(NoticeType.Friend, () => true, null);
  notices().addNoticeListener(NoticeType.Friend, node);
  notices().addNoticeListener(NoticeType.Friend, node);
  // The plain mark counts as a reason of its own, so it holds the shared node after `Friend` has
  // been taken away.
  notices().addNoticeImg(node, { x: 5, y: 5 });
  expect(marks(node)).toHaveLength(1);
  notices().removeNoticeListener(NoticeType.Friend);
  expect(isMarked(node)).toBe(true);
  notices().removeNoticeImg(node);
  // With the last reason gone the mark goes back to the pool, and its node leaves the button.
  expect(marks(node)).toHaveLength(0);
});

test('a screen that closes leaves the red points of the others', () => {
  notices().registerCB(NoticeType.Friend, () => true, null);
  const [home, panel] = [shown(NoticeType.Friend), shown(NoticeType.Friend)];
  notices().removeNoticeListener(NoticeType.Friend, panel);
  expect([isMarked(home), isMarked(panel)]).toEqual([true, false]);
  home.destroy();
  // The update comes upon the destroyed node and drops it; a button bound afterwards must still
  // get a working mark.
  notices().updateNotice(NoticeType.Friend);
  expect(isMarked(shown(NoticeType.Friend))).toBe(true);
});

test('the mark that a prefab brings stays where its designer put it', () => {
  const node = button();
  const own = new Node(NoticeImg.NodeName);
  // Given without a position in the params, the mark must keep these coordinates, as the corner is
  // only for marks drawn by `NoticeImg`.
  own.setPosition(33, 44);
  node.addChild(own);
  notices().addNoticeListener(NoticeType.Task_Main, node);
  // Without a registered check the red point is off, and binding hides the mark that the prefab
  // had switched on.
  expect(own.active).toBe(false);
  notices().registerCB(NoticeType.Task_Main, () => true, null);
  notices().updateNotice(NoticeType.Task_Main);
  expect(marks(node)).toEqual([own]);
  expect(own).toMatchObject({ active: true, x: 33, y: 44 });
});
