import { ConstLO } from '#client/config/ConstLO';
import { AvatarLO } from '#client/config/lo/AvatarLO';
import { HeroDermaLO } from '#client/config/lo/HeroDermaLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { SummonerDermaLO } from '#client/config/lo/SummonerDermaLO';
import { PerformType, UploadAvatarStatus } from '#client/core/constant/platform';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { SDKMgr } from '#client/core/utils/SDKMgr';
import { BagModule } from '#client/module/bag/BagModule';
import { HeroModule } from '#client/module/hero/HeroModule';
import { HeroDermaModule } from '#client/module/heroDerma/HeroDermaModule';
import { defaultAvatar, isCustomAvatar } from '#client/module/player/avatar';
import { PlayerInfoProxy } from '#client/module/player/PlayerInfoProxy';
import { PlayerModule } from '#client/module/player/PlayerModule';
import { SummonerSkinModule } from '#client/module/summoner/SummonerSkinModule';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { EPropType_Prop_Enum } from '#client/proxy/proto/PropProto';
import { heroPortraits } from '#client/rules/portraits';

export enum avatarType {
  NORMAL,
  /** Takes a photo. */
  PHOTO,
  /** An uploaded picture, or one on its way. */
  CUSTOM,
}

/** What can be worn. `code` and `type` say which hero, skin or item it comes from. */
export type AvatarInfo = {
  avatar: string;
  code?: number;
  type?: Kind;
  initStar?: number;
  color?: number;
  name?: string;
  desc?: string;
  isGet?: boolean;
};

/** `isLocked` is true for what the player has. */
export type AvatarTile = {
  vo: { baseInfo: AvatarInfo } | null;
  isChosen: boolean;
  isUsed: boolean;
  isLocked: boolean;
  avatarType: avatarType;
  uploadPhotoStatus?: UploadAvatarStatus;
};

/** Skins come before heroes of any quality. */
const SKIN_COLOR = 999_999;
export const ON_ITS_WAY = [UploadAvatarStatus.Choosing, UploadAvatarStatus.Uploading, UploadAvatarStatus.isShenhe];

/** Everything that a player could wear as his head, his own pictures first. */
export function avatarTiles(): AvatarTile[] {
  const ownPictures = customTiles();
  const worn = PlayerModule.Ins.playerInfo?.avatar || defaultAvatar();
  const listed = new Set<string>();
  const portraits = [...heroHeads(), ...skinHeads(), ...itemHeads()].sort(byWorth);
  const tiles = portraits.flatMap((baseInfo): AvatarTile[] => {
    if (listed.has(baseInfo.avatar)) return [];
    listed.add(baseInfo.avatar);
    const isUsed = baseInfo.type !== Kind.EEntityTypeItem && baseInfo.avatar === worn;
    return [tile(avatarType.NORMAL, baseInfo, { isUsed, isLocked: baseInfo.isGet === true })];
  });
  return [...ownPictures, ...tiles];
}

function heroHeads(): AvatarInfo[] {
  return heroPortraits(HeroModule.Ins.historyHeroInfo.getKeys()).map(({ family, hero, avatar, isGet }) => ({
    code: family,
    avatar,
    isGet,
    type: Kind.EEntityTypeHero,
    initStar: hero.initStar,
    color: hero.color,
    name: HeroModule.Ins.getHeroNameFromLo(hero),
  }));
}

function skinHeads(): AvatarInfo[] {
  const free = ConstLO.json<string[]>('DefaultAvatar') ?? [];
  const head = (code: number, type: Kind, isOwned: boolean): AvatarInfo => {
    const { avatar2: avatar = '', name = '' } = AvatarLO.get(code) ?? {};
    return { code: 0, avatar, name, type, initStar: 0, color: SKIN_COLOR, isGet: isOwned || free.includes(avatar) };
  };
  return [
    ...SummonerDermaLO.store.getKeys().map((code) => head(code, Kind.EEntityTypeSummonerDerma, SummonerSkinModule.Ins.checkSkinHasGet(code))),
    ...HeroDermaLO.store.getKeys().map((code) => head(code, Kind.EEntityTypeDerma, HeroDermaModule.Ins.getDermaInfoByCode(code) !== null)),
  ];
}

function itemHeads(): AvatarInfo[] {
  return ItemLO.store.getValues().filter(({ type }) => type === EPropType_Prop_Enum.EPropTypeAvatar)
    .map(({ id, name, desc, effect }) => ({
      code: id,
      avatar: effect,
      name,
      desc,
      type: Kind.EEntityTypeItem,
      isGet: BagModule.Ins.getItemNumByID(id) > 0,
    }));
}

/** What the player has, then the rarer. */
function byWorth(a: AvatarInfo, b: AvatarInfo): number {
  return Number(b.isGet) - Number(a.isGet) || (b.color ?? 0) - (a.color ?? 0);
}

function customTiles(): AvatarTile[] {
  const { uploadPhotoStatus } = PlayerModule.Ins;
  const isOnItsWay = ON_ITS_WAY.includes(uploadPhotoStatus);
  const tiles: AvatarTile[] = [];
  if (SDKMgr.Ins.getPerformConfig(PerformType.HideCustomAvatar, 0) === 0) {
    tiles.push(tile(avatarType.PHOTO, null));
    if (isOnItsWay) tiles.push(tile(avatarType.CUSTOM, null, { uploadPhotoStatus }));
  }
  const worn = isOnItsWay ? '' : wornPicture();
  const kept = uploaded();
  if (worn) tiles.push(tile(avatarType.CUSTOM, { avatar: worn }, { isUsed: true, uploadPhotoStatus }));
  else if (kept) tiles.push(tile(avatarType.CUSTOM, { avatar: kept, isGet: true }, { uploadPhotoStatus }));
  return tiles;
}

const uploaded = (): string => UserCacheMgr.Ins.getData<{ imageUrl: string }>(PlayerModule.AutoAvatar)?.imageUrl ?? '';

/** A newer upload takes the place of the picture that the player wears. */
function wornPicture(): string {
  const { playerInfo } = PlayerModule.Ins;
  if (!playerInfo || !isCustomAvatar(playerInfo.avatar)) return '';
  const newest = uploaded();
  if (!newest) UserCacheMgr.Ins.saveData(PlayerModule.AutoAvatar, { imageUrl: playerInfo.avatar });
  else if (newest !== playerInfo.avatar) {
    playerInfo.avatar = newest;
    PlayerInfoProxy.Ins.ChangeAvatarRequest({ avatar: newest });
  }
  return playerInfo.avatar;
}

function tile(type: avatarType, baseInfo: AvatarInfo | null, more: Partial<AvatarTile> = {}): AvatarTile {
  return { vo: baseInfo && { baseInfo }, isChosen: false, isUsed: false, isLocked: false, avatarType: type, ...more };
}
