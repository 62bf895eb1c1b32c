import { effectActions } from '#content/art/effects/actions';
import { pieces } from '#content/art/effects/pieces';
import { propModel } from '#content/art/effects/props';
import { staged } from '#content/art/effects/scenes';
import { castNames, isKnown, roleOf } from '#content/art/models/cast';
import { creature } from '#content/art/models/creature';
import type { Model } from '#content/art/models/Model';
import { MOVEMENTS } from '#content/art/models/movements';
import { MODEL_PATHS } from '#content/art/models/paths';

/** Every character that has a name of its own, and every effect that the game is known to ask for. */
export const namedModels = () => [...castNames().map((name) => `model/${name}/${name}`), ...MODEL_PATHS];

/** Whether a path names a model and no picture. */
export const isModel = (key: string) => /^model\/|(?:^|\/)(?:new_)?spine\/|\/effect\/|^friendPet\/new_ui\/interactImg\/.+\//.test(key);

/** The model of any path: a character, a scene, a thing that moves, or an effect made of light. */
export function modelFor(key: string): Model {
  const name = key.slice(key.lastIndexOf('/') + 1);
  if (key.startsWith('model/') || isKnown(name)) return { rig: creature(roleOf(name)), actions: MOVEMENTS };
  return staged(key) ?? propModel(name) ?? { rig: pieces(`effect_${name}`), actions: effectActions(name), sheet: 'model/skeletons/effects' };
}
