/*
 * Offers the toys to the hand book: the data of their bookmark, the order of their cards and the
 * entries from `HeroArtifactModule`. It has no `filterConfig`, so the main view gives this type no
 * filter tabs.
 */
import { defaultSortFunc, type HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBook_Type, typeButton, type IHandBoolSelector } from '#client/module/handBook/selectors/IHandBoolSelector';
import { HeroArtifactModule } from '#client/module/heroArtifact/HeroArtifactModule';
import { NoticeType } from '#client/module/notice/NoticeType';

export class HandBookArtifactSelector implements IHandBoolSelector {
  readonly desc = '玩具';
  readonly handBookType = HandBook_Type.Toy;
  readonly btnData = typeButton(HandBook_Type.Toy, '玩 具', 'wanju', NoticeType.handBookArtifact);
  readonly sortConfig = { defaultSortFunc };

  getAllInfo(): HandBookEntry[] {
    return HeroArtifactModule.Ins.heroArtifactBookConfig;
  }
}
