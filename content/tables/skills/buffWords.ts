/*
 * Supplies the name, badge and sentence parts with which a buff is described to players. Special
 * kinds are looked up in a table, and kinds that raise or lower an attribute have their words put
 * together from the attribute's name. A kind that neither way covers raises an error instead of
 * showing a blank.
 */
import { EAttrType_Battle_Enum as Attr, EBuffType_Battle_Enum as Kind } from '#client/proxy/proto/BattleProto';
import { ATTRIBUTE_NAMES } from '#content/tables/attributeNames';

/**
 * The parts are meant to be joined into a sentence after "使其", so `says` has to read on from
 * there. `{n}` stays in the text as a placeholder; nothing here fills it in.
 */
export type BuffWords = {
  /**
   * Also used alone, without a number, when a condition mentions the buff, so it has to make sense
   * by itself.
   */
  name: string;
  /** A badge of the buff pictures. */
  icon: string;
  /** What follows after "使其"; the name unless given. `{n}` is the buff's number. */
  says?: string;
  /** Said in brackets, before the rounds. */
  detail?: string;
};

/**
 * The unit after `{n}` has to agree with how the buff is built: kinds with a share read as
 * percent, those with an amount as points, buffs or rounds. The 40% of FirstAid is plain text and
 * does not follow the buff's number.
 */
const WORDS: Partial<Record<Kind, BuffWords>> = {
  [Kind.Benumb]: { name: '眩晕', icon: 'star-swirl_yellow' },
  [Kind.Silence]: { name: '沉默', icon: 'silenced_purple' },
  [Kind.GoldLock]: { name: '禁锢', icon: 'padlock_orange', says: '被禁锢', detail: '无法普攻' },
  [Kind.Taunt]: { name: '嘲讽', icon: 'shouting_red', says: '被嘲讽' },
  [Kind.Charm]: { name: '魅惑', icon: 'charm_red', says: '被魅惑', detail: '攻击队友' },
  [Kind.Frozen]: { name: '冰冻', icon: 'frozen-block_blue', detail: '受到的伤害提高{n}%' },
  [Kind.Petrified]: { name: '石化', icon: 'stone-block_grey', detail: '受到的伤害降低{n}%' },
  [Kind.Firing]: { name: '灼烧', icon: 'flame_red', detail: '每回合受到攻击力{n}%的伤害' },
  [Kind.Posioned]: { name: '中毒', icon: 'poison-bottle_green', detail: '每回合损失{n}%最大生命' },
  [Kind.StaticEle]: { name: '感电', icon: 'lightning-helix_blue', detail: '每次受击再受到攻击力{n}%的伤害' },
  [Kind.DeathSign]: { name: '死亡印记', icon: 'death-note_dark', says: '背上死亡印记', detail: '到期时受到攻击力{n}%的伤害' },
  [Kind.Sign]: { name: '印记', icon: 'targeted_red', says: '被标记', detail: '受到的伤害提高{n}%' },
  [Kind.Link]: { name: '锁链', icon: 'crossed-chains_grey', says: '被锁链相连', detail: '同伴受伤时分担{n}%' },

  [Kind.Shield]: { name: '护盾', icon: 'shield_blue', says: '获得攻击力{n}%的护盾' },
  [Kind.Shield2]: { name: '壁垒', icon: 'defensive-wall_grey', says: '获得最大生命{n}%的护盾' },
  [Kind.BloodResume]: { name: '再生', icon: 'health-normal_green', says: '每回合恢复攻击力{n}%的生命' },
  [Kind.Protect]: { name: '守护', icon: 'guards_yellow', says: '受到守护', detail: '{n}%的伤害由施法者承担' },
  [Kind.Thorny]: { name: '荆棘', icon: 'thorny-vine_green', says: '反弹{n}%受到的伤害' },
  [Kind.FreeHurt]: { name: '厚皮', icon: 'armor-vest_orange', says: '单次受到的伤害不超过最大生命的{n}%' },
  [Kind.FirstAid]: { name: '急救', icon: 'first-aid-kit_red', says: '在生命低于40%时恢复攻击力{n}%的生命' },
  [Kind.Egg]: { name: '涅槃', icon: 'egg-eye_orange', says: '在倒下后以{n}%的生命重生一次' },
  [Kind.FreeDead]: { name: '不屈', icon: 'heart-tower_red', says: '能挡下一次致命伤害' },
  [Kind.Immune]: { name: '庇佑', icon: 'angel-wings_yellow', says: '免疫减益' },
  [Kind.Stealth]: { name: '隐身', icon: 'invisible_dark' },
  [Kind.Invincible]: { name: '无敌', icon: 'energy-shield_yellow' },
  [Kind.ImmuneNormalAtk]: { name: '飘忽', icon: 'feather_green', says: '免疫普攻' },
  [Kind.FrostArmor]: { name: '冰甲', icon: 'ice-shield_blue', says: '披上冰甲', detail: '攻击者失去{n}点怒气' },

  [Kind.ShaYi]: { name: '杀意', icon: 'bloody-sword_red', says: '对生命低于一半的敌人伤害提高{n}%' },
  [Kind.FirstAttack]: { name: '先手', icon: 'bullseye_orange', says: '对满血的敌人伤害提高{n}%' },
  [Kind.BreakShield]: { name: '破盾', icon: 'cracked-shield_orange', says: '对有护盾的敌人伤害提高{n}%' },

  [Kind.AngerAdd]: { name: '怒气增加', icon: 'enrage_red', says: '增加{n}点怒气' },
  [Kind.AngerReducce]: { name: '怒气减少', icon: 'sleepy_blue', says: '失去{n}点怒气' },
  [Kind.Disperse]: { name: '驱散', icon: 'wind-slap_purple', says: '失去{n}个增益' },
  [Kind.DebuffsDisperse]: { name: '净化', icon: 'drop_blue', says: '摆脱{n}个减益' },
  [Kind.ConvertedBuff]: { name: '顺手牵羊', icon: 'robber-hand_purple', says: '被偷走{n}个增益' },
  [Kind.Detonate]: { name: '引爆', icon: 'bright-explosion_red', says: '身上的灼烧立即爆发', detail: '剩余伤害的{n}%' },
  [Kind.BuffRoundAdd]: { name: '纠缠', icon: 'sands-of-time_purple', says: '身上的减益延长{n}回合' },
  [Kind.DirectDeath]: { name: '处决', icon: 'guillotine_dark', says: '在生命低于{n}%时直接倒下', detail: '首领除外' },
};

/** What players read of a kind of buff. */
export function buffWords(kind: Kind): BuffWords {
  // The table goes first, so an entry there would also override the composed words of an attribute
  // kind.
  const words = WORDS[kind] ?? attributeWords(kind);
  // The number is printed beside the enum name because an attribute kind, being a sum, may have no
  // name in the enum.
  if (!words) throw new Error(`buff kind ${Kind[kind]} (${kind}) has no words`);
  return words;
}

/**
 * Reads a kind as 1000 + attribute for a rise and 2000 + attribute for a fall, the same sums that
 * `more` and `less` make.
 */
function attributeWords(kind: Kind): BuffWords | null {
  // The remainder drops the thousands: 1000 + Attr.Atk and 2000 + Attr.Atk both lead to the name
  // of Attr.Atk.
  const name = ATTRIBUTE_NAMES[(kind % 1000) as Attr];
  // The check on 1000 is needed although a name was found: a small kind such as 7 is its own
  // remainder and would borrow the name of attribute 7.
  if (kind < 1000 || !name) return null;
  // Anything from 2000 upwards counts as a fall, so a further range of kinds would need its own
  // case here.
  const [change, icon] = kind < 2000 ? ['提高', 'upgrade_green'] : ['降低', 'armor-downgrade_grey'];
  return { name: `${name}${change}`, icon, says: `${name}${change}{n}%` };
}
