/*
 * The heroes are written down here once, one entry for each family, and the tables of heroes, hand
 * book and awakening are calculated from this list. An entry holds only what differs by hand:
 * number, name, quality, profession, race, look and story; strength and codes are derived
 * elsewhere. The enums are unpacked into short names first, because the list is evaluated while
 * the module loads and reads them at once. They are needed as values, so their import can't be a
 * type import.
 */
import { EColorType_Common_Enum } from '#client/proxy/proto/CommonProto';
import { HeroProfessionType_Hero_Enum, HeroRaceType_Hero_Enum } from '#client/proxy/proto/HeroProto';
import { upright, whole, type Look } from '#content/tables/look';

/**
 * One family stands for all star stages of a hero. The number has to be unique, since hero codes,
 * chips, looks and awakening ids are all calculated from it: family 12 has the codes from 41001201
 * on, the chip 30100012 and the look 11200. The arrivals also name families by number, so a new
 * number for an old hero would lose him his section there.
 */
export interface HeroFamily {
  /** Four digits of the hero code: 41, family, star stage. */
  family: number;
  /**
   * Copied unchanged into the row of every star stage, so a hero keeps his name as he rises.
   */
  name: string;
  /**
   * More than a colour: it picks a factor for the attributes and the tier in the hand book, where
   * blue, green and white get 0. It is also multiplied as a number into star points and the price
   * of awakening, so changing it shifts all of these together.
   */
  quality: EColorType_Common_Enum;
  /**
   * Picks the factors for attack, life, defence and speed as well as the talents. Two heroes of
   * the same quality and profession have equal base attributes at the same star.
   */
  profession: HeroProfessionType_Hero_Enum;
  /**
   * Goes into the hero row but has no part in calculating the attributes.
   */
  race: HeroRaceType_Hero_Enum;
  /**
   * Made by `upright`, from a picture, two colours and a thing, or by `whole`, which takes a
   * single colour.
   */
  look: Look;
  /**
   * The star rows don't carry it, so a change here leaves HeroLO as it is.
   */
  story: string;
}

/**
 * From family 10 on the list descends through these, from red to white; the first five families
 * are mixed.
 */
const {
  EColorTypeWhite: White, EColorTypeGreen: Green, EColorTypeBlue: Blue,
  EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red,
} = EColorType_Common_Enum;
/**
 * Four professions get other names here, but the values stay those of the enum. A Tank is
 * therefore looked up as Enchanter, with 1500 Parry and 800 FreeHurt, and a Mage as Pastor, with
 * 1500 SkillHurt. Whoever searches for a profession in the other tables has to use the name of the
 * enum. Common isn't unpacked, as no hero here has it.
 */
const {
  Warrior, Enchanter: Tank, Assassinator: Assassin, Pastor: Mage, Assistor: Helper, Shooter,
} = HeroProfessionType_Hero_Enum;
const { Fire, Water, Soil, Wind } = HeroRaceType_Hero_Enum;

/**
 * Lets an entry of the list be written by position. The enums have different types, so the
 * compiler notices if quality, profession and race change places; name and story are both plain
 * strings, and exchanging them would go unnoticed.
 */
function hero(
  family: number,
  name: string,
  quality: EColorType_Common_Enum,
  profession: HeroProfessionType_Hero_Enum,
  race: HeroRaceType_Hero_Enum,
  look: Look,
  story: string,
): HeroFamily {
  // Nothing is checked or completed here: a family number used twice would pass, and only the rows
  // calculated from it would share their codes.
  return { family, name, quality, profession, race, look, story };
}

/** The animals of the lamp town. Offers and passes show the families 1 to 5; new ones follow from 10 on. */
export const HEROES: HeroFamily[] = [
  hero(1, '赤尾', Orange, Assassin, Fire, upright('fox', '#F3752B', '#7A2E1D', 'dagger'),
    '镇上的锁匠。她从不偷东西，只是喜欢证明锁不住。'),
  hero(2, '竹圆', Orange, Tank, Soil, upright('panda', '#3F3A5A', '#4FA34B', 'tanabata-tree'),
    '坐下来就没人能把他推开。敌人打累了，他刚好吃完一根竹子。'),
  hero(3, '星璃', Red, Helper, Wind, upright('unicorn', '#D9C6F5', '#7C5BD6', 'magic-wand'),
    '她的角会在有人说谎时发亮。打完牌以后，大家都不肯再跟她玩。'),
  hero(4, '山君', Orange, Warrior, Fire, upright('tiger-face', '#FF8A22', '#8C2F39', 'axe'),
    '守了三十年的山门。他怕两样东西：妈妈的电话，和黄瓜。'),
  hero(5, '月团', Orange, Helper, Water, upright('rabbit-face', '#CFC3DE', '#F2789F', 'red-paper-lantern'),
    '月亮糕铺的小掌柜。提着灯笼送外卖，再黑的路也准时到。'),

  hero(10, '金鬃', Red, Warrior, Fire, upright('lion', '#F0A53A', '#B3261E', 'crossed-swords'),
    '退役的角斗冠军，现在开一家理发店。他只接一种发型：大背头。'),
  hero(11, '霜山', Red, Tank, Water, upright('polar-bear', '#DDE6F0', '#2D74C4', 'shield'),
    '从北方一路走来找弟弟。途中替十七个村子挡过雪崩，弟弟还没找到。'),
  hero(12, '夜弦', Red, Assassin, Wind, upright('black-cat', '#5B4A9C', '#B3344A', 'violin'),
    '白天在屋顶拉琴，夜里在屋顶办事。听到琴声停了，就该跑了。'),
  hero(13, '青岚', Red, Mage, Water, upright('dragon-face', '#16C172', '#E5A823', 'crystal-ball'),
    '三百岁，按龙的算法还在上小学。作业写不完时，就会下一场大雨。'),
  hero(14, '烬羽', Red, Shooter, Fire, whole('phoenix-bird', '#FF7A1A', 'bow-and-arrow'),
    '每次重生都会忘掉一件事。她把最重要的名字刻在了弓上。'),
  hero(15, '苍啸', Orange, Assassin, Wind, upright('wolf', '#8E9499', '#39424E', 'boomerang'),
    '离开狼群那天没有回头。其实回了一次，因为忘了带饭盒。'),
  hero(16, '知更', Orange, Mage, Wind, upright('owl', '#7A4B33', '#3E5FA8', 'closed-book'),
    '图书馆守夜人。谁敢折书角，他就让谁梦见一整晚的考试。'),
  hero(17, '铁臂', Orange, Warrior, Soil, upright('gorilla', '#6B6B73', '#C8453B', 'boxing-glove'),
    '拳馆的老板兼唯一的教练。温柔，怕羞，拳头有一张桌子那么大。'),
  hero(18, '云踏', Orange, Helper, Soil, upright('deer', '#E6A25B', '#5FA85A', 'bell'),
    '他走过的地方会开花。园丁们很喜欢他，扫街的大叔不太喜欢。'),
  hero(19, '独角爵', Orange, Tank, Soil, upright('rhinoceros', '#9A9AA3', '#7A3FA0', 'military-medal'),
    '自称爵士，礼数周全。冲锋之前一定先说一声“失礼了”。'),
  hero(20, '千瞳', Orange, Shooter, Fire, whole('peacock', '#0FA58C', 'folding-hand-fan'),
    '尾羽上每只眼睛都能瞄准。唯一看不见的，是自己的缺点。'),
  hero(21, '抱抱', Orange, Helper, Water, upright('otter', '#A8674B', '#2F9FB5', 'oyster'),
    '睡觉时一定要牵着别人的手，免得漂走。她的治疗也从牵手开始。'),
  hero(22, '穹顶', Orange, Shooter, Wind, upright('eagle', '#8A5A3C', '#2D4F8F', 'telescope'),
    '能看清三里外的一粒米，却总找不到头上的护目镜。'),
  hero(23, '幽漪', Orange, Mage, Water, upright('jellyfish', '#2E6BE6', '#7C4FC8', 'droplet'),
    '没有心脏，也没有骨头。她说这两样东西，都会让人犹豫。'),

  hero(24, '蜜罐', Purple, Warrior, Soil, upright('bear', '#A5694F', '#F2B134', 'honey-pot'),
    '为了一罐蜂蜜打过三场仗。三场都赢了，蜂蜜也都洒了。'),
  hero(25, '瞌睡桉', Purple, Helper, Wind, upright('koala', '#8D8D94', '#6FBF73', 'herb'),
    '一天睡二十个小时，剩下四个小时在给大家熬安神汤。'),
  hero(26, '冰糖', Purple, Mage, Water, upright('penguin', '#4A4375', '#3FA9E0', 'snowflake'),
    '南方来的冰匠，手艺一流。夏天他的店门口要排三条街的队。'),
  hero(27, '三只手', Purple, Assassin, Soil, upright('raccoon', '#7C8088', '#2F3440', 'flashlight'),
    '他说自己只是在夜里“整理”别人的垃圾桶。整理得确实很干净。'),
  hero(28, '踏雪', Purple, Warrior, Wind, upright('horse-face', '#96604B', '#3561A8', 'trident-emblem'),
    '邮差世家第九代。信一定送到，挡路的门不一定还在。'),
  hero(29, '老树角', Purple, Tank, Soil, upright('moose', '#8A5A46', '#3E7C4F', 'wood'),
    '角上住着一窝麻雀，打架时他会先请它们搬一会儿家。'),
  hero(30, '点墨', Purple, Assassin, Fire, upright('leopard', '#F5B53D', '#3A3344', 'paintbrush'),
    '画师，身上的斑点是试笔留下的。她下手很快，签名更快。'),
  hero(31, '白练', Purple, Helper, Water, upright('swan', '#F0F0F5', '#F2789F', 'lotus'),
    '水面上优雅，水面下拼命。她教新人的第一课就是这个。'),
  hero(32, '慢先生', Purple, Tank, Water, upright('turtle', '#0F8F5B', '#E5A823', 'hourglass-done'),
    '今年一百二十岁。当年跟他赛跑的兔子，曾孙都当了掌柜。'),
  hero(33, '倒挂', Purple, Assassin, Wind, upright('bat', '#7B4B42', '#5B3F8F', 'closed-umbrella'),
    '看世界的方式和别人相反，所以总能第一个发现背后的破绽。'),
  hero(34, '八面手', Purple, Mage, Water, upright('octopus', '#FF7D5C', '#3A4FB0', 'alembic'),
    '八只手同时做八个实验。爆炸的通常是第九个。'),
  hero(35, '绯腿', Purple, Shooter, Fire, upright('flamingo', '#F58BC4', '#2AA7A0', 'badminton'),
    '能用一条腿站一整天。另一条腿负责把球踢到你脸上。'),
  hero(36, '口袋拳', Purple, Shooter, Soil, upright('kangaroo', '#E9A55E', '#D9483D', 'baseball'),
    '口袋里装着午饭、家书和四十颗球。掏错的时候，敌人也很意外。'),

  hero(37, '空空', Blue, Shooter, Fire, upright('monkey-face', '#7B4A36', '#E2B33C', 'banjo'),
    '街头艺人，扔香蕉皮百发百中。收摊时会自己扫干净。'),
  hero(38, '奶盖', Blue, Tank, Soil, upright('cow-face', '#E8E4E0', '#4A3B3B', 'jar'),
    '奶茶铺的招牌。脾气很好，除非有人说“少奶”。'),
  hero(39, '荷叶仙', Blue, Mage, Water, upright('frog', '#4FBF4A', '#2F7FB5', 'umbrella'),
    '自称会呼风唤雨。其实是他一唱歌，天就忍不住哭。'),
  hero(40, '旺福', Blue, Helper, Soil, upright('dog-face', '#D9A066', '#C8453B', 'bone'),
    '小队的第一个队员。你去哪里，他就去哪里，不问为什么。'),
  hero(41, '橘座', Blue, Assassin, Fire, upright('cat-face', '#F7A531', '#3A7D6B', 'fishing-pole'),
    '当铺二楼的主人。推下桌子的杯子，据说都是有罪的杯子。'),
  hero(42, '撞山', Blue, Warrior, Soil, upright('boar', '#6E4537', '#A33B2A', 'hammer'),
    '不会拐弯。所以镇上有一条笔直的大街，叫撞山街。'),
  hero(43, '囤囤', Blue, Shooter, Wind, upright('chipmunk', '#D98F4E', '#4FA34B', 'chestnut'),
    '记得每一颗坚果埋在哪里，就是记不得为什么要出门。'),
  hero(44, '刺客不是', Blue, Shooter, Soil, upright('hedgehog', '#6B4436', '#7C5BD6', 'sewing-needle'),
    '“我是裁缝！”他解释过很多次了。满身的针只是工具。'),
  hero(45, '学舌', Blue, Mage, Wind, upright('parrot', '#E8287B', '#2D8FD9', 'megaphone'),
    '听一遍就会念别人的咒语，还会顺便把口音也学过来。'),
  hero(46, '浪花', Blue, Helper, Water, upright('dolphin', '#1FA2F0', '#F0693D', 'ring-buoy'),
    '海滩救生员，笑声能传三片海。被救过的人都还想再掉下去一次。'),

  hero(47, '哼哼', Green, Tank, Soil, upright('pig-face', '#F59AA5', '#5C8BD6', 'pot-of-food'),
    '厨房的守护者。想动锅里的红烧肉，先从他身上过去。'),
  hero(48, '吱吱', Green, Assassin, Wind, upright('mouse-face', '#A9A4B8', '#D95A4E', 'cheese-wedge'),
    '个子最小，胆子也最小。但是为了奶酪，他什么都敢。'),
  hero(49, '滚轮', Green, Mage, Fire, upright('hamster', '#F0B070', '#7B62C9', 'light-bulb'),
    '跑轮子发电的发明家。整条街的灯亮不亮，看她今天心情。'),
  hero(50, '倔角', Green, Warrior, Soil, upright('goat', '#E8AD62', '#3E7C4F', 'hammer-and-pick'),
    '认定的路一定走到底。上周认定的那条，是别人家的晾衣绳。'),
  hero(51, '土掌柜', Green, Shooter, Soil, upright('badger', '#5A5A63', '#E0862F', 'firecracker'),
    '开隧道的老手，兜里总有几根炮仗。过年时最受欢迎。'),
  hero(52, '啃木匠', Green, Helper, Water, upright('beaver', '#8B5A45', '#3D7FD9', 'carpentry-saw'),
    '断了的桥、漏了的屋顶、伤了的心，他都说：“能修。”'),

  hero(53, '咕咕', White, Warrior, Fire, upright('chicken', '#F4F2EC', '#E2483D', 'alarm-clock'),
    '每天最早起床的战士。因为太早，常常一个人打完了第一场。'),
  hero(54, '小绒', White, Helper, Wind, upright('baby-chick', '#FBCB3B', '#E5577F', 'ear-of-corn'),
    '刚出壳三天就报名参军。登记处的大叔没忍心说不。'),
  hero(55, '呱先生', White, Shooter, Water, upright('duck', '#3E8E5A', '#E5A823', 'water-pistol'),
    '水枪大赛连续五年亚军。冠军是谁，他到现在也不肯说。'),
  hero(56, '背包客', White, Tank, Soil, upright('snail', '#A8714B', '#4FA34B', 'backpack'),
    '带着家去旅行，三年走了两条街，每一步都写了游记。'),
  hero(57, '彩翅', White, Mage, Wind, whole('butterfly', '#F0743A', 'bouquet'),
    '扇一扇翅膀，远处就会起风。她为此向晒衣服的邻居道过歉。'),
];
