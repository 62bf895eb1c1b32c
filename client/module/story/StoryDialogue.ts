import type { StorySubLO } from '#client/config/lo/StorySubLO';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import type { MODEL_QUALITY } from '#client/extension/display/GameSpine';
import { ROLE_ACTION, RoleSpine } from '#client/extension/display/RoleSpine';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { Timer } from '#client/extension/time/Timer';
import { UIUtils } from '#client/extension/utils/UIUtils';
import { SettingModule } from '#client/module/setting/SettingModule';
import { speakerModel } from '#client/module/story/speakerModel';
import { StorySide } from '#client/rules/story';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** Where models stand, from the middle: who speaks, who listens, and who waits beside the screen. */
const MODEL_APPEAR_POS = 200;
const MODEL_OTHER_POS = 220;
const MODEL_DISAPPEAR_POS = 800;
const MODEL_MOVE_DURATION = 0.3;
const MODE_OFFSET_Y = -240;
/** Seconds for a character. */
const TALK_SPEED = 0.03;
/** Seconds from the last character until the player may go on. */
const TalkDelay = 0.5;
/** Nobody is reading any more: an idle player's team goes on fighting. */
const READING_SECONDS = 8;
const SHADE = 0.45;

/** The paper on which a speaker's line appears, and the speakers above it. */
@RefClass
export class StoryDialogue extends BaseComponent {
  @child(GameLabel) accessor lb_nameA!: GameLabel;
  @child(GameLabel) accessor lb_nameB!: GameLabel;
  @child(GameLabel) accessor lb_content!: GameLabel;
  @child(Node) accessor mode_parent!: Node;
  @child(Node) accessor bg!: Node;
  @child(Node) accessor light!: Node;
  @child(Node) accessor spot!: Node;
  @child(Node) accessor arrow_img!: Node;
  private _callback: (() => void) | null = null;
  private readonly _modeDic = new Dictionary<number, RoleSpine[]>();
  private readonly _textTimer = new Timer(this);
  private _content = '';
  private _lastStoryLo: StorySubLO | null = null;
  private _bgFromY = -640;
  private _bgToY = 0;
  private _isShowUp = false;
  private _isEnd = false;
  private readonly _delayTimer = new Timer(this);

  say(line: StorySubLO, callback: () => void): void {
    this._callback = callback;
    this._lastStoryLo = line;
    this._isEnd = false;
    this.#showSpeaker(line);
    this.#showUp();
    this.#speak(line.voice);
    this._content = '';
    this.lb_content.string = '';
    this.arrow_img.opacity = 0;
    this._textTimer.every(TALK_SPEED, this.playTextHandler);
  }

  /** The player has touched the screen: first he gets the whole line, then the next one. */
  goOn(): void {
    if (this._textTimer.isSet) this.showAll();
    else if (this._isEnd) this.#next();
  }

  playTextHandler(): void {
    const content = this._lastStoryLo?.content ?? '';
    if (this._content.length >= content.length) return this.showAll();
    this._content = content.slice(0, this._content.length + 1);
    this.lb_content.string = this._content;
  }

  showAll(): void {
    this._textTimer.stop();
    this._content = this._lastStoryLo?.content ?? '';
    this.lb_content.string = this._content;
    this.setDelay();
  }

  setDelay(): void {
    this._delayTimer.later(TalkDelay, this.delayEnd);
  }

  delayEnd(): void {
    this._isEnd = true;
    this.arrow_img.opacity = 255;
    this._delayTimer.later(READING_SECONDS, this.#next);
  }

  // --- speakers

  /** Waits beside the screen. */
  getNewRole(key: string, source: string, quality: MODEL_QUALITY, scale: number): RoleSpine {
    const node = new Node(key);
    node.setPosition(-MODEL_DISAPPEAR_POS, this._bgToY + MODE_OFFSET_Y);
    this.mode_parent.addChild(node);
    const role = node.addComponent(RoleSpine, { qualityLevel: quality, source, defaultAnimation: ROLE_ACTION.DJ });
    role.scale = scale;
    this.#rolesOn(1).push(role);
    return role;
  }

  getCurFlipMode(mode: number): RoleSpine | null {
    return this._modeDic.getValue(mode)?.[0] ?? null;
  }

  clearModes(): void {
    for (const roles of this._modeDic.getValues()) for (const { node } of roles) node.destroy();
    this._modeDic.clear();
  }

  protected override onLoad(): void {
    this._bgToY = this.bg.y;
    this.bg.y = this._bgFromY;
  }

  protected override onDestroy(): void {
    this.clearModes();
  }

  #next(): void {
    this._delayTimer.stop();
    this._isEnd = false;
    this.arrow_img.opacity = 0;
    this._callback?.();
  }

  #showUp(): void {
    if (this._isShowUp) return;
    this._isShowUp = true;
    tween(this.bg).to(MODEL_MOVE_DURATION, { y: this._bgToY }, easing.backOut).start();
  }

  #speak(voice: string): void {
    const folder = ZoneUtils.Ins.getLanguageVoiceConfig(SettingModule.Ins.languageVoice)?.dir;
    if (voice && folder) AudioMgr.Ins.playVoice(`${folder}/${voice}`);
  }

  /** He steps forward, and who stands on the other side listens in his shadow. */
  #showSpeaker({ npcName, npcUrl, flipX, quality, scale }: StorySubLO): void {
    const direction = flipX === StorySide.Right ? 1 : -1;
    const [own, other] = direction > 0 ? [2, 1] : [1, 2];
    const [label, silent] = direction > 0 ? [this.lb_nameB, this.lb_nameA] : [this.lb_nameA, this.lb_nameB];
    label.string = npcName;
    label.node.parent!.active = true;
    silent.node.parent!.active = false;
    this.light.scaleX = direction;
    tween(this.spot).to(MODEL_MOVE_DURATION, { x: direction * MODEL_APPEAR_POS }).start();

    let speaker = this.getCurFlipMode(own);
    if (speaker?.node.name !== npcUrl) {
      if (speaker) this.#leave(own, direction);
      speaker = this.getNewRole(npcUrl, speakerModel(npcUrl), quality, scale);
      // New ones wait on the left.
      this.#rolesOn(own).push(this.#rolesOn(1).pop()!);
      speaker.isFlipX = direction > 0;
      speaker.node.x = direction * MODEL_DISAPPEAR_POS;
    }
    this.#place(speaker, direction * MODEL_APPEAR_POS, true);
    const listener = this.getCurFlipMode(other);
    if (listener) this.#place(listener, -direction * MODEL_OTHER_POS, false);
  }

  #place({ node }: RoleSpine, x: number, isSpeaking: boolean): void {
    UIUtils.setBlack(node, !isSpeaking, SHADE);
    if (isSpeaking) node.siblingIndex = -1;
    stopTweens(node);
    tween(node).to(MODEL_MOVE_DURATION, { x }, easing.sineOut).start();
  }

  #leave(mode: number, direction: number): void {
    const { node } = this.#rolesOn(mode).shift()!;
    stopTweens(node);
    tween(node).to(MODEL_MOVE_DURATION, { x: direction * MODEL_DISAPPEAR_POS }, easing.quadIn).call(() => node.destroy()).start();
  }

  #rolesOn(mode: number): RoleSpine[] {
    let roles = this._modeDic.getValue(mode);
    if (!roles) this._modeDic.setValue(mode, roles = []);
    return roles;
  }
}
