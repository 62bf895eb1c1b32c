import { openView, type ViewName } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { play } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test } from 'vitest';

beforeAll(loadContent);

/** A list, the tab on which it lies, and where its button leads. */
const LISTS: [list: ViewName, tabs: string[], button: string, goal: ViewName][] = [
  ['BagView', ['碎片'], 'btn_empty', 'GashaponMainView'],
  ['BagView', ['玩具'], 'btn_empty', 'ToyMakerView'],
  ['BagView', ['符文'], 'btn_empty', 'HangUpView'],
  ['HeroBagView', [], '前往', 'HangUpView'],
  ['RuneAllReSolveView', [], 'btn_empty', 'HangUpView'],
  ['HeroEquipMainView', [], 'btn_empty', 'HeroFormationView'],
  ['FriendHomelandListView', [], 'btn_empty', 'FriendView'],
  ['MailMainPanel', ['萌宠邮件'], 'btn_empty', 'FriendView'],
];

test('whoever has come far and owns nothing finds a way on in each empty list', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => void Object.assign(game.player.state, { riskLayer: 250, level: 60 }));
  await game.reload();
  await game.tap('gp_start');
  await game.pass(3);
  for (const [list, tabs, button, goal] of LISTS) {
    openView(list);
    await game.pass(2);
    for (const tab of tabs) await game.view(list).tap(tab);
    await game.view(list).tap(button);
    await game.pass(2);
    const front = UIMgr.Ins.getTopView(UILayerType.View) ?? UIMgr.Ins.getTopView(UILayerType.FullScreen);
    expect(front?.name, `${list} ${tabs.join('')}`).toBe(goal);
    UIMgr.Ins.closeByLayerType(UILayerType.View);
  }
});
