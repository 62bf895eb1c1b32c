import type { GameSpine } from '#client/extension/display/GameSpine';
import type { GameSprite } from '#client/extension/display/GameSprite';
import { FriendPetModule } from '#client/module/friendPet/FriendPetModule';
import type { Pet } from '#client/module/friendPet/PetScenes';
import type { Node } from '#engine/Node';

const NOBODY = 'friendPet/new_ui/interactImg/jy_img_cj5.jpg';

interface Parts {
  readonly noPetImg: GameSprite;
  readonly pet_place: Node;
  readonly pet_model: GameSpine;
}

/** The scene in which a pet works for its master. */
export class PetAtWork {
  constructor(private readonly parts: Parts) {}

  show(ownerId: number, pet: Pet | null): void {
    const { noPetImg, pet_place, pet_model } = this.parts;
    const pets = FriendPetModule.Ins;
    pet_model.node.opacity = pet ? 255 : 0;
    noPetImg.source = pet ? pets.getPetWorkBg(ownerId, pet) : NOBODY;
    pet_model.source = pet ? pets.getPetWorkModel(ownerId, pet) : '';
    if (!pet) return;
    Object.assign(pet_place, pets.getPetWordModelPos(ownerId, pet), { scaleX: pets.getPetWordModelFlipX(ownerId, pet) });
    if (pet_model.source) pet_model.play('daiji', true);
  }
}
