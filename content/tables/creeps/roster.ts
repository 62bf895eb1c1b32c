import { HeroProfessionType_Hero_Enum, HeroRaceType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { upright, whole, type Look } from '#content/tables/look';

export interface Creep {
  code: number;
  name: string;
  profession: HeroProfessionType_Hero_Enum;
  race: HeroRaceType_Hero_Enum;
  look: Look;
  desc: string;
}

/** A chapter of the campaign and who lives there. */
export interface Habitat {
  chapter: number;
  name: string;
  creeps: [Creep, Creep];
  boss: Creep;
}

const {
  Warrior, Enchanter: Tank, Assassinator: Assassin, Pastor: Mage, Assistor: Helper, Shooter,
} = HeroProfessionType_Hero_Enum;
const { Fire, Water, Soil, Wind } = HeroRaceType_Hero_Enum;

type Sketch = [name: string, profession: HeroProfessionType_Hero_Enum, look: Look, desc: string];

const FIRST_CREEP = 42000001;
const FIRST_BOSS = 42000101;
export const FIRST_CRYSTAL = 42000201;

/** Codes follow from the chapter, so a new chapter goes to the end. */
function habitat(
  chapter: number,
  name: string,
  race: HeroRaceType_Hero_Enum,
  first: Sketch,
  second: Sketch,
  boss: Sketch,
): Habitat {
  const creep = (code: number, [creepName, profession, look, desc]: Sketch): Creep =>
    ({ code, name: creepName, profession, race, look, desc });
  const firstCode = FIRST_CREEP + (chapter - 1) * 2;
  return {
    chapter,
    name,
    creeps: [creep(firstCode, first), creep(firstCode + 1, second)],
    boss: creep(FIRST_BOSS + chapter - 1, boss),
  };
}

function target(code: number, name: string, head: string, coat: string, desc: string): Creep {
  return { code, name, profession: Tank, race: HeroRaceType_Hero_Enum.None, look: whole(head, coat), desc };
}

function crystal(color: number, name: string, head: string, coat: string): Creep {
  return target(FIRST_CRYSTAL + color - 1, name, head, coat, '大家的好心情凝成的石头，碰一碰就会唱歌。');
}

export const HABITATS: Habitat[] = [
  habitat(1, '暖灯草原', Soil,
    ['捣蛋菇', Warrior, whole('mushroom', '#F0413D'), '专门长在别人要坐下的地方。'],
    ['毛毛兵', Tank, whole('bug', '#12C46B'), '脚多，所以走得特别慢。'],
    ['南瓜村长', Warrior, upright('jack-o-lantern', '#E8762B', '#4A3B6B', 'candle'), '没人选过他当村长。']),
  habitat(2, '蜂蜜林', Wind,
    ['嗡嗡卫士', Shooter, whole('honeybee', '#F2B134'), '闻到蜂蜜味就自动上班。'],
    ['搬运蚁', Warrior, whole('ant', '#5B4E96'), '什么都搬，包括你的帐篷。'],
    ['甲壳将军', Tank, whole('beetle', '#0FA06A', 'shield'), '铠甲是长在身上的，洗澡很省事。']),
  habitat(3, '旧磨坊', Soil,
    ['偷粮鼠', Assassin, whole('rat', '#6A6A70'), '牙口好，胃口更好。'],
    ['打不死', Tank, whole('cockroach', '#7B4A36'), '拖鞋见了他都叹气。'],
    ['磨坊大鹅', Warrior, whole('goose', '#A56B4B'), '方圆十里，没有一个孩子敢从它门前过。']),
  habitat(4, '泡泡沼泽', Water,
    ['吸管蚊', Assassin, whole('mosquito', '#7D5145'), '总在你快睡着时来打招呼。'],
    ['断尾客', Assassin, whole('lizard', '#18C070'), '打不过就留下尾巴当礼物。'],
    ['沼泽老板', Warrior, whole('crocodile', '#14B866', 'hook'), '微笑服务，概不退款。']),
  habitat(5, '迷路集市', Fire,
    ['财迷脸', Helper, upright('money-mouth-face', '#F8B92E', '#3B8C4A', 'money-bag'), '只听得懂叮当响的话。'],
    ['假胡子', Assassin, upright('disguised-face', '#F8B92E', '#3A3344', 'top-hat'), '没人认得出他，包括他妈妈。'],
    ['笑不停', Mage, upright('clown-face', '#F2F2F2', '#E8413C', 'balloon'), '他的笑话很冷，冷得能冻住人。']),
  habitat(6, '仙人掌荒漠', Fire,
    ['抱抱刺', Tank, whole('cactus', '#23A455'), '很想要一个拥抱，从来没有得到过。'],
    ['弯钩蝎', Assassin, whole('scorpion', '#6E4537'), '尾巴比脑子先做决定。'],
    ['沙海蛇后', Mage, whole('snake', '#13C26B', 'crown'), '她一吐信子，沙丘就跟着跳舞。']),
  habitat(7, '月牙海岸', Water,
    ['横着走', Warrior, whole('crab', '#E8302F'), '整片沙滩都是他的，他说的。'],
    ['弹弹虾', Shooter, whole('shrimp', '#FF5A3C'), '弯腰不是行礼，是在蓄力。'],
    ['巨齿船长', Assassin, whole('shark', '#8A8F99', 'anchor'), '牙医见了他都要涨价。']),
  habitat(8, '沉船湾', Water,
    ['气鼓鼓', Tank, whole('blowfish', '#F0A868'), '一点小事就能气上三天。'],
    ['墨水贼', Mage, whole('squid', '#F0168B'), '偷了东西还不忘把账本涂黑。'],
    ['骨头船长', Warrior, upright('skull-and-crossbones', '#EDEDED', '#2F2A3A', 'pirate-flag'), '船沉了一百年，他还在值班。']),
  habitat(9, '幽灵庄园', Wind,
    ['床单鬼', Mage, whole('ghost', '#F5F5FA'), '最怕洗衣日。'],
    ['织网婆', Helper, whole('spider', '#5E5399'), '织的毛衣很好，就是穿上脱不下来。'],
    ['夜宴伯爵', Assassin, upright('man-vampire', '#F8B92E', '#5A1230', 'wine-glass'), '只喝番茄汁，要面子所以不说。']),
  habitat(10, '雪帽山', Water,
    ['胡萝卜鼻', Shooter, whole('snowman', '#EEF3FA'), '谁拿走了他的鼻子，他就拿走谁的帽子。'],
    ['打哆嗦', Mage, upright('cold-face', '#5F9DF5', '#2A5AA8', 'ice'), '抖得太厉害，雪崩都怪他。'],
    ['冰封古牙', Tank, whole('mammoth', '#9A6248', 'snow-capped-mountain'), '睡了一万年，起床气很大。']),
  habitat(11, '滚烫火山', Fire,
    ['小火星', Mage, whole('fire', '#FF8A1F'), '热情，太热情了。'],
    ['中暑怪', Warrior, upright('hot-face', '#F8B92E', '#E03C31', 'hot-pepper'), '请给他一杯水，站远一点递。'],
    ['打嗝火山', Mage, whole('volcano', '#3E2A3F'), '吃坏了肚子，整座山都知道。']),
  habitat(12, '遗忘菜园', Soil,
    ['催泪葱', Mage, whole('onion', '#DE9A52'), '打他的人，最后都哭了。'],
    ['茄子兵', Warrior, whole('eggplant', '#7B45B0'), '拍照时喊他的名字，他会很高兴。'],
    ['桥洞大块头', Tank, upright('troll', '#58B13C', '#6B4A2F', 'plunger'), '过桥要回答三个问题，答案他自己也不知道。']),
  habitat(13, '齿轮工厂', Fire,
    ['罐头兵', Tank, upright('robot', '#B9B3C7', '#E23A4E', 'wrench'), '出厂说明书第一条：不要淋雨。'],
    ['催命铃', Assassin, whole('alarm-clock', '#E83A3F'), '每天早上，全镇都想打败他。'],
    ['暴走车头', Warrior, whole('locomotive', '#3D3A4A'), '从不晚点，也从不停站。']),
  habitat(14, '石像高原', Soil,
    ['冷脸石', Tank, whole('moai', '#8C8C94'), '给他讲笑话的人，都变成了石头。'],
    ['滚滚石', Warrior, whole('rock', '#9B9B9B'), '不生苔，也不看路。'],
    ['长颈老祖', Tank, whole('sauropod', '#17B868'), '低头看你要花三分钟。']),
  habitat(15, '恐龙谷', Wind,
    ['渡渡迷', Shooter, whole('dodo', '#9AA0A8'), '听说自己灭绝了，他不太同意。'],
    ['钻地条', Assassin, whole('worm', '#F49A9A'), '哪头是头，打赢了再告诉你。'],
    ['短手霸王', Warrior, whole('t-rex', '#12B05F'), '什么都不怕，除了鞋带松了。']),
  habitat(16, '雷云天梯', Wind,
    ['闪闪云', Mage, whole('cloud-with-lightning', '#1546B8'), '一生气就停电。'],
    ['吹气脸', Helper, whole('wind-face', '#22A7F2'), '能把你刚梳好的头发吹回昨天。'],
    ['陀螺风王', Mage, whole('tornado', '#A9ABB5'), '转了太久，忘了自己要去哪。']),
  habitat(17, '星星坠落场', Wind,
    ['像素怪', Shooter, whole('alien-monster', '#5C4E99'), '只会左右走，走到头就往前一步。'],
    ['大眼客', Mage, upright('alien', '#86D62B', '#45406B', 'satellite-antenna'), '来问路的，语气不太好。'],
    ['碟子母舰', Shooter, whole('flying-saucer', '#8F8AA6'), '停车费欠了两千年。']),
  habitat(18, '鬼面道场', Fire,
    ['长鼻师兄', Warrior, upright('goblin', '#E8322F', '#2E2A4A', 'maple-leaf'), '说一句谎，鼻子就长一寸。'],
    ['影子徒', Assassin, upright('ninja', '#FFB02E', '#35264F'), '你看到他的时候，是他故意的。'],
    ['赤面馆主', Warrior, upright('ogre', '#C81E4A', '#F2A93B', 'cricket-game'), '输了要交学费，赢了也要。']),
  habitat(19, '噩梦剧场', Water,
    ['坏点子', Helper, upright('smiling-face-with-horns', '#8C44B8', '#3A2156', 'bomb'), '每个恶作剧后面都有他在偷笑。'],
    ['盯盯看', Shooter, whole('eye', '#E9E9EE'), '从来不眨眼，所以眼药水用得很快。'],
    ['披风团长', Mage, upright('man-supervillain', '#F8B92E', '#7A2BA0', 'performing-arts'), '总在动手前把计划讲一遍。']),
  habitat(20, '夜雾王座', Wind,
    ['空脑壳', Warrior, upright('skull', '#E9E9EE', '#4B4560', 'chains'), '想不起来自己为什么站在这里。'],
    ['熄灯月', Mage, whole('new-moon-face', '#7E57C2'), '他一闭眼，整条街就黑了。'],
    ['吞灯夜龙', Mage, whole('dragon', '#12B866', 'red-paper-lantern'), '偷走了全镇的灯，因为他怕黑。']),
];

/** Newcomers stay in the first chapters for long. After each third section there somebody from elsewhere joins those who live there. */
const VISITORS = [
  ['催泪葱', '茄子兵', '抱抱刺', '渡渡迷'],
  ['织网婆', '断尾客', '胡萝卜鼻', '吸管蚊'],
  ['假胡子', '床单鬼', '财迷脸', '催命铃'],
];
const SECTIONS_OF_A_VISIT = 3;

/** Who fights in a section of a chapter; sections count from 1. */
export function creepsOf(chapter: number, section: number): [Creep, Creep] {
  const [first, second] = HABITATS[chapter - 1]!.creeps;
  const visit = Math.floor((section - 1) / SECTIONS_OF_A_VISIT);
  const name = VISITORS[chapter - 1]?.[visit - 1];
  const visitor = HABITATS.flatMap(({ creeps }) => creeps).find((creep) => creep.name === name);
  if (!visitor) return [first, second];
  return visit % 2 ? [first, visitor] : [visitor, second];
}

export const CREEPS: Creep[] = HABITATS.flatMap((habitat) => [...habitat.creeps, habitat.boss]);

/** Things that stand in battles and can't fight. A reward wave is a crystal, in five colours. */
export const TARGETS: Creep[] = [
  crystal(1, '绿心晶', 'green-heart', '#12C46B'),
  crystal(2, '蓝心晶', 'blue-heart', '#2E7DF0'),
  crystal(3, '紫心晶', 'purple-heart', '#8C4FE0'),
  crystal(4, '橙心晶', 'orange-heart', '#FF8A1F'),
  crystal(5, '赤心晶', 'red-heart', '#F0303F'),
  target(42009999, '回声高塔', 'japanese-castle', '#E8413C', '打得越响，它回得越多。'),
  target(41000989, '不倒翁教头', 'nesting-dolls', '#E8287B', '挨了三十年打，从来没有生过气。'),
];
