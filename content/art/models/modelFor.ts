import { castNames, roleOf } from '#content/art/models/cast';
import { creature } from '#content/art/models/creature';
import type { Model } from '#content/art/models/Model';
import { MOVEMENTS } from '#content/art/models/movements';

/** Every character that has a name of its own. */
export const namedModels = () => castNames().map((name) => `model/${name}/${name}`);

/** The model of any path. */
export function modelFor(key: string): Model {
  return { rig: creature(roleOf(key.slice(key.lastIndexOf('/') + 1))), actions: MOVEMENTS };
}

/** Whether a path names a model and no picture. */
export const isModel = (key: string) => /^model\/|(?:^|\/)(?:new_)?spine\//.test(key);
