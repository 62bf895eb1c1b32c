import { PerformType, UploadAvatarStatus as Status } from '#client/core/constant/platform';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { openView } from '#client/extension/ui/openView';
import { UIMgr } from '#client/extension/ui/UIMgr';
import { HeroModule } from '#client/module/hero/HeroModule';
import { NoticeImg } from '#client/module/notice/NoticeImg';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { heroCode } from '#content/tables/hero/codes';
import { present } from '#host/game/booking';
import { summonerOf } from '#host/module/summoner/Summoner';
import { play, type Game } from '#tests/play';
import { expect, test } from 'vitest';

/** In the game, with a hero who has just come. */
async function meetHero(): Promise<Game> {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  game.host.gameServer.game.change(() => present(game.player, [[2, heroCode(5, 8), 1]]));
  await game.pass(1);
  await game.tap('closeBtn');
  UIMgr.Ins.close('CommonRewardView');
  return game;
}

test('the head of a hero can be worn as soon as he is there, others can not', async () => {
  const game = await meetHero();
  await game.view('HangUpView').tap('playerHead');
  const isNew = () => game.view('PlayerInfoPanel').part('btn_changeAvatar').shows(NoticeImg.NodeName);
  expect(isNew()).toBe(true);
  await game.tap('btn_changeAvatar');
  expect(isNew()).toBe(false);
  const heads = () => game.view('ModifyAvatarPanel').items('list_heads');
  const owned = heads().filter((head) => !head.shows('img_lock'));
  expect(owned.length).toBe(2);
  await owned[1]!.tap();
  await game.tap('更 换');
  expect(PlayerModule.Ins.playerInfo!.avatar).toBe('head_hero_5');
  expect(heads()[1]!.shows('使用中')).toBe(true);

  await heads()[3]!.tap();
  await game.tap('更 换');
  expect(game.messages.at(-1)).toBe('尚未获得该头像');
  const wear = async (avatar: string): Promise<string> => {
    PlayerInfoProxy.Ins.ChangeAvatarRequest({ avatar });
    await game.pass(1);
    return PlayerModule.Ins.playerInfo!.avatar;
  };
  expect(await wear('head_hero_4')).toBe('head_hero_5');
  // A skin brings its head along.
  game.host.gameServer.game.change(() => void summonerOf(game.player).skins.push(100003));
  expect(await wear('head_summoner_3')).toBe('head_summoner_3');
});

test('heads that were looked at call no more when the player comes back', async () => {
  const game = await meetHero();
  openView('ModifyAvatarPanel');
  await game.pass(1);
  await game.reload();
  await game.tap('gp_start');
  // His hero grows.
  HeroModule.Ins.getLastestHeroInfo(HeroModule.Ins.heroList.map(({ uuid }) => uuid));
  await game.view('HangUpView').tap('playerHead');
  expect(game.view('PlayerInfoPanel').isMarked('btn_changeAvatar')).toBe(false);
});

test('one photo goes its way at a time', async () => {
  const game = await play({ account: 'new' });
  await game.tap('gp_start');
  SDKMgr.Ins.performConfig.set(PerformType.HideCustomAvatar, 0);
  await game.view('HangUpView').tap('playerHead');
  await game.tap('btn_changeAvatar');
  const answers = [];
  for (const status of [Status.Uploading, Status.isShenhe]) {
    PlayerModule.Ins.uploadPhotoStatus = status;
    await game.pass(1);
    await game.view('ModifyAvatarPanel').items('list_heads')[0]!.tap();
    answers.push([game.messages.at(-1), game.label('lb_heroName'), game.shows('upload_bar')]);
  }
  expect(answers).toEqual([['上传头像中', '上传中', true], ['头像审核中', '审核中', true]]);

  // A picture that has arrived can be worn, and the next one may come.
  UserCacheMgr.Ins.saveData(PlayerModule.AutoAvatar, { imageUrl: 'https://pictures.test/me.png' });
  PlayerModule.Ins.uploadPhotoStatus = Status.UploadDone;
  await game.pass(4);
  expect([PlayerModule.Ins.uploadPhotoStatus, game.view('ModifyAvatarPanel').shows('upload_bar')]).toEqual([Status.None, false]);
});
