import type { Model } from '#engine/assets/Model';
import { neutralFrame } from '#engine/assets/SpriteFrame';
import { Component } from '#engine/Component';
import { Node } from '#engine/Node';
import type { Puppet } from '#engine/skeleton/Puppet';
import { Track, type TrackListener } from '#engine/skeleton/Track';
import { Sprite as Picture } from 'pixi.js';

type CompleteListener = (track: Track | null) => void;
/** The name stands in both places, since callers know it under both. */
type EventListener = (track: Track, event: { stringValue: string; data: { name: string } }) => void;
const DEGREES = 180 / Math.PI;
/** Steps of this share never meet again. */
const GOLDEN = 0.618;
let started = 0;

/** Shows a living model; its origin stands on the node's own. */
export abstract class Skeleton extends Component implements TrackListener {
  timeScale = 1;
  paused = false;
  #model: Model | null = null;
  #puppet: Puppet | null = null;
  #neutral: Picture | null = null;
  #track: Track | null = null;
  #skin = '';
  /** Seconds by which the puppet lags behind. */
  #owed = 0;
  #skipped = false;
  /** An action that nothing shows still ends, in the next frame. */
  #endsUnseen = false;
  #attached = new Map<string, Node>();
  #hiddenSlots = new Set<string>();
  #onComplete: CompleteListener | null = null;
  #onEvent: EventListener | null = null;

  get model(): Model | null {
    return this.#model;
  }

  protected setModel(model: Model | null): void {
    if (model) model.references++;
    this.#takeOff();
    this.destroyAllAttachedNodes();
    this.#hiddenSlots.clear();
    if (this.#model) this.#model.references--;
    this.#model = model;
    this.#skin = model?.skeleton.skins[0] ?? '';
    this.#dress();
  }

  /** Stands where a model could not be loaded. */
  protected showNeutral(): void {
    this.setModel(null);
    this.#neutral = new Picture({ texture: neutralFrame().texture, anchor: { x: 0.5, y: 1 } });
    this.node.addPicture(this.#neutral);
  }

  /** What plays right now; its loop and its start and end may be changed. */
  get track(): Track | null {
    return this.#track;
  }

  hasAction(name: string): boolean {
    return name in (this.#model?.skeleton.actions ?? {});
  }

  protected playTrack(name: string, loop: boolean, mixSeconds: number): Track | null {
    this.clearTracks();
    const action = this.#model?.skeleton.actions[name];
    if (!action) {
      this.#endsUnseen = true;
      return null;
    }
    this.#track = new Track(name, action, loop);
    this.#puppet?.play(name, loop, mixSeconds);
    if (this.#track.calm) {
      this.#track.time = ((started++ * GOLDEN) % 1) * action.seconds;
      this.#skipped = started % 2 > 0;
      this.#puppet?.seek(this.#track.time);
    }
    return this.#track;
  }

  clearTracks(): void {
    if (this.#track) this.#track.stopped = true;
    this.#track = null;
    this.#endsUnseen = false;
  }

  /** Called at the end of each action, and of each round of one that repeats. A new listener takes the place of the old. */
  setCompleteListener(listener: CompleteListener | null): void {
    this.#onComplete = listener;
  }

  setEventListener(listener: EventListener | null): void {
    this.#onEvent = listener;
  }

  setSkin(name: string): void {
    if (!this.#model?.skeleton.skins.includes(name) || name === this.#skin) return;
    this.#skin = name;
    this.#takeOff();
    this.#dress();
  }

  /** Shows or hides one picture of the model. */
  showSlot(name: string, visible: boolean): void {
    if (visible) this.#hiddenSlots.delete(name);
    else this.#hiddenSlots.add(name);
    this.#puppet?.showSlot(name, visible);
  }

  /** A node that moves with a bone. Hide it to hide what the model shows there; null where there is no such bone. */
  findBone(name: string): Node | null {
    if (!this.#model?.skeleton.points.includes(name)) return null;
    let node = this.#attached.get(name);
    if (!node) {
      node = new Node(name);
      node.on('active-changed', () => this.#puppet?.showBone(name, node!.active));
      this.#attached.set(name, node);
      this.node.addChild(node);
      this.#follow();
    }
    return node;
  }

  destroyAllAttachedNodes(): void {
    for (const node of this.#attached.values()) node.destroy();
    this.#attached.clear();
  }

  onEvent(track: Track, name: string): void {
    this.#onEvent?.(track, { stringValue: name, data: { name } });
  }

  onComplete(track: Track): void {
    this.#onComplete?.(track);
  }

  protected override onEnable(): void {
    if (this.#puppet) this.#puppet.view.visible = true;
  }

  protected override onDisable(): void {
    if (this.#puppet) this.#puppet.view.visible = false;
  }

  protected override update(seconds: number): void {
    if (this.#endsUnseen) {
      this.#endsUnseen = false;
      this.#onComplete?.(null);
    }
    if (this.paused) return;
    const track = this.#track;
    if (!track) return;
    const passed = seconds * this.timeScale;
    this.#advancePuppet(passed, track.calm);
    const again = track.advance(passed, this);
    if (again && track === this.#track) this.#puppet?.seek(track.time);
    if (this.#attached.size) this.#follow();
  }

  protected override onDestroy(): void {
    this.clearTracks();
    this.setModel(null);
  }

  /** Half of those who only stand about move in one frame, half in the next. */
  #advancePuppet(seconds: number, calm: boolean): void {
    this.#owed += seconds;
    this.#skipped = calm && !this.#skipped;
    if (this.#skipped) return;
    this.#puppet?.advance(this.#owed);
    this.#owed = 0;
  }

  #dress(): void {
    this.#puppet = this.#model?.makePuppet(this.#skin) ?? null;
    if (!this.#puppet) return;
    this.node.addPicture(this.#puppet.view);
    for (const [name, { active }] of this.#attached) this.#puppet.showBone(name, active);
    for (const name of this.#hiddenSlots) this.#puppet.showSlot(name, false);
    if (!this.#track) return;
    this.#puppet.play(this.#track.name, this.#track.loop, 0);
    this.#puppet.seek(this.#track.time);
  }

  #takeOff(): void {
    if (this.#neutral) {
      this.node.removePicture(this.#neutral);
      this.#neutral.destroy();
      this.#neutral = null;
    }
    if (!this.#puppet) return;
    this.node.removePicture(this.#puppet.view);
    this.#puppet.destroy();
    this.#puppet = null;
  }

  #follow(): void {
    if (!this.#puppet) return;
    for (const [name, node] of this.#attached) {
      const { x, y, rotation, scaleX, scaleY } = this.#puppet.bone(name);
      node.setPosition(x, -y);
      node.angle = -rotation * DEGREES;
      node.scaleX = scaleX;
      node.scaleY = scaleY;
    }
  }
}
