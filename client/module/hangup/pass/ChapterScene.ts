import { HangUpChapterLO } from '#client/config/lo/HangUpChapterLO';
import { HangUpLO } from '#client/config/lo/HangUpLO';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { GameSprite } from '#client/extension/display/GameSprite';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { SubView } from '#client/extension/ui/SubView';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { seatTeam } from '#client/module/hangup/offline/seatTeam';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { lookOf } from '#client/rules/battle/look';
import { leaderOf } from '#client/rules/campaign';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { tween } from '#engine/tween';

const LAMP = 'hangup/new_ui/end/lamp';
const MIDDLE = 2;
/** In seconds: between one who jumps and his neighbour, and until the boss's lamp has been lifted to its rope. */
const [NEXT, LIFT] = [0.06, 0.5];
/** From there the captain lifts it. */
const LOW = { x: 10, y: 20, scale: 0.8 };
/** How much of its colours a lamp shows that still waits for its boss. */
const WAITING = '#8A86B8';

/** The picture of a chapter's end: who stands there, and which lamps burn. */
export class ChapterScene extends SubView {
  /** The boss has given back his lamp: the captain hangs it up, and all are glad. */
  celebrate(sectionId: number): void {
    this.#gather('gp_winners', 'captain', 'cheer');
    const boss = this.#bossOf(sectionId);
    const spine = this.ResBase.getComponent('boss', RoleSpine);
    spine.source = boss ? modelPath(boss.model) : '';
    spine.playAction('cheer', true);
    const { chapterID } = HangUpLO.get(sectionId)!;
    this.ResBase.getNode('gp_lamps').children.forEach((node, place) => {
      const chapter = HangUpChapterLO.get(chapterID + place - MIDDLE);
      const isLit = place <= MIDDLE;
      node.active = chapter !== null;
      if (!chapter) return;
      const [lamp, guest] = ['lamp', 'guest'].map((name) => node.find(name)!.getComponent(GameSprite)!);
      node.find('glow')!.active = isLit;
      lamp!.source = isLit ? LAMP : place === MIDDLE + 1 ? `${LAMP}_next` : `${LAMP}_dark`;
      guest!.source = ResPathUtils.getShuzhiPath(this.#bossOf(lastSectionOf(chapter.id))?.avatar3 ?? '');
      guest!.color = isLit ? '#FFFFFF' : WAITING;
      if (place === MIDDLE) this.needs.add(this.#hang(node));
    });
  }

  /** Wet, but together; the puddle shows how they will come back. */
  comfort(): void {
    for (const spine of this.#gather('gp_losers', 'captain2', ROLE_ACTION.JS)) this.needs.add(shiver(spine));
    this.#gather('gp_reflection', null, 'cheer');
    for (const { node } of this.ResBase.getNode('gp_reflection').getComponentsInChildren(RoleSpine)) {
      node.scaleY = -Math.abs(node.scaleY);
    }
  }

  #gather(places: string, captain: string | null, action: string): RoleSpine[] {
    const team = this.ResBase.getNode(places);
    seatTeam(team);
    const spines = team.getComponentsInChildren(RoleSpine);
    if (captain) {
      const spine = this.ResBase.getComponent(captain, RoleSpine);
      spine.source = SummonerUtils.getSummonerSkinPath();
      spines.push(spine);
    }
    spines.forEach((spine, index) => this.needs.later(NEXT * index, () => spine.playAction(action, true)));
    return spines;
  }

  #hang(node: Node): () => void {
    const { x, y, scale } = node;
    Object.assign(node, LOW);
    const lift = tween(node).to(LIFT, { x, y, scale }, easing.backOut).start();
    return () => {
      lift.stop();
      Object.assign(node, { x, y, scale });
    };
  }

  #bossOf(sectionId: number) {
    return lookOf(leaderOf({ sectionId, round: 1 }));
  }
}

/** Whoever is wet shivers now and then. */
function shiver(spine: RoleSpine): () => void {
  const { node } = spine;
  const { x } = node;
  const shiver = tween(node).to(0.05, { x: x + 2 }).to(0.05, { x: x - 2 }).to(0.05, { x: x + 2 }).to(0.05, { x }).delay(0.9 + Math.abs(x) / 300).repeat(
    Infinity,
  ).start();
  return () => {
    shiver.stop();
    node.x = x;
  };
}

const lastSectionOf = (chapter: number): number => HangUpLO.store.getValues().findLast(({ chapterID }) => chapterID === chapter)?.id ?? 1;
