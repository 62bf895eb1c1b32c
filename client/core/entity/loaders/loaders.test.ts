import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroArtifactLO } from '#client/config/lo/HeroArtifactLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import { ShopLO } from '#client/config/lo/ShopLO';
import { RewardList } from '#client/config/RewardList';
import { BaseItemType } from '#client/core/constant/screen';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { beforeEach, expect, test, vi } from 'vitest';
import '#client/core/entity/loaders';
import { List } from '#client/extension/basecore/List';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { standIn } from '#tests/standIn';

beforeEach(() => {
  vi.spyOn(AvatarLO, 'get').mockReturnValue({ avatar: 'head_fox', avatar3: 'square_fox' } as AvatarLO);
  vi.spyOn(HeroLO, 'get').mockReturnValue({ name: '狐狸', color: 5, initStar: 3 } as HeroLO);
  vi.spyOn(HeroArtifactLO, 'get').mockReturnValue({ name: '小熊', color: 4, sectionLevel: 2 } as HeroArtifactLO);
  vi.spyOn(ItemLO, 'get').mockReturnValue({ name: '苹果', goodsId: 70 } as ItemLO);
  vi.spyOn(ShopLO, 'get').mockReturnValue({
    type: 1,
    costs: new RewardList(),
    goods: new RewardList(List.fromValues([{ type: 3, code: 7, num: 2 }])),
  } as ShopLO);
  // Code 1 names 23 as its second currency; the 0 of code 2 means there is none.
  const money = [{ code: 1, re_code: 23 }, { code: 2, re_code: 0 }].map((row) => ({ ...row, type: Kind.EEntityTypeMoney }));
  // Only the rows are replaced, so the search by type and code is the real one.
  vi.spyOn(PropertyColorLO, 'store', 'get').mockReturnValue(List.fromValues(money as PropertyColorLO[]));
  // Vitest runs a function returned from `beforeEach` after the test, which takes the replacements
  // off again.
  return () => vi.restoreAllMocks();
});

const loaderOf = (type: Kind, code: number, more = {}) => EntityDataLoader.Ins.getDataLoader({ type, code, ...more })!;

test('a currency counts the one that stands for it, and an unknown one is told', () => {
  standIn('WalletModule', class {
    static Ins = { getCurrency: (code: number) => code * 10 };
  });
  // The wallet holds ten times the code: 10 + 230 = 240 for code 1, and 20 for code 2.
  expect([1, 2].map((code) => loaderOf(Kind.EEntityTypeMoney, code).hasNum)).toEqual([240, 20]);
  expect(() => loaderOf(Kind.EEntityTypeMoney, 99).name).toThrow('货币配置不存在 code: 99');
});

// The same reference number 0 vanishes from a hero's icon but stays on a toy's. Stars come from
// the row, 3 or 2, and special ones from the owned data: transform level 25 gives floor(25 / 10) =
// 2.
test.each([
  ['a hero to win', Kind.EEntityTypeHero, 41, { num: 1 }, { num: 1, level: -1, stars: 3, special: 0 }],
  ['no hero at all', Kind.EEntityTypeHero, 41, { num: 0 }, { num: undefined, level: -1, stars: 3, special: 0 }],
  ['an owned hero', Kind.EEntityTypeHero, 41, { num: 1, originData: { level: 8, transformLevel: 25 } }, { num: undefined, level: 8, stars: 3, special: 2 }],
  ['a toy to win', Kind.EEntityTypeHeroArtifact, 5, { num: 0 }, { num: 0, level: -1, stars: 2, special: 0 }],
  ['an owned toy', Kind.EEntityTypeHeroArtifact, 5, { originData: { num: 4, level: 0, sectionLevel: 1 } }, { num: 4, level: -1, stars: 2, special: 1 }],
])('the icon of %s', (_name, type, code, reference, expected) => {
  standIn('HeroTransformUtil', class {
    static getTransformSectionByLevel = (level: number) => Math.floor(level / 10);
  });
  const { num, level, starInfo } = loaderOf(type, code, reference).getItemRenderData(BaseItemType.Plus);
  expect({ num, level, stars: starInfo!.starLevel, special: starInfo!.customStarImg.length }).toEqual(expected);
});

// The item's goods have id 70 and hold 2 apiece: 5 missing need 3 packs, and a surplus still
// offers 1. With 71 on sale there is no record for 70, so nothing opens.
test.each([
  [5, 0, 70, 3],
  [5, 7, 70, 1],
  [5, 3, 71, null],
])('of %d apples %d are there; the shop sells pairs of %d', (wanted, has, sold, offered) => {
  const open = vi.spyOn(UIMgr.Ins, 'open').mockReturnValue();
  standIn('BagModule', class {
    static Ins = { getItemNumByID: () => has };
  });
  standIn('ShopModule', class {
    /**
     * Calls back at once, so the view has been asked for by the time `showBuyView` returns.
     */
    static Ins = { getShopInfo: (_type: number, done: () => void) => done(), curShopInfo: { buyRecords: [{ id: sold, grid: 4 }] } };
  });
  standIn('ShopBuyNumView');
  loaderOf(Kind.EEntityTypeItem, 7, { num: wanted }).showBuyView();
  // Without a call the empty list leaves `data` undefined, which the next line turns into the null
  // of the table.
  const [, , data] = (open.mock.calls[0] ?? []) as unknown as [unknown, unknown, { buyNum: number; grid: number }?];
  expect(data ? [data.buyNum, data.grid] : null).toEqual(offered && [offered, 4]);
});
