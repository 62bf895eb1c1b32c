uniform vec4 shadowColor;
uniform vec2 shadowOffset;
uniform float shadowBlur;

const int SAMPLES = 24;
/** Samples that each turn by this angle fill a disc evenly. */
const float GOLDEN_ANGLE = 2.39996;

void main() {
  mat2 toPicture = inverse(mat2(pageToWorld));
  float shade = 0.0;
  for (int i = 0; i < SAMPLES; i++) {
    float angle = float(i) * GOLDEN_ANGLE;
    vec2 spread = shadowBlur * sqrt((float(i) + 0.5) / float(SAMPLES)) * vec2(cos(angle), sin(angle));
    shade += texture(uTexture, vTextureCoord - toPicture * (shadowOffset + spread) * uInputSize.zw).a;
  }
  vec4 picture = texture(uTexture, vTextureCoord);
  float behind = shadowColor.a * shade / float(SAMPLES) * (1.0 - picture.a);
  finalColor = picture + vec4(shadowColor.rgb, 1.0) * behind;
}
