/*
 * Shows the player's heroes, one for each family, as windows, and claims a packet from one family
 * or from those that are left. The view, the button for all and the activity's claims read their
 * state afresh through givers(), so they agree without a shared cache. A tap runs through #take or
 * #takeAll, which turn away what is already taken, into #receive, which sends the operation and
 * plays the cheer.
 */
import { HeroLO } from '#client/config/lo/HeroLO';
import { GeneralConfig } from '#client/core/constant/GeneralConfig';
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { ScrollerListComponent } from '#client/extension/list/ScrollerListComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { RegisterActConfig, type ActConfig, type Claim } from '#client/module/activity/ActivityConfig';
import { ActivityModule } from '#client/module/activity/ActivityModule';
import { ActivityBaseView } from '#client/module/activity/base/ActivityBaseView';
import { listOf } from '#client/module/activity/base/listOf';
import type { Giver } from '#client/module/activity/presents/ActView350Item';
import { HeroModule } from '#client/module/hero/HeroModule';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { EActivityType_Activity_Enum as Activity } from '#client/proxy/proto/ActivityProto';

const CODE = Activity.SpringFestivalRedpacket;
/** As many as the house shows at once. Where nobody lives whom one knows, it is dark. */
const WINDOWS = 8;
/**
 * Family 0 marks an empty window: #take and the list item test for it. With isTaken true the
 * window is drawn dark and without a packet.
 */
const STRANGER: Giver = { family: 0, code: 0, isTaken: true };

/** Every hero by his family, and whether he has given today's red packet. */
function givers(): Giver[] {
  const taken = listOf(ActivityModule.Ins.getData(CODE)?.taken);
  // Keyed by subType, so two heroes of one family become one entry. The code of the later one in
  // heroList wins, while the entry keeps the place of the first.
  const families = new Map([...HeroModule.Ins.heroList].map(({ code }) => [HeroLO.get(code)!.subType, code]));
  return [...families].map(([family, code]) => ({ family, code, isTaken: taken.includes(family) }));
}

/** Each hero lets today's red packet down from his window; who has given it sleeps. */
@RefClass
export class ActView350 extends ActivityBaseView<typeof CODE> {
  override skinName = 'activity/prefabs/views/ActView350';
  override readonly code = CODE;
  @child(ScrollerListComponent) accessor list_givers!: ScrollerListComponent<Giver>;
  @child(ListView) accessor list_inside!: ListView;
  @child(RoleSpine) accessor captain!: RoleSpine;
  @child(RoleSpine) accessor greeter!: RoleSpine;
  @child(CommonButtonComponent) accessor btn_all!: CommonButtonComponent;
  @child(GameButton) accessor btn_help!: GameButton;

  override addEvents(): void {
    super.addEvents();
    this.needs.tapItem(this.list_givers, (_node, index) => this.#take(this.list_givers.dataProvider[index]!));
    this.needs.tap(this.btn_all, this.#takeAll);
    this.needs.tap(this.btn_help, this.showHelp);
  }

  override updateView(params?: { activityCode?: number }): void {
    super.updateView(params);
    if (!this.info || !this.data) return;
    const all = givers();
    this.list_givers.hasPlayAnimation = false;
    // With 5 families 8 - 5 = 3 strangers are added; with 10 none are, and the list holds all 10.
    const strangers = Array.from({ length: Math.max(0, WINDOWS - all.length) }, () => STRANGER);
    // Number() makes false 0 and true 1, so those who still have a packet come first. The sort is
    // stable and works on a copy, and the strangers are appended afterwards so that they stay
    // last.
    this.list_givers.dataProvider = [...all.toSorted((one, other) => Number(one.isTaken) - Number(other.isTaken)), ...strangers];
    this.list_inside.dataProvider = GeneralConfig.convertRewardList(this.info.config[0]);
    this.captain.source = SummonerUtils.getSummonerSkinPath();
    // Counted from the real families; the strangers are not in this array.
    const left = all.filter(({ isTaken }) => !isTaken).length;
    this.btn_all.string = left ? i18n`全部收下 ×${left}` : i18n('明天再来');
    this.btn_all.color = left ? BTN_COLOR.YELLOW : BTN_COLOR.GRAY;
  }

  #take({ family, isTaken }: Giver): void {
    // A stranger counts as taken, so without this check a tap on an empty window would show the
    // message below.
    if (!family) return;
    if (isTaken) return PopMgr.Ins.show(i18n('已领取'));
    this.#receive({ id: family });
  }

  #takeAll(): void {
    // Also true of an empty list, so a player without heroes gets this message and nothing is
    // sent.
    if (givers().every(({ isTaken }) => isTaken)) return PopMgr.Ins.show(i18n('今天的都收下了，明天再来'));
    this.#receive({});
  }

  #receive(values: object): void {
    this.operate(values);
    for (const figure of [this.captain, this.greeter]) figure.playThen('cheer', () => figure.play(ROLE_ACTION.DJ, true));
  }
}

@RegisterActConfig(CODE)
export class ActConfig350 implements ActConfig {
  view = ActView350;
  /**
   * Offers one claim with the same empty values that #takeAll sends, as long as at least one
   * family has not given yet.
   */
  moduleInfo = { claims: (): Claim[] => (givers().some(({ isTaken }) => !isTaken) ? [{ values: {}, operates: true }] : []) };
}
