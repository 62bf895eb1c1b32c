/*
 * Shows how many strikes each tower of the other guild has taken, and offers a button for throwing
 * another while bolts are left. Two prefabs are loaded independently, the marks per route and the
 * single button, and both start out inactive. Whichever arrives last makes the first effective
 * refresh. After that, war and guild events run the same refresh, which derives everything anew
 * from the war module.
 */
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { i18n } from '#client/extension/i18n/i18n';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { GuildModule } from '#client/module/guild/GuildModule';
import { GuildModuleEventType } from '#client/module/guild/GuildModuleEventType';
import { GuildWarEventType as Event } from '#client/module/guildWar/GuildWarEventType';
import { GuildWarTowerPos } from '#client/module/guildWar/GuildWarType';
import { GuildWarSelectRocketViewVo } from '#client/module/guildWar/views/GuildWarSelectRocketView';
import { GuildWarSubView } from '#client/module/guildWar/views/GuildWarSubView';
import { GuildWarStatus_Guild_Enum as Status } from '#client/proxy/proto/GuildProto';
import { ROUTES } from '#client/rules/guildWar';
import type { Node } from '#engine/Node';

const LightingBtnPos = { x: 291, y: -262 };

/** Lightning over the other guild's towers: what has struck them, and what can still be thrown. */
export class GuildWarMainLightingSubView extends GuildWarSubView {
  readonly #marks = new Map<number, Node>();
  #button: Node | null = null;

  override initRunData(): void {
    // The button doubles as the sign that loading has been done, so a second run refreshes and
    // adds no further nodes.
    if (this.#button) return this.#refresh();
    this.load('lighting_about', (make) => {
      for (const route of ROUTES) {
        const node = make();
        const [x, y] = GuildWarTowerPos[route]![1];
        this.root.find('light_about_gp')!.addChild(node);
        node.setPosition(x, y - 20);
        node.active = false;
        this.#marks.set(route, node);
      }
      this.#refresh();
    });
    this.load('use_lighting_btn', (make) => {
      this.#button = make();
      this.root.find('lighting_gp')!.addChild(this.#button);
      this.#button.setPosition(LightingBtnPos.x, LightingBtnPos.y);
      this.#button.active = false;
      // The button may arrive after addEvents has run, which skips a missing button, so the tap is
      // registered here too.
      this.#listen();
      this.#refresh();
    });
  }

  override addEvents(): void {
    this.needs.listen(this.war, Event.ZmInfoUpdate, this.#refresh);
    this.needs.listen(this.war, Event.GuildWarStatusUpdate, this.#refresh);
    this.needs.listen(GuildModule.Ins, GuildModuleEventType.GuildPlayerGuildUpdate, this.#refresh);
    if (this.#button) this.#listen();
  }

  #listen(): void {
    this.needs.tap(this.#button!.getComponent(GameButton)!, () => openView('GuildWarSelectRocketView', UILayerType.View, new GuildWarSelectRocketViewVo()));
  }

  #refresh(): void {
    // Either load may finish first; until both the button and the marks exist there is nothing
    // complete to draw, and the later callback calls again.
    if (!this.#button || !this.#marks.size) return;
    const { status } = this.war.getCurPhaseInfo();
    const { self, opponent } = this.war;
    const canStrike = status === Status.Adjust || status === Status.LockTeam;
    // All of this must hold at once: a phase that allows striking, a known opponent, the player
    // enrolled, and at least one bolt left. With self null, the comparison with true fails and the
    // button stays hidden.
    this.#button.active = canStrike && opponent !== null && self?.selfEnrolled === true && self.bolts > 0;
    this.#button.find('lighting_num_lb')!.getComponent(GameLabel)!.string = i18n`×${self?.bolts ?? 0}`;
    for (const [route, mark] of this.#marks) {
      const strikes = this.war.getOpponentRoute(route)?.strikes ?? 0;
      // Marks outlast the button: they stay through Battle, while throwing ends with LockTeam. The
      // range check relies on the numeric order of the status values.
      mark.active = strikes > 0 && status >= Status.Adjust && status <= Status.Battle;
      mark.find('num_lb')!.getComponent(GameLabel)!.string = `×${strikes}`;
    }
  }
}
