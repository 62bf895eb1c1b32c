/*
 * Describes the landscapes of the game as plain data, one entry for each named place. An entry
 * gives the sky, a far and a near row of scenery, a border, the ground and the things standing
 * about, each with its own colours and measures. Nothing is drawn here: kinds such as hills or
 * cobbles are only words, whose shapes belong to the scene modules that the types come from. A few
 * skies are kept as constants above the table so that several places can share them; the rest are
 * written out in their entry.
 */
import type { Air } from '#content/art/scenes/air';
import type { Border } from '#content/art/scenes/borders';
import type { Ground } from '#content/art/scenes/grounds';
import type { Row } from '#content/art/scenes/skylines';

/** Something that stands before the land behind; `up` lifts it. */
export type Prop = [name: string, x: number, size: number, up?: number];

/**
 * Everything but lamps and lanterns is required, so a place without a border still names the kind
 * none, and one without things to show has an empty list of props. The two optional fields do not
 * depend on each other: town and arena have lanterns but give no lamp colour, while the forest has
 * a lamp colour and no lanterns. A prop is a tuple, so the order of its numbers carries the
 * meaning: ['owl', 600, 46, 100] is an owl of size 46 at x 600, lifted by 100. Without the fourth
 * number, up is undefined, not 0.
 */
export interface Place {
  air: Air;
  far: Row;
  near: Row;
  border: Border;
  ground: Ground;
  props: Prop[];
  /** The colour of the two lamp posts. */
  lamps?: string;
  /** Ropes with paper lanterns between them. */
  lanterns?: boolean;
}

/**
 * The sky of meadow, garden, city, home and pond, from a strong blue to a nearly white one. All
 * five entries point at this one array, so a new colour here changes them together, and code that
 * altered the array while drawing one place would alter the other four. To give just one of them
 * another sky, write the colours into its entry, as canyon and abyss do. What sets these five
 * apart is the rest of their air: garden has a sun and the others no lamp, and clouds range from
 * 0.9 to 1.
 */
const DAY = ['#4A9BEA', '#8FCBFA', '#E3F5FF'];
/**
 * Four colours where the day has three. The type inferred for these constants is a plain list of
 * strings, so the compiler does not compare lengths, and whatever reads the colours of the air has
 * to cope with both. Only the town uses this sky, running from blue through a pale pink to a soft
 * yellow. The lamp there is none, so the warmth comes from these colours, the light and the
 * lanterns, not from a sun.
 */
const DUSK = ['#3A6BD6', '#7DB6F7', '#FFD0B8', '#FFE9BE'];
/**
 * Shared by mill, market and arena, which therefore change together when a colour is edited. None
 * of the three has a sun or moon, and their clouds lie close together at 0.6, 0.5 and 0.5. They
 * are told apart by their own light colour and by the scenery in front: hills behind the mill,
 * roofs behind the market and towers behind the arena. The order runs from violet through pink and
 * orange to a pale yellow, and it is part of the data, so sorting or reversing the list would give
 * a different sky.
 */
const EVENING = ['#6A4BB8', '#E07FA8', '#FFC08A', '#FFEBB8'];
/**
 * Used by the manor alone, together with a moon, stars and few clouds. Those are separate fields
 * of the air, so choosing this palette for another place brings the dark colours but neither moon
 * nor stars; they have to be set there as well. It is not the sky of every dark place either:
 * throne, abyss, stars and cave each write out their own colours, and an edit here leaves them as
 * they are.
 */
const NIGHT = ['#141238', '#33296B', '#6F569E', '#B98AB4'];
/**
 * A single colour and not a palette, so it fits where one string is wanted, such as the shadow of
 * a ground. The town is its only user. The other places write their shadow directly, each a dark
 * tone matched to its own ground, such as a deep green under the meadow's grass and a dark purple
 * under the market's cobbles.
 */
const DARK = '#17305E';

/**
 * Keys are plain strings, so the compiler accepts a misspelt place, and the lookup then gives
 * undefined at run time. The eight names in WALLPAPERS are all keys here, so renaming one means
 * looking there too. In each place but the theatre, the near row has a larger foot than the far
 * one, as with 606 and 626 in the canyon; the theatre has 590 and 520 for its two rows of
 * curtains. Props keep to the sides, with x up to 148 or from 592, or stand near the middle at 350
 * to 360. A new place that follows this leaves the same stretches free.
 */
export const PLACES: Record<string, Place> = {
  town: {
    air: { colors: DUSK, lamp: 'none', light: '#FFF3C4', clouds: 0.55 },
    far: { kind: 'roofs', foot: 568, height: 120, colors: ['#9A9BDE', '#C0A4D6'], accent: '#FFF0B0' },
    near: { kind: 'roofs', foot: 600, height: 150, colors: ['#6C6CC0', '#9A7CC0'], accent: '#FFE08A' },
    border: { kind: 'wall', color: '#E8B487' },
    ground: { kind: 'cobbles', colors: ['#6FB7C4', '#4B8DA6'], accent: '', shadow: DARK },
    props: [],
    lanterns: true,
  },
  meadow: {
    air: { colors: DAY, lamp: 'none', light: '#FFF6CF', clouds: 0.95 },
    far: { kind: 'hills', foot: 600, height: 190, colors: ['#B9E0C6', '#8CCB9A'] },
    near: { kind: 'woods', foot: 616, height: 92, colors: ['#7CC96A', '#4C9A55'] },
    border: { kind: 'fence', color: '#F3D9A8' },
    ground: { kind: 'grass', colors: ['#A8DC6C', '#5DA548'], accent: '#6DB94E', shadow: '#14503F' },
    props: [['house-with-garden', 104, 124], ['sunflower', 612, 82], ['sunflower', 664, 64]],
  },
  canyon: {
    air: { colors: ['#14507E', '#2A93A8', '#8FD6C0', '#FFE9AE'], lamp: 'none', light: '#FFF3C4', clouds: 0.4 },
    far: { kind: 'reefs', foot: 606, height: 250, colors: ['#E8A07A', '#D98E7E'], accent: '#FFE0A0' },
    near: { kind: 'reefs', foot: 626, height: 130, colors: ['#F07A3E', '#B5503E'], accent: '#FFB066' },
    border: { kind: 'rocks', color: '#C8603E' },
    ground: { kind: 'sand', colors: ['#FFC27A', '#C8603E'], accent: '#E88A4E', shadow: '#4A1A3A' },
    props: [['cactus', 76, 130], ['cactus', 646, 104]],
    lamps: '#6A1F3A',
    lanterns: true,
  },
  abyss: {
    air: { colors: ['#3B2F94', '#252070', '#2A5A8E'], lamp: 'none', light: '#C98AFF', stars: true, clouds: 0 },
    far: { kind: 'reefs', foot: 606, height: 260, colors: ['#4A3FA8', '#35307E'], accent: '#7FF5E0' },
    near: { kind: 'shrooms', foot: 626, height: 120, colors: ['#7A4ACB', '#3A2F86'], accent: '#7FF5E0' },
    border: { kind: 'rocks', color: '#4A3F98' },
    ground: { kind: 'slabs', colors: ['#5F8AA8', '#2A3F78'], accent: '#7FF5E0', shadow: '#0F0C38' },
    props: [['gem-stone', 80, 70], ['mushroom', 650, 80]],
    lamps: '#2A2866',
  },
  forest: {
    air: { colors: ['#2F8F86', '#7FCFA6', '#E9F7C0'], lamp: 'none', light: '#FFF9B8', clouds: 0 },
    far: { kind: 'pines', foot: 600, height: 250, colors: ['#8CCBA4', '#6DB394'] },
    near: { kind: 'woods', foot: 618, height: 180, colors: ['#5FAE5A', '#2F7A52'] },
    border: { kind: 'hedge', color: '#3E9652' },
    ground: { kind: 'grass', colors: ['#8FC95B', '#3F8347'], accent: '#4E9A45', shadow: '#0E3B38' },
    props: [['honey-pot', 360, 52], ['mushroom', 66, 66], ['mushroom', 650, 78], ['owl', 600, 46, 100]],
    lamps: '#6B4A2E',
  },
  mill: {
    air: { colors: EVENING, lamp: 'none', light: '#FFE9A0', clouds: 0.6 },
    far: { kind: 'hills', foot: 600, height: 150, colors: ['#F2C98A', '#DDA462'] },
    near: { kind: 'roofs', foot: 622, height: 96, colors: ['#C98A5E', '#8E5A48'], accent: '#FFE08A' },
    border: { kind: 'fence', color: '#C08A54' },
    ground: { kind: 'grass', colors: ['#F0CE6E', '#B98436'], accent: '#D8A544', shadow: '#5A2B2E' },
    props: [['sheaf-of-rice', 70, 104], ['sheaf-of-rice', 140, 82], ['derelict-house', 624, 150]],
    lamps: '#6B3E2E',
  },
  swamp: {
    air: { colors: ['#2E5A66', '#6FA38E', '#DCE7B0'], lamp: 'none', light: '#F1F7B0', clouds: 0.2 },
    far: { kind: 'woods', foot: 606, height: 200, colors: ['#7FA98C', '#5C8C80'] },
    near: { kind: 'shrooms', foot: 624, height: 150, colors: ['#B0608E', '#5C4A78'], accent: '#FFE0B8' },
    border: { kind: 'hedge', color: '#4F7F5A' },
    ground: { kind: 'grass', colors: ['#97B45E', '#41664A'], accent: '#5F8A4A', shadow: '#17303A' },
    props: [['lotus', 360, 56], ['frog', 88, 62], ['tanabata-tree', 646, 140]],
    lamps: '#3E4A42',
  },
  market: {
    air: { colors: EVENING, lamp: 'none', light: '#FFDFA0', clouds: 0.5 },
    far: { kind: 'roofs', foot: 580, height: 130, colors: ['#D98A9A', '#E7A98A'], accent: '#FFF0B0' },
    near: { kind: 'roofs', foot: 612, height: 150, colors: ['#A8527E', '#C9705E'], accent: '#FFE08A' },
    border: { kind: 'wall', color: '#D98A5E' },
    ground: { kind: 'cobbles', colors: ['#E3B486', '#B07A5A'], accent: '', shadow: '#4A1E4E' },
    props: [['circus-tent', 96, 150]],
    lamps: '#5A2F4E',
    lanterns: true,
  },
  desert: {
    air: { colors: ['#F08A4A', '#FFC06A', '#FFF0C4'], lamp: 'sun', light: '#FFF0B0', clouds: 0.25 },
    far: { kind: 'dunes', foot: 610, height: 150, colors: ['#FFD98E', '#EDB265'] },
    near: { kind: 'dunes', foot: 634, height: 84, colors: ['#F7C772', '#D9934A'] },
    border: { kind: 'none', color: '' },
    ground: { kind: 'sand', colors: ['#F9D788', '#D4964A'], accent: '#DDA24C', shadow: '#7A3226' },
    props: [['cactus', 84, 136], ['camel', 350, 84], ['cactus', 650, 96]],
    lamps: '#7A4A2E',
  },
  beach: {
    air: { colors: ['#2E9BE8', '#7FD2FA', '#E6FAFF'], lamp: 'sun', light: '#FFF8D0', clouds: 1 },
    far: { kind: 'waves', foot: 626, height: 120, colors: ['#3FA8E0', '#7FDDE8'], accent: '#FFFFFF' },
    near: { kind: 'waves', foot: 630, height: 34, colors: ['#7FDDE8', '#B8F2EE'], accent: '#FFFFFF' },
    border: { kind: 'shore', color: '#FFFFFF' },
    ground: { kind: 'sand', colors: ['#FDE6AE', '#E0B26A'], accent: '#E8C27E', shadow: '#2A5A7A' },
    props: [['sailboat', 350, 76, 22], ['palm-tree', 70, 220], ['beach-with-umbrella', 640, 150]],
    lamps: '#7A5A3E',
  },
  sea: {
    air: { colors: ['#24407E', '#5F86C4', '#F2C9B4'], lamp: 'none', light: '#FFE0B8', clouds: 0.6 },
    far: { kind: 'waves', foot: 620, height: 130, colors: ['#2F5F9A', '#4F93BE'], accent: '#BFE4F2' },
    near: { kind: 'waves', foot: 630, height: 40, colors: ['#4F93BE', '#6FB0CE'], accent: '#FFFFFF' },
    border: { kind: 'fence', color: '#A9713E' },
    ground: { kind: 'planks', colors: ['#C8935A', '#6E4428'], accent: '#5A341E', shadow: '#1C2450' },
    props: [['pirate-flag', 84, 130], ['ship', 352, 120, 24], ['anchor', 644, 104]],
    lamps: '#4A3226',
    lanterns: true,
  },
  manor: {
    air: { colors: NIGHT, lamp: 'moon', light: '#E8C8FF', stars: true, clouds: 0.15 },
    far: { kind: 'towers', foot: 606, height: 220, colors: ['#5A4A8A', '#7A5E9A'], accent: '#FFD27A' },
    near: { kind: 'woods', foot: 622, height: 110, colors: ['#4A4A7E', '#2E2F5C'] },
    border: { kind: 'wall', color: '#6E6496' },
    ground: { kind: 'grass', colors: ['#6F8A86', '#34455A'], accent: '#4E6B6E', shadow: '#120F30' },
    props: [['headstone', 84, 76], ['headstone', 148, 58], ['bat', 610, 70, 150], ['jack-o-lantern', 640, 74]],
    lamps: '#2E2A4E',
  },
  snow: {
    air: { colors: ['#4F8FD8', '#A5CFF5', '#FDEBE4'], lamp: 'none', light: '#FFF1E0', clouds: 0.9 },
    far: { kind: 'peaks', foot: 604, height: 240, colors: ['#A9C9EE', '#CFE0F6'], accent: '#FFFFFF' },
    near: { kind: 'pines', foot: 622, height: 140, colors: ['#5FA3A8', '#3F7F96'], accent: '#FFFFFF' },
    border: { kind: 'none', color: '' },
    ground: { kind: 'snow', colors: ['#F4FAFF', '#AFCDEA'], accent: '#9DBFE2', shadow: '#2C4F8E' },
    props: [['snowman', 636, 110], ['sled', 92, 76]],
    lamps: '#3E4A7A',
  },
  volcano: {
    air: { colors: ['#3A1436', '#A83A3E', '#FF9A4A', '#FFD98A'], lamp: 'none', light: '#FFB45A', clouds: 0.2 },
    far: { kind: 'peaks', foot: 606, height: 230, colors: ['#7E3444', '#B0544A'], accent: '#FF9A3A' },
    near: { kind: 'reefs', foot: 626, height: 90, colors: ['#6A2E40', '#4A2036'] },
    border: { kind: 'rocks', color: '#6E3440' },
    ground: { kind: 'slabs', colors: ['#8A5250', '#4E2A36'], accent: '#E8682E', shadow: '#24081E' },
    props: [['volcano', 100, 190], ['fire', 620, 76], ['fire', 668, 54]],
    lamps: '#2E1A2E',
  },
  garden: {
    air: { colors: DAY, lamp: 'sun', light: '#FFFAD0', clouds: 0.9 },
    far: { kind: 'hills', foot: 604, height: 130, colors: ['#A5DDA0', '#7CC486'] },
    near: { kind: 'woods', foot: 618, height: 110, colors: ['#8AD068', '#57A64E'] },
    border: { kind: 'hedge', color: '#5DB04E' },
    ground: { kind: 'grass', colors: ['#B98A56', '#74492E'], accent: '#7DB34A', shadow: '#3A2030' },
    props: [['carrot', 70, 78], ['leafy-green', 136, 84], ['ear-of-corn', 592, 90], ['tomato', 656, 66]],
    lamps: '#6B4A2E',
  },
  factory: {
    air: { colors: ['#4E5A86', '#A79CB8', '#F4DCC0'], lamp: 'none', light: '#FFE6C0', clouds: 0.5 },
    far: { kind: 'chimneys', foot: 604, height: 200, colors: ['#A59CB8', '#C4B6C0'], accent: '#E8D2C4' },
    near: { kind: 'chimneys', foot: 624, height: 170, colors: ['#6E6690', '#8E7E98'], accent: '#FFD27A' },
    border: { kind: 'wall', color: '#8A8098' },
    ground: { kind: 'tiles', colors: ['#A9A6B8', '#5E5A74'], accent: '', shadow: '#1E1C3E' },
    props: [['locomotive', 96, 116], ['gear', 636, 96], ['oil-drum', 680, 60]],
  },
  plateau: {
    air: { colors: ['#3E8FC0', '#9AD6E8', '#FBF3D0'], lamp: 'none', light: '#FFF6C8', clouds: 0.9 },
    far: { kind: 'reefs', foot: 606, height: 220, colors: ['#D9B98A', '#B58E68'], accent: '#A5CF7A' },
    near: { kind: 'reefs', foot: 626, height: 100, colors: ['#B98A5E', '#8A5E46'], accent: '#8CBF5E' },
    border: { kind: 'rocks', color: '#A87E58' },
    ground: { kind: 'slabs', colors: ['#D6BC8A', '#9A7A56'], accent: '#8FA65E', shadow: '#3E2A3A' },
    props: [['moai', 92, 140], ['moai', 628, 110], ['moai', 684, 80]],
    lamps: '#5A4032',
  },
  valley: {
    air: { colors: ['#1E8F8A', '#7FDCBE', '#F6FACB'], lamp: 'none', light: '#FBFFC0', clouds: 0.7 },
    far: { kind: 'peaks', foot: 604, height: 220, colors: ['#7CC8A8', '#A5DDB0'] },
    near: { kind: 'woods', foot: 620, height: 140, colors: ['#4FB27A', '#2A7F62'] },
    border: { kind: 'hedge', color: '#3E9E62' },
    ground: { kind: 'grass', colors: ['#A5D465', '#4A8F44'], accent: '#5DA548', shadow: '#0E4A44' },
    props: [['palm-tree', 66, 210], ['sauropod', 350, 110, 20], ['t-rex', 640, 120]],
    lamps: '#5A4032',
  },
  sky: {
    air: { colors: ['#2A62D0', '#7FB6FA', '#FFE6F0'], lamp: 'sun', light: '#FFF8E0', clouds: 1 },
    far: { kind: 'puffs', foot: 596, height: 200, colors: ['#FFFFFF', '#D5E6FC'] },
    near: { kind: 'puffs', foot: 632, height: 120, colors: ['#FFFFFF', '#BBD5F5'] },
    border: { kind: 'none', color: '' },
    ground: { kind: 'clouds', colors: ['#EEF6FF', '#A8C8F2'], accent: '#7FA8E0', shadow: '#2A4FA0' },
    props: [['rainbow', 120, 170, 20], ['wind-chime', 640, 90, 60]],
    lamps: '#4A62A0',
  },
  stars: {
    air: { colors: ['#0E0B33', '#3A2A80', '#8A5CC8', '#F09AC8'], lamp: 'none', light: '#E0B0FF', stars: true, clouds: 0 },
    far: { kind: 'peaks', foot: 606, height: 170, colors: ['#6A52B0', '#8A6AC0'] },
    near: { kind: 'reefs', foot: 626, height: 90, colors: ['#4E3C92', '#3A2A72'], accent: '#9AF0E8' },
    border: { kind: 'rocks', color: '#5A4698' },
    ground: { kind: 'slabs', colors: ['#8E78C8', '#4E3E8E'], accent: '#58A8C4', shadow: '#120A3A' },
    props: [['ringed-planet', 120, 150, 170], ['flying-saucer', 600, 120, 120], ['satellite-antenna', 660, 100]],
    lamps: '#2E2460',
  },
  dojo: {
    air: { colors: ['#5E86D0', '#F5A8B8', '#FFE3C8'], lamp: 'none', light: '#FFF0D0', clouds: 0.7 },
    far: { kind: 'hills', foot: 600, height: 180, colors: ['#C9A0C0', '#E0A8A8'] },
    near: { kind: 'woods', foot: 620, height: 130, colors: ['#FFB3C6', '#E07F9E'] },
    border: { kind: 'wall', color: '#E8C8A0' },
    ground: { kind: 'planks', colors: ['#E3B27A', '#9A6238'], accent: '#7E4A2A', shadow: '#4A1E3E' },
    props: [['shinto-shrine', 96, 150], ['japanese-castle', 630, 180]],
    lamps: '#4E2A2E',
    lanterns: true,
  },
  theatre: {
    air: { colors: ['#2A0F3E', '#7A2450', '#C04A5E'], lamp: 'none', light: '#FFB08A', clouds: 0 },
    far: { kind: 'curtains', foot: 590, height: 480, colors: ['#8A1F46', '#C8344E'], accent: '#F2B83E' },
    near: { kind: 'curtains', foot: 520, height: 500, colors: ['#A82A4A', '#E0485A'], accent: '#FFD05A' },
    border: { kind: 'wall', color: '#8A4A3E' },
    ground: { kind: 'planks', colors: ['#C98A56', '#6A3A2A'], accent: '#4E2620', shadow: '#2A0A2E' },
    props: [['performing-arts', 104, 120], ['top-hat', 640, 96]],
    lamps: '#3A1A2E',
  },
  throne: {
    air: { colors: ['#0C0A26', '#2A2056', '#5E4590', '#A070A8'], lamp: 'moon', light: '#C8A0FF', stars: true, clouds: 0.1 },
    far: { kind: 'towers', foot: 604, height: 280, colors: ['#40346E', '#5E4A8A'], accent: '#FFC86A' },
    near: { kind: 'towers', foot: 628, height: 170, colors: ['#2E2656', '#46376E'], accent: '#FFE08A' },
    border: { kind: 'wall', color: '#54488A' },
    ground: { kind: 'tiles', colors: ['#6E62A0', '#382E62'], accent: '', shadow: '#0A0824' },
    props: [['crown', 360, 76, 30], ['diya-lamp', 80, 70], ['diya-lamp', 650, 70]],
    lamps: '#1E1A3E',
  },
  city: {
    air: { colors: DAY, lamp: 'none', light: '#FFF6D8', clouds: 0.9 },
    far: { kind: 'towers', foot: 604, height: 230, colors: ['#A9C0E0', '#C9D6EC'], accent: '#FFFFFF' },
    near: { kind: 'roofs', foot: 622, height: 130, colors: ['#E88A6E', '#F2B48A'], accent: '#FFF6D0' },
    border: { kind: 'hedge', color: '#6FBA6A' },
    ground: { kind: 'tiles', colors: ['#E8DCC8', '#A8927A'], accent: '', shadow: '#3A3A6A' },
    props: [['fountain', 360, 110]],
  },
  cave: {
    air: { colors: ['#17132E', '#3E3660', '#6E5E92'], lamp: 'none', light: '#9AE0F0', clouds: 0 },
    far: { kind: 'reefs', foot: 612, height: 380, colors: ['#4A4272', '#5E5488'] },
    near: { kind: 'reefs', foot: 628, height: 190, colors: ['#38315A', '#2A2448'] },
    border: { kind: 'rocks', color: '#4A4270' },
    ground: { kind: 'slabs', colors: ['#7A7098', '#443C60'], accent: '#3E7F98', shadow: '#0C0A20' },
    props: [['gem-stone', 92, 82], ['bat', 360, 70, 190], ['mushroom', 640, 90]],
    lamps: '#241E3E',
  },
  arena: {
    air: { colors: EVENING, lamp: 'none', light: '#FFE9B0', clouds: 0.5 },
    far: { kind: 'towers', foot: 604, height: 200, colors: ['#E0A06E', '#F0C08A'], accent: '#8A4A3E' },
    near: { kind: 'roofs', foot: 624, height: 120, colors: ['#B0603E', '#D98A56'], accent: '#FFE9A8' },
    border: { kind: 'wall', color: '#D9975E' },
    ground: { kind: 'sand', colors: ['#F2D49A', '#C08A4E'], accent: '#D9AC6A', shadow: '#5A2434' },
    props: [['triangular-flag', 84, 120], ['trophy', 360, 90, 20], ['triangular-flag', 640, 120]],
    lanterns: true,
  },
  home: {
    air: { colors: DAY, lamp: 'none', light: '#FFF8D8', clouds: 1 },
    far: { kind: 'hills', foot: 604, height: 150, colors: ['#B0E0B0', '#8CCB8E'] },
    near: { kind: 'woods', foot: 618, height: 120, colors: ['#8CD070', '#57A858'] },
    border: { kind: 'fence', color: '#FFF3DC' },
    ground: { kind: 'grass', colors: ['#B0E07A', '#69AD4E'], accent: '#78BF56', shadow: '#1E5A48' },
    props: [['house-with-garden', 120, 190], ['postbox', 596, 80]],
  },
  pond: {
    air: { colors: DAY, lamp: 'none', light: '#FFF8D8', clouds: 1 },
    far: { kind: 'hills', foot: 600, height: 160, colors: ['#A8DCC0', '#86C8A8'] },
    near: { kind: 'woods', foot: 618, height: 120, colors: ['#7CC86A', '#4A9A5E'] },
    border: { kind: 'hedge', color: '#57A858' },
    ground: { kind: 'sand', colors: ['#6FC6EC', '#2878B4'], accent: '#A5E4F5', shadow: '#103E70' },
    props: [['hut', 110, 130], ['lotus', 640, 70]],
  },
};
