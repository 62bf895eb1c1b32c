uniform vec4 lightColor;
/** Left, right, top and bottom end of the light. */
uniform vec4 showLightRange;
uniform vec2 uvMoveSpeed;
uniform float rotate;
uniform float useInvertMat;
uniform mat3 worldInvertMat;
uniform vec2 nodeSize;
uniform vec2 nodeAnchor;
uniform float lightHeight;
uniform float lightSpace;

void main() {
  finalColor = texture(uTexture, vTextureCoord);
  if (useInvertMat == 0.0) return;
  vec2 place = placeInNode(worldInvertMat, nodeSize, nodeAnchor);
  if (any(lessThan(place, showLightRange.xz)) || any(greaterThan(place, showLightRange.yw))) return;
  vec2 moved = (place + uvMoveSpeed * seconds) * nodeSize;
  float angle = radians(rotate);
  float across = (moved.y * cos(angle) + moved.x * sin(angle)) / nodeSize.y;
  float band = mod(across, max(lightSpace, lightHeight)) / lightHeight;
  float light = smoothstep(0.0, 0.3, band) * (1.0 - smoothstep(0.7, 1.0, band));
  finalColor.rgb = min(finalColor.rgb + lightColor.rgb * lightColor.a * light * finalColor.a, finalColor.a);
}
