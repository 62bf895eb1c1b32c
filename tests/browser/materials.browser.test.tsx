/*
 * Checks by pixels how effects, greyed nodes and a copying camera draw. Each test lays out its
 * nodes in a page of 720 by 1280, takes a screenshot and compares areas of it. Nodes are placed
 * from the centre with y upwards, areas from the top left corner with y downwards, so whoever
 * moves a node must move its area too.
 */
import { Surface } from '#parts/Picture';
import { Caption, Text } from '#parts/Text';
import type { ComponentProperties } from '#prefab/vocabulary';
import { useGallery } from '#tests/browser/openGallery';
import { colourfulness, decode, difference, type Area } from '#tests/browser/pixels';
import { expect, test } from 'vitest';

const PICTURE = { source: 'resources/ui/kit/tile', type: 'sliced' } as const;
const LIGHT: ComponentProperties['LightMoveEffect'] = {
  lightColor: '#FFFFFFC0',
  lightHeight: 14,
  lightSpace: 40,
  rotate: 30,
  showLightRange: [10, 10, 20, 10],
};
const TILTED = { angle: 15, scale: 0.9 };

/**
 * Each entry makes one row. `look` is what the effect is applied to, and where it is left out the
 * plain tile serves.
 */
const EFFECTS: { text: string; effect: ComponentProperties; look?: ComponentProperties }[] = [
  { text: 'GrayEffect', effect: { GrayEffect: {} } },
  { text: 'BlackEffect', effect: { BlackEffect: { blackFactor: 0.4 } } },
  { text: 'CustomShadowEffect', effect: { CustomShadowEffect: { color: '#000000A0', offset: { x: 8, y: -8 }, blur: 4 } } },
  {
    text: 'CustomShadowEffect',
    effect: { CustomShadowEffect: { color: '#7B4A24', offset: { x: 3, y: -4 } } },
    look: { GameLabel: { string: '影子', fontSize: 48, outlineWidth: 3 } },
  },
  { text: 'HeroQualityRectEffect', effect: { HeroQualityRectEffect: { brightness: 1.5 } }, look: { GameSprite: { ...PICTURE, color: '#AD4CD7' } } },
  { text: 'LightMoveEffect', effect: { LightMoveEffect: LIGHT } },
  {
    text: 'UvRepeatEffect',
    effect: {
      UvRepeatEffect: {
        detailImg: 'resources/ui/kit/icon_gold',
        detailImgScale: { x: 0.5, y: 0.5 },
        detailImgGap: { x: 8, y: 4 },
        detailImgOffset: { x: 0, y: 14 },
        showTextureRange: [12, 12, 12, 12],
      },
    },
  },
];

const gallery = useGallery();

test('each effect shows beside the plain picture, upright, tilted and in a greyed node', async () => {
  // Four columns: the look alone, with its effect, tilted as well, and inside a greyed node. All
  // but the first two are there for the eye and aren't compared.
  const screenshot = await gallery().picture(
    'materials',
    <node width={720} height={1280}>
      <Surface piece="panel" width={700} height={1260} />
      {EFFECTS.map(({ text, effect, look = { GameSprite: PICTURE } }, row) => (
        <node y={530 - row * 165}>
          <Text y={74} text={text} color="#6B4423" size={20} />
          <node x={-240} width={130} height={120} {...look} />
          <node x={-80} width={130} height={120} {...look} {...effect} />
          <node x={80} width={130} height={120} {...TILTED} {...look} {...effect} />
          <node x={240} GrayEffect={{}}>
            <node width={130} height={120} {...look} {...effect} />
          </node>
        </node>
      ))}
    </node>,
  );
  const picture = await decode(screenshot);
  expect(gallery().errors).toEqual([]);
  for (const row of EFFECTS.keys()) {
    // The first area surrounds the plain look, the second the same with its effect. Row 0 lies at
    // y 530, which is 110 from the top, and the area from 44 to 174 encloses it; each further row
    // is 165 lower. Equal areas would mean that the effect does nothing.
    expect(difference(picture, [50, 44 + row * 165, 140, 130], [210, 44 + row * 165, 140, 130])).toBeGreaterThan(0.02);
  }
});

/**
 * The first two effects are left out, since greying and darkening take away the very colour that
 * the right column has to keep. That makes ten rows, five looks and five effects.
 */
const COLOURFUL: ComponentProperties[] = [
  { GameSprite: PICTURE },
  { GameSprite: { ...PICTURE, type: 'tiled' } },
  { GameSprite: { ...PICTURE, type: 'filled', fillType: 'radial', fillRange: 0.7 } },
  { GameLabel: { string: '颜色', fontSize: 48, color: '#FF4020', outlineWidth: 4 } },
  { GameSpine: { source: 'model/hero_1/hero_1', defaultAnimation: 'gongji' } },
  ...EFFECTS.slice(2).map(({ effect, look = { GameSprite: PICTURE } }) => ({ ...look, ...effect })),
];

test('whatever lies in a greyed node has no colour, and beside it all keep theirs', async () => {
  // The background is greyed too, so that any colour measured in an area comes from the look in
  // it.
  const screenshot = await gallery().picture(
    'grey',
    <node width={720} height={1280}>
      <node GrayEffect={{}}>
        <Surface piece="panel" width={760} height={1320} />
      </node>
      {COLOURFUL.map((look, row) => (
        <node y={570 - row * 125}>
          <node x={-180} GrayEffect={{}}>
            <node width={120} height={110} {...look} />
          </node>
          <node x={180} width={120} height={110} {...look} />
        </node>
      ))}
    </node>,
  );
  const picture = await decode(screenshot);
  expect(gallery().errors).toEqual([]);
  for (const row of COLOURFUL.keys()) {
    // Row 0 has its centre 70 from the top, at 180 and 540 from the left, and each further row
    // lies 125 lower. The tenth ends at 1245, still within the page.
    const [grey, coloured]: Area[] = [[60, 10 + row * 125, 240, 110], [420, 10 + row * 125, 240, 110]];
    // The row stands on both sides so that a failure tells which look it was.
    expect([row, colourfulness(picture, grey!) < 6, colourfulness(picture, coloured!) > 40]).toEqual([row, true, true]);
  }
});

test('a camera copies what its node shows, turned and with its light in place', async () => {
  // The scene and its copy have the same size, angle and scale and differ just in x, -170 and 170.
  // Their areas can therefore be compared pixel by pixel, without turning either back.
  const scene = (
    <node name="scene" x={-170} y={300} width={280} height={360} angle={-10} scale={0.9}>
      <Surface piece="panel_blue" width={280} height={360} />
      <node y={80} width={180} height={100} Mask={{ shape: 'ellipse' }}>
        <node width={180} height={100} GameSprite={PICTURE} LightMoveEffect={LIGHT} />
      </node>
      <Caption y={-40} text="家园" size={48} />
      <node y={-120} GrayEffect={{}}>
        <Surface piece="btn_green" width={200} height={80} />
      </node>
    </node>
  );
  // Finds its nodes by name: it takes `scene` and puts the result into the empty sprite of `copy`.
  const camera = <node CopyCamera={{ cameraNode: 'scene', renderNode: 'scene', targetNode: 'copy' }} />;
  const screenshot = await gallery().picture(
    'camera',
    <node width={720} height={1280}>
      {scene}
      <node name="copy" x={170} y={300} width={280} height={360} angle={-10} scale={0.9} GameSprite={{}} />
      {camera}
    </node>,
  );
  const picture = await decode(screenshot);
  expect(gallery().errors).toEqual([]);
  // Turned by 10 degrees at scale 0.9, the panel covers about 304 by 363, so 320 by 400 holds it
  // whole. The third area lies below both, where nothing is drawn.
  const [scenePlace, copyPlace, empty]: [Area, Area, Area] = [[30, 140, 320, 400], [370, 140, 320, 400], [30, 640, 320, 400]];
  expect(difference(picture, scenePlace, copyPlace)).toBeLessThan(0.02);
  // Without this the test would also pass if neither the scene nor the copy were drawn, as two
  // empty areas are equal.
  expect(difference(picture, copyPlace, empty)).toBeGreaterThan(0.5);
});
