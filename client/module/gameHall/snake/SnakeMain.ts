import { AudioConfig } from '#client/extension/audio/AudioConfig';
import { AudioMgr } from '#client/extension/audio/AudioMgr';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSprite } from '#client/extension/display/GameSprite';
import { i18n } from '#client/extension/i18n/i18n';
import { jump } from '#client/extension/moments/jump';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { FlyTips } from '#client/module/gameHall/FlyTips';
import { BatterBulletComp } from '#client/module/gameHall/snake/BatterBulletComp';
import { BatterComp } from '#client/module/gameHall/snake/BatterComp';
import { Joystick } from '#client/module/gameHall/snake/Joystick';
import { SnakeHead } from '#client/module/gameHall/snake/SnakeHead';
import { snakePicture } from '#client/module/gameHall/snake/snakePicture';
import { avatarPicture } from '#client/module/player/avatar';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { Run } from '#client/rules/runs/Run';
import type { Cannon } from '#client/rules/runs/snake/Cannon';
import { Snake, type Obstacle, type Point, type SnakeEvent } from '#client/rules/runs/snake/Snake';
import type { SnakeSetting } from '#client/rules/runs/snake/SnakeSetting';
import { Node } from '#engine/Node';
import { TouchType, type Touch } from '#engine/Touches';
import { tween } from '#engine/tween';
import { clone } from '#prefab/instantiate';

const SOUNDS: Record<SnakeEvent, AudioConfig> = {
  eat: AudioConfig.Game_Eat,
  torn: AudioConfig.Game_Torn,
  bang: AudioConfig.Game_Bang,
  crash: AudioConfig.Game_Crash,
};
/** The head stands a little above the middle: below it lies the stick. */
const LOW = 110;
/** So much is seen beyond the rim of the map. */
const BEYOND = 70;

/** The square on which the dragon dances. It only shows what the rules say, and tells them where the player steers. */
@RefClass
export class SnakeMain extends BaseComponent {
  @child(Joystick) accessor ndJoystick!: Joystick;
  @child(Node) accessor mapBg!: Node;
  /** Says what to do, until he sets off. */
  @child(Node) accessor goSurvive!: Node;
  @child(Node) accessor snake!: Node;
  @child(Node) accessor foodLayer!: Node;
  @child(Node) accessor foodPrefab!: Node;
  @child(Node) accessor batterLayer!: Node;
  @child(Node) accessor batterPrefab!: Node;
  @child(Node) accessor bulletLayer!: Node;
  @child(Node) accessor bulletPrefab!: Node;
  @child(Node) accessor targetPrefab!: Node;
  @child(Node) accessor obstacleLayer!: Node;
  @child(Node) accessor obstaclePrefab!: Node;
  @child(Node) accessor barrelLayer!: Node;
  @child(Node) accessor barrelPrefab!: Node;
  @child(Node) accessor tipLayer!: Node;
  @child(Node) accessor flyTip!: Node;
  @child(Node) accessor bang!: Node;
  @child(GameLabel) accessor labSize!: GameLabel;
  @child(GameSprite) accessor sizeIcon!: GameSprite;
  @child(GameLabel) accessor lab_name!: GameLabel;
  @child(GameButton) accessor reStartBtn!: GameButton;
  @child(SnakeHead) accessor head!: SnakeHead;
  @child(Node) accessor bodyPrefab!: Node;
  @child(Node) accessor lightPrefab!: Node;
  @child(Node) accessor lights!: Node;
  onOver = (_run: Run<Snake>): void => {};
  /** After each frame. */
  onShow = (_game: Snake): void => {};
  _foodMaxNum = 0;
  _batterMax = 0;
  _obstacleMaxNum = 0;
  #run: Run<Snake> | null = null;
  #isDancing = false;
  #tips!: FlyTips;

  protected override onLoad(): void {
    Object.assign(this.head, { bodyPrefab: this.bodyPrefab, lightPrefab: this.lightPrefab, lights: this.lights });
    this.#tips = new FlyTips(this.tipLayer, this.flyTip);
    this.ndJoystick.onSteer = (direction) => this.#steer(direction);
    this.node.on(TouchType.Start, (touch: Touch) => {
      touch.keep();
      this.ndJoystick.onTouchStart(touch);
    });
    this.node.on(TouchType.Move, (touch: Touch) => this._touchMove(touch));
    for (const type of [TouchType.End, TouchType.Cancel]) this.node.on(type, () => this.ndJoystick.release());
    this.showSize();
  }

  /** A map with all that lies there. He sets off as soon as the player steers. */
  begin(setting: SnakeSetting, seed: number): Run<Snake> {
    const run = new Run(new Snake(setting, seed, (event, at) => this.#tell(event, at)));
    this.#run = run;
    this.initParas(setting);
    this.mapBg.setSize(setting.width, setting.height);
    this.mapBg.getComponent(GameSprite)!.source = snakePicture('tcs_bg_ditu');
    const { avatar = '', name = '' } = PlayerModule.Ins.playerInfo ?? {};
    this.sizeIcon.source = snakePicture('tcs_img_sheshen2');
    this.head.begin(run.game, avatarPicture(avatar));
    this.lab_name.string = name;
    for (const layer of [this.foodLayer, this.batterLayer, this.bulletLayer, this.obstacleLayer, this.barrelLayer]) layer.destroyAllChildren();
    this.initFoodNode();
    this.initBatterNode();
    this.initObstacNode();
    this.#wait();
    this.#show(0);
    return run;
  }

  /** For the player to steer. */
  #wait(): void {
    this.#isDancing = false;
    this.goSurvive.active = true;
  }

  initParas({ buns, cannons, obstacles }: SnakeSetting): void {
    this._foodMaxNum = buns;
    this._batterMax = cannons;
    this._obstacleMaxNum = obstacles;
  }

  showSize(): void {
    const text = `×${this.#run?.game.segments.length ?? 0}`;
    if (this.labSize.string !== text) this.labSize.string = text;
  }

  _touchMove(touch: Touch): void {
    this.ndJoystick.onTouchMove(touch);
  }

  initFoodNode(): void {
    for (let count = 0; count < this._foodMaxNum; count++) this.addFoodFun();
  }

  initBatterNode(): void {
    for (const cannon of this.#game!.cannons.slice(0, this._batterMax)) this.addBatterFun(cannon);
  }

  initObstacNode(): void {
    for (const obstacle of this.#game!.obstacles.slice(0, this._obstacleMaxNum)) this.addObstacFun(obstacle);
    for (const _barrel of this.#game!.barrels) add(this.barrelPrefab, this.barrelLayer, 'tcs_img_mutong');
  }

  addFoodFun(): void {
    add(this.foodPrefab, this.foodLayer, 'tcs_img_baozi');
  }

  addBatterFun(cannon: Cannon): void {
    add(this.batterPrefab, this.obstacleLayer, 'tcs_img_paotai').getComponent(BatterComp)!.data = cannon;
    const bullet = add(this.bulletPrefab, this.bulletLayer, 'tcs_img_zidan').getComponent(BatterBulletComp)!;
    bullet.target = add(this.targetPrefab, this.batterLayer, 'tcs_img_luodian');
    bullet.data = cannon;
  }

  /** The rules have drawn its place, and which of the three pictures it has. */
  addObstacFun({ x, y, kind }: Obstacle): void {
    add(this.obstaclePrefab, this.obstacleLayer, `tcs_img_zhangaiwu${kind}`).setPosition(x, y);
  }

  protected override update(seconds: number): void {
    const run = this.#run;
    if (!run || !this.#isDancing) return;
    if (run.isPaused) return this.#wait();
    run.pass(seconds);
    this.#show(seconds);
    if (!run.game.isOver) return;
    this.#isDancing = false;
    this.onOver(run);
  }

  get #game(): Snake | undefined {
    return this.#run?.game;
  }

  #steer(direction: number): void {
    if (!this.#run || this.#run.game.isOver) return;
    this.#isDancing = true;
    this.goSurvive.active = false;
    this.#run.act(direction);
  }

  #show(seconds: number): void {
    const game = this.#game!;
    this.head.follow(game, seconds);
    game.buns.forEach(({ x, y, isGolden }, index) => {
      const node = this.foodLayer.children[index]!;
      node.setPosition(x, y);
      node.getComponent(GameSprite)!.source = snakePicture(isGolden ? 'tcs_img_jinbaozi' : 'tcs_img_baozi');
    });
    game.barrels.forEach(({ x, y, speedX, speedY }, index) => {
      const node = this.barrelLayer.children[index]!;
      node.setPosition(x, y);
      node.angle -= (speedX + speedY) * seconds * 60;
    });
    for (const { node } of this.obstacleLayer.getComponentsInChildren(BatterComp)) node.getComponent(BatterComp)!.follow(game.head);
    for (const bullet of this.bulletLayer.children) bullet.getComponent(BatterBulletComp)!.follow();
    this.#look(game.head);
    this.showSize();
    this.onShow(game);
  }

  /** The map moves below the dragon, but hardly further than to its rim. */
  #look({ x, y }: Point): void {
    const { mapBg, node } = this;
    const most = (map: number, seen: number): number => Math.max(0, (map - seen) / 2 + BEYOND);
    const within = (value: number, limit: number): number => Math.max(-limit, Math.min(limit, value));
    mapBg.setPosition(-within(x, most(mapBg.width, node.width)), LOW - within(y, most(mapBg.height, node.height - LOW)));
  }

  #tell(event: SnakeEvent, at: Point): void {
    AudioMgr.Ins.playSound(SOUNDS[event]);
    if (event === 'eat') {
      const { points } = this.#game!;
      this.#tips.show(`+${points}`, at, points > 40 ? 1.4 : 1);
      jump(this.head.mask);
    }
    if (event === 'crash') tween(this.head.mask).to(0.07, { angle: 22 }).to(0.1, { angle: -16 }).to(0.1, { angle: 9 }).to(0.12, { angle: 0 }).start();
    if (event === 'torn') this.#tips.show(i18n('龙尾被冲散了'), at);
    if (event !== 'bang') return;
    const bang = clone(this.bang);
    this.tipLayer.addChild(bang);
    Object.assign(bang, { ...at, active: true, scale: 0.3 });
    tween(bang).to(0.14, { scale: 1.1 }).to(0.25, { opacity: 0, scale: 1.3 }).call(() => bang.destroy()).start();
  }
}

function add(template: Node, layer: Node, picture: string): Node {
  const node = clone(template);
  layer.addChild(node);
  node.getComponent(GameSprite)!.source = snakePicture(picture);
  node.active = true;
  return node;
}
