/** The page: draws the game's world and lets `Main` begin. */
import '#client/components';
import '#client/features';
import { BrowserSound } from '#client/browserSound';
import { AudioClip } from '#client/extension/audio/AudioClip';
import { Main } from '#client/Main';
import { WebAssets } from '#engine/assets/WebAssets';
import { assets } from '#engine/assets/assets';
import { Stage } from '#engine/Stage';
import { World } from '#engine/World';

AudioClip.output = new BrowserSound();
assets.source = await WebAssets.open('/assets');
const world = new World();
const stage = await Stage.open(world, document.getElementById('game')!);
world.root.addComponent(Main);

// Tests and benchmarks look in from here.
Object.assign(window, { game: { world, stage } });
