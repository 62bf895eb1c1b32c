/*
 * Sells skill levels that strengthen heroes of one profession, takes them back for a refund, and
 * works out the bonus for a single hero. The learned skills are kept with the player and not with
 * the guild; the guild decides how far they can be raised and whether they count. Both changes end
 * with updatePower, because the bonus goes into the player's power.
 */
import { GuildSkillResetLO } from '#client/config/lo/GuildSkillResetLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { GuildSkillDefine } from '#client/proxy/define/GuildSkillDefine';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { TaskSubType_Task_Enum as Deed } from '#client/proxy/proto/TaskProto';
import { addedUp } from '#client/rules/entries';
import { ErrorCode } from '#client/rules/ErrorCode';
import { learningCosts, UpLevelMaxNum, paidFor, skillBonus, skillRow, type LearnedSkill } from '#client/rules/guildSkill';
import { withPairs } from '#client/rules/hero';
import { entriesOf, grant, pay } from '#host/game/booking';
import { did } from '#host/game/deeds';
import type { Player } from '#host/game/Player';
import { updatePower } from '#host/game/power';
import { demand } from '#host/game/Refusal';
import { serverModule } from '#host/game/serverModule';
import { demandUnlocked } from '#host/game/unlocks';
import { guildOf, infoOf } from '#host/module/guild/guilds';
import { heroesOf } from '#host/module/hero/heroes';

/**
 * The handlers change the object that part hands out, so it must be the stored one.
 */
const learned = (player: Player) => player.part('GuildSkill', () => ({ skills: [] as LearnedSkill[] }));
/**
 * Counted per day, which lets the price of a reset start again at the first row.
 */
const resets = (player: Player) => player.today('GuildSkill', () => ({ resetTimes: 0 }));
const told = (player: Player) => ({ skills: learned(player).skills, resetTimes: resets(player).resetTimes });

/** What the posts in the pond teach. Whoever has no guild finds his skills asleep. */
export const GuildSkill = serverModule(GuildSkillDefine, {
  GetGuildSkillInfo: told,

  LearnGuildSkill(player, { professionType = 0, type = 0, levels = 0 }) {
    demandUnlocked(player, Module.GuildSkill);
    const guild = guildOf(player);
    demand(guild, ErrorCode.NotNow);
    // Looking up level 1 tells an unknown skill from one that is fully learned. Without it both
    // would end in LimitReached below.
    demand(levels > 0 && levels <= UpLevelMaxNum && skillRow(professionType, type, 1), ErrorCode.BadValue);
    const { skills } = learned(player);
    const known = skills.find((skill) => skill.professionType === professionType && skill.type === type);
    // A new skill stays out of the list until it is paid for, so a refusal leaves no entry at
    // level 0.
    const skill = known ?? { professionType, type, level: 0 };
    // From level 3 with 2 more levels this is the row of level 5. No such row means the skill ends
    // earlier, and nothing is learned, not even the levels that would still fit.
    const goal = skillRow(professionType, type, skill.level + levels);
    demand(goal, ErrorCode.LimitReached);
    demand(infoOf(guild).level >= goal.guildLevel, ErrorCode.Locked);
    // Must come before the level rises, as the costs are worked out from the skill as it stands.
    const clientCost = pay(player, learningCosts(skill, levels));
    if (!known) skills.push(skill);
    skill.level += levels;
    did(player, Deed.GuildSkillLearnTimes, levels);
    updatePower(player);
    return { ...told(player), clientCost };
  },

  ResetGuildSkill(player, { professionType = 0 }) {
    const own = learned(player);
    const forgotten = own.skills.filter((skill) => skill.professionType === professionType);
    demand(forgotten.length, ErrorCode.AlreadyDone);
    const today = resets(player);
    // The first reset of the day pays by row 1, the second by row 2. Where the rows end, so do the
    // resets.
    const price = GuildSkillResetLO.get(today.resetTimes + 1);
    demand(price, ErrorCode.LimitReached);
    const clientCost = pay(player, entriesOf(price.costs));
    today.resetTimes++;
    own.skills = own.skills.filter((skill) => !forgotten.includes(skill));
    updatePower(player);
    // The forgotten skills still hold their levels here, which paidFor needs. The list told to the
    // player no longer has them.
    return { clientCost, clientReward: grant(player, addedUp(forgotten.flatMap(paidFor))), ...told(player) };
  },
}, {
  heroBonus(player, uuid) {
    const profession = HeroLO.get(heroesOf(player).get(uuid)?.code ?? 0)?.profession;
    // The levels stay stored without a guild, so the bonus is back as soon as the player joins
    // one.
    if (!profession || !guildOf(player)) return {};
    return withPairs({}, learned(player).skills.filter(({ professionType }) => professionType === profession).flatMap(skillBonus));
  },
});
