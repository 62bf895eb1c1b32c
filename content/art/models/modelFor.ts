import { effectActions } from '#content/art/effects/actions';
import { cups, cushionTower, nightLamp, pillowBurst } from '#content/art/effects/bedroom';
import { bowl } from '#content/art/effects/bowl';
import { bus } from '#content/art/effects/bus';
import { camp } from '#content/art/effects/camp';
import { capsule } from '#content/art/effects/capsule';
import { clawMachine } from '#content/art/effects/clawMachine';
import { curtain } from '#content/art/effects/curtain';
import { die } from '#content/art/effects/die';
import { dogBus } from '#content/art/effects/dogBus';
import { festivalFloat } from '#content/art/effects/festivalFloat';
import { gardener } from '#content/art/effects/gardeners';
import { lanterns } from '#content/art/effects/lanterns';
import { mess } from '#content/art/effects/mess';
import { opening } from '#content/art/effects/opening/opening';
import { pieces } from '#content/art/effects/pieces';
import { pointer } from '#content/art/effects/pointer';
import { thingModel } from '#content/art/effects/props';
import { singingBox } from '#content/art/effects/singingBox';
import { skillEffect } from '#content/art/effects/skills/skillEffect';
import { musicBox, robotArm } from '#content/art/effects/workshop';
import { snore } from '#content/art/effects/snore';
import { steam } from '#content/art/effects/steam';
import { wildlife } from '#content/art/effects/wildlife';
import { fishModel } from '#content/art/fish/fishModel';
import { ambient } from '#content/art/fishing/ambient';
import { fisher } from '#content/art/fishing/fisher';
import { washer } from '#content/art/fishing/washer';
import { castNames, figureOf, isKnown } from '#content/art/figures/cast';
import { figureRig } from '#content/art/models/figureRig';
import type { Model } from '#content/art/models/Model';
import { JOINTS } from '#content/art/models/moves/joints';
import { movesOf } from '#content/art/models/moves/movesOf';
import { MODEL_PATHS } from '#content/art/models/paths';

/** Every character that has a name of its own, and every effect that the game is known to ask for. */
export const namedModels = () => [...castNames().map((name) => `model/${name}/${name}`), ...MODEL_PATHS];

/** Whether a path names a model and no picture. */
export const isModel = (key: string) =>
  /^model\/|^activity\/ui\/356\/auto\/|^battleSkillRes\/prefabs\/|(?:^|\/)(?:new_)?spine\/|\/effect\/|\/texiao\/|^friendPet\/new_ui\/interactImg\/.+\//.test(key);

/** Models that are built in a way of their own, by the end of their path. */
const SPECIAL: [pattern: RegExp, make: (name: string) => Model][] = [
  [/^battleSkillRes\//, skillEffect],
  [/^guide\/spine\/(?!common)/, opening],
  [/\/ui_bashi$/, bus],
  [/\/dogBus$/, dogBus],
  [/\/ui_goupen_0\d$/, bowl],
  [/\/common_ta_0[12]$/, cushionTower],
  [/\/common_sj_0[12]$/, nightLamp],
  [/\/ui_fangyuta_\w+$/, pillowBurst],
  [/\/ui_jiangbei$/, cups],
  [/\/ui_gc$/, curtain],
  [/\/(?:touzi|dice)$/, die],
  [/\/camp$/, camp],
  [/\/wildlife$/, wildlife],
  [/\/snore$/, snore],
  [/\/ui_huache$/, festivalFloat],
  [/\/356\/.*\/(?:nsj_im_goutou|stpd_img_zz|common_tou|ui_zhdx|ui_htpd)$/, gardener],
  [/\/steam$/, steam],
  [/\/ui_(?:cj2?|jiayuan|ljt)$/, mess],
  [/\/common_denglu\w*$/, lanterns],
  [/\/common_zhiyinquan$/, pointer],
  [/\/ui_baoxiang\w*$/, singingBox],
  [/\/ui_hdxwj_(?:zi|lan|cheng|hong|huang)$/, capsule],
  [/\/ui_zhuawawa$/, clawMachine],
  [/\/ui_jixiebi$/, robotArm],
  [/\/ui_yinyuehe$/, musicBox],
];

/** Two models, from before and behind, but one animal. */
const ICE_SELLER = 'activity/new_ui/Lantern/new_spine/fwy_';

/** The model of any path: a character, a scene, a thing that moves, or an effect made of light. */
export function modelFor(key: string): Model {
  const name = key.slice(key.lastIndexOf('/') + 1);
  if (/^fish_/.test(name)) return fishModel(name);
  if (key.startsWith('fishing/spine/fisher/')) return fisher(name);
  if (name === 'washer') return washer();
  if (key === 'fishing/spine/water/water') return ambient();
  if (key.startsWith('model/') || isKnown(name)) {
    const figure = figureOf(key.startsWith(ICE_SELLER) ? 'fwy_z_01' : name);
    // Screens show the player's own ones more than twice as large.
    const density = /^(?:hero|summoner)_/.test(name) ? 3 : 2;
    return { rig: figureRig(figure), actions: movesOf(figure.moves, figure.flies), joints: JOINTS, density };
  }
  const special = SPECIAL.find(([pattern]) => pattern.test(key));
  if (special) return special[1](name);
  return thingModel(name) ?? { rig: pieces(`effect_${name}`), actions: effectActions(name), sheet: 'model/skeletons/effects' };
}
