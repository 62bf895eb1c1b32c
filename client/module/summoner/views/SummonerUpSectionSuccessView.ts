import { RefClass } from '#client/extension/basecore/RefDecorator';
import { i18n } from '#client/extension/i18n/i18n';
import { GrowthSuccessView } from '#client/module/hero/views/GrowthSuccessView';
import { SummonerModule } from '#client/module/summoner/SummonerModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { sectionChanges } from '#client/module/summoner/utils/sectionChanges';

/** The summoner has reached his next section. */
@RefClass
export class SummonerUpSectionSuccessView extends GrowthSuccessView {
  override updateView(): void {
    this.attrs.dataProvider = sectionChanges(SummonerModule.Ins.info!.sectionLevel);
    this.skills.active = this.heroStarBig.node.active = false;
    this.heroDynamicModel.model = SummonerUtils.getSummonerSkinPath();
    this.prepare(i18n('升阶成功'));
  }
}
