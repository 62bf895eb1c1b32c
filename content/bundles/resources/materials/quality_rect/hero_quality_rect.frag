/** What is darker than this fades away. */
uniform float threshold_color;
/** 0 leaves the colours as they are, 1 doubles them, -1 is black. */
uniform float brightness;

void main() {
  vec4 color = texture(uTexture, vTextureCoord);
  float light = max(max(color.r, max(color.g, color.b)), 0.001);
  // Past its full light a colour would turn white, and a quality is known by its colour.
  color.rgb *= min(1.0 + brightness, color.a / light);
  finalColor = color * min(light / max(threshold_color, 0.001), 1.0);
}
