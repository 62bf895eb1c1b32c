import type { Fade } from '#content/art/draw/shapes';
import type { Cover, Ridge } from '#content/art/pictures/landscape';

export type Prop = [name: string, x: number, size: number, up?: number];

export interface Place {
  sky: Fade;
  /** Two rows of hills, the far one first. */
  hills: [far: string, near: string];
  shape?: Ridge;
  ground: Fade;
  /** Stand on the hills; `up` lifts them. */
  props: Prop[];
  light?: 'sun' | 'moon' | 'stars' | 'dark';
  /** Things strewn over the ground. */
  strewn?: { color: string; kind: Cover };
}

export const PLACES: Record<string, Place> = {
  meadow: {
    sky: ['#7FD0FA', '#D9F3FF'],
    hills: ['#92D08B', '#7ABF60'],
    ground: ['#97D96B', '#5FA53C'],
    props: [
      ['castle', 120, 108, 26],
      ['evergreen-tree', 518, 58, 6],
      ['deciduous-tree', 610, 88, 10],
    ],
    strewn: { color: '#7CC351', kind: 'tuft' },
  },
  forest: {
    sky: ['#8EDBC8', '#E2F7D8'],
    hills: ['#5FAE76', '#3F9159'],
    ground: ['#8CC85A', '#4C8A35'],
    props: [
      ['evergreen-tree', 60, 150],
      ['deciduous-tree', 170, 120],
      ['honey-pot', 300, 42],
      ['evergreen-tree', 470, 110],
      ['deciduous-tree', 570, 160],
      ['evergreen-tree', 670, 130],
    ],
    strewn: { color: '#6FAE45', kind: 'tuft' },
  },
  mill: {
    sky: ['#FFD9A0', '#FFF3D8'],
    hills: ['#E5C36A', '#D3A647'],
    ground: ['#EBCB6E', '#B98A36'],
    props: [
      ['derelict-house', 130, 130, 6],
      ['sheaf-of-rice', 300, 60],
      ['sheaf-of-rice', 350, 74],
      ['house', 590, 110],
    ],
    strewn: { color: '#D6AE4E', kind: 'tuft' },
  },
  swamp: {
    sky: ['#8FB6A6', '#DDE8C2'],
    hills: ['#6F9A78', '#557F5F'],
    ground: ['#89A65C', '#4A6B45'],
    props: [
      ['lotus', 120, 60],
      ['potted-plant', 220, 70],
      ['tanabata-tree', 590, 140],
      ['mushroom', 470, 48],
    ],
    strewn: { color: '#6F8E50', kind: 'wave' },
  },
  market: {
    sky: ['#FFB58A', '#FFEBC9'],
    hills: ['#D99B7A', '#C07E5E'],
    ground: ['#EBC699', '#B58558'],
    shape: 'flat',
    props: [
      ['convenience-store', 110, 130],
      ['circus-tent', 290, 120],
      ['red-paper-lantern', 400, 50, 60],
      ['department-store', 590, 150],
    ],
    strewn: { color: '#D9AE7C', kind: 'tile' },
  },
  desert: {
    sky: ['#FFC36B', '#FFF0C4'],
    hills: ['#F2C46D', '#E2A94C'],
    ground: ['#F7D27F', '#CF9440'],
    light: 'sun',
    props: [
      ['cactus', 110, 110],
      ['camel', 300, 80],
      ['cactus', 600, 80],
      ['rock', 500, 44],
    ],
    strewn: { color: '#E6B75E', kind: 'wave' },
  },
  beach: {
    sky: ['#6CCBF5', '#DDF7FF'],
    hills: ['#59B9E0', '#3FA3D3'],
    ground: ['#FBE3A6', '#DDB36A'],
    shape: 'flat',
    light: 'sun',
    props: [
      ['desert-island', 150, 130],
      ['sailboat', 380, 70],
      ['palm-tree', 610, 170],
    ],
    strewn: { color: '#EFCF8C', kind: 'stone' },
  },
  sea: {
    sky: ['#5B7FB8', '#B9D4EC'],
    hills: ['#4778AE', '#38659A'],
    ground: ['#C99E6B', '#875B36'],
    shape: 'flat',
    props: [
      ['pirate-flag', 110, 100],
      ['ship', 330, 130],
      ['anchor', 590, 80],
    ],
    strewn: { color: '#B0824F', kind: 'plank' },
  },
  manor: {
    sky: ['#3D3565', '#8F7BB0'],
    hills: ['#54497D', '#423868'],
    ground: ['#6E7F6C', '#3B4A45'],
    light: 'moon',
    props: [
      ['derelict-house', 140, 150],
      ['headstone', 300, 50],
      ['headstone', 360, 42],
      ['evergreen-tree', 600, 130],
    ],
    strewn: { color: '#5B6C5C', kind: 'tuft' },
  },
  snow: {
    sky: ['#9CC9F0', '#EEF8FF'],
    hills: ['#C9E0F4', '#E3F0FB'],
    ground: ['#F7FCFF', '#BBD6EC'],
    shape: 'sharp',
    props: [
      ['snow-capped-mountain', 150, 170],
      ['evergreen-tree', 420, 70],
      ['snowman', 560, 76],
      ['evergreen-tree', 650, 110],
    ],
    strewn: { color: '#D8E9F6', kind: 'wave' },
  },
  volcano: {
    sky: ['#7A2E3B', '#F28A4A'],
    hills: ['#6B3440', '#54262F'],
    ground: ['#8B4A40', '#4A252A'],
    shape: 'sharp',
    props: [
      ['volcano', 190, 210],
      ['fire', 430, 44],
      ['rock', 560, 70],
      ['fire', 650, 56],
    ],
    strewn: { color: '#FF8A3A', kind: 'stone' },
  },
  garden: {
    sky: ['#A5DDF5', '#F1FBE4'],
    hills: ['#8CCB75', '#6DB255'],
    ground: ['#A9784A', '#6B4529'],
    props: [
      ['sunflower', 90, 90],
      ['carrot', 210, 50],
      ['leafy-green', 300, 54],
      ['house-with-garden', 590, 140],
    ],
    strewn: { color: '#7DAA4A', kind: 'tuft' },
  },
  factory: {
    sky: ['#B7AFC4', '#F1E3D6'],
    hills: ['#9A8FA8', '#7F748E'],
    ground: ['#B9B2BF', '#6F677A'],
    shape: 'flat',
    props: [
      ['factory', 150, 170],
      ['gear', 350, 80],
      ['oil-drum', 500, 60],
      ['building-construction', 610, 150],
    ],
    strewn: { color: '#9C94A5', kind: 'tile' },
  },
  plateau: {
    sky: ['#9AD3E8', '#F5F0D8'],
    hills: ['#B8AB8C', '#9C8F72'],
    ground: ['#C9C58B', '#8A8757'],
    shape: 'sharp',
    props: [
      ['moai', 110, 120],
      ['moai', 240, 80],
      ['rock', 430, 60],
      ['moai', 610, 140],
    ],
    strewn: { color: '#AFAA74', kind: 'stone' },
  },
  valley: {
    sky: ['#7EDCC0', '#F3F9CF'],
    hills: ['#5DBB7C', '#3E9C62'],
    ground: ['#9FCF62', '#4E8F3C'],
    shape: 'sharp',
    props: [
      ['palm-tree', 90, 150],
      ['sauropod', 260, 110],
      ['volcano', 480, 90],
      ['palm-tree', 630, 170],
    ],
    strewn: { color: '#7DB24D', kind: 'tuft' },
  },
  sky: {
    sky: ['#5A9CF0', '#DFF0FF'],
    hills: ['#F4FAFF', '#DCEBFB'],
    ground: ['#FFFFFF', '#B8D3F2'],
    props: [
      ['cloud-with-lightning', 130, 110, 30],
      ['rainbow', 360, 150, 20],
      ['cloud', 600, 120, 40],
    ],
    strewn: { color: '#DDEBFA', kind: 'wave' },
  },
  stars: {
    sky: ['#1E1B4B', '#6C4FA8'],
    hills: ['#4A3C86', '#3A2E6E'],
    ground: ['#8A78C0', '#453A7A'],
    light: 'stars',
    props: [
      ['ringed-planet', 140, 130, 90],
      ['satellite-antenna', 330, 80],
      ['flying-saucer', 590, 100, 60],
    ],
    strewn: { color: '#7463AE', kind: 'stone' },
  },
  dojo: {
    sky: ['#FFAFA0', '#FFEBD6'],
    hills: ['#D88A86', '#BC6C6C'],
    ground: ['#E0B27A', '#A26B3C'],
    props: [
      ['shinto-shrine', 140, 140],
      ['cherry-blossom', 300, 60, 30],
      ['japanese-castle', 590, 160],
    ],
    strewn: { color: '#C9975E', kind: 'plank' },
  },
  theatre: {
    sky: ['#4A1F4E', '#A24470'],
    hills: ['#7A2B55', '#622045'],
    ground: ['#B0714A', '#6A3A2A'],
    shape: 'flat',
    props: [
      ['performing-arts', 130, 120, 30],
      ['piata', 340, 70],
      ['circus-tent', 590, 150],
    ],
    strewn: { color: '#96593A', kind: 'plank' },
  },
  throne: {
    sky: ['#241B3E', '#5D4A86'],
    hills: ['#3B2F5E', '#2C234A'],
    ground: ['#65598C', '#2E2748'],
    shape: 'sharp',
    light: 'moon',
    props: [
      ['japanese-castle', 150, 170],
      ['diya-lamp', 330, 50],
      ['red-paper-lantern', 470, 60],
      ['castle', 610, 140],
    ],
    strewn: { color: '#544878', kind: 'tile' },
  },
  city: {
    sky: ['#8CC8F5', '#EAF6FF'],
    hills: ['#A9B8CE', '#8C9DB8'],
    ground: ['#D9CDBB', '#9C8B74'],
    shape: 'flat',
    props: [
      ['office-building', 100, 150],
      ['department-store', 220, 110],
      ['fountain', 370, 90],
      ['classical-building', 590, 160],
    ],
    strewn: { color: '#C4B49C', kind: 'tile' },
  },
  cave: {
    sky: ['#2E2A45', '#5B5478'],
    hills: ['#4A4463', '#3B3652'],
    ground: ['#77708C', '#3E394F'],
    shape: 'sharp',
    light: 'dark',
    props: [
      ['gem-stone', 110, 60],
      ['bat', 320, 70, 90],
      ['gem-stone', 480, 40],
      ['mushroom', 610, 80],
    ],
    strewn: { color: '#655E7A', kind: 'stone' },
  },
  arena: {
    sky: ['#FFB870', '#FFEFCF'],
    hills: ['#D9935A', '#BB7443'],
    ground: ['#F0D096', '#BF8B4C'],
    shape: 'flat',
    props: [
      ['stadium', 170, 210],
      ['triangular-flag', 360, 80],
      ['trophy', 470, 70],
      ['stadium', 600, 210],
    ],
    strewn: { color: '#DDB574', kind: 'stone' },
  },
  home: {
    sky: ['#86D3F8', '#E3F7FF'],
    hills: ['#9AD592', '#7EC466'],
    ground: ['#A4DD75', '#69AD45'],
    props: [
      ['house-with-garden', 140, 170],
      ['deciduous-tree', 330, 100],
      ['postbox', 450, 60],
      ['hut', 600, 130],
    ],
    strewn: { color: '#85C959', kind: 'tuft' },
  },
  pond: {
    sky: ['#7FD0FA', '#D9F3FF'],
    hills: ['#8CCB98', '#6FB579'],
    ground: ['#5FBCE8', '#2478B4'],
    props: [
      ['evergreen-tree', 80, 110],
      ['hut', 250, 90],
      ['deciduous-tree', 620, 130],
    ],
    strewn: { color: '#8AD4F3', kind: 'wave' },
  },
};
