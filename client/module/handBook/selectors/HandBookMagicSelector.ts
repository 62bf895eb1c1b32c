/*
 * Offers the magicals to the hand book, with the entries taken from `MagicalModule` and no
 * filters. Its type, `Magic`, is the one for which the bookmark checks the unlock state and may
 * turn grey.
 */
import { defaultSortFunc, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBook_Type, typeButton, type IHandBoolSelector } from '#client/module/handBook/selectors/IHandBoolSelector';
import { MagicalModule } from '#client/module/magical/MagicalModule';
import { NoticeType } from '#client/module/notice/NoticeType';

export class HandBookMagicSelector implements IHandBoolSelector {
  readonly desc = '神器';
  readonly handBookType = HandBook_Type.Magic;
  readonly btnData = typeButton(HandBook_Type.Magic, '神 器', 'chongwu', NoticeType.handBookMagic);
  readonly sortConfig = { defaultSortFunc };

  getAllInfo(): HandBookEntry[] {
    return MagicalModule.Ins.getMagicHandBookData();
  }
}
