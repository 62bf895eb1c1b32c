/*
 * Offers the heroes to the hand book, with a filter tab for each profession. `filterConfig` pairs
 * the tabs with the test for a card: the main view picks a filter from `data` by the index of the
 * tab and passes it to `filterFunc`.
 */
import { PROFESSION_CONFIG, PROFESSIONS } from '#client/core/constant/hero';
import { defaultSortFunc, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBook_Type, typeButton, type HandBookFilter, type IHandBoolSelector } from '#client/module/handBook/selectors/IHandBoolSelector';
import { HeroModule } from '#client/module/hero/HeroModule';
import { NoticeType } from '#client/module/notice/NoticeType';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';

type ProfessionFilter = HandBookFilter & { profession: Profession };

export class HandbookHeroSelector implements IHandBoolSelector<ProfessionFilter> {
  readonly desc = '宠物';
  readonly handBookType = HandBook_Type.Hero;
  readonly btnData = typeButton(HandBook_Type.Hero, '宠 物', 'chongwu', NoticeType.handBookHero);
  readonly sortConfig = { defaultSortFunc };
  /**
   * The tabs are built once, when the selector is created, and follow the order of `PROFESSIONS`.
   */
  readonly filterConfig = {
    data: PROFESSIONS.map((profession) => ({ profession, icon: PROFESSION_CONFIG[profession].tabIcon, name: PROFESSION_CONFIG[profession].name })),
    filterFunc: ({ profession }: ProfessionFilter, entry: HandBookEntry) => entry.profession === profession,
  };

  getAllInfo(): HandBookEntry[] {
    return HeroModule.Ins.getHandBookAllConfig;
  }
}
