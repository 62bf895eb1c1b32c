import { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { GuildModule } from '#client/module/guild/GuildModule';
import { NoticeMgr } from '#client/module/notice/NoticeMgr';
import { NoticeType } from '#client/module/notice/NoticeType';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { learningCosts, skillRow } from '#client/rules/guildSkill';

/** What the training centre teaches, and what of it the player could learn now. */

export enum Grade {
  Junior,
  Superior,
}

/** In the order of their numbers; the tabs show them the other way round. */
export const PROFESSIONS: readonly { profession: Profession; title: string; notice: number; icon: string; tint: string }[] = [
  { profession: Profession.Warrior, title: '战士', notice: NoticeType.GuildWarriorSkill, icon: 'zhanshi', tint: '#E33D3D' },
  { profession: Profession.Enchanter, title: '坦克', notice: NoticeType.GuildEnchanterSkill, icon: 'tanke', tint: '#FF7B00' },
  { profession: Profession.Assassinator, title: '刺客', notice: NoticeType.GuildAssassinatorSkill, icon: 'cike', tint: '#9E2BE8' },
  { profession: Profession.Pastor, title: '法师', notice: NoticeType.GuildPastorSkill, icon: 'fashi', tint: '#2F7BFF' },
  { profession: Profession.Assistor, title: '辅助', notice: NoticeType.GuildAssistorSkill, icon: 'fuzhu', tint: '#31927B' },
  { profession: Profession.Shooter, title: '游侠', notice: NoticeType.GuildShooterSkill, icon: 'youxia', tint: '#429E54' },
];
const GRADE_NOTICES = [NoticeType.GuildJuniorTab, NoticeType.GuildSuperiorTab];

/** The first level of each skill. */
export const skillsOf = (profession: Profession, grade: Grade): readonly GuildSkillLO[] =>
  GuildSkillLO.store.getValues().filter((row) => row.professionType === profession && row.level === 1 && row.condition === Grade[grade]);

/** The guild is still too small for it. */
export const isLocked = ({ guildLevel }: GuildSkillLO): boolean => guildLevel > (GuildModule.Ins.playerGuildDetail?.guild.level ?? 0);

export function canLearn(skill: GuildSkillLO): boolean {
  const { professionType, type } = skill;
  const level = GuildModule.Ins.levelOf(professionType, type);
  return !isLocked(skill) && skillRow(professionType, type, level + 1) !== null &&
    EntityDataLoader.Ins.checkEnough(learningCosts({ professionType, type, level }, 1), false);
}

/** `isChosen`: a grade points at the skills of the profession that the player looks at. */
export function watchSkills(isChosen: (profession: Profession) => boolean): void {
  const hasAny = (profession: Profession, grades: readonly Grade[]): boolean =>
    GuildModule.Ins.isJoinGuild() && grades.some((grade) => skillsOf(profession, grade).some(canLearn));
  for (const { profession, notice } of PROFESSIONS) {
    NoticeMgr.Ins.registerCB(notice, () => hasAny(profession, [Grade.Junior, Grade.Superior]), GuildModule.Ins, Module.GuildSkill);
  }
  GRADE_NOTICES.forEach((notice, grade) =>
    NoticeMgr.Ins.registerCB(notice, () => PROFESSIONS.some(({ profession }) => isChosen(profession) && hasAny(profession, [grade])), GuildModule.Ins,
      Module.GuildSkill)
  );
  NoticeMgr.Ins.setChildType(NoticeType.GuildSkill, PROFESSIONS.map(({ notice }) => notice));
}

const SKILL_NOTICES: readonly number[] = [...PROFESSIONS.map(({ notice }) => notice), ...GRADE_NOTICES];

export function updateSkillNotices(): void {
  for (const notice of SKILL_NOTICES) NoticeMgr.Ins.updateNotice(notice);
}
