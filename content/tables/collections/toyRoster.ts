import { EAttrType_Battle_Enum as Attr } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';

export interface Toy {
  family: number;
  picture: string;
  name: string;
  color: Color;
  talent: Attr;
  /** The hero family that plays best with it, 0 = everybody. */
  owner: number;
  desc: string;
}

const { EColorTypeBlue: Blue, EColorTypePurple: Purple, EColorTypeOrange: Orange, EColorTypeRed: Red } = Color;

type Sketch = [picture: string, name: string, color: Color, talent: Attr, owner: number, desc: string];

const SKETCHES: Sketch[] = [
  ['yo-yo', '回头悠悠球', Blue, Attr.Hit, 0, '扔出去的烦恼，总会再弹回来。'],
  ['balloon', '不肯落地的气球', Blue, Attr.Miss, 0, '绳子那头牵着的是谁，就很难被打中。'],
  ['kite', '断线风筝', Blue, Attr.Precise, 43, '它知道每一棵树的名字，因为都挂过。'],
  ['soccer-ball', '街角足球', Blue, Attr.Hurt, 35, '踢碎过十一扇窗，没有一扇是故意的。'],
  ['drum', '叫醒鼓', Blue, Attr.Tenacity, 53, '比闹钟管用，比邻居的脾气大。'],
  ['abacus', '会算账的算盘', Blue, Attr.Parry, 0, '挨的每一下都给你记着。'],

  ['teddy-bear', '缝补小熊', Purple, Attr.BeCrue, 24, '肚子上有三个补丁，每个都是一次拥抱太用力。'],
  ['roller-skate', '旱冰鞋（一只）', Purple, Attr.Miss, 41, '另一只正在环游世界。'],
  ['pool-8-ball', '什么都知道的黑球', Purple, Attr.Crit, 0, '摇一摇，它会说：再问一次。'],
  ['wind-chime', '夏夜风铃', Purple, Attr.SkillHurtFree, 25, '一响就犯困，敌人也一样。'],
  ['flying-disc', '追不上的飞盘', Purple, Attr.Hurt, 40, '旺福追了它一整个夏天。'],
  ['fishing-pole', '只钓到过靴子的鱼竿', Purple, Attr.SockBlood, 46, '靴子已经凑成三双了。'],
  ['mirror', '嘴硬的魔镜', Purple, Attr.AntiInjury, 20, '“最美的是你。”它说这话时眼睛看着别处。'],

  ['carousel-horse', '半夜会跑的木马', Orange, Attr.Crit, 28, '早上总能在广场另一头找到它。'],
  ['racing-car', '发条赛车', Orange, Attr.CritHurt, 15, '上一次弦，能跑完整个童年。'],
  ['crystal-ball', '有点近视的水晶球', Orange, Attr.SkillHurt, 16, '看得见未来，看不清明天。'],
  ['magic-wand', '说明书丢了的魔杖', Orange, Attr.SkillHurt, 23, '试出来的咒语，有一半会变出兔子。'],
  ['military-helmet', '锅盖头盔', Orange, Attr.FreeHurt, 2, '能挡子弹，也能煮面。'],
  ['bow-and-arrow', '吸盘弓箭', Orange, Attr.Precise, 22, '百发百中，全粘在窗户上。'],
  ['trumpet', '走调小号', Orange, Attr.BuffControl, 18, '一吹，敌我双方都站住了。'],

  ['rocket', '纸箱火箭', Red, Attr.FinalHurtAdd, 14, '真的去过月亮，证据是鞋底的灰。'],
  ['trophy', '第一名（自己发的）', Red, Attr.HurtRate2, 10, '颁奖词写了三页。'],
  ['snowman', '不会化的雪人', Red, Attr.FinalFreeHurt, 11, '北极熊弟弟堆的，鼻子朝着南方。'],
  ['violin', '月光小提琴', Red, Attr.CritHurt, 12, '拉到最后一个音，灯会自己灭掉。'],
];

export const TOYS: Toy[] = SKETCHES.map(([picture, name, color, talent, owner, desc], index) =>
  ({ family: index + 1, picture, name, color, talent, owner, desc }));

export function toyCode(family: number, star = 1): number {
  return 51_000_000 + family * 100 + star;
}
