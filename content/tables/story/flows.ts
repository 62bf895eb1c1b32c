/*
 * Lists the guided tours of the game and turns them into two tables, one with a row for each flow
 * and one with a row for each step. Conditions and targets are strings that pass through
 * untouched; nothing here evaluates them. A flow row names its steps by number and the step rows
 * carry the same numbers, since both get them from `stepId`. Rows are built in the order of the
 * list, which is the order of precedence and not that of the ids: 9, 14 and 22 stand before 4.
 */
import { GuideFlowLO } from '#client/config/lo/GuideFlowLO';
import { GuideStepLO } from '#client/config/lo/GuideStepLO';
import { GuideType } from '#client/rules/guide';
import { ITEM } from '#content/tables/items/codes';
import { rowsOf } from '#content/tables/rows';

/**
 * Only `at` and `say` are required; `flowTables` puts a default in place of whatever else is left
 * out. Two steps with opposite `when` make a fork: in flow 5 `weakestPlace` is for a full team,
 * and the step after it for one that isn't full.
 */
interface Step {
  /** The node to touch, see `client/module/guide/guideTargets.ts`. */
  at: string;
  /** What the dog says to it. */
  say: string;
  /** Where the target alone doesn't tell that this is due, see `GuideConditions.ts`. */
  when?: string;
  /**
   * Left out, it becomes `GuideType.Lead`. Only the very first flow asks for another,
   * `GuideType.Attack`.
   */
  type?: GuideType;
  /**
   * The number of a story that goes with the step. Left out, it becomes 0, so 0 can't stand for a
   * real story.
   */
  story?: number;
  /**
   * Written as a pair but stored as an object: [128, -150] becomes x 128 and y -150. Without it
   * both are 0.
   */
  offset?: [x: number, y: number];
  /** "width,height" where another part of the screen counts than the target itself. */
  area?: string;
}

/**
 * One tour with its place in the numbering. The id must be unique, and the numbers of the steps
 * hang on it too: flow 3 owns 301 to 400, so a flow has room for 100 steps before it runs into
 * those of the next id.
 */
interface Flow {
  /** For ever: players who have finished it are remembered by it. */
  id: number;
  /**
   * An expression kept as text, so the compiler doesn't notice a misspelt name in it. Some flows
   * hand over to another by it: flow 2 ends with `highestHeroLevel > 1`, with which flow 3 begins,
   * and the `until` of flow 24 is word for word the `when` of flow 11. Whoever changes one side of
   * such a pair must look at the other.
   */
  when: string;
  /** What shows that the player can do it; without it the last step ends the flow. */
  until?: string;
  /**
   * The order counts twice. It decides which step leads when several targets can be touched: in
   * flow 5 `btn_confirm` comes after `btn_close` and so wins over it. It also gives the numbers:
   * `formationBtn` is fourth there and gets 504, and a step put in before it would make it 505.
   */
  steps: Step[];
}

/**
 * The same number as `PROLOGUE_STORY` in `story.ts`, under which the lines are stored, so the two
 * must change together. Importing it from there would make a circle, as that module already
 * imports `flowTables` from here.
 */
const PROLOGUE = 1;

/**
 * What the player is shown, and when. The first flow that fits leads him, by the last of its steps whose target he can
 * touch right now. So a flow lists the way from the home screen on, and needs no steps back.
 */
const FLOWS: Flow[] = [
  {
    id: 1, when: 'section == 1 && openScenePlayed(1) && !viewOrStoryShowing',
    steps: [{
      at: 'node(HangUpView, battle_layer)', say: '点一下小怪，揍它！我在旁边……给你喊加油！', story: PROLOGUE,
      type: GuideType.Attack, offset: [128, -150], area: '720,760',
    }],
  },
  {
    id: 2, when: 'unlocked(HeroUpGrade) && canRaise(level)', until: 'highestHeroLevel > 1',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '我和咕咕正式入队啦！快来看看我们。' },
      { at: 'heroCard(level, upLevelBtn)', say: '金币花在我们身上，绝对不亏。汪！' },
    ],
  },
  {
    id: 3, when: 'highestHeroLevel > 1', until: 'highestHeroLevel > 1 && viewOpenAndShown(HangUpView)',
    steps: [{ at: 'node(MainView, btn_risk)', say: '浑身是劲！走，小怪们该等急了。' }],
  },
  {
    id: 9, when: 'unlocked(HangUpOffline)',
    steps: [
      { at: 'node(HangUpView, btn_offline_reward)', say: '我的饭盆满了！快端走，我可一口都没……就一口。' },
      { at: 'node(HangupOfflineRewardView, blueButton)', say: '全倒进你的口袋！盆底……我负责舔干净。' },
    ],
  },
  {
    id: 14, when: 'unlocked(Task) && canTakeTask', until: 'taskPoints > 0',
    steps: [
      { at: 'node(HangUpView, btn_left_bottom)', say: '路牌后面贴着今天的活儿！' },
      { at: 'homeButton(TASK)', say: '干活有饭吃。我闻过了，是真的。' },
      { at: 'node(TaskView, btn_all)', say: '来报到也算一件？这活儿我能干一辈子！' },
    ],
  },
  {
    id: 22, when: 'taskPoints > 0', until: 'taskPoints > 0 && !viewOpenAndShown(TaskView)',
    steps: [{ at: 'node(TaskView, backBtn)', say: '到手！走，小怪们该想我们了。' }],
  },
  {
    id: 4, when: 'unlocked(HeroGaCha) && canDraw', until: 'draws > 0',
    steps: [
      { at: 'homeButton(Gacha)', say: '宠物店开门了！好像有人在灯笼里敲……' },
      { at: 'node(GashaponMainView, btn_1)', say: '招财猫一肚子灯笼，第一盏不要钱。拍拍它！' },
    ],
  },
  {
    id: 5, when: 'draws > 0 && !isDrawing && hasStrongReserve',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '我们去给新朋友腾个位置。' },
      { at: 'node(GashaponMainView, btn_close)', say: '新朋友站在门口，不好意思进来呢。' },
      { at: 'node(GashaponResultView, btn_confirm)', say: '哇！他冲我们笑了！快请进，快请进！' },
      { at: 'node(HeroMainView, formationBtn)', say: '谁上场，谁休息，都在这里排。' },
      { at: 'weakestPlace', say: '让他歇一会儿，他的腿都打结了。', when: 'isTeamFull' },
      { at: 'item(HeroFormationView, heroList, 5)', say: '来来来，站这儿！', when: '!isTeamFull' },
    ],
  },
  {
    id: 15, when: 'unlocked(Bag) && section > 6',
    steps: [{ at: 'node(MainView, btn_bag)', say: '背包在动！哦，是囤囤，他说他负责保管。' }],
  },
  {
    id: 10, when: 'unlocked(TouchGoldHand)',
    steps: [
      { at: 'item(HangUpView, resourceBar/list, 0, btn_add)', say: '金币再多也不嫌多！街角有个金光闪闪的艺人。' },
      { at: 'node(TouchGoldView, btn_touch)', say: '跟他击个掌！他一高兴就掉金币。' },
    ],
  },
  {
    id: 17, when: 'section > 8 && canStamp', until: 'bookScore > 0',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '有人给我们寄了一本邮票册！邮票上……是我？' },
      { at: 'node(HeroMainView, handBookBtn)', say: '见过的每个朋友，里面都有一张。' },
      { at: 'item(HandBookMainView, ScrollViewNew, 0, btnGet)', say: '盖个章，黑影就有颜色了。用力按！' },
    ],
  },
  {
    id: 24, when: `unlocked(EquipUpGrade) && !canRaise(equip) && bowlHolds(${ITEM.equipLevel}, 4)`, until: 'unlocked(EquipUpGrade) && canRaise(equip)',
    steps: [
      { at: 'node(HangUpView, btn_offline_reward)', say: '饭盆里叮叮当当的……是螺丝！我差点咬到一颗。' },
      { at: 'node(HangupOfflineRewardView, blueButton)', say: '快收好，衣柜里的家伙都松了。' },
    ],
  },
  {
    id: 25, when: 'unlocked(CrystalTower) && hasCrystals(1)',
    steps: [
      { at: 'node(MainView, btn_crystal)', say: '你的背包在唱歌！跑调了，不过很大声。' },
      { at: 'node(CrystalTurntableMainView, btn_ope)', say: '一起唱！唱到最高音，好东西就蹦出来了。' },
    ],
  },
  {
    id: 11, when: 'unlocked(EquipUpGrade) && canRaise(equip)',
    steps: [
      { at: 'node(MainView, btn_equip)', say: '衣柜打开了！里面有一股冒险的味道。' },
      { at: 'node(HeroEquipMainView, oneKeyUpLevelBtn)', say: '从头到脚敲结实点，一下就够。' },
    ],
  },
  {
    id: 6, when: 'unlocked(SummonerUpGrade) && canRaiseSummoner', until: 'summonerLevel > 1',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '队长，你的手指都点瘦了，也该练练自己。' },
      { at: 'item(HeroMainView, cards, 0, upLevelBtn)', say: '你每高一级，点一下就更疼——小怪疼。' },
    ],
  },
  {
    id: 7, when: 'unlocked(HeroUpStar) && canRaise(star)',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '攒够碎片啦！有人今晚要变成星星。' },
      { at: 'heroCard(star)', say: '就是他，鼻子都在发亮。' },
      { at: 'item(HeroQuickTrainView, tabbar, 2)', say: '升星在这一页。' },
      { at: 'node(HeroQuickTrainView, upStarBtn)', say: '点它！愿望要在星星掉下来之前许。' },
    ],
  },
  {
    id: 26, when: 'unlocked(Champion)',
    steps: [
      { at: 'node(MainView, btn_campaign)', say: '路边冒出一座塔！塔顶有个箱子，闻着像肉干。' },
      { at: 'item(CommonEntranceView, list, 0, img_bg)', say: '就是它！门没锁，里面有谁在磨牙。' },
      { at: 'node(ChampionView, challengeBtn)', say: '一层一层打上去！我……你先请。' },
    ],
  },
  {
    id: 16, when: 'unlocked(ToyMaker) && !isDrawing',
    steps: [
      { at: 'homeButton(Gacha)', say: '宠物店隔壁亮灯了，还有抓娃娃的音乐！' },
      { at: 'node(GashaponMainView, btn_enter_2)', say: '往这边走。抓到的玩具，谁都想抱着打架。' },
    ],
  },
  {
    id: 23, when: 'unlocked(HeroArtifact) && !isDrawing && canRaise(toy)',
    steps: [
      { at: 'node(MainView, btn_equip)', say: '这个玩具上有我们队里谁的味道！走，去衣柜找他。' },
      { at: 'node(GashaponMainView, btn_close)', say: '抓到了！可它一直在往门外看……' },
      { at: 'node(ToyMakerView, btn_close)', say: '抓到了！它好像在找谁。我们带它去认亲！' },
      { at: 'wardrobe(toy)', say: '就是他！你看，他尾巴都藏不住了。', when: '!isDressing(toy)' },
      { at: 'item(HeroEquipMainView, lowerSlots, 0, operateBtn)', say: '让他抱上。抱着自己的玩具，打架特别卖力。', when: 'isDressing(toy)' },
      { at: 'node(ToySelectView, btn_on)', say: '你看他笑的！……下次有没有我的？' },
    ],
  },
  {
    id: 8, when: 'unlocked(Rune) && canRaise(rune)', until: 'wearsRunes',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '捡到一盏孔明灯！上面写着一个“符”字。' },
      { at: 'heroCard(rune)', say: '把灯挂在他头顶上，他走夜路就不怕了。' },
      { at: 'item(HeroQuickTrainView, tabbar, 3)', say: '符文都挂在屋顶上。' },
      { at: 'runeSlot', say: '这个钩子空着呢。' },
      { at: 'item(RuneSelectView, runeScrollView, 0, btn_Node)', say: '挂上去！小心烫。' },
    ],
  },
  {
    id: 12, when: 'unlocked(ShopMystical)',
    steps: [{ at: 'homeButton(Shop)', say: '嘘——三只手在巷子里开了间店，外套里全是宝贝。' }],
  },
  {
    id: 13, when: 'unlocked(Magical) && canRaise(magical)',
    steps: [
      { at: 'node(MainView, btn_equip)', say: '阁楼里翻出一件会发光的老东西！' },
      { at: 'item(HeroEquipMainView, lowerSlots, 1, operateBtn)', say: '正好，他腰上还空着一格。' },
      { at: 'item(MagicalSelectPanel, list, 0, selectBtn)', say: '就这件！别问它原来是干什么的。' },
    ],
  },
  {
    id: 21, when: 'unlocked(HeroArtifactUpSection)',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '玩具医院开张啦！我的球也说它不舒服。' },
      { at: 'node(HeroMainView, heroBtn)', say: '往名册后面走，胶水味越来越浓了。' },
      { at: 'node(HeroBagView, transformBtn)', say: '医生不打针，只拧螺丝。那我……在门口等你。' },
    ],
  },
  {
    id: 20, when: 'unlocked(HeroTransform)',
    steps: [
      { at: 'node(MainView, btn_hero)', say: '听见轰隆隆的声音没有？洗衣房开门了！' },
      { at: 'node(HeroMainView, heroBtn)', say: '先翻翻名册，看谁该洗洗了。别看我。' },
      { at: 'node(HeroBagView, transformBtn)', say: '进去转几圈，出来就多一样本事。晕是会晕的。' },
    ],
  },
];

/** The steps of a flow are numbered from its id × 100 + 1 on. */
const stepId = (flow: number, index: number): number => flow * 100 + index + 1;

/**
 * Flow 2 shows how the two tables fit: its row has the steps [201, 202], and the second table has
 * a row 201 for `btn_hero` and a row 202 for the hero card. The index starts again at 0 with each
 * flow, because the inner `map` runs over the steps of one flow only. A missing `until` or `when`
 * is written as an empty string, so the columns always hold text.
 */
export const flowTables = [
  rowsOf(GuideFlowLO, FLOWS.map(({ id, when, until = '', steps }) =>
    ({ id, condition: when, finish: until, steps: steps.map((_, index) => stepId(id, index)) }))),
  rowsOf(GuideStepLO, FLOWS.flatMap(({ id, steps }) => steps.map((step, index) => ({
    id: stepId(id, index), condition: step.when ?? '', target: step.at, toucharea: step.area ?? '', operation: '', lockID: 0,
    guideType: step.type ?? GuideType.Lead, storyID: step.story ?? 0, offset: { x: step.offset?.[0] ?? 0, y: step.offset?.[1] ?? 0 },
    tips: step.say, tipOffset: [],
  })))),
];
