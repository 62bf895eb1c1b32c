/*
 * Opens the detail page that fits the type of an entry, each in the `View` layer. Heroes and
 * magicals are handed over as an entity, toys and skins by their code.
 */
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import type { HandBookEntry } from '#client/module/handBook/HandBookEntry';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

const { View } = UILayerType;

/** The page about an entry. */
export function openBookDetail({ type, code }: Pick<HandBookEntry, 'type' | 'code'>): void {
  const entity = EntityDataLoader.Ins.getDataLoaderByTypeCode(type, code)!;
  // The last branch takes whatever is left: a type that is none of the four named ones opens the
  // page for summoner skins.
  if (type === Kind.EEntityTypeHero) openView('HandBookHeroDetailView', View, { entity });
  else if (type === Kind.EEntityTypeHeroArtifact) openView('ToyDetailView', View, { isHandBook: true, toyCode: code });
  else if (type === Kind.EEntityTypeMagical) openView('HandBookMagicalDetailView', View, { entity });
  else openView(type === Kind.EEntityTypeDerma ? 'HandBookSkinDetailView' : 'HandBookSummonerSkinDetailView', View, { skinCode: code });
}
