import { Asset, type Loader } from '#engine/assets/Asset';
import { GlProgram } from 'pixi.js';

/** What the renderer has drawn of a picture passes through this, together with its place in the world. */
const VERTEX = `#version 300 es
precision highp float;
in vec2 aPosition;
out vec2 vTextureCoord;
out vec2 vWorld;
uniform vec4 uInputSize;
uniform vec4 uInputPixel;
uniform vec4 uOutputFrame;
uniform vec4 uOutputTexture;
uniform vec4 uGlobalFrame;
uniform mat3 pageToWorld;

void main() {
  vec2 place = aPosition * uOutputFrame.zw + uOutputFrame.xy;
  gl_Position = vec4(place * 2.0 / uOutputTexture.xy * vec2(1.0, uOutputTexture.z) - vec2(1.0, uOutputTexture.z), 0.0, 1.0);
  vTextureCoord = aPosition * uOutputFrame.zw * uInputSize.zw;
  // Inside a greyed node the target is a picture of its own, which begins here.
  vec2 origin = uGlobalFrame.xy * uInputSize.xy / uInputPixel.xy;
  vWorld = (pageToWorld * vec3(place + origin, 1.0)).xy;
}`;

/** Every fragment program begins with this. Colours are multiplied with their alpha. */
const FRAGMENT_HEAD = `#version 300 es
precision highp float;
in vec2 vTextureCoord;
in vec2 vWorld;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform vec4 uInputSize;
uniform mat3 pageToWorld;
uniform float seconds;

/** From the upper left (0, 0) to the lower right (1, 1) of a node. */
vec2 placeInNode(mat3 worldInvertMat, vec2 nodeSize, vec2 nodeAnchor) {
  vec2 place = (worldInvertMat * vec3(vWorld, 1.0)).xy / nodeSize + nodeAnchor;
  return vec2(place.x, 1.0 - place.y);
}
`;

/** A manner of drawing pictures: a fragment program whose uniforms are set by name, on a `MaterialVariant`. */
export class Material extends Asset {
  readonly program: GlProgram;

  private constructor(
    path: string,
    readonly fragment: string,
  ) {
    super(path);
    this.program = GlProgram.from({ name: path, vertex: VERTEX, fragment: FRAGMENT_HEAD + fragment });
  }

  static async load(path: string, loader: Loader): Promise<Material> {
    return new Material(path, new TextDecoder().decode(await loader.bytes(`${path}.frag`)));
  }
}
