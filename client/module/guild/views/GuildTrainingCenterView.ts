import type { GuildSkillLO } from '#client/config/lo/GuildSkillLO';
import { GuildSkillResetLO } from '#client/config/lo/GuildSkillResetLO';
import { HeroLO } from '#client/config/lo/HeroLO';
import { EntityDataLoader } from '#client/core/entity/EntityDataLoader';
import { HeroDataLoader } from '#client/core/entity/loaders/HeroDataLoader';
import { NumberFormatUtils } from '#client/core/utils/NumberFormatUtils';
import { ResPathUtils } from '#client/core/utils/ResPathUtils';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameButton } from '#client/extension/display/GameBtn/GameButton';
import { GameLabel } from '#client/extension/display/GameLabel';
import { GameSpine } from '#client/extension/display/GameSpine';
import { GameSprite } from '#client/extension/display/GameSprite';
import { RoleSpine } from '#client/extension/display/RoleSpine';
import { i18n } from '#client/extension/i18n/i18n';
import { ListView } from '#client/extension/list/ListView';
import { TabBarComponent } from '#client/extension/list/TabBarComponent';
import { PopMgr } from '#client/extension/pop/PopMgr';
import { child } from '#client/extension/prefab/child';
import { openView } from '#client/extension/ui/openView';
import { UILayerType } from '#client/extension/ui/UILayerType';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { CircleProgressBar } from '#client/pieces/progressBar/CircleProgressBar';
import '#client/module/guild/items/AttrItemForXLZXComp';
import { helpButton } from '#client/module/common/help/helpButton';
import { GuildModuleEventType as Event } from '#client/module/guild/GuildModuleEventType';
import { GuildSkillProxy } from '#client/module/guild/GuildSkillProxy';
import { canLearn, Grade, isLocked, PROFESSIONS, skillsOf, updateSkillNotices } from '#client/module/guild/guildSkills';
import type { AttrItemForXLZXVo } from '#client/module/guild/items/AttrItemForXLZXComp';
import { GuildSkillPost } from '#client/module/guild/items/GuildSkillPost';
import { GuildBasePanel } from '#client/module/guild/views/GuildBase';
import { HeroModule } from '#client/module/hero/HeroModule';
import { NoticeType } from '#client/module/notice/NoticeType';
import { WalletModule } from '#client/module/recharge/WalletModule';
import { MODULE_Common_Enum as Module } from '#client/proxy/proto/CommonProto';
import { HeroProfessionType_Hero_Enum as Profession } from '#client/proxy/proto/HeroProto';
import { EPropertyType_Property_Enum as Currency } from '#client/proxy/proto/PropertyProto';
import { addedUp } from '#client/rules/entries';
import { learningCosts, UpLevelMaxNum, MOST_SKILL_LEVEL, paidFor, skillBonus } from '#client/rules/guildSkill';
import { Node } from '#engine/Node';

const UI = 'guild/new_ui/guildSkill';
const skillItemCount = 14;
/** Six of them are enough for the masters: those in the middle. */
const MASTER_SLOTS = [0, 1, 2, 7, 8, 9];
/** What rises where somebody has learned, and how far beside its place. */
const LESSONS: { [profession: number]: readonly [effect: string, x: number, y: number] } = {
  [Profession.Warrior]: ['guild/new_spine/ui_kejizhongxin_zhanshi/ui_kejizhongxin_zhanshi', 0, 0],
  [Profession.Enchanter]: ['guild/new_spine/ui_kejizhongxin_tanke/ui_kejizhongxin_tanke', 0, 3],
  [Profession.Assassinator]: ['guild/new_spine/ui_kejizhongxin_ck/ui_kejizhongxin_ck', 2, -2],
  [Profession.Pastor]: ['guild/new_spine/ui_kejizhongxin_fashi/ui_kejizhongxin_fashi', 0, -14],
  [Profession.Assistor]: ['guild/new_spine/ui_kejizhongxin_fuzhu/ui_kejizhongxin_fuzhu', -1, -18],
  [Profession.Shooter]: ['guild/new_spine/ui_kejizhongxin_youxia/ui_kejizhongxin_youxia', -1.5, 0],
};
const ABOVE_HEAD = 190;
const GRADES = [{ text: '初 级', notice: NoticeType.GuildJuniorTab }, { text: '高 级', notice: NoticeType.GuildSuperiorTab }];

const common = ResPathUtils.getCommonTexturePath;
const LOOK = {
  background: common('tab/common_bth_cwanniu_02'),
  backgroundSelected: common('tab/common_bth_cwanniu_01'),
  foreground: common('tab/common_bth_jiantou'),
};

/** Posts in a pond. What is learned on them makes all pets of a profession stronger. */
@RefClass
export class GuildTrainingCenterView extends GuildBasePanel {
  override skinName = 'guild/prefabs/view/guildTrainingCenterView';
  @child(TabBarComponent) accessor tab_profession!: TabBarComponent;
  @child(TabBarComponent) accessor tab_grade!: TabBarComponent;
  @child(GameSprite) accessor img_dusk!: GameSprite;
  @child(GameLabel) accessor lb_title!: GameLabel;
  @child(CircleProgressBar) accessor pro_learned!: CircleProgressBar;
  @child(GameLabel) accessor lb_learned!: GameLabel;
  @child(Node) accessor gp_posts!: Node;
  @child(RoleSpine) accessor student!: RoleSpine;
  @child(GameSpine) accessor lesson!: GameSpine;
  @child(GameLabel) accessor lb_skill!: GameLabel;
  @child(GameLabel) accessor lb_level!: GameLabel;
  @child(ListView) accessor list_attr!: ListView<AttrItemForXLZXVo>;
  @child(Node) accessor gp_learn!: Node;
  @child(GameLabel) accessor lb_count!: GameLabel;
  @child(GameButton) accessor btn_less!: GameButton;
  @child(GameButton) accessor btn_more!: GameButton;
  @child(GameSprite) accessor img_cost!: GameSprite;
  @child(GameLabel) accessor lb_cost!: GameLabel;
  @child(CommonButtonComponent) accessor btn_learn!: CommonButtonComponent;
  @child(GameLabel) accessor lb_state!: GameLabel;
  @child(GameButton) accessor btn_reset!: GameButton;
  @child(GameButton) accessor btn_help!: GameButton;
  #profession = Profession.Common;
  #grade = Grade.Junior;
  #skill: GuildSkillLO | null = null;
  #count = 1;

  override init(): void {
    this.tab_profession.onItemSelectCallback = (profession) => this.#chooseProfession(profession);
    this.tab_grade.onItemSelectCallback = (grade) => this.#chooseGrade(grade);
  }

  override addEvents(): void {
    const { needs, guild } = this;
    helpButton(needs, this.btn_help, Module.Guild);
    needs.tap(this.btn_less, () => this.#setCount(this.#count - 1));
    needs.tap(this.btn_more, () => this.#setCount(this.#count + 1));
    needs.tap(this.btn_learn, this.#learn);
    needs.tap(this.btn_reset, this.#reset);
    for (const event of [Event.GetGuildSkillInfoRResponse, Event.LearnGuildSkillRResponse, Event.ResetGuildSkillRResponse])
      needs.listen(guild, event, this.#draw);
    needs.listen(guild, Event.LearnGuildSkillRResponse, this.#celebrate);
    needs.listen(guild, Event.SelectSkillItemForXLZX, (_type, [skill]) => this.#choose(skill));
    needs.listen(WalletModule.Ins, Currency.EPropertyTypeDevote, this.#draw);
  }

  override initRunData(): void {
    GuildSkillProxy.Ins.GetGuildSkillInfoRequest();
  }

  override updateView(): void {
    this.tab_profession.currentIndex = TabBarComponent.NONE;
    this.tab_profession.setData(PROFESSIONS.map(({ profession, title, notice, icon }) => ({
      index: profession,
      text: title,
      notice,
      icon: `${UI}/kejizhongxin_btn_${icon}02`,
      iconSelect: `${UI}/kejizhongxin_btn_${icon}01`,
      ...LOOK,
    })).toReversed());
    this.#grade = Grade.Junior;
    const mostPromising = PROFESSIONS.findLast(({ profession }) => skillsOf(profession, Grade.Junior).some(canLearn)) ?? PROFESSIONS.at(-1)!;
    this.tab_profession.setIndex(mostPromising.profession);
    this.tab_grade.setData(GRADES.map((grade, index) => ({
      index,
      ...grade,
      background: `${UI}/kejizhongxin_btn_anniu02`,
      backgroundSelected: `${UI}/kejizhongxin_btn_anniu01`,
    })));
    this.tab_grade.setIndex(Grade.Junior);
  }

  override onClose(): void {
    this.guild.lookedAt = Profession.Common;
  }

  #chooseProfession(profession: Profession): void {
    this.#profession = this.guild.lookedAt = profession;
    const { title, tint } = PROFESSIONS.find((each) => each.profession === profession)!;
    this.lb_title.string = i18n(title);
    this.img_dusk.color = tint;
    this.student.source = studentOf(profession);
    this.lesson.node.active = false;
    // What the former one still had to play is none of its own.
    this.lesson.reset();
    this.lesson.source = LESSONS[profession]![0];
    this.#chooseFirst();
    updateSkillNotices();
  }

  #chooseGrade(grade: Grade): void {
    this.#grade = grade;
    this.#chooseFirst();
  }

  /** What could be learned now, or else the first. */
  #chooseFirst(): void {
    const skills = skillsOf(this.#profession, this.#grade);
    this.#choose(skills.find(canLearn) ?? skills[0]!);
  }

  #choose(skill: GuildSkillLO): void {
    this.#skill = skill;
    this.#count = UpLevelMaxNum;
    this.#draw();
  }

  get #level(): number {
    return this.#skill ? this.guild.levelOf(this.#profession, this.#skill.type) : 0;
  }

  /** Never more than he can pay, but for the first one. */
  #setCount(count: number): void {
    this.#count = Math.max(1, Math.min(count, UpLevelMaxNum, MOST_SKILL_LEVEL - this.#level));
    while (this.#count > 1 && !EntityDataLoader.Ins.checkEnough(this.#costs)) this.#count--;
    this.#drawSkill();
  }

  #draw(): void {
    if (!this.#skill) return;
    const skills = skillsOf(this.#profession, this.#grade);
    const slots = this.#grade === Grade.Junior ? Array.from({ length: skillItemCount }, (_, slot) => slot) : MASTER_SLOTS;
    for (let slot = 0; slot < skillItemCount; slot++) {
      const post = this.gp_posts.find(`post${slot + 1}`)!;
      const skill = skills[slots.indexOf(slot)];
      post.active = skill !== undefined;
      if (!skill) continue;
      const isChosen = skill.id === this.#skill.id;
      post.getComponent(GuildSkillPost)!.data = { skill, isChosen };
      if (isChosen) this.#stand(post);
    }
    const isJunior = this.#grade === Grade.Junior;
    this.pro_learned.node.active = isJunior;
    const learned = skills.reduce((sum, { type }) => sum + this.guild.levelOf(this.#profession, type), 0);
    const most = skills.length * MOST_SKILL_LEVEL;
    this.pro_learned.init(learned, most);
    this.lb_learned.string = `${learned}/${most}`;
    this.#setCount(this.#count);
  }

  /** The student jumps from post to post; whoever is nearer covers those behind. */
  #stand(post: Node): void {
    const { node } = this.student;
    node.setPosition(post.x, post.y + 54 * post.scaleY);
    node.siblingIndex = post.siblingIndex + 1;
  }

  #celebrate(): void {
    const { student, lesson } = this;
    const [effect, x, y] = LESSONS[this.#profession]!;
    lesson.node.setPosition(student.node.x + x, student.node.y + ABOVE_HEAD + y);
    lesson.node.active = true;
    lesson.playThen(effect.split('/').at(-1)!, () => (lesson.node.active = false));
    student.playThen('cheer', () => student.play('daiji', true));
  }

  #drawSkill(): void {
    const skill = this.#skill!;
    const level = this.#level;
    const { professionType, type } = skill;
    const isFull = level >= MOST_SKILL_LEVEL;
    const isOpen = !isLocked(skill);
    const from = skillBonus({ professionType, type, level });
    const to = skillBonus({ professionType, type, level: level + this.#count });
    const profession = i18n(PROFESSIONS.find((each) => each.profession === professionType)!.title);
    this.lb_skill.string = i18n(skill.name);
    this.lb_level.string = `Lv.${level}/${MOST_SKILL_LEVEL}`;
    this.list_attr.dataProvider = (isFull ? from : to).map(([attribute, value], place) => ({
      type: attribute,
      profession,
      from: from[place]?.[1] ?? 0,
      to: isFull ? null : value,
    }));
    this.gp_learn.active = isOpen && !isFull;
    this.lb_state.string = isFull ? i18n('已经炉火纯青') : isOpen ? '' : i18n`联盟达到${skill.guildLevel}级后传授`;
    this.lb_count.string = i18n`${this.#count}级`;
    const [price] = this.#costs;
    if (!price) return;
    const loader = EntityDataLoader.Ins.getDataLoader({ type: price[0], code: price[1], num: price[2] });
    this.img_cost.source = loader?.icon ?? '';
    const owned = WalletModule.Ins.getCurrency(Currency.EPropertyTypeDevote);
    const { formatNumStyle1 } = NumberFormatUtils;
    this.lb_cost.string = `${formatNumStyle1(owned)}/${formatNumStyle1(price[2])}`;
    this.lb_cost.color = owned >= price[2] ? '#FFFFFF' : '#FF9A8A';
  }

  get #costs() {
    const { professionType, type } = this.#skill!;
    return learningCosts({ professionType, type, level: this.#level }, this.#count);
  }

  #learn(): void {
    if (!EntityDataLoader.Ins.checkEnough(this.#costs, true)) return;
    const { professionType, type } = this.#skill!;
    GuildSkillProxy.Ins.LearnGuildSkillRequest({ professionType, type, levels: this.#count });
  }

  #reset(): void {
    const professionType = this.#profession;
    if (!this.guild.skills.some((skill) => skill.professionType === professionType && skill.level > 0)) return PopMgr.Ins.show(i18n('还没有学过任何技能'));
    const row = GuildSkillResetLO.get(this.guild.resetTimes + 1);
    if (!row) return PopMgr.Ins.show(i18n('今日重置次数已用完'));
    const [type, code, num] = row.costs.triples[0]!;
    const paid = addedUp(this.guild.skills.filter((skill) => skill.professionType === professionType).flatMap(paidFor));
    openView('CommonResetView', UILayerType.View, {
      tips: '忘掉这个职业学过的全部技能，原样退还：',
      rewards: paid.map(([type, code, num]) => ({ type, code, num })),
      cost: { type, code, num },
      onReset: () => GuildSkillProxy.Ins.ResetGuildSkillRequest({ professionType }),
    });
  }
}

/** The player's best of this profession trains here. */
function studentOf(profession: Profession): string {
  const own = [...HeroModule.Ins.heroList].filter(({ code }) => HeroLO.get(code)?.profession === profession);
  const best = own.reduce<(typeof own)[number] | null>((first, hero) => (hero.level > (first?.level ?? 0) ? hero : first), null);
  const stranger = HeroLO.store.find((hero) => hero.profession === profession);
  const shown = best ?? stranger;
  return shown ? HeroDataLoader.of(shown).model : '';
}
