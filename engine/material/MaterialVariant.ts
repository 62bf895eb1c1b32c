import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { frame } from '#engine/material/frame';
import type { Material } from '#engine/material/Material';
import { report } from '#engine/report';
import { Color, Filter, Matrix, Texture, UniformGroup, type UniformData } from 'pixi.js';

/** A text is a colour. */
export type UniformValue = number | number[] | string | Matrix | SpriteFrame;

const TYPES: Record<string, () => UniformData> = {
  float: () => ({ type: 'f32', value: 0 }),
  vec2: () => ({ type: 'vec2<f32>', value: [0, 0] }),
  vec4: () => ({ type: 'vec4<f32>', value: [0, 0, 0, 0] }),
  mat3: () => ({ type: 'mat3x3<f32>', value: new Matrix() }),
};

/** A material on one picture, with values of its own. */
export class MaterialVariant extends Filter {
  readonly #values: Record<string, unknown>;
  readonly #path: string;
  /** It changes the colours of a picture, each point by itself, and always in the same way. */
  readonly recolours: boolean;

  constructor(material: Material) {
    const declared = [...material.fragment.matchAll(/^uniform (\w+) (\w+);/gm)].map(([, type, name]) => [type!, name!] as const);
    const textures = declared.filter(([type]) => type === 'sampler2D').map(([, name]) => [name, Texture.EMPTY.source]);
    const own = new UniformGroup(Object.fromEntries(declared.flatMap(([type, name]) => (TYPES[type] ? [[name, TYPES[type]()]] : []))));
    super({
      glProgram: material.program,
      resources: { frame, own, ...Object.fromEntries(textures) },
      resolution: 'inherit',
      antialias: 'inherit',
    });
    this.#values = own.uniforms;
    this.#path = material.path;
    this.recolours = declared.every(([type]) => type === 'float') && !/seconds|vWorld|placeInNode/.test(material.fragment);
  }

  get(name: string): unknown {
    return this.#values[name];
  }

  /** A picture `name` comes with its place in its file, `nameFrame`: x, y, width and height. */
  set(name: string, value: UniformValue): void {
    if (value instanceof SpriteFrame) {
      const { source, uvs } = value.texture;
      this.resources[name] = source;
      this.set(`${name}Frame`, [uvs.x0, uvs.y0, uvs.x2 - uvs.x0, uvs.y2 - uvs.y0]);
    } else if (name in this.#values) this.#values[name] = typeof value === 'string' ? new Color(value).toArray() : value;
    else report.error(`the material "${this.#path}" has no "${name}"`);
  }
}
