/*
 * Puts forty hero models into a world without a browser, waits until they are loaded and times
 * 1,200 steps of a sixtieth of a second. Every 60 frames each hero changes to the next action. The
 * figure is the median step.
 */
import '#engine/headless';
import { GameSpine } from '#client/extension/display/GameSpine';
import { assets } from '#engine/assets/assets';
import { DiskAssets } from '#engine/headless/DiskAssets';
import { Node } from '#engine/Node';
import { World } from '#engine/World';

const HEROES = 40;
const FRAMES = 1200;
const ACTIONS = ['daiji', 'gongji', 'shouji', 'siwang'];

/** Moves the bones and pictures of the models, as the browser does. */
class MovingAssets extends DiskAssets {
  override readonly blind = false;
}

/** Script for one frame with forty different heroes who stand, strike, are hit and fall; without the drawing. */
export async function benchModels(): Promise<{ modelsScriptMsPerFrame: number }> {
  const former = assets.source;
  assets.source = new MovingAssets('build/assets');
  const world = new World();
  const heroes = Object.keys(assets.manifest.models).filter((path) => /^model\/hero_\d+\//.test(path)).slice(0, HEROES);
  if (heroes.length < HEROES) throw new Error(`there are only ${heroes.length} heroes`);
  const spines = heroes.map((path) => {
    const node = new Node(path);
    world.root.addChild(node);
    return node.addComponent(GameSpine, { source: path });
  });
  // Loading goes on between the turns of this loop; a model still on its way would make the first
  // frames too cheap.
  while (!spines.every((spine) => spine.isLoaded)) await new Promise((done) => setImmediate(done));
  const times = Array.from({ length: FRAMES }, (_, frame) => {
    if (frame % 60 === 0) {
      // Neighbours are one action apart, so all four are on show at once: at frame 120, hero 1
      // plays number 3, siwang. Starting them is not timed.
      spines.forEach((spine, index) => spine.play(ACTIONS[(index + frame / 60) % ACTIONS.length]!, true, true, 0.1));
    }
    const start = performance.now();
    world.step(1 / 60);
    return performance.now() - start;
  });
  world.destroy();
  assets.source = former;
  times.sort((a, b) => a - b);
  return { modelsScriptMsPerFrame: Math.round(times[FRAMES / 2]! * 100) / 100 };
}
