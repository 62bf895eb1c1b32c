uniform sampler2D detailTexture;
uniform vec4 detailTextureFrame;
/** A tile with the gap that follows it, and without. */
uniform vec2 uvRange;
uniform vec2 showUvRange;
/** How far odd and even rows are shifted. */
uniform vec2 rowUvOffset;
uniform vec2 uvMoveSpeed;
uniform float brightness;
uniform float useInvertMat;
uniform mat3 worldInvertMat;
uniform vec2 nodeSize;
uniform vec2 nodeAnchor;
/** Left, right, top and bottom end of the tiles. */
uniform vec4 showTextureRange;

vec4 detail(vec2 place) {
  // Taken before any branch, or tiles would have seams.
  vec2 stepX = dFdx(place) / showUvRange * detailTextureFrame.zw;
  vec2 stepY = dFdy(place) / showUvRange * detailTextureFrame.zw;
  if (any(lessThan(place, showTextureRange.xz)) || any(greaterThan(place, showTextureRange.yw))) return vec4(0.0);
  vec2 moved = place + uvMoveSpeed * seconds;
  bool odd = mod(floor(moved.y / uvRange.y), 2.0) == 0.0;
  moved.x -= odd ? rowUvOffset.x : rowUvOffset.y;
  vec2 tile = mod(moved, uvRange) / showUvRange;
  if (any(greaterThan(tile, vec2(1.0)))) return vec4(0.0);
  return textureGrad(detailTexture, detailTextureFrame.xy + tile * detailTextureFrame.zw, stepX, stepY);
}

void main() {
  finalColor = texture(uTexture, vTextureCoord);
  if (useInvertMat == 1.0) {
    vec4 above = detail(placeInNode(worldInvertMat, nodeSize, nodeAnchor));
    finalColor.rgb = above.rgb * finalColor.a + finalColor.rgb * (1.0 - above.a);
  }
  finalColor.rgb = min(finalColor.rgb * brightness, finalColor.a);
}
