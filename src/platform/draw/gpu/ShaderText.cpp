/*
 * Holds GLSL source for two ways to draw. With QUADS each instance describes a whole shape, and
 * the vertex stage builds its corners; without it, finished triangle corners come in. A fragment
 * shader is FragmentText, then a function `Effect` that takes and returns a vec4, then
 * FragmentEnd, whose `main` calls it. The version line and names such as QUADS, RICH, BOX and
 * GLYPH must stand ahead of these texts, which use them without defining them. The outputs of
 * VertexText and the inputs of FragmentText must change together, in name, type and `flat`.
 */
#include "platform/draw/gpu/ShaderText.h"

namespace Platform {

// For quads, gl_VertexID 0 to 3 gives the corners (-1,-1), (-1,1), (1,-1), (1,1). InFlags packs
// kind, clip and page: 0x3052 is kind 2, clip 5, page 3. Except for glyphs, a quad reaches a pixel
// past its shape, to leave room for the soft edge. Spot is worked out after the crop, so cropping
// shifts neither colours nor picture. It passes 1 in the margin: half width 10 reaches 11, so
// Spot.x is 1.05. Only unrotated quads are cropped here, because Crop is compared with positions
// along the screen's axes.
const char* const VertexText = R"glsl(
uniform vec2 Target;

out vec4 Color;
out vec2 Spot;

vec4 Unpack(uint color) {
  return vec4(color & 255u, color >> 8 & 255u, color >> 16 & 255u, color >> 24) / 255.;
}

#ifdef QUADS
layout(location = 0) in vec4 Frame;
layout(location = 1) in vec4 Axes;
layout(location = 2) in vec4 InRadii;
layout(location = 3) in vec4 InArea;
layout(location = 4) in vec4 InExtra;
layout(location = 5) in uvec4 Paint;
layout(location = 6) in uvec2 Others;
layout(location = 7) in vec2 InWidths;
layout(location = 8) in uint InFlags;
layout(location = 9) in vec4 Crop;

flat out vec4 Twist, Radii, Area, Extra, Second, Third, Size;
flat out ivec3 Flags;

void main() {
  Flags = ivec3(InFlags & 15u, InFlags >> 4 & 255u, InFlags >> 12);
  Size = vec4(Frame.zw, InWidths);
  Radii = InRadii;
  Area = InArea;
  Extra = InExtra;
  Second = Unpack(Others.x);
  Third = Unpack(Others.y);

  vec2 corner = vec2(gl_VertexID >> 1, gl_VertexID & 1) * 2. - 1.;
  vec2 reach = corner * (Frame.zw + (Flags.x == GLYPH ? 0. : Flags.x == SHADOW ? 1. + InWidths.y : 1.));
  if (Flags.x == BOX && corner.y < 0.) reach.y -= InExtra.x;
  if (Axes.x == 1.) reach = clamp(Frame.xy + reach, Crop.xy, Crop.zw) - Frame.xy;
  vec2 pixel = Frame.xy + Axes.xy * reach.x + Axes.zw * reach.y;
  gl_Position = vec4(pixel / Target * 2. - 1., 0, 1);
  Spot = reach / max(Frame.zw, .001) * .5 + .5;

  // The mix of four corner colours has a linear part, which the card interpolates, and the rest, Twist, which is added
  // for each pixel.
  vec4 low = Unpack(Paint.x), right = Unpack(Paint.w) - low, up = Unpack(Paint.y) - low;
  Color = low + right * Spot.x + up * Spot.y;
  Twist = Unpack(Paint.z) - low - right - up;
}
#else
layout(location = 0) in vec4 Place;
layout(location = 1) in vec2 InSpot;
layout(location = 4) in vec4 InExtra;
layout(location = 5) in uvec4 Paint;

out vec2 Uv;
out vec4 Second, Third, Extra;

void main() {
  gl_Position = vec4(Place.xy / Target * 2. - 1., 0, 1);
  Uv = Place.zw;
  Spot = InSpot;
  Extra = InExtra;
  Color = Unpack(Paint.x);
  Second = Unpack(Paint.y);
  Third = Unpack(Paint.z);
}
#endif
)glsl";

// Radii run in the order of the corner colours: (-,-), (-,+), (+,+), (+,-). `Inside` turns a
// distance into coverage: -0.5 gives 1, 0 gives 0.5 and 0.25 gives 0.25. `At` stays half a texel
// inside the area, otherwise linear filtering would mix in neighbours on the same sheet. `Clipped`
// multiplies the coverage of a clip and its parents. Clip 0 means no clip and ends the loop, so
// each chain of parents has to reach 0. An index has 8 bits, which matches the 256 entries of
// `All`.
const char* const FragmentText = R"glsl(
uniform highp sampler2DArray Sheet;
struct Clip { vec4 Frame, Axes, Radii, Parent; };
layout(std140) uniform Clips { Clip All[256]; };

in vec4 Color;
in vec2 Spot;
out vec4 Result;

#ifdef QUADS
flat in vec4 Twist, Radii, Area, Extra, Second, Third, Size;
flat in ivec3 Flags;
#define Uv Spot
#else
in vec2 Uv;
in vec4 Second, Third, Extra;
uniform vec4 Area, Size;
uniform ivec3 Flags;
#endif

// The distance from a point to a rounded rectangle around the origin. It is negative inside.
float Distance(vec2 point, vec2 extent, vec4 radii) {
  vec2 sides = point.x < 0. ? radii.xy : radii.wz;
  float radius = point.y < 0. ? sides.x : sides.y;
  vec2 beyond = abs(point) - extent + radius;
  return min(max(beyond.x, beyond.y), 0.) + length(max(beyond, 0.)) - radius;
}

// The part of a pixel that a shape covers, if the pixel's centre lies `distance` outside of the shape.
float Inside(float distance) { return clamp(.5 - distance, 0., 1.); }
float Softly(float distance, float blur) { return 1. - smoothstep(-max(blur, .5), max(blur, .5), distance); }

vec4 At(highp sampler2DArray sheet, vec4 area, float page, vec2 texel) {
  vec2 inner = clamp(texel, area.xy + .5, area.zw - .5);
  return texture(sheet, vec3(inner / vec2(textureSize(sheet, 0).xy), page));
}

// The colour of the picture at a position. It is clear outside of the picture.
vec4 Look(highp sampler2DArray sheet, vec4 area, float page, vec2 spot) {
  vec2 texel = mix(area.xy, area.zw, spot), off = max(area.xy - texel, texel - area.zw);
  return At(sheet, area, page, texel) * Inside(max(off.x, off.y));
}
vec4 Texel(vec2 spot) { return Look(Sheet, Area, float(Flags.z), spot); }

#ifdef QUADS
vec2 Pixel() { return .5 / max(Size.xy, .5); }
#else
vec2 Pixel() { return fwidth(Uv); }
#endif

float Clipped(int clip) {
  float seen = 1.;
#ifdef RICH
  for (; clip != 0; clip = int(All[clip].Parent.x)) {
    vec2 away = gl_FragCoord.xy - All[clip].Frame.xy;
    vec2 point = vec2(dot(away, All[clip].Axes.xy), dot(away, All[clip].Axes.zw));
    seen *= Inside(Distance(point, All[clip].Frame.zw, All[clip].Radii));
  }
#endif
  return seen;
}
)glsl";

// Extra depends on the kind: lip height, shadow offset, slice borders, tile size, or start and
// share of a sector. In `Sliced`, borders of 8 pixels at scale 2 are 4 texels; with size 100 and
// 20 texels, point 50 gives 4 + 42 / 84 * 12 = 10. `Sector` makes turns past the middle of the gap
// negative, so its first edge is smooth too: with share 0.25, 0.99 becomes -0.01. The mixed colour
// is clamped because Spot leaves 0 to 1 in the margin. Clipping comes after `Effect`, so no effect
// can paint outside a clip.
const char* const FragmentEnd = R"glsl(
#ifdef QUADS
// The borders of a sliced picture keep their size, and the part between them is stretched.
vec2 Sliced(vec2 point) {
  vec2 size = Size.xy * 2., low = Extra.xy, high = size - Extra.zw;
  vec2 texels = Area.zw - Area.xy, lowTexel = low / Size.zw, highTexel = texels - Extra.zw / Size.zw;
  vec2 middle = lowTexel + (point - low) / max(high - low, .001) * (highTexel - lowTexel);
  vec2 before = point / Size.zw, after = texels - (size - point) / Size.zw;
  return Area.xy + vec2(point.x < low.x ? before.x : point.x > high.x ? after.x : middle.x,
                        point.y < low.y ? before.y : point.y > high.y ? after.y : middle.y);
}

bool InMiddle(vec2 point) {
  return all(greaterThan(point, Extra.xy)) && all(lessThan(point, Size.xy * 2. - Extra.zw));
}

float Sector(vec2 point) {
  vec2 around = Spot - .5;
  float turn = fract(atan(around.x, around.y) / 6.2831853 - Extra.x), pixels = 6.2831853 * length(point);
  if (turn > .5 + Extra.y / 2.) turn -= 1.;
  return Extra.y >= 1. ? 1. : clamp(.5 + turn * pixels, 0., 1.) * clamp(.5 + (Extra.y - turn) * pixels, 0., 1.);
}

vec4 Picture(vec2 point) {
  vec2 texel = mix(Area.xy, Area.zw, Spot);
  float seen = 1.;
#ifdef RICH
  vec2 fromCorner = point + Size.xy;
  if (Flags.x == SLICED || Flags.x == FRAME) texel = Sliced(fromCorner);
  if (Flags.x == FRAME && InMiddle(fromCorner)) seen = 0.;
  if (Flags.x == TILED) texel = mix(Area.xy, Area.zw, fract(fromCorner / Extra.xy));
  if (Flags.x == SECTOR) seen = Sector(point);
#endif
  return At(Sheet, Area, float(Flags.z), texel) * seen;
}

// Draws the fill, a plain border and the lip. The lip covers the area that the shape would pass if it moved down.
vec4 Box(vec4 fill, vec2 point, float distance) {
  float face = Inside(distance), whole = face;
  if (Extra.x > 0.) whole = Inside(Distance(point + vec2(0, clamp(-point.y, 0., Extra.x)), Size.xy, Radii));
  if (Size.z > 0.) fill = mix(Second, fill, Inside(distance + Size.z));
  return fill * face + Third * (whole - face);
}

vec4 Drawn(vec4 color, vec2 point) {
  float distance = Distance(point, Size.xy, Radii), face = Inside(distance);
  if (Flags.x == BOX) color = Box(color, point, distance);
#ifdef RICH
  else if (Flags.x == RING) color *= face - Inside(distance + Size.z);
  else if (Flags.x == SHADOW) color *= Softly(distance, Size.w);
  else if (Flags.x == INNER) color *= face * (1. - Softly(Distance(point - Extra.xy, Size.xy, Radii), Size.w));
#endif
  else color *= Picture(point) * (Flags.x == GLYPH ? 1. : face);
  return color;
}

void main() {
  vec2 point = (Spot - .5) * 2. * Size.xy;
  vec4 color = clamp(Color + Twist * Spot.x * Spot.y, 0., 1.);
  Result = Effect(Drawn(color, point)) * Clipped(Flags.y);
}
#else
void main() {
  Result = Effect(Flags.x == PLAIN ? Color : Color * Texel(Uv)) * Clipped(Flags.y);
}
#endif
)glsl";

}
