import { openBrowserKeyboard } from '#engine/browserKeyboard';
import { camera } from '#engine/camera';
import { drawGreyInBatches } from '#engine/grey/GreyPipe';
import { keyboard } from '#engine/keyboard';
import { frame, showTime } from '#engine/material/frame';
import { DESIGN_HEIGHT, DESIGN_WIDTH, screen } from '#engine/screen';
import { printAgain } from '#engine/sprite/print';
import { Statistics } from '#engine/Statistics';
import { redrawTexts } from '#engine/text/fonts';
import { openFonts } from '#engine/text/webFonts';
import type { World } from '#engine/World';
import { WebGLRenderer } from 'pixi.js';

/** In ms: no frame of a screen comes exactly when it is due. One that shows 90 a second gets them all, one with 120 every other. */
const EARLY = 6;

const pixelRatio = (): number => window.devicePixelRatio || 1;

/** Shows a world in the page: draws it, lets time pass, brings in the fingers. */
export class Stage {
  readonly #renderer = new WebGLRenderer();
  #last = 0;
  #scale = 1;
  /** Script time of the last frame in milliseconds, without the drawing. */
  scriptTime = 0;
  #statistics: Statistics | null = null;
  /** How large the page was when somebody began to type; null while nobody does. */
  #typed: { width: number; height: number } | null = null;

  private constructor(
    readonly world: World,
    private readonly holder: HTMLElement,
  ) {}

  static async open(world: World, holder: HTMLElement): Promise<Stage> {
    const stage = new Stage(world, holder);
    openFonts();
    drawGreyInBatches();
    // Pictures bring soft edges of their own: to smooth all of them once more would cost a third of the drawing.
    await stage.#renderer.init({ background: '#2b3a5e', resolution: pixelRatio(), autoDensity: true });
    // Touches are ours: PixiJS would search the whole scene for each movement of a finger, too.
    stage.#renderer.events.setTargetElement(null!);
    holder.append(stage.#renderer.canvas);
    stage.#resize();
    new ResizeObserver(() => stage.#resize()).observe(holder);
    stage.#watchPixelRatio();
    stage.#listen(stage.#renderer.canvas);
    keyboard.open = (editing) => openBrowserKeyboard(stage, holder, editing);
    camera.renderer = stage.#renderer;
    requestAnimationFrame((now) => stage.#frame(now));
    return stage;
  }

  /** From a point of the design to one of the page: where a text field has to stand. */
  toPage(x: number, y: number): { x: number; y: number; scale: number } {
    const { view } = this.world.root;
    return { x: view.x + x * this.#scale, y: view.y - y * this.#scale, scale: this.#scale };
  }

  set isTyping(typing: boolean) {
    this.#typed = typing ? { width: this.holder.clientWidth, height: this.holder.clientHeight } : null;
    this.#resize();
  }

  #frame(now: number): void {
    // First, so that a frame that fails isn't the last.
    requestAnimationFrame((next) => this.#frame(next));
    if (now - this.#last < 1000 / screen.frameRate - EARLY) return;
    const begin = performance.now();
    if (this.#last) this.world.step((now - this.#last) / 1000);
    this.#last = now;
    this.scriptTime = performance.now() - begin;
    showTime(now);
    this.#renderer.render(this.world.root.view);
    this.#count();
  }

  #count(): void {
    if (screen.showsStatistics) (this.#statistics ??= new Statistics(this.holder, this.world)).count(this.scriptTime);
    else {
      this.#statistics?.remove();
      this.#statistics = null;
    }
  }

  /** It changes with the zoom of the page, and on another monitor. */
  #watchPixelRatio(): void {
    const changed = (): void => {
      this.#resize();
      this.#watchPixelRatio();
    };
    matchMedia(`(resolution: ${pixelRatio()}dppx)`).addEventListener('change', changed, { once: true });
  }

  #resize(): void {
    const width = this.holder.clientWidth;
    let height = this.holder.clientHeight;
    if (!width || !height) return;
    // Some phones take the room for their keyboard from the page: the game keeps its size, and the field comes into sight.
    if (width === this.#typed?.width) height = Math.max(height, this.#typed.height);
    this.#scale = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);
    const sharpness = this.#scale * pixelRatio();
    if (sharpness !== screen.pixelsPerUnit) {
      screen.pixelsPerUnit = sharpness;
      redrawTexts();
      printAgain();
    }
    screen.visibleWidth = width / this.#scale;
    screen.visibleHeight = height / this.#scale;
    const edges = getComputedStyle(this.holder);
    screen.safeTop = parseFloat(edges.paddingTop) / this.#scale || 0;
    screen.safeBottom = parseFloat(edges.paddingBottom) / this.#scale || 0;
    this.#renderer.resize(width, height, pixelRatio());
    const { view } = this.world.root;
    view.position.set(width / 2, height / 2);
    view.scale.set(this.#scale);
    frame.uniforms.pageToWorld.set(1, 0, 0, -1, -width / 2, height / 2).scale(1 / this.#scale, 1 / this.#scale);
    this.world.resize(DESIGN_WIDTH, height / this.#scale);
    this.world.root.emit('screen-changed');
    // A canvas of another size is black until it is drawn on.
    this.#renderer.render(this.world.root.view);
  }

  #listen(canvas: HTMLCanvasElement): void {
    const { touches } = this.world;
    canvas.style.touchAction = 'none';
    const place = (event: MouseEvent): [number, number] => {
      const { left, top } = canvas.getBoundingClientRect();
      const { view } = this.world.root;
      return [(event.clientX - left - view.x) / this.#scale, (view.y + top - event.clientY) / this.#scale];
    };
    canvas.addEventListener('pointerdown', (event) => {
      if (event.button) return;
      canvas.setPointerCapture(event.pointerId);
      touches.start(event.pointerId, ...place(event));
    });
    canvas.addEventListener('pointermove', (event) => touches.move(event.pointerId, ...place(event)));
    canvas.addEventListener('pointerup', (event) => touches.end(event.pointerId, ...place(event)));
    canvas.addEventListener('pointercancel', (event) => touches.cancel(event.pointerId));
    canvas.addEventListener('wheel', (event) => touches.wheel(...place(event), event.deltaY / this.#scale), { passive: true });
    canvas.addEventListener('webglcontextrestored', printAgain);
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  }
}
