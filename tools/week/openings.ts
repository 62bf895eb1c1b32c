import { UnlockLO } from '#client/config/lo/UnlockLO';
import { UnlockType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';
import { PET_SLOTS } from '#client/rules/friendPet';
import { STAGE_SECTIONS } from '#client/rules/heroTransform';
import { CAMPAIGN } from '#content/tables/curves';

/** In sections of the campaign: nobody goes so far without something new to do. */
const LONGEST_WAY = 50;

/** Behind which sections a feature opens, a stage of the laundry, or the place for one more pet. Places for runes are many, and nothing new. */
export function openings(): number[] {
  const features = UnlockLO.store.getValues().flatMap(({ condition: [kind, section] }) => (kind === Kind.HangUpSection ? section! : []));
  return [...new Set([...features, ...STAGE_SECTIONS, ...PET_SLOTS])].sort((a, b) => a - b);
}

/** Answers where that is too long. */
export function dullWays(): string[] {
  const sections = [0, ...openings(), CAMPAIGN.chapters * CAMPAIGN.sectionsOfChapter];
  return sections.flatMap((section, index) => {
    const way = section - (sections[index - 1] ?? 0);
    return way > LONGEST_WAY ? `sections ${section - way} to ${section}: nothing new to do` : [];
  });
}
