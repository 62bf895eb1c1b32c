import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { BtnEventType } from '#client/extension/display/GameBtn/BtnEventType';
import { GrayEffect } from '#client/extension/display/GrayEffect';
import type { EventHandler } from '#client/extension/eventListener/Listener';
import { ComponentListener } from '#client/extension/prefab/ComponentListener';
import { easing } from '#engine/easing';
import { FINGER, TouchType, type Touch } from '#engine/Touches';
import { tween, type Tween } from '#engine/tween';

const RELEASE_SECONDS = 0.15;

/** Makes any node a button: it gives way under the finger, clicks, and tells its listeners of a tap. */
@RefClass
export class GameButton extends ComponentListener {
  /** Size under the finger, as a part of the size at rest. */
  Scale = 0.92;
  /** Played when the finger that pressed the button is lifted. */
  ClickSound = 'UI_Click1';
  PressSound = '';
  /** The phone shakes shortly at the end of each touch. */
  shakeEnable = false;
  /** While set, the button gives way and returns, but there is no tap and no click. */
  blockClickEvent = false;
  private _originalScaleX = 1;
  private _originalScaleY = 1;
  private isTheBeginTouchItem = false;
  private _tween: Tween<object> | null = null;

  /** Enable it to make the button grey; taps still arrive. */
  get grayEffect(): GrayEffect {
    return this.getComponent(GrayEffect) ?? this.node.addComponent(GrayEffect, { enabled: false });
  }

  protected override onLoad(): void {
    this._originalScaleX = this.node.scaleX;
    this._originalScaleY = this.node.scaleY;
    this.node.leastTouch = FINGER;
  }

  protected override onEnable(): void {
    this.node.on(TouchType.Start, this.onTouchStart, this);
    this.node.on(TouchType.End, this.onTouchEnd, this);
    this.node.on(TouchType.Cancel, this.onTouchCancel, this);
  }

  protected override onDisable(): void {
    this.node.off(TouchType.Start, this.onTouchStart, this);
    this.node.off(TouchType.End, this.onTouchEnd, this);
    this.node.off(TouchType.Cancel, this.onTouchCancel, this);
    if (!this.isTheBeginTouchItem) return;
    this.isTheBeginTouchItem = false;
    this.clearTween();
    this.setScale(1);
  }

  /** For as long as the button lives. Screens say `needs.tap`. */
  onTap(handler: EventHandler, owner: unknown = this): void {
    this.addListener(BtnEventType.OnTouchTap, handler, owner);
  }

  clearTween(): void {
    this._tween?.stop();
    this._tween = null;
  }

  private onTouchStart(touch: Touch): void {
    touch.keep();
    this.isTheBeginTouchItem = this.node.world?.touches.isMeant(this.node, touch) === true;
    if (!this.isTheBeginTouchItem) return;
    this.dispatchEvent(BtnEventType.OnTouchStart, touch);
    this.clearTween();
    this.setScale(this.Scale);
    this.playSound(this.PressSound);
  }

  private onTouchEnd(touch: Touch): void {
    const pressed = this.isTheBeginTouchItem;
    const inside = this.isInside(touch);
    this.scaleBack();
    this.dispatchEvent(BtnEventType.OnTouchEnd, touch);
    if (pressed && !this.blockClickEvent) {
      if (inside) this.tapped(touch);
      this.playSound(this.ClickSound);
    }
    this.isTheBeginTouchItem = false;
    if (this.shakeEnable) AudioMgr.Ins.vibrateShort();
  }

  private onTouchCancel(touch: Touch): void {
    const pressed = this.isTheBeginTouchItem;
    if (!touch.simulated) {
      const tapped = pressed && !this.blockClickEvent && this.isInside(touch);
      if (tapped) this.tapped(touch);
      else this.dispatchEvent(BtnEventType.OnTouchReleaseOutSide, touch);
    }
    this.isTheBeginTouchItem = false;
    if (pressed) this.scaleBack();
  }

  private tapped(touch: Touch): void {
    this.node.world?.touches.carryOut(this.node, () => this.dispatchEvent(BtnEventType.OnTouchTap, touch));
  }

  /** Whether the touch lies in the button as it is at rest: the smaller one under the finger would miss taps on its rim. */
  private isInside(touch: Touch): boolean {
    const { node } = this;
    const [place, margin] = [node.toLocal(touch), node.touchMargin];
    const x = (place.x * node.scaleX) / this._originalScaleX;
    const y = (place.y * node.scaleY) / this._originalScaleY;
    return x >= node.left - margin.x && x <= node.right + margin.x && y >= node.bottom - margin.y && y <= node.top + margin.y;
  }

  private scaleBack(): void {
    this.clearTween();
    if (!this.isValid) return;
    this._tween = tween(this.node)
      .to(RELEASE_SECONDS, { scaleX: this._originalScaleX, scaleY: this._originalScaleY }, easing.backOut)
      .call(() => (this._tween = null))
      .start();
  }

  private setScale(factor: number): void {
    this.node.scaleX = this._originalScaleX * factor;
    this.node.scaleY = this._originalScaleY * factor;
  }

  private playSound(name: string): void {
    if (name) AudioMgr.Ins.playSound(name);
  }
}
