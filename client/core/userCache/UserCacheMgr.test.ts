/*
 * Checks that the user cache gives values back as they were saved, through the text that StreamMgr
 * writes and the shared localStore beneath it. Storage is emptied before each test, and a user and
 * a day are set, since data of a user is neither saved nor read without a login.
 */
import { localStore } from '#client/core/userCache/localStore';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { Dictionary } from '#client/extension/basecore/Dictionary';
import { List } from '#client/extension/basecore/List';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { newWorld } from '#client/extension/basecore/Single';
import { beforeEach, expect, test, vi } from 'vitest';

@RefClass
class SavedPet {
  name = '';
  toys = new List<string>();
  addedLater = 7;

  greet(): string {
    return `${this.name}!`;
  }
}

beforeEach(() => {
  localStore.clear();
  UserCacheMgr.Ins.login('first');
  UserCacheMgr.Ins.setDateStr('2024-03-04');
});

test('a record comes back with its classes, after a restart too', () => {
  const pet = Object.assign(new SavedPet(), { name: '球球', toys: new List<string>().add('ball') }) as Partial<SavedPet>;
  // Stands for a record that was saved before its class had this field: the text lacks it, so the
  // 7 of the constructor must survive the reading.
  delete pet.addedLater;
  const unread = new Dictionary<number>();
  unread.add(30, 1);
  // A plain object that has a $class key itself. It is wrapped under an empty class name when
  // written, otherwise it would be read as a List.
  unread.add(4, { pet, odd: { $class: 'List' } });
  UserCacheMgr.Ins.saveData('unread', unread);
  newWorld();
  UserCacheMgr.Ins.login('first');

  const read = UserCacheMgr.Ins.getData<Dictionary<number>>('unread')!;
  expect(read.getKeys()).toEqual(unread.getKeys());
  expect(read.getValue(4).pet.greet()).toBe('球球!');
  expect(read.getValue(4).pet.toys.contains('ball')).toBe(true);
  expect(read.getValue(4).pet.addedLater).toBe(7);
  expect(read.getValue(4).odd).toEqual({ $class: 'List' });
});

test('users, days and the device keep their values apart', () => {
  const cache = UserCacheMgr.Ins;
  cache.saveData('flag', 'mine');
  cache.saveTodayData('flag', 0);
  cache.saveGlobalData('flag', 'ours');
  expect([cache.getData('flag'), cache.getTodayData('flag'), cache.getGlobalData('flag')]).toEqual(['mine', 0, 'ours']);
  // The 2 is the manager's _version, so the test below stores its texts under "settings_2".
  expect(cache.getGlobalKey('ZoneCacheVo')).toBe('ZoneCacheVo_2');

  cache.setDateStr('2024-03-05');
  expect(cache.getTodayData('flag')).toBeNull();
  cache.logout();
  expect(cache.getData('flag')).toBeNull();
  cache.login('second');
  expect([cache.getData('flag'), cache.getGlobalData('flag')]).toEqual([null, 'ours']);
});

// The three fail at different steps: JSON.parse, the search for the class, and the mapping of a
// List that has no value.
test.each(['{"cut', '{"$class":"GoneClass","value":{}}', '{"$class":"List"}'])('unreadable: %s', (text) => {
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  localStore.set('settings_2', text);
  expect(UserCacheMgr.Ins.getGlobalData('settings')).toBeNull();
  expect(warnings).toHaveBeenCalledOnce();
  warnings.mockRestore();
});
