import { serverTime } from '#client/core/manager/TimerManager';
import { countdownText } from '#client/core/utils/durationText';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child, optionalChild } from '#client/extension/prefab/child';

export interface Season {
  name?: string;
  /** Server time in seconds. */
  begin: number;
  end: number;
}

const FULL = 8;

/** The moon waxes until the season ends, and the time left stands beside it. */
@RefClass
export class SeasonClockComponent extends BaseComponent<Season> {
  @child(GameSprite) accessor moon!: GameSprite;
  @child(GameLabel) accessor lb_left!: GameLabel;
  @optionalChild(GameLabel) accessor lb_season: GameLabel | null = null;
  /** Called once when the time is up. */
  onEnd: (() => void) | null = null;
  #isOver = false;

  override setData(data: Season): void {
    super.setData(data);
    this.#isOver = serverTime() >= data.end;
    if (this.lb_season) this.lb_season.string = data.name ?? '';
    this.#tick();
  }

  protected override onEnable(): void {
    this.needs.every(1, this.#tick);
  }

  #tick(): void {
    if (!this._data) return;
    const { begin, end } = this._data;
    const now = serverTime();
    const share = Math.min(1, Math.max(0, (now - begin) / Math.max(1, end - begin)));
    this.moon.source = `resources/ui/props/moon-${Math.round(share * FULL)}`;
    this.lb_left.string = countdownText(Math.max(0, end - now));
    if (now < end || this.#isOver) return;
    this.#isOver = true;
    this.onEnd?.();
  }
}
