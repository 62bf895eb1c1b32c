import { HangUpLO } from '#client/config/lo/HangUpLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { child } from '#client/extension/prefab/child';
import { SubView } from '#client/extension/ui/SubView';
import { HangupRoundTypeIcon, HangUpModuleEventType as Event } from '#client/module/hangup/HangUpEnum';
import { HangUpModule } from '#client/module/hangup/HangUpModule';
import { HangupPathUtils } from '#client/module/hangup/HangupPathUtils';
import { lookOf } from '#client/rules/battle/look';
import { leaderOf, type Progress } from '#client/rules/campaign';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** The places on the rope; the present wave hangs at 1, and outside of 0 to 2 nothing is seen. */
const config = {
  [-1]: { x: -250, y: 10, scale: 0.3, opacity: 0 },
  0: { x: -143, y: 10, scale: 0.7, opacity: 255 },
  1: { x: 0, y: 16, scale: 1, opacity: 255 },
  2: { x: 143, y: 10, scale: 0.7, opacity: 255 },
  3: { x: 250, y: 10, scale: 0.3, opacity: 0 },
} as const;
const SLIDE = 0.45;
/** Whoever comes home sees the lamps light up, one after the other. */
const [UNLIT, LIT] = ['#6A64A0', '#FFFFFF'];
const LIGHTING = 0.28;

/** The waves as lanterns: the last one, the present one and those that follow. */
export class WaveStrip extends SubView {
  @child(Node) accessor icons!: Node;
  @child(Node) accessor light!: Node;
  @child(GameLabel) accessor lb_wave_name!: GameLabel;
  @child(GameLabel) accessor lb_wave!: GameLabel;
  #shown: Progress | null = null;
  /** By their places, from the left. */
  #lanterns: GameSprite[] = [];

  override init(node: Node): void {
    super.init(node);
    this.#lanterns = this.icons.children.map((icon) => icon.getComponent(GameSprite)!);
  }

  override addEvents(): void {
    this.needs.listen(HangUpModule.Ins, Event.ChallengeInfoUpdate, this.#update);
    this.#update();
  }

  /** Whoever closes the screen in the middle of a slide finds it done. */
  override removeEvents(): void {
    for (const { node } of this.#lanterns) stopTweens(node);
    stopTweens(this.light);
    this.light.opacity = 255;
    if (this.#shown) this.#hang();
  }

  #update(): void {
    const { sectionId, round } = HangUpModule.Ins.challengeInfo ?? {};
    const before = this.#shown;
    if (!sectionId || !round || (before?.sectionId === sectionId && before.round === round)) return;
    this.#shown = { sectionId, round };
    this.lb_wave_name.string = i18n`第${sectionId}关`;
    this.lb_wave.string = `${round}/${HangUpLO.get(sectionId)!.round!.length}`;
    if (before) this.#slide(before);
    else {
      this.#hang();
      this.#lightUp();
    }
  }

  /** `offset` counts from the present wave; past the end the next section begins. Whoever leads the wave looks out. */
  _updateSectionIcon(sprite: GameSprite, sectionId: number, round: number, offset: number): void {
    const waves = HangUpLO.get(sectionId)?.round?.length ?? 0;
    const position = round + offset;
    const { Ins } = HangUpModule;
    const wave = position <= waves ? { sectionId, round: position } : { sectionId: sectionId + 1, round: position - waves };
    const isThere = offset < 0 || HangUpLO.get(wave.sectionId) !== null;
    const icon = offset < 0 ? 'common_icon_ytg' : HangupRoundTypeIcon[Ins.getRoundType(wave.sectionId, wave.round)];
    sprite.source = isThere ? HangupPathUtils.getUIPath(icon) : '';
    const guest = offset < 0 || !isThere ? null : lookOf(leaderOf(wave));
    sprite.node.children[0]!.getComponent(GameSprite)!.source = guest?.avatar3 ? ResPathUtils.getShuzhiPath(guest.avatar3) : '';
  }

  #lightUp(): void {
    this.light.opacity = 0;
    tween(this.light).delay(2 * LIGHTING).to(LIGHTING, { opacity: 255 }).start();
    this.#lanterns.forEach((lantern, place) => {
      lantern.color = UNLIT;
      tween(lantern.node).delay(LIGHTING * (place + 1)).call(() => (lantern.color = LIT)).start();
    });
  }

  #hang(): void {
    const { sectionId, round } = this.#shown!;
    this.#lanterns.forEach((lantern, place) => {
      lantern.color = LIT;
      this._updateSectionIcon(lantern, sectionId, round, place - 1);
      Object.assign(lantern.node, config[place as 0 | 1 | 2 | 3]);
    });
  }

  /** Everything moves on by one place, and the lantern that has left waits at the other end. */
  #slide({ sectionId, round }: Progress): void {
    this.#lanterns.forEach((lantern, place) => {
      stopTweens(lantern.node);
      lantern.color = LIT;
      this._updateSectionIcon(lantern, sectionId, round, place === 1 ? -1 : place - 1);
      Object.assign(lantern.node, config[place as 0 | 1 | 2 | 3]);
      tween(lantern.node).to(SLIDE, config[(place - 1) as -1 | 0 | 1 | 2], easing.backOut).start();
    });
    const [gone] = this.#lanterns.splice(0, 1);
    this.#lanterns.push(gone!);
    tween(gone!.node).delay(SLIDE).call(() => this.#hang()).start();
  }
}
