import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { logger } from '#client/extension/log/logger';
import { ResourceManager } from '#client/extension/resource/ResourceManager';
import { TimeMgr } from '#client/extension/time/TimeMgr';
import { assets } from '#engine/assets/assets';
import { BufferAsset } from '#engine/assets/files';

const RETRY_SECONDS = 1;

/** Reads a file of the login bundle into tables. One that doesn't come or is damaged is fetched until it does. */
export function loadTables(name: string, read: (file: Uint8Array) => void, done: () => void): void {
  const path = `login/config/${ZoneUtils.Ins.getZoneInfo().config}/${name}`;
  ResourceManager.sInstance.load(path, BufferAsset, (_error, asset) => {
    try {
      if (!asset) throw new Error('it did not come');
      read(asset.bytes);
    } catch (error) {
      logger.warn(`${path} can't be read`, error);
      if (asset) assets.release(asset);
      TimeMgr.Ins.callLater(RETRY_SECONDS, () => loadTables(name, read, done));
      return;
    }
    done();
  });
}
