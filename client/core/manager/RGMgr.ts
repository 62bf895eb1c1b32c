import { AgentConfig } from '#client/core/agent/AgentConfig';
import { sdkMgr } from '#client/core/byName';
import { readManifest, type HotUpdateManifest, type UpdateAsset } from '#client/core/hotUpdate/HotUpdateManifest';
import { HotUpdater, UpdateStep, type UpdateNews } from '#client/core/hotUpdate/HotUpdater';
import { PACKAGE_MANIFEST, searchFirst } from '#client/core/hotUpdate/newestVersion';
import { updateText } from '#client/core/hotUpdate/RGLanguageText';
import { UpdateFolder } from '#client/core/hotUpdate/UpdateFolder';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { single } from '#client/extension/basecore/Single';
import { Listener } from '#client/extension/eventListener/Listener';
import { shell } from '#client/extension/shell/shell';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex } from '@noble/hashes/utils.js';

const SMALL_PACKAGE_MANIFEST = 'src/project_small.manifest';
const MEGABYTE = 1048576;
const RESTART_SECONDS = 1;

export enum RGEventType {
  /** What is wrong, as the player reads it. */
  RGFail,
  /** The percent of the update that has arrived, and its size as a text. */
  RGProgression,
  /** How far it is, as the player reads it. */
  RGSuccess,
}

type RGEvents = {
  [RGEventType.RGFail]: [text: string];
  [RGEventType.RGProgression]: [percent: number, size: string];
  [RGEventType.RGSuccess]: [text: string];
};

/** Brings the newest version of the game into an app. */
@RefClass
export class RGMgr extends Listener<RGEvents> {
  static readonly MAX_RETRY_NUM = 3;

  /** Null where the game isn't made of files on the device. */
  static get Ins(): RGMgr | null {
    return shell.native && single(this);
  }

  readonly #native = shell.native!;
  readonly #folder = new UpdateFolder(this.#native);
  readonly #updater = new HotUpdater(this.#native, this.#folder);
  _curJsVer = '';
  _isCheckedUpdate = false;
  _updating = false;
  _cur_retry_num = 0;
  /** The version whose update has ended without bringing it. */
  #missed: string | null = null;

  constructor() {
    super();
    this.#updater.compareVersions = this._versionCompare;
    this.#updater.verifyFile = (path, asset) => this._fileVerify(path, asset);
    try {
      this._curJsVer = this.#installed(PACKAGE_MANIFEST).version;
    } catch (error) {
      this.logError('the installed version is unknown', error);
    }
  }

  /** The installed version of the scripts. */
  get curJsVer(): string {
    return this._curJsVer;
  }

  /** Whether the game has to become that version, older ones included. Only the first question of a run counts. */
  checkUpdate(version: string): boolean {
    if (!version) {
      this.logError('版本号不能为空');
      return false;
    }
    if (this._isCheckedUpdate) {
      this.log('已经检测过');
      return false;
    }
    this._isCheckedUpdate = true;
    if (this._versionCompare(this._curJsVer, version) !== 0) return true;
    this.log('已经是最新banben');
    return false;
  }

  startUpdate(version: string): void {
    if (this._updating) {
      this.logError('正在获取中');
      return;
    }
    this._updating = true;
    this.#missed = version;
    const updater = this.#updater;
    try {
      updater.localManifest ??= this._getDynamicManifest(version);
    } catch (error) {
      this.logError('no manifest to begin with', error);
    }
    updater.onNews = (news) => this.updateCb(news);
    void updater.update();
  }

  /** The player may press for it at any time: an update that has ended begins anew, of a running one only what failed. */
  _retry(): void {
    if (!this._updating && this.#missed) {
      this.dispatchEvent(RGEventType.RGFail, updateText('正在重试中，请稍候. . .'));
      this.startUpdate(this.#missed);
    } else if (this._cur_retry_num >= RGMgr.MAX_RETRY_NUM) {
      this.dispatchEvent(RGEventType.RGFail, 'ErrCode 1010');
      this._cur_retry_num = 0;
    } else {
      this._cur_retry_num++;
      this.dispatchEvent(RGEventType.RGFail, updateText('正在重试中，请稍候. . .'));
      void this.#updater.downloadFailedAssets();
    }
  }

  _versionCompare(installed: string, remote: string): number {
    return installed === remote ? 0 : -1;
  }

  /** Looks at a file as it has arrived, archives before they are unpacked. */
  _fileVerify(path: string, { md5: expected, size }: UpdateAsset): boolean {
    let bytes: Uint8Array;
    try {
      bytes = this.#native.readBytes(path);
    } catch (error) {
      this.logError('getDataFromFile 读取文件失败', path, error);
      return false;
    }
    const digest = bytesToHex(md5(bytes));
    const isWhole = digest === expected && bytes.length === size;
    if (!isWhole) this.logError('md5对比失败：', path, digest, expected);
    return isWhole;
  }

  /** That of the installed game, made to lead to another version. */
  _getDynamicManifest(version: string): HotUpdateManifest {
    const isSmall = AgentConfig.Ins.agent?.isSmallPkg;
    const installed = this.#installed(isSmall ? SMALL_PACKAGE_MANIFEST : PACKAGE_MANIFEST);
    const name = `${isSmall ? 'small_' : ''}${version}.manifest`;
    const manifest = {
      packageVersion: this._curJsVer,
      ...installed,
      remoteManifestUrl: `${installed.packageUrl}project_${name}`,
      remoteVersionUrl: `${installed.packageUrl}version_${name}`,
    };
    this.#folder.writeManifest(manifest);
    return manifest;
  }

  updateCb({ step, downloaded, total, error }: UpdateNews): void {
    if (error) this.logError(`update: ${UpdateStep[step]}`, error);
    switch (step) {
      case UpdateStep.NoLocalManifest:
        this.#end();
        this.dispatchEvent(RGEventType.RGFail, 'ErrCode 1000');
        break;
      case UpdateStep.NoRemoteManifest:
        this.#end();
        this.dispatchEvent(RGEventType.RGFail, 'ErrCode 1001ErrCode 1018');
        break;
      case UpdateStep.Progress:
        this.dispatchEvent(RGEventType.RGProgression, percent(downloaded, total), `${megabytes(downloaded)}/${megabytes(total)}M`);
        break;
      case UpdateStep.UpToDate:
        this.dispatchEvent(RGEventType.RGSuccess, `ErrCode 1004${updateText('，请重新启动游戏')}`);
        break;
      case UpdateStep.SomeFailed:
        this._retry();
        this.dispatchEvent(RGEventType.RGFail, `ErrCode 1009${updateText('，正在重新尝试获取中...')}`);
        break;
      case UpdateStep.Finished:
        this.dispatchEvent(RGEventType.RGSuccess, updateText('获取成功'));
        this._cur_retry_num = 0;
        this.#missed = null;
        this.#end();
        this.#restart();
        break;
    }
  }

  #end(): void {
    this.#updater.onNews = null;
    this._updating = false;
  }

  #restart(): void {
    searchFirst(this.#native, this.#updater.localManifest!);
    TimeMgr.Ins.callLater(RESTART_SECONDS, () => {
      this.dispatchEvent(RGEventType.RGSuccess, updateText('重新启动游戏中...'));
      sdkMgr().sdk.restart();
    });
  }

  #installed(packageManifest: string): HotUpdateManifest {
    return this.#folder.manifest ?? readManifest(this.#native.readText(packageManifest));
  }
}

function percent(part: number, whole: number): number {
  return whole > 0 ? Math.floor((part / whole) * 100) : 100;
}

/** With at most two decimals, none of them rounded up. */
function megabytes(bytes: number): string {
  return String(Math.floor((bytes / MEGABYTE) * 100) / 100);
}
