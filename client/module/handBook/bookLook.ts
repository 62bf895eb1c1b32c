import { AvatarLO } from '#client/config/lo/AvatarLO';
import { WayLO } from '#client/config/lo/WayLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { i18n } from '#client/extension/i18n/i18n';
import { waysTo } from '#client/module/common/entites/ways';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { EEntityType_Common_Enum as Kind, MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';

/** Name and picture of an entry: whoever is alive shows himself from head to foot. */
export function bookLook({ type, code }: Pick<HandBookEntry, 'type' | 'code'>): { name: string; picture: string } {
  const loader = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)!;
  const avatar = loader instanceof HeroDataLoader ? loader.avatarConfig : AvatarLO.get(isSkin(type) ? code : 0);
  return { name: loader.name, picture: ResPathUtils.getShuzhiPath(avatar?.avatarFull ?? loader.originIcon) };
}

const isSkin = (type: number): boolean => type === Kind.EEntityTypeDerma || type === Kind.EEntityTypeSummonerDerma;

/** Where something that is missing can be found, in a few words, and the way there. */
export function whereToFind({ type, code }: Pick<HandBookEntry, 'type' | 'code'>): { text: string; way?: WayLO } {
  const section = type === Kind.EEntityTypeHero ? HandBookModule.Ins.joiningSections.get(code) : undefined;
  if (section) return { text: i18n`第${section}关后加入`, way: WayLO.get(Module.Risk)! };
  if (isSkin(type)) return { text: i18n('衣柜里') };
  const [way] = waysTo({ type, code });
  return { text: way?.name ?? i18n('行踪不明'), way };
}
