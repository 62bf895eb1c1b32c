import { GameLabel } from '#client/extension/display/GameLabel';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import type { ListView } from '#client/extension/list/ListView';
import { EventSubView } from '#client/extension/ui/SubView';
import { modelPath } from '#client/module/battle/scene/modelPath';
import { SummonerUtils } from '#client/module/summoner/SummonerUtils';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import type { BattleEntityResultVo, BattleEntityVo, BattleTeamVo } from '#client/rules/battle/BattleVo';
import { lookOf } from '#client/rules/battle/look';
import { easing } from '#engine/easing';
import type { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

const RIDERS = 5;
/** Where they ride: so far from the middle of the beam at its end, and from each other. */
const [END, APART] = [278, 60];
/** Of two teams that sit opposite each other the strongest ride, with more room. */
const DUEL = { riders: 3, apart: 86 };
/** A monster rides alone. */
const ALONE = { x: 184, scale: 1.34 };
const RIDER = 0.9;
/** Where the heaviest hangs, and on what the others stand: from there to the middle of a weight of full size. */
const [HOOK, GROUND, HALF] = [{ x: -178, y: -8 }, -205, 195];
type Pile = { size: number; places: readonly (readonly [x: number, storey: number])[]; captain?: { y: number; scale: number } };
/** How the others stand beside it, by their number, the best first. While there is room for him, so does the captain. */
const PILES: readonly Pile[] = [
  { size: 0, places: [], captain: { y: GROUND, scale: 1.9 } },
  { size: 0.72, places: [[152, 0]] },
  { size: 0.54, places: [[62, 0], [240, 0]], captain: { y: -48, scale: 1.25 } },
  { size: 0.46, places: [[152, 1], [66, 0], [238, 0]] },
  { size: 0.46, places: [[66, 1], [238, 1], [66, 0], [238, 0]] },
];
const STOREY = 196;
/** The seesaw alone, or above names and prizes, which lie so high and are so large. */
const SEESAW = { alone: { y: 44, scale: 1 }, above: { y: 250, scale: 1 } };
const WAYS = { alone: { y: 26, scale: 0.93 }, below: { y: -16, scale: 0.75 } };
const CLOTH = { top: 448, scale: 0.86 };
/** In degrees: with hardly any life left to the winners, and with all of it. */
const [LEVEL, STEEP] = [2, 11];

/** A lost fight: whoever has won weighs more, and little was missing where the beam is nearly level. */
export class BattleSeesaw extends EventSubView {
  show(own: BattleTeamVo | undefined, other: BattleTeamVo | undefined, results: readonly BattleEntityResultVo[]): void {
    const foes = strongestFirst(other);
    const isDuel = other?.baseInfo != null;
    const share = lifeLeft(foes, results);
    const apart = isDuel ? DUEL.apart : APART;
    this.#seat('own', strongestFirst(own).slice(0, isDuel ? DUEL.riders : RIDERS), -1, ROLE_ACTION.JS, apart);
    this.#seat('other', foes.slice(0, isDuel ? DUEL.riders : 1), 1, 'cheer', apart);
    const foe = this.ResBase.getNode('gp_foe');
    foe.active = !isDuel && foes.length > 0;
    if (foe.active) {
      this.ResBase.getComponent('lb_foe', GameLabel).string = (foes[0] && lookOf(foes[0].code, foes[0].dermaCode)?.name) ?? '';
      this.ResBase.getComponent('lb_left', GameLabel).string = i18n`还剩${Math.ceil(share * 100)}%`;
      this.ResBase.getComponent('bar_left', commonProgressBar).init(share, 1);
    }
    const beam = this.ResBase.getNode('beam');
    stopTweens(beam);
    beam.angle = 0;
    tween(beam).delay(0.3).to(0.5, { angle: -(LEVEL + (STEEP - LEVEL) * share) }, easing.backOut).start();
  }

  /** Names and prizes lie between the seesaw and the ways to become stronger. */
  makeRoom(cloth: Node, isFilled: boolean, hasPrizes: boolean): void {
    Object.assign(this.ResBase.getNode('gp_seesaw'), isFilled ? SEESAW.above : SEESAW.alone);
    Object.assign(this.ResBase.getNode('gp_strong'), hasPrizes ? WAYS.below : WAYS.alone);
    this.ResBase.getNode('hook').active = !isFilled;
    if (isFilled) this.ResBase.getNode('gp_foe').active = false;
    cloth.scale = CLOTH.scale;
    cloth.y = CLOTH.top - (cloth.height / 2) * CLOTH.scale;
  }

  /** The heaviest hangs alone, the others stand beside it. */
  hang(ways: ListView): void {
    const { size, places, captain } = PILES[Math.max(0, ways.dataProvider.length - 1)]!;
    ways.getItemByIndex(0)?.setPosition(HOOK.x, HOOK.y);
    places.forEach(([x, storey], place) => {
      const node = ways.getItemByIndex(place + 1)!;
      node.scale = size;
      node.setPosition(x, GROUND + HALF * size + STOREY * storey);
    });
    const model = this.ResBase.getComponent('captain', RoleSpine);
    model.node.active = captain !== undefined;
    if (!captain) return;
    Object.assign(model.node, captain, { scaleX: -captain.scale });
    model.source = SummonerUtils.getSummonerSkinPath();
  }

  #seat(side: 'own' | 'other', riders: readonly BattleEntityVo[], end: 1 | -1, action: string, apart: number): void {
    const isAlone = side === 'other' && riders.length === 1;
    for (let place = 0; place < RIDERS; place++) {
      const node = this.ResBase.getNode(`${side}${place}`);
      const rider = riders[place];
      const look = rider && lookOf(rider.code, rider.dermaCode);
      node.active = look != null;
      if (!look) continue;
      node.x = isAlone ? ALONE.x : end * (END - place * apart);
      node.scale = isAlone ? ALONE.scale : RIDER;
      node.scaleX = -end * node.scaleY;
      const model = node.getComponent(RoleSpine)!;
      model.source = modelPath(look.model);
      model.playAction(action, true);
    }
  }
}

const strongestFirst = (team: BattleTeamVo | undefined): BattleEntityVo[] => [...team?.entities ?? []].sort((a, b) => b.lifeMax - a.lifeMax);

/** Of all that they had. */
function lifeLeft(team: readonly BattleEntityVo[], results: readonly BattleEntityResultVo[]): number {
  const left = team.reduce((sum, { entityId }) => sum + (results.find((result) => result.entityId === entityId)?.life ?? 0), 0);
  return left / Math.max(1, team.reduce((sum, { lifeMax }) => sum + lifeMax, 0));
}
