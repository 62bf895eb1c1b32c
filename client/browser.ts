/** The page: draws the game's world and lets `Main` begin. */
import '#client/start';
import { answerBack } from '#client/browserBack';
import { BrowserSound } from '#client/browserSound';
import { localStore } from '#client/core/userCache/localStore';
import { AudioClip } from '#client/extension/audio/AudioClip';
import { i18n } from '#client/extension/i18n/i18n';
import { shell } from '#client/extension/shell/shell';
import { openView } from '#client/extension/ui/openView';
import { UIEventType } from '#client/extension/ui/UIEventType';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { loadLaterScreens } from '#client/laterScreens';
import { Main } from '#client/Main';
import { MaintainedTipsDialogView } from '#client/module/login/views/MaintainedTipsDialogView';
import { SettingModule } from '#client/module/setting/SettingModule';
import { pageTexts, textsOfDevice } from '#client/pageTexts';
import { assets } from '#engine/assets/assets';
import { WebAssets } from '#engine/assets/WebAssets';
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

/** Before he begins the player hears that nothing on this device will remember him. */
function tellForgetful(): void {
  const tipStr = i18n('这个浏览器什么也不保存：关掉它以后，进度就找不回来了。建议换一个浏览器，或者允许它保存网站数据。');
  UIMgr.Ins.open(MaintainedTipsDialogView, UILayerType.Tooltip, { tipStr });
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
  answerBack();
  UIMgr.Ins.addListener(UIEventType.Open, () => {
    holder.classList.remove('waiting');
    introduce(pageTexts(SettingModule.Ins.language));
  }, null);
  if (!localStore.isLasting) UIMgr.Ins.addListener(UIEventType.Open, (_type, [name]) => void (name === 'LoginView' && tellForgetful()), null);
  UIMgr.Ins.addListener(UIEventType.Close, (_type, [name]) => void (name === HOME_COVER && openAllFonts()), null);
  // Tests and benchmarks look in from here.
  Object.assign(window, { game: { world, stage, openView, instantiate, screens: UIMgr.Ins } });
}

/** Bookmarks, tabs and reminders call the game by the name of its page. */
function introduce({ tag, title }: ReturnType<typeof pageTexts>): void {
  if (document.title !== title) document.title = title;
  document.documentElement.lang = tag;
}

const drawsPictures = (): boolean =>
  document.createElement('canvas').getContext('webgl2') !== null || document.createElement('canvas').getContext('webgl') !== null;

/** Where not even the first screen can be drawn, the page itself has to say so. */
function tellFailure(holder: HTMLElement, error: unknown): void {
  console.error('the game could not start', error);
  holder.className = 'failed';
  const texts = textsOfDevice();
  introduce(texts);
  holder.textContent = drawsPictures() ? texts.failed : texts.drawsNothing;
  holder.onclick = () => location.reload();
}

const holder = document.getElementById('game')!;
open(holder).catch((error) => tellFailure(holder, error));
