import { GameSprite } from '#client/extension/display/GameSprite';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HandBookItemState as State, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookItemComp } from '#client/module/handBook/items/HandBookItemComp';
import { HandBookStarComp } from '#client/module/handBook/items/HandBookStarComp';
import { HandBookMainView } from '#client/module/handBook/views/HandBookMainView';
import { HeroProxy } from '#client/module/hero/HeroProxy';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { play, type Game } from '#tests/play';
import { loadContent } from '#tools/content/load';
import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(loadContent);

async function collector(): Promise<Game> {
  const game = await play({ account: 'late game' });
  await openBook(game);
  return game;
}

async function openBook(game: Game): Promise<void> {
  for (const button of ['gp_start', 'btn_hero', 'handBookBtn']) await game.tap(button);
}

const cards = (): readonly HandBookEntry[] => UIMgr.Ins.getView(HandBookMainView)!.cards.dataProvider;
const card = (index: number): HandBookItemComp => UIMgr.Ins.getView(HandBookMainView)!.cards.getItemByIndex(index)!.getComponent(HandBookItemComp)!;
const ranks = (): number[] => cards().map(({ handBookState, color }) => handBookState * 10 - color);

test('a postmark adds the points of its star once, also for two taps and after a reload', async () => {
  const game = await collector();
  const claims = vi.spyOn(HeroProxy.Ins, 'GetHeroStarHandBookPointRequest');
  const [first, second] = cards();
  expect(first).toMatchObject({ claimed: 0, starLevel: 1, handBookState: State.CanCollect });
  expect(card(0).hero_icon.source).toContain('/shadow_');

  for (const _finger of [1, 2]) game.touch(card(0).btnGet.node.middle);
  await game.pass(1);
  expect(claims).toHaveBeenCalledTimes(1);
  expect(game.label('lb_score')).toBe(String(first!.starPoint));
  expect(card(0).hero_icon.source).toContain('/bust_');
  expect(cards().slice(0, 2)).toEqual([expect.objectContaining({ family: first!.family, starLevel: 2, claimed: 1 }), second]);
  await game.items('ScrollViewNew')[1]!.tap('btnGet');
  const score = String(first!.starPoint + second!.starPoint);
  expect(game.label('lb_score')).toBe(score);

  await game.reload();
  await openBook(game);
  expect(game.label('lb_score')).toBe(score);
});

test('cards stand by state, then colour, whatever the page; one button collects all that waits', async () => {
  const game = await collector();
  for (const bookmark of ['玩 具', '神 器', '皮 肤', '宠 物']) {
    await game.tap(bookmark);
    expect(ranks()).toEqual([...ranks()].sort((a, b) => a - b));
  }
  const all = cards().length;
  await game.tap('坦克');
  expect(new Set(cards().map(({ profession }) => profession)).size).toBe(1);
  await game.tap('坦克');
  expect(cards()).toHaveLength(all);

  await game.tap('全部盖章');
  await game.pass(1);
  expect(cards().filter(({ get }) => get).every(({ handBookState }) => handBookState === State.Collected)).toBe(true);
  expect(Number(game.label('lb_score'))).toBeGreaterThan(500);
  await game.tap('btn_reward');
  await game.tap('拆 信');
  expect(game.view('CommonRewardView').items('list')).toHaveLength(2);
});

test('each card opens its page; that of somebody missing says where he is, and leads there', async () => {
  const game = await collector();
  const pages: [type: string, card: number, page: string][] = [
    ['玩 具', 0, 'ToyDetailView'],
    ['神 器', 0, 'HandBookMagicalDetailView'],
    ['皮 肤', 0, 'HandBookSummonerSkinDetailView'],
    ['皮 肤', 1, 'HandBookSkinDetailView'],
    ['宠 物', 5, 'HandBookHeroDetailView'],
  ];
  for (const [type, place, page] of pages) {
    await game.view('HandBookMainView').tap(type);
    await game.items('ScrollViewNew')[place]!.tap('lb_name');
    expect(UIMgr.Ins.isOpenAndShowed(page)).toBe(true);
    if (page !== 'HandBookHeroDetailView') UIMgr.Ins.close(page);
  }
  expect(game.label('lb_where')).toBe('哪里能找到：宠物店');
  await game.tap('btn_way');
  expect([UIMgr.Ins.isOpen(HandBookMainView), game.view('GashaponMainView').shows('招募')]).toEqual([false, true]);
});

test('a card that was used for another entry keeps nothing of it', async () => {
  const game = await collector();
  const entry = (change: Partial<HandBookEntry>): HandBookEntry => ({ ...cards()[0]!, ...change });
  const shown = card(0);
  shown.data = entry({ claimed: 5, starLevel: 6 });
  expect(shown.redPoint.opacity).toBe(255);
  shown.data = entry({ get: false, handBookState: State.NotOwned, claimed: 0 });
  expect([shown.redPoint.opacity, shown.btnGrayEffect.enabled, shown.hint.active]).toEqual([0, true, true]);
  shown.data = entry({ type: Kind.EEntityTypeSummonerDerma, code: 100001, hasStars: false, profession: undefined, claimed: 1, handBookState: State.Collected });
  expect([shown.hint.active, shown.heroStarNew.node.active, shown.professionalIcon.source]).toEqual([false, false, '']);
  await game.pass(0.1);
});

test.each([
  [{ starLevel: 3 }, 3, 'xingxing', 'xingxing3'],
  [{ starLevel: 3, isCanUpStar: true }, 4, 'xingxing', 'xingxing3'],
  [{ starLevel: 5, isCanUpStar: true }, 1, 'xxzi', 'xingxing3'],
  [{ starLevel: 25 }, 5, 'dxxjin', 'dxxhei'],
])('stars %j', async (stars, lit, picture, empty) => {
  await collector();
  const row = card(0).node.find('heroStarNew')!.getComponent(HandBookStarComp)!;
  row.data = stars;
  const shown = row.stars.filter(({ node }) => node.active);
  expect(shown).toHaveLength(lit);
  expect([shown[0]!, row.emptyStars[0]!].map(({ source }: GameSprite) => source.split('common_img_')[1])).toEqual([picture, empty]);
});
