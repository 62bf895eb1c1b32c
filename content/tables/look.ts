/**
 * What a model is drawn from. Pictures are icon names of the creature picture set.
 * `upright`: the head picture sits on a drawn body with arms and legs. `whole`: the picture is the whole creature.
 */
export interface Look {
  head: string;
  body: 'upright' | 'whole';
  /** Colour of trunk and limbs. */
  coat: string;
  /** Colour of what it wears. */
  cloth: string;
  /** Held in the front hand; null = fights with what nature gave it. */
  weapon: string | null;
}

export function upright(head: string, coat: string, cloth: string, weapon: string | null = null): Look {
  return { head, body: 'upright', coat, cloth, weapon };
}

export function whole(head: string, coat: string, weapon: string | null = null): Look {
  return { head, body: 'whole', coat, cloth: coat, weapon };
}
