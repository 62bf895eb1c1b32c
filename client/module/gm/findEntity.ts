import { HeroLO } from '#client/config/lo/HeroLO';
import { ItemLO } from '#client/config/lo/ItemLO';
import { PropertyColorLO } from '#client/config/lo/PropertyColorLO';
import type { EntityReference } from '#client/core/entity/BaseEntityDataLoader';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** By its code or, in full or in part, by its name. Of a hero the first star stage. */
export function findEntity(words: string): EntityReference | null {
  const text = words.trim();
  if (!text) return null;
  const matches = [(name: string, code: number) => name === text || String(code) === text, (name: string) => name.includes(text)];
  for (const fits of matches) {
    const money = PropertyColorLO.store.find(({ name, code }) => fits(name, code));
    if (money) return { type: money.type, code: money.code };
    const item = ItemLO.store.find(({ name, id }) => fits(name, id));
    if (item) return { type: Kind.EEntityTypeItem, code: item.id };
    const hero = HeroLO.store.find(({ name, code, isStar }) => isStar > 0 && fits(name, code));
    if (hero) return { type: Kind.EEntityTypeHero, code: hero.code };
  }
  return null;
}
