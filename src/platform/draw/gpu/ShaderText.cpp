#include "platform/draw/gpu/ShaderText.h"

namespace Platform {

// In the order of `Drawn`.
const char* const KindText = R"glsl(
const int GLYPH = 0, BOX = 1, RING = 2, SHADOW = 3, INNER = 4, PICTURE = 5, SLICED = 6, FRAME = 7, TILED = 8,
          SECTOR = 9, PLAIN = 10;
)glsl";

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
layout(location = 2) in vec4 InShape;
layout(location = 3) in vec4 InArea;
layout(location = 4) in uvec4 Paint;
layout(location = 5) in uvec2 Others;
layout(location = 6) in vec2 InWidths;
layout(location = 7) in uint InFlags;

flat out vec4 Twist, Shape, Area, Second, Third, Size;
flat out ivec3 Flags;

void main() {
  Flags = ivec3(InFlags & 15u, InFlags >> 4 & 255u, InFlags >> 12);
  Size = vec4(Frame.zw, InWidths);
  Shape = InShape;
  Area = InArea;
  Second = Unpack(Others.x);
  Third = Unpack(Others.y);

  vec2 corner = vec2(gl_VertexID >> 1, gl_VertexID & 1) * 2. - 1.;
  vec2 reach = corner * (Frame.zw + (Flags.x == GLYPH ? 0. : Flags.x == SHADOW ? 1. + InWidths.y : 1.));
  if (Flags.x == BOX && corner.y < 0.) reach.y -= InArea.x;
  vec2 pixel = Frame.xy + Axes.xy * reach.x + Axes.zw * reach.y;
  gl_Position = vec4(pixel / Target * 2. - 1., 0, 1);
  Spot = reach / max(Frame.zw, .001) * .5 + .5;

  // Mixing four colours has a flat part, which the card interpolates, and a twist, which the pixels add.
  vec4 low = Unpack(Paint.x), right = Unpack(Paint.w) - low, up = Unpack(Paint.y) - low;
  Color = low + right * Spot.x + up * Spot.y;
  Twist = Unpack(Paint.z) - low - right - up;
}
#else
layout(location = 0) in vec4 Place;
layout(location = 1) in vec2 InSpot;
layout(location = 2) in vec4 InShape;
layout(location = 4) in uvec4 Paint;

out vec2 Uv;
out vec4 Second, Third, Shape;

void main() {
  gl_Position = vec4(Place.xy / Target * 2. - 1., 0, 1);
  Uv = Place.zw;
  Spot = InSpot;
  Shape = InShape;
  Color = Unpack(Paint.x);
  Second = Unpack(Paint.y);
  Third = Unpack(Paint.z);
}
#endif
)glsl";

const char* const FragmentText = R"glsl(
uniform highp sampler2DArray Sheet;
struct Clip { vec4 Frame, Axes, Radii, Parent; };
layout(std140) uniform Clips { Clip All[256]; };

in vec4 Color;
in vec2 Spot;
out vec4 Pixel;

#ifdef QUADS
flat in vec4 Twist, Shape, Area, Second, Third, Size;
flat in ivec3 Flags;
#define Uv Spot
#else
in vec2 Uv;
in vec4 Second, Third, Shape;
uniform vec4 Area, Size;
uniform ivec3 Flags;
#endif

// How far a point lies outside of a rounded rectangle around the origin.
float Distance(vec2 point, vec2 extent, vec4 radii) {
  vec2 sides = point.x < 0. ? radii.xy : radii.wz;
  float radius = point.y < 0. ? sides.x : sides.y;
  vec2 beyond = abs(point) - extent + radius;
  return min(max(beyond.x, beyond.y), 0.) + length(max(beyond, 0.)) - radius;
}

// The part of a pixel that is covered when its centre lies that far outside.
float Inside(float distance) { return clamp(.5 - distance, 0., 1.); }
float Softly(float distance, float blur) { return 1. - smoothstep(-max(blur, .5), max(blur, .5), distance); }

vec4 At(highp sampler2DArray sheet, vec4 area, float page, vec2 texel) {
  vec2 inner = clamp(texel, area.xy + .5, area.zw - .5);
  return texture(sheet, vec3(inner / vec2(textureSize(sheet, 0).xy), page));
}

// Nothing is there beside the picture.
vec4 Look(highp sampler2DArray sheet, vec4 area, float page, vec2 spot) {
  vec2 texel = mix(area.xy, area.zw, spot), off = max(area.xy - texel, texel - area.zw);
  return At(sheet, area, page, texel) * Inside(max(off.x, off.y));
}
vec4 Texel(vec2 spot) { return Look(Sheet, Area, float(Flags.z), spot); }

float Clipped(int clip) {
  float seen = 1.;
  for (; clip != 0; clip = int(All[clip].Parent.x)) {
    vec2 away = gl_FragCoord.xy - All[clip].Frame.xy;
    vec2 point = vec2(dot(away, All[clip].Axes.xy), dot(away, All[clip].Axes.zw));
    seen *= Inside(Distance(point, All[clip].Frame.zw, All[clip].Radii));
  }
  return seen;
}
)glsl";

const char* const FragmentEnd = R"glsl(
#ifdef QUADS
vec4 Box(vec4 fill, vec2 point) {
  float distance = Distance(point, Size.xy, Shape), face = Inside(distance);
  vec4 color = Size.z > 0. ? mix(Second, fill, Inside(distance + Size.z)) : fill;
  // The lip is where the face would pass on its way down.
  float whole = Area.x > 0. ? Inside(Distance(point + vec2(0, clamp(-point.y, 0., Area.x)), Size.xy, Shape)) : face;
  return color * face + Third * (whole - face);
}

float Ring(vec2 point) {
  float distance = Distance(point, Size.xy, Shape);
  return Inside(distance) - Inside(distance + Size.z);
}

float InnerShadow(vec2 point) {
  float light = Softly(Distance(point - Area.xy, Size.xy, Shape), Size.w);
  return Inside(Distance(point, Size.xy, Shape)) * (1. - light);
}

// Borders keep their size, what lies between them is stretched.
vec2 Sliced(vec2 point) {
  vec2 size = Size.xy * 2., low = Shape.xy, high = size - Shape.zw;
  vec2 texels = Area.zw - Area.xy, lowTexel = low / Size.zw, highTexel = texels - Shape.zw / Size.zw;
  vec2 middle = lowTexel + (point - low) / max(high - low, .001) * (highTexel - lowTexel);
  vec2 before = point / Size.zw, after = texels - (size - point) / Size.zw;
  return Area.xy + vec2(point.x < low.x ? before.x : point.x > high.x ? after.x : middle.x,
                        point.y < low.y ? before.y : point.y > high.y ? after.y : middle.y);
}

bool InMiddle(vec2 point) {
  return all(greaterThan(point, Shape.xy)) && all(lessThan(point, Size.xy * 2. - Shape.zw));
}

float Sector(vec2 point) {
  vec2 around = Spot - .5;
  float turn = fract(atan(around.x, around.y) / 6.2831853 - Shape.x), pixels = 6.2831853 * length(point);
  if (turn > .5 + Shape.y / 2.) turn -= 1.;
  return Shape.y >= 1. ? 1. : clamp(.5 + turn * pixels, 0., 1.) * clamp(.5 + (Shape.y - turn) * pixels, 0., 1.);
}

vec4 Drawn(vec4 color, vec2 point) {
  float page = float(Flags.z);
  vec2 fromCorner = point + Size.xy;
  switch (Flags.x) {
    case BOX: return Box(color, point);
    case RING: return color * Ring(point);
    case SHADOW: return color * Softly(Distance(point, Size.xy, Shape), Size.w);
    case INNER: return color * InnerShadow(point);
  }
  vec2 texel = mix(Area.xy, Area.zw, Spot);
  float seen = Flags.x == GLYPH ? 1. : Inside(Distance(point, Size.xy, Flags.x == PICTURE ? Shape : vec4(0)));
  switch (Flags.x) {
    case FRAME:
    case SLICED: texel = Sliced(fromCorner); break;
    case TILED: texel = mix(Area.xy, Area.zw, fract(fromCorner / Shape.xy)); break;
    case SECTOR: seen *= Sector(point); break;
  }
  if (Flags.x == FRAME && InMiddle(fromCorner)) return vec4(0);
  return At(Sheet, Area, page, texel) * color * seen;
}

void main() {
  vec2 point = (Spot - .5) * 2. * Size.xy;
  vec4 color = clamp(Color + Twist * Spot.x * Spot.y, 0., 1.);
  Pixel = Effect(Drawn(color, point)) * Clipped(Flags.y);
}
#else
void main() {
  Pixel = Effect(Flags.x == PLAIN ? Color : Color * Texel(Uv)) * Clipped(Flags.y);
}
#endif
)glsl";

}
