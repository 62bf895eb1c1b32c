/** The page: draws the game's world and lets `Main` begin. */
import '#client/start';
import { BrowserSound } from '#client/browserSound';
import { AudioClip } from '#client/extension/audio/AudioClip';
import { shell } from '#client/extension/shell/shell';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { loadLaterScreens } from '#client/laterScreens';
import { Main } from '#client/Main';
import { SettingModule } from '#client/module/setting/SettingModule';
import { WebAssets } from '#engine/assets/WebAssets';
import { assets } from '#engine/assets/assets';
import { Stage } from '#engine/Stage';
import { fonts } from '#engine/text/fonts';
import { openAllFonts, openEarlyFonts } from '#engine/text/webFonts';
import { World } from '#engine/World';
import { instantiate } from '#prefab/instantiate';

const ASSETS = '/assets';
const RETRY_MS = 2000;
/** Has what isn't written in the first minutes. */
const WHOLE_FONT = 'Noto Sans SC';
/** As it closes, the player sees the home screen for the first time. */
const HOME_COVER = 'LoginEmptyView';

/** The first screen is small, so that it shows at once; the game comes while the player looks at it. */
async function loadGame(): Promise<void> {
  fonts.open([WHOLE_FONT]);
  await insist(() => import('#client/features'));
  // A newcomer has the opening scene before him, which gives them time.
  if (SettingModule.Ins.hasEnterGame || 'GUIDE_SKIP_ALL' in shell.urlKV) await insist(loadLaterScreens);
}

async function insist(load: () => Promise<unknown>): Promise<void> {
  try {
    await load();
  } catch (error) {
    console.warn('the game did not come', error);
    await new Promise((resolve) => setTimeout(resolve, RETRY_MS));
    return insist(load);
  }
}

async function open(holder: HTMLElement): Promise<void> {
  AudioClip.output = new BrowserSound();
  const { loadMain } = shell;
  shell.loadMain = (next) => loadMain(() => void loadGame().then(next));
  shell.loadLaterScreens = (next) => void insist(loadLaterScreens).then(next);
  assets.source = await WebAssets.open(ASSETS);
  openEarlyFonts(ASSETS, assets.manifest.fonts);
  const world = new World();
  const stage = await Stage.open(world, holder);
  world.root.addComponent(Main);
  UIMgr.Ins.addListener(UIEventType.Open, () => holder.classList.remove('waiting'), null);
  UIMgr.Ins.addListener(UIEventType.Close, (_type, [name]) => void (name === HOME_COVER && openAllFonts()), null);
  // Tests and benchmarks look in from here.
  Object.assign(window, { game: { world, stage, openView, instantiate, screens: UIMgr.Ins } });
}

/** Where not even the first screen can be drawn, the page itself has to say so. */
function tellFailure(holder: HTMLElement, error: unknown): void {
  console.error('the game could not start', error);
  holder.className = 'failed';
  holder.textContent = '游戏启动失败，点击屏幕重试';
  holder.onclick = () => location.reload();
}

const holder = document.getElementById('game')!;
open(holder).catch((error) => tellFailure(holder, error));
