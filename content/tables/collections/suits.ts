import { EAttrType_Battle_Enum } from '#client/proxy/proto/BattleProto';
import { EColorType_Common_Enum as Color } from '#client/proxy/proto/CommonProto';
import { allies, opponent, self } from '#content/tables/skills/aims';
import { freeze, hide, more, rage, regrow, shield, undying } from '#content/tables/skills/buffs';
import {
  afterActive, atStart, everyRounds, lifeBelow, odds, onHit, passive, targetBelow, whenHit,
} from '#content/tables/skills/conditions';
import { give, hit, perBattle } from '#content/tables/skills/effects';
import { beams, slashes } from '#content/tables/skills/looks';
import type { Skill } from '#content/tables/skills/sketch';

const { Atk, Speed } = EAttrType_Battle_Enum;

type Suit = {
  name: string;
  color: Color;
  /** Weapon, hat, clothes, shoes: picture, and the name behind that of the suit. */
  pieces: [picture: string, name: string][];
  /** What a hero learns while he wears all four. */
  skill?: Skill;
};

/** What the pieces of a hero are in each section. He begins with what he has found. */
export const SUITS: Suit[] = [
  {
    name: '旧', color: Color.EColorTypeWhite,
    pieces: [['broom', '扫帚'], ['billed-cap', '球帽'], ['t-shirt', '汗衫'], ['thong-sandal', '拖鞋']],
  },
  {
    name: '工匠', color: Color.EColorTypeGreen,
    pieces: [['hammer', '铁锤'], ['rescue-workers-helmet', '头盔'], ['safety-vest', '背心'], ['hiking-boot', '大靴']],
    skill: passive('安全第一', 'mining-helmet_yellow', atStart, give(self, shield(40, 3))),
  },
  {
    name: '晨跑', color: Color.EColorTypeGreen,
    pieces: [['badminton', '球拍'], ['headphone', '耳机'], ['running-shirt', '背心'], ['running-shoe', '球鞋']],
    skill: passive('早起一步', 'sprint_green', atStart, give(self, more(Speed, 20, 3))),
  },
  {
    name: '渔家', color: Color.EColorTypeBlue,
    pieces: [['fishing-pole', '长竿'], ['womans-hat', '草帽'], ['scarf', '围巾'], ['womans-boot', '雨靴']],
    skill: passive('不急不忙', 'fishing-pole_blue', everyRounds(3), give(self, regrow(42, 2))),
  },
  {
    name: '学士', color: Color.EColorTypeBlue,
    pieces: [['fountain-pen', '大笔'], ['graduation-cap', '方帽'], ['lab-coat', '长袍'], ['mans-shoe', '皮鞋']],
    skill: passive('温故知新', 'book-aura_blue', afterActive, give(self, rage(32))),
  },
  {
    name: '魔术', color: Color.EColorTypePurple,
    pieces: [['magic-wand', '手杖'], ['top-hat', '礼帽'], ['coat', '大衣'], ['flat-shoe', '舞鞋']],
    skill: perBattle(1, passive('人不见了', 'top-hat_purple', [whenHit, lifeBelow(50)], give(self, hide(2)))),
  },
  {
    name: '冰原', color: Color.EColorTypePurple,
    pieces: [['ice-hockey', '球杆'], ['goggles', '护目镜'], ['gloves', '手套'], ['ice-skate', '冰刀']],
    skill: passive('手脚冰凉', 'frozen-orb_blue', [onHit, odds(20)], give(opponent, freeze(20, 1))),
  },
  {
    name: '游侠', color: Color.EColorTypeOrange,
    pieces: [['bow-and-arrow', '长弓'], ['military-helmet', '盔'], ['backpack', '行囊'], ['roller-skate', '轮鞋']],
    skill: passive('回头一箭', 'target-shot_orange', [onHit, targetBelow(40)], beams('light'), hit(opponent, 80)),
  },
  {
    name: '宗师', color: Color.EColorTypeOrange,
    pieces: [['crossed-swords', '双剑'], ['ogre', '面具'], ['martial-arts-uniform', '道服'], ['socks', '布袜']],
    skill: passive('以柔克刚', 'yin-yang_dark', [whenHit, odds(60)], slashes, hit(opponent, 110)),
  },
  {
    name: '灯王', color: Color.EColorTypeRed,
    pieces: [['trident-emblem', '金戟'], ['crown', '冠'], ['kimono', '礼服'], ['high-heeled-shoe', '红鞋']],
    skill: passive('万家灯火', 'paper-lantern_red', atStart, give(allies, more(Atk, 20)), give(self, undying(3))),
  },
];
