import { serverTime } from '#client/core/manager/TimerManager';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { BaseModule } from '#client/extension/module/BaseModule';
import { FriendPetModuleEventType, type FriendPetEvents } from '#client/module/friendPet/FriendPetModuleEventType';
import { chosen } from '#client/rules/random';

/** A pet, as far as everybody knows him. */
export type Pet = { baseInfo: { playerId: number }; catchDt: number };
type Scene = { index?: number; updateTime: number };
type Scenes = Record<string, Scene>;

const ART = 'friendPet/new_ui/interactImg';
/** Where pets work: the background, and where the model stands before it. */
const PLACES = [
  { background: 'jy_img_cj1.jpg', model: 'QJ_01', x: -100, y: -404, flip: 1 },
  { background: 'jy_img_cj2.jpg', model: 'QJ_02', x: -10, y: -319, flip: -1 },
  { background: 'jy_img_cj1.jpg', model: 'QJ_03', x: -107, y: -410, flip: 1 },
  { background: 'jy_img_cj3.jpg', model: 'QJ_04', x: 0, y: -314, flip: 1 },
  { background: 'jy_img_cj4.jpg', model: 'QJ_05', x: -45, y: -332, flip: 1 },
] as const;
/** Of so many homes the device remembers who does what. */
const MOST_HOMES = 30;
const NO_SCENE = { background: 'jy_img_cj5.jpg', model: '', x: 0, y: -344, flip: 1 } as const;

/** Which pet does what. Every device knows it for itself, of the own home and of all that were visited. */
export abstract class PetScenes extends BaseModule<FriendPetEvents> {
  static readonly PetEffectMap = 'PetEffectMap';
  /** Seconds after which a pet does something else. */
  readonly PetEffectUpdateInterval = 3600;
  /** By owner, then by pet. */
  #scenes: Record<number, Scenes> = {};

  protected abstract readonly ownId: number;
  protected abstract readonly ownPets: readonly Pet[];

  protected loadScenes(): void {
    this.#scenes = UserCacheMgr.Ins.getGlobalData<{ petEffectMap: Record<number, Scenes> }>(PetScenes.PetEffectMap)?.petEffectMap ?? {};
  }

  getPetWorkIndex(ownerId: number, pet: Pet): number | undefined {
    const scene = this.#scenes[ownerId]?.[keyOf(pet)];
    if (!scene) return undefined;
    if (scene.index !== undefined && PLACES[scene.index]) return scene.index;
    this.clearEffect(ownerId, pet);
    this.checkAddEffect(ownerId, pet);
    return this.#scenes[ownerId]![keyOf(pet)]!.index;
  }

  checkAddEffect(ownerId: number, pet?: Pet | null): void {
    if (!pet) return;
    const scenes = (this.#scenes[ownerId] ??= {});
    scenes[keyOf(pet)] ??= { index: this._getRandomEffectIndex(ownerId), updateTime: serverTime() };
    this.#save();
  }

  /** Without a pet all of that owner are forgotten. */
  clearEffect(ownerId: number, pet?: Pet | null): void {
    if (pet) delete this.#scenes[ownerId]?.[keyOf(pet)];
    else this.#scenes[ownerId] = {};
    this.#save();
  }

  getPetWorkBg(ownerId: number, pet: Pet): string {
    return `${ART}/${this.#place(ownerId, pet).background}`;
  }

  getPetWorkModel(ownerId: number, pet: Pet): string {
    const { model } = this.#place(ownerId, pet);
    return model ? `${ART}/${model}/${model}` : '';
  }

  getPetWordModelPos(ownerId: number, pet: Pet): { x: number; y: number } {
    const { x, y } = this.#place(ownerId, pet);
    return { x, y };
  }

  getPetWordModelFlipX(ownerId: number, pet: Pet): number {
    return this.#place(ownerId, pet).flip;
  }

  #place(ownerId: number, pet: Pet) {
    return PLACES[this.getPetWorkIndex(ownerId, pet) ?? -1] ?? NO_SCENE;
  }

  /** None when all places are taken. */
  protected _getRandomEffectIndex(ownerId: number): number | undefined {
    const taken = new Set(Object.values(this.#scenes[ownerId] ?? {}).map(({ index }) => index));
    const free = PLACES.flatMap((_place, index) => (taken.has(index) ? [] : [index]));
    return free.length ? chosen(free, Math.random) : undefined;
  }

  /** Those who work here no longer leave their places. */
  protected _checkDelEffect(ownerId: number): void {
    const kept = new Set(this.ownPets.map(keyOf));
    if (!kept.size) return;
    const scenes = this.#scenes[ownerId] ?? {};
    for (const key of Object.keys(scenes)) if (!kept.has(key)) delete scenes[key];
    this.#save();
  }

  /** Whoever has done the same for an hour does something else. */
  protected _updatePetEffect(): void {
    const now = serverTime();
    const tired = Object.values(this.#scenes[this.ownId] ?? {}).filter(({ updateTime }) => now - updateTime > this.PetEffectUpdateInterval);
    for (const scene of tired) Object.assign(scene, { index: this._getRandomEffectIndex(this.ownId), updateTime: now });
    if (tired.length) this.dispatchEvent(FriendPetModuleEventType.PetEffectUpdate);
  }

  /** The homes in which nothing has changed for the longest are forgotten. */
  #save(): void {
    const age = (owner: string): number => Math.max(0, ...Object.values(this.#scenes[Number(owner)]!).map(({ updateTime }) => updateTime));
    const others = Object.keys(this.#scenes).filter((owner) => Number(owner) !== this.ownId);
    for (const owner of others.sort((a, b) => age(b) - age(a)).slice(MOST_HOMES)) delete this.#scenes[Number(owner)];
    UserCacheMgr.Ins.saveGlobalData(PetScenes.PetEffectMap, { petEffectMap: this.#scenes });
  }
}

const keyOf = ({ baseInfo, catchDt }: Pet): string => `${baseInfo.playerId}-${catchDt}`;
