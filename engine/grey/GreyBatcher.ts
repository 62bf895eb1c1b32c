import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  type BatchableElement,
  type BatcherOptions,
  type DefaultBatchableMeshElement,
  type DefaultBatchableQuadElement,
} from 'pixi.js';

export type Tinged = BatchableElement & { isGrey?: boolean };

/** Is added to the number of a texture where it is drawn grey: there are never so many at once. */
const GREY = 256;

/** For each point the shader looks through them for the one that is meant: more spare calls, but cost more than that. */
const MOST_TEXTURES = 4;

const greyBit = {
  name: 'grey-bit',
  vertex: {
    header: 'out float vGrey;',
    main: `
      vGrey = step(${GREY}.0, vTextureId);
      vTextureId -= vGrey * ${GREY}.0;`,
  },
  fragment: {
    header: 'in float vGrey;',
    end: 'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(1.0 / 3.0))), vGrey);',
  },
};

type BatchShader = DefaultBatcher['shader'];
let shader: BatchShader | null = null;

function makeShader(maxTextures: number): BatchShader {
  const bits = [colorBitGl, generateTextureBatchBitGl(maxTextures), greyBit, roundPixelsBitGl];
  const glProgram = compileHighShaderGlProgram({ name: 'batch', bits });
  return Object.assign(new Shader({ glProgram, resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) } }), { maxTextures });
}

/** Draws coloured and grey pictures in one go. */
export class GreyBatcher extends DefaultBatcher {
  static readonly NAME = 'grey';

  constructor(options: BatcherOptions) {
    super({ ...options, maxTextures: Math.min(options.maxTextures, MOST_TEXTURES) });
    this.name = GreyBatcher.NAME as 'default';
    this.shader = shader ??= makeShader(this.maxTextures);
  }

  override packAttributes(element: DefaultBatchableMeshElement & Tinged, floats: Float32Array, numbers: Uint32Array, index: number, texture: number): void {
    super.packAttributes(element, floats, numbers, index, element.isGrey ? texture + GREY : texture);
  }

  override packQuadAttributes(element: DefaultBatchableQuadElement & Tinged, floats: Float32Array, numbers: Uint32Array, index: number, texture: number): void {
    super.packQuadAttributes(element, floats, numbers, index, element.isGrey ? texture + GREY : texture);
  }
}
