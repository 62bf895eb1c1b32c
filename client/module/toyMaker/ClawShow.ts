import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { List } from '#client/extension/basecore/List';
import type { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { easing } from '#engine/easing';
import { Node } from '#engine/Node';
import { stopTweens, tween } from '#engine/tween';

/** What moves in the toy shop. */
export type Props = {
  readonly sp_machine: GameSpine;
  /** The ball on its way out of the machine, with the light behind it. */
  readonly gp_pop: Node;
  readonly sp_pop: GameSpine;
  readonly img_burst: GameSprite;
  readonly gp_drift: Node;
};

/** The number of the ball for each colour of a toy. */
const BALLS: Partial<Record<Color, number>> = {
  [Color.EColorTypeGreen]: 1,
  [Color.EColorTypeBlue]: 2,
  [Color.EColorTypePurple]: 3,
  [Color.EColorTypeOrange]: 4,
  [Color.EColorTypeRed]: 5,
  [Color.EColorTypeLegend]: 5,
};
const SKINS = ['ui_hdxwj_lv', 'ui_hdxwj_lan', 'ui_hdxwj_zi', 'ui_hdxwj_cheng', 'ui_hdxwj_hong'];
/** It never goes the same way twice in a row; the last one slips from its fingers first. */
const WAYS = ['zhua', 'zhua_2', 'zhua_3', 'zhua_4'];
/** The sounds of the claw's movements. */
const SOUNDS: Record<string, AudioConfig> = { grips: AudioConfig.UI_Equip, drops: AudioConfig.UI_SelectBox3 };
const [FLAP, MIDDLE] = [{ y: -380, scale: 0.6 }, { y: 40, scale: 2.2 }];
const MOST_STARS = 10;

/** The claw goes for a ball, which rolls out and opens. */
export class ClawShow {
  #way = 0;
  #next: (() => void) | null = null;
  /** Stars on their way into the jar are used again. */
  private readonly _driftNodePool = new List<Node>();

  constructor(private readonly props: Props) {
    props.sp_machine.setEventListener((_track, { data }) => {
      const sound = SOUNDS[data.name];
      if (sound) AudioMgr.Ins.playSound(sound);
    });
  }

  wait(): void {
    this.props.sp_machine.play('daiji', true, false, 0.2);
  }

  findNodeInSpine(color: number): void {
    const { sp_machine: machine } = this.props;
    const dress = (): void => machine.setSkin(`qiu_0${BALLS[color as Color] ?? 1}`);
    if (machine.isLoaded) return dress();
    machine.setLoadCompletedHandle(() => {
      machine.removeLoadCompletedHandle();
      dress();
    });
  }

  /** `onFall`: the ball is in the chute. `opens`: otherwise somebody else opens it. */
  grab(color: number, opens: boolean, onFall: () => void, onDone: () => void): void {
    const { sp_machine: machine } = this.props;
    this.findNodeInSpine(color);
    AudioMgr.Ins.playSound(AudioConfig.UI_RollToy);
    this.#way = (this.#way + 1 + Math.floor(Math.random() * (WAYS.length - 1))) % WAYS.length;
    this.#next = () => {
      this.wait();
      onFall();
      if (opens) this.#rollOut(color, onDone);
      else onDone();
    };
    machine.setCompleteListener(() => this.hurry());
    machine.play(WAYS[this.#way]!, false, true, 0.1);
  }

  /** Whoever taps has seen enough of this part. */
  hurry(): void {
    const next = this.#next;
    this.#next = null;
    this.props.sp_machine.setCompleteListener(null);
    next?.();
  }

  #rollOut(color: number, onDone: () => void): void {
    const { gp_pop: pop, sp_pop: ball, img_burst: burst } = this.props;
    ball.setSkin(SKINS[(BALLS[color as Color] ?? 1) - 1]!);
    ball.play('daiji', true, true);
    Object.assign(pop, { active: true, opacity: 255, angle: 0, ...FLAP });
    this.#next = () => {
      this.#clear();
      onDone();
    };
    AudioMgr.Ins.playSound(AudioConfig.UI_OpenBox);
    burst.node.scale = 0;
    tween(burst.node).delay(0.2).to(0.4, { scale: 1 }, easing.backOut).start();
    tween(pop).to(0.45, { ...MIDDLE, angle: 360 }, easing.backOut).call(() => {
      ball.setCompleteListener(() => this.hurry());
      ball.play('kai', false, true);
    }).start();
  }

  /** Stars fly out of the window into the jar. */
  throwStars(count: number, jar: Node, onArrival: () => void): void {
    const { gp_drift: sky } = this.props;
    const goal = sky.toLocal(jar.toWorld({ x: 0, y: 0 }));
    const flying = Math.min(count, MOST_STARS);
    for (let i = 0; i < flying; i++) {
      const star = this._driftNodePool.pop() ?? newStar(sky);
      Object.assign(star, { active: true, x: -230 + Math.random() * 60, y: -80 + Math.random() * 60, scale: 0.3, angle: 0 });
      const [x, y] = [star.x + (Math.random() - 0.3) * 200, star.y + 120 + Math.random() * 80];
      tween(star).delay(i * 0.05).to(0.25, { x, y, scale: 1.1 }, easing.quadOut).to(0.4, { ...goal, scale: 0.7, angle: 200 }, easing.quadIn).call(() => {
        star.active = false;
        this._driftNodePool.add(star);
        if (i === flying - 1) onArrival();
      }).start();
    }
  }

  stop(): void {
    this.#clear();
    this.props.sp_machine.setCompleteListener(null);
    for (const star of this.props.gp_drift.children) {
      stopTweens(star);
      if (star.active) this._driftNodePool.add(star);
      star.active = false;
    }
  }

  #clear(): void {
    const { gp_pop: pop, sp_pop: ball, img_burst: burst } = this.props;
    this.#next = null;
    ball.setCompleteListener(null);
    for (const node of [pop, burst.node]) stopTweens(node);
    pop.active = false;
  }
}

function newStar(sky: Node): Node {
  const star = new Node('star');
  star.addComponent(GameSprite, { source: 'toyMaker/new_ui/machine/star' });
  sky.addChild(star);
  return star;
}
