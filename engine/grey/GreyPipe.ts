import { GreyBatcher, type Tinged } from '#engine/grey/GreyBatcher';
import { BatcherPipe, ColorMatrixFilter, extensions, ExtensionType, FilterEffect, type Container, type Effect, type InstructionSet } from 'pixi.js';

/** On a container: all that lies in it is grey. */
export const GREY: Effect = { pipe: 'batch', priority: 0, destroy() {} };

/** What the batcher draws; tiled pictures and drawings may be drawn one by one. */
const BATCHED = new Set([undefined, 'sprite', 'nineSliceSprite', 'text', 'mesh']);

function isBatched(container: Container): boolean {
  if (!container.visible || !container.includeInBuild || container.isCachedAsTexture) return true;
  if (!BATCHED.has(container.renderPipeId) || container.isRenderGroup || container.filters?.length) return false;
  return container.children.every(isBatched);
}

/**
 * Collects pictures for the batcher, and tells it which are grey. That costs nothing; a filter, which draws twice, takes
 * the colour only out of what the batcher doesn't draw.
 */
class GreyPipe extends BatcherPipe {
  /** Around what is being collected; true for filters. */
  readonly #greys: boolean[] = [];
  #filter: FilterEffect | null = null;

  override buildStart(instructions: InstructionSet): void {
    this.#greys.length = 0;
    super.buildStart(instructions);
  }

  push(_effect: Effect, container: Container, instructions: InstructionSet): void {
    const isFiltered = !container.children.every(isBatched);
    this.#greys.push(isFiltered);
    if (isFiltered) this.renderer.renderPipes.filter.push(this.#filter ??= greyFilter(), container, instructions);
  }

  pop(_effect: Effect, container: Container, instructions: InstructionSet): void {
    if (this.#greys.pop()) this.renderer.renderPipes.filter.pop(this.#filter!, container, instructions);
  }

  override addToBatch(element: Tinged, instructions: InstructionSet): void {
    element.batcherName = GreyBatcher.NAME;
    element.isGrey = this.#greys.includes(false);
    super.addToBatch(element, instructions);
  }
}

function greyFilter(): FilterEffect {
  // Shadows reach beyond their pictures.
  const filter = new ColorMatrixFilter({ resolution: 'inherit', antialias: 'inherit', padding: 10 });
  filter.desaturate();
  return Object.assign(new FilterEffect(), { filters: [filter] });
}

/** Before the renderer is made. */
export function drawGreyInBatches(): void {
  extensions.remove(BatcherPipe);
  extensions.add({ type: ExtensionType.WebGLPipes, name: 'batch', ref: GreyPipe }, { type: ExtensionType.Batcher, name: GreyBatcher.NAME, ref: GreyBatcher });
}
