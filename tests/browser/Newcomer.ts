import type { UIMgr } from '#client/extension/ui/UIMgr';
import type { Candidate } from '#client/module/battleFormation/items/HeroFormationViewHeroItemComponent';
import type { HangUpView } from '#client/module/hangup/home/HangUpView';
import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import type { Stage } from '#engine/Stage';
import type { World } from '#engine/World';
import type { OpenGame } from '#tests/browser/openGame';

type Game = { world: World; stage: Stage; screens: UIMgr };
/** In the page. */
export type Place = { x: number; y: number };

/** What a player sees at one moment. */
export interface Sight {
  /** As the home screen writes it. */
  section: string;
  /** Uppermost on the layer of screens and panels. */
  top: string;
  /** All that lie there, with what lies above them. */
  views: string[];
  isHome: boolean;
  /** Somebody stands there to be struck. */
  hasEnemy: boolean;
  /** Where the guide's finger points. */
  finger: Place | null;
  /** The guide has darkened the rest. */
  isShaded: boolean;
  /** Floating messages. */
  messages: string[];
  /** All that can be read. */
  texts: string[];
}

/** What can be done on these screens; whoever is elsewhere closes them. */
const WAYS_OUT = ['btn_confirm', 'closeBtn', 'btn_close', 'backBtn', 'btn_back', 'btn_cancel', 'img_back'];
/** Beside every panel; on the home screen itself it does nothing. */
const ASIDE = { x: 0.03, y: 0.97 };
const ENEMIES = { x: 0.66, y: 0.57 };
/**
 * What a player looks after from time to time: the buttons in the order in which he finds them. Of those that are called
 * `…*` he pays for the cheapest, some times.
 */
const ROUNDS = [
  ['btn_hero', 'upLevelBtn*', 'upLevelBtn*', 'upLevelBtn*', 'btn_risk'],
  ['btn_offline_reward', 'blueButton'],
  ['btn_equip', 'oneKeyUpLevelBtn', 'btn_risk'],
  ['宠物店', 'btn_10', 'btn_1', 'btn_confirm', 'btn_close'],
  ['btn_hero', 'upLevelBtn*', 'upLevelBtn*', 'upLevelBtn*', 'btn_risk'],
  ['btn_left_bottom', '任务', '一键领取', 'backBtn'],
  ['btn_campaign', '荣耀之塔', 'challengeBtn', 'challengeBtn', 'challengeBtn', 'challengeBtn', 'challengeBtn'],
  ['node_reward'],
  ['一键领取'],
];

const [WEAKEST, FINEST] = ['the weakest of the team', 'the finest at home'];
const PURCHASES = 5;
/** What a defeat says would help most, on the home screen or on a panel, and what he does there. */
const CURES: Record<string, string[]> = {
  调整阵容: [WEAKEST, FINEST, 'closeBtn', ...ROUNDS[0]!],
  升级宠物: ROUNDS[0]!.slice(1),
  强化装备: ['oneKeyUpLevelBtn', 'btn_risk'],
  招募宠物: ROUNDS[3]!.slice(1),
};

/** What opens on the way, and is looked at first. */
const NEWS = /^(BattleResult|Hero(Get|UpSection)|Common(Reward|Tips)|ModuleOpen|PlayerLevelUp|ActView|Item)|Success/;

/** Plays as somebody does who has never seen the game: does what the finger shows, reads, fights, and looks after his pets now and then. */
export class Newcomer {
  #round = 0;
  #errand: string[] = [];
  readonly #cures: ReadonlyMap<string, string[]>;
  /** The pet that he has taken out of the team last. */
  #sentHome = '';
  /** The screen that was to be closed last. */
  #left = '';

  constructor(
    private readonly game: OpenGame,
    /** In ms: between two rounds through the menus. */
    private readonly pause: number,
    /** What a Chinese text is called in his language. */
    private readonly said: (text: string) => string = (text) => text,
  ) {
    this.#cures = new Map(Object.entries(CURES).map(([way, errand]) => [said(way), errand]));
  }

  look(): Promise<Sight> {
    return this.game.page.evaluate(see, this.said('第{0}关'));
  }

  /** One tap, and what it was meant for. */
  async act(sight: Sight, since: number): Promise<string> {
    if (sight.finger) return this.#tap(sight.finger, 'the finger');
    if (sight.views.includes('GuideOpenView')) return this.#aside('the opening scene', { x: 0.5, y: 0.5 });
    if (sight.views.includes('StoryView')) return this.#aside('a dialogue', { x: 0.5, y: 0.74 });
    // There is no captain whose finger could help.
    if (sight.top === 'BattleShellView') return 'no one, while his team fights';
    const isLost = sight.top ? sight.top.endsWith('BattleResultView') : sight.isHome;
    const way = isLost && sight.texts.find((text) => this.#cures.has(text));
    if (way) {
      this.#errand = [...this.#cures.get(way)!];
      // The best is told first, and lies lowest.
      return this.#press(sight.top ? 'go_btn' : 'btn_way', -1);
    }
    if (!this.#errand.length && sight.isHome && !sight.top && since > this.pause) this.#errand = [...ROUNDS[this.#round++ % ROUNDS.length]!];
    if (this.#errand.length && !NEWS.test(sight.top)) return this.#goOn();
    if (sight.top) return this.#leave(sight.top);
    if (!sight.isHome) return this.#press('btn_risk');
    if (!sight.hasEnemy) return 'the enemies';
    return this.#aside('the enemies', ENEMIES);
  }

  get isOut(): boolean {
    return this.#errand.length > 0;
  }

  async #goOn(): Promise<string> {
    const name = this.#errand.shift()!;
    const { page } = this.game;
    const find = (): Promise<Place[]> => name === WEAKEST || name === FINEST ? this.#choose(name) : page.evaluate(findAll, this.said(name.replace('*', '')));
    const { top } = await this.look();
    for (let time = 0; time < (name.endsWith('*') ? PURCHASES : 1); time++) {
      const [place] = await find();
      if (!place) return time ? name : `no ${name}`;
      await this.#tap(place, name);
      await page.waitForTimeout(500);
      // What opens lies over the others.
      if ((await this.look()).top !== top) break;
    }
    return name;
  }

  async #choose(whom: string): Promise<Place[]> {
    const photos = await this.game.page.evaluate(findPhotos, whom === WEAKEST);
    if (whom === FINEST) return photos.filter(({ uuid }) => uuid !== this.#sentHome).map(({ place }) => place);
    const [weakest] = photos.sort((one, other) => one.power - other.power);
    this.#sentHome = weakest?.uuid ?? '';
    return weakest ? [weakest.place] : [];
  }

  async #leave(view: string): Promise<string> {
    const isNew = view !== this.#left;
    // What says where missing things are to be had lies over the screen that wants them.
    if (view !== 'ItemDetailView') this.#left = view;
    for (const name of isNew ? ['upSectionButton', ...WAYS_OUT] : WAYS_OUT) {
      const [place] = await this.game.page.evaluate(findAll, name);
      if (place) return this.#tap(place, `${name} of ${view}`);
    }
    return this.#aside(`beside ${view}`, ASIDE);
  }

  async #press(name: string, which = 0): Promise<string> {
    const place = (await this.game.page.evaluate(findAll, name)).at(which);
    return place ? this.#tap(place, name) : `no ${name}`;
  }

  async #aside(what: string, { x, y }: Place): Promise<string> {
    const { width, height } = this.game.page.viewportSize()!;
    return this.#tap({ x: x * width, y: y * height }, what);
  }

  async #tap({ x, y }: Place, what: string): Promise<string> {
    await this.game.page.mouse.click(x, y, { delay: 60 });
    return what;
  }
}

/** Runs in the page. */
function see(section: string): Sight {
  const { world, stage, screens } = (window as unknown as { game: Game }).game;
  const names = ['GuideOpenView', 'StoryView', 'GuideView', 'CommonEffectView', 'HangupSectionPassEffect'];
  const texts: string[] = [];
  const read = (node: Node): void => {
    if (!node.active || node.opacity === 0) return;
    for (const { string } of node.components as (Component & { string?: unknown })[]) if (typeof string === 'string') texts.push(string);
    node.children.forEach(read);
  };
  read(world.root);
  const messages = (world.root.find('gp_float')?.children ?? [])
    .flatMap((node) => node.find('lb_text')!.components.flatMap((each) => (each as { string?: string }).string ?? []));
  const hand = screens.isOpenAndShowed('GuideView') ? world.root.find('node_shouzhi') : null;
  const spot = hand?.activeInTree ? hand.toWorld({ x: 0, y: 0 }) : null;
  return {
    section: texts.find((text) => text.replace(/\d+/, '{0}') === section) ?? '',
    top: screens.getTopView(2)?.name ?? '',
    views: [...screens.shownOn(2).map(({ name }) => name), ...names.filter((name) => screens.isOpenAndShowed(name))],
    isHome: screens.isOpenAndShowed('HangUpView'),
    hasEnemy: Boolean((screens.shownOn(0).find(({ name }) => name === 'HangUpView') as HangUpView | undefined)?.enemySpot),
    finger: spot && stage.toPage(spot.x, spot.y),
    isShaded: spot !== null && world.root.find('bg_shell')?.activeInTree === true,
    messages,
    texts,
  };
}

/** Runs in the page: the pets in a formation, or those at home, the finest first. */
function findPhotos(inTeam: boolean): { uuid: string; power: number; place: Place }[] {
  const { world, stage } = (window as unknown as { game: Game }).game;
  const photos: ReturnType<typeof findPhotos> = [];
  const visit = (node: Node): void => {
    if (!node.active) return;
    for (const { data } of node.components as (Component & { data?: Partial<Candidate> })[]) {
      if (data?.isPlaced !== inTeam || data.isToCome) continue;
      photos.push({ uuid: data.hero!.uuid, power: data.hero!.fightCap, place: stage.toPage(node.middle.x, node.middle.y) });
    }
    node.children.forEach(visit);
  };
  visit(world.root);
  return photos;
}

/** Runs in the page: where nodes of that name, or texts, can be touched; the cheapest first, or the uppermost. */
function findAll(name: string): Place[] {
  const { world, stage, screens } = (window as unknown as { game: Game }).game;
  const found: (Place & { price: number })[] = [];
  // What lies on the screens and their dialogs lets touches through.
  const layers = [0, 1, 2, 3].map((layer) => screens.getLayer(layer));
  const visit = (node: Node): void => {
    if (!node.active || node.opacity === 0) return;
    for (const child of [...node.children].reverse()) visit(child);
    const isText = node.components.some((each) => (each as { string?: unknown }).string === name);
    if (node.name !== name && !isText) return;
    const { middle } = node;
    const touched = world.touches.under(middle, 'touch-start').find((each) => layers.some((layer) => each.liesIn(layer)));
    // What lists show is touched as a whole, though the text may lie on the picture.
    const whole = touched?.parent?.name === 'item' ? touched.parent : touched;
    if (!touched || !(touched.liesIn(node) || node.liesIn(whole!))) return;
    const price = node.components.reduce((sum, each) => sum + ((each as { cost?: { num: number } | null }).cost?.num ?? 0), 0);
    found.push({ ...stage.toPage(middle.x, middle.y), price });
  };
  visit(world.root);
  return found.sort((one, other) => one.price - other.price);
}
