import { GuildTranscriptLO } from '#client/config/lo/GuildTranscriptLO';
import { Json } from '#client/extension/stream/Json';
import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { creepContender, type Contender } from '#client/rules/battle/team';

/** A whole guild fights him: he has the life of so many of his kind. */
export const LIVES = 150;

/** Creature and level of each place that is taken. */
export function creepsOf({ creep1, creep2, creep3, creep4, creep5, creep6 }: GuildTranscriptLO): [code: number, level: number][] {
  return [creep1, creep2, creep3, creep4, creep5, creep6].flatMap((creep) => {
    const place = creep ? Json.parse<[number, number]>(creep) : null;
    return place ? [place] : [];
  });
}

export function bossContender(row: GuildTranscriptLO): Contender {
  const [code, level] = creepsOf(row)[0]!;
  const boss = creepContender(code, level);
  return { ...boss, attributes: { ...boss.attributes, [Attr.Life]: boss.attributes[Attr.Life]! * LIVES } };
}
